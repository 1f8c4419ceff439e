namespace Engine.Desktop;

/// <summary>How far the light of the sun reaches, as a picture taken from the sun.</summary>
sealed unsafe class ShadowMap
{
    readonly uint frame, texture;

    public int Width { get; }

    public ShadowMap(int width)
    {
        Width = width;
        texture = GlTexture.Make(TextureUnits.ShadowMap, Gl.Linear);
        Gl.TexImage2D(Gl.Texture2D, 0, (int)Gl.Depth16, width, width, 0, Gl.DepthComponent, Gl.UInt, null);
        GlTexture.Set(Gl.CompareMode, Gl.CompareToTexture);

        frame = Gl.Make(Gl.GenFramebuffers);
        Gl.BindFramebuffer(Gl.Framebuffer, frame);
        Gl.FramebufferTexture2D(Gl.Framebuffer, Gl.DepthAttachment, Gl.Texture2D, texture, 0);
        Gl.DrawBuffer(0);
        Gl.ReadBuffer(0);
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
    }

    /// <summary>Begins the map. Everything that is drawn from now on casts shadows.</summary>
    public void Begin()
    {
        Gl.BindFramebuffer(Gl.Framebuffer, frame);
        Gl.Viewport(0, 0, Width, Width);
        Gl.Clear(Gl.DepthBit);
    }

    public void ReadFrom() => GlTexture.Bind(TextureUnits.ShadowMap, texture);
}
