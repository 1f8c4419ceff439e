namespace Engine.Desktop;

/// <summary>How far the sun's light gets, seen from the sun.</summary>
sealed unsafe class ShadowMap
{
    readonly uint frame, texture;

    public int Width { get; }

    public ShadowMap(int width)
    {
        Width = width;
        uint id;
        Gl.GenTextures(1, &id);
        texture = id;
        Gl.ActiveTexture(Gl.Texture0 + TextureUnits.ShadowMap);
        Gl.BindTexture(Gl.Texture2D, texture);
        Gl.TexImage2D(Gl.Texture2D, 0, (int)Gl.Depth16, width, width, 0, Gl.DepthComponent, Gl.UInt, null);
        Gl.TexParameteri(Gl.Texture2D, Gl.MinFilter, (int)Gl.Linear);
        Gl.TexParameteri(Gl.Texture2D, Gl.MagFilter, (int)Gl.Linear);
        Gl.TexParameteri(Gl.Texture2D, Gl.CompareMode, (int)Gl.CompareToTexture);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapS, (int)Gl.ClampToEdge);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapT, (int)Gl.ClampToEdge);

        Gl.GenFramebuffers(1, &id);
        frame = id;
        Gl.BindFramebuffer(Gl.Framebuffer, frame);
        Gl.FramebufferTexture2D(Gl.Framebuffer, Gl.DepthAttachment, Gl.Texture2D, texture, 0);
        Gl.DrawBuffer(0);
        Gl.ReadBuffer(0);
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
    }

    /// <summary>What is drawn from here on throws shadows.</summary>
    public void Begin()
    {
        Gl.BindFramebuffer(Gl.Framebuffer, frame);
        Gl.Viewport(0, 0, Width, Width);
        Gl.Clear(Gl.DepthBit);
    }

    public void ReadFrom()
    {
        Gl.ActiveTexture(Gl.Texture0 + TextureUnits.ShadowMap);
        Gl.BindTexture(Gl.Texture2D, texture);
    }
}
