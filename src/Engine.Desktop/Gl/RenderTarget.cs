namespace Engine.Desktop;

/// <summary>A picture that can be drawn into. With samples it has smooth edges, but must be copied to be read.</summary>
sealed unsafe class RenderTarget : IDisposable
{
    readonly uint frame, colour, depth;

    public int Width { get; }
    public int Height { get; }

    public int Samples { get; } = 1;

    public bool IsWindow => frame == 0;

    /// <summary>None if it has samples.</summary>
    public uint Texture => Samples > 1 ? 0 : colour;

    RenderTarget(int width, int height) => (Width, Height) = (width, height);

    /// <summary>The window itself.</summary>
    public static RenderTarget Window(int width, int height) => new(width, height);

    public RenderTarget(int width, int height, int samples, bool hasDepth = true)
    {
        (Width, Height, Samples) = (width, height, samples);
        uint id;
        Gl.GenFramebuffers(1, &id);
        frame = id;
        Gl.BindFramebuffer(Gl.Framebuffer, frame);
        if (samples > 1)
        {
            colour = Buffer(Gl.Rgba8, Gl.ColourAttachment);
        }
        else
        {
            Gl.GenTextures(1, &id);
            colour = id;
            Gl.ActiveTexture(Gl.Texture0);
            Gl.BindTexture(Gl.Texture2D, colour);
            Gl.TexImage2D(Gl.Texture2D, 0, (int)Gl.Rgba8, width, height, 0, Gl.Rgba, Gl.Byte, null);
            Gl.TexParameteri(Gl.Texture2D, Gl.MinFilter, (int)Gl.Linear);
            Gl.TexParameteri(Gl.Texture2D, Gl.MagFilter, (int)Gl.Linear);
            Gl.TexParameteri(Gl.Texture2D, Gl.WrapS, (int)Gl.ClampToEdge);
            Gl.TexParameteri(Gl.Texture2D, Gl.WrapT, (int)Gl.ClampToEdge);
            Gl.FramebufferTexture2D(Gl.Framebuffer, Gl.ColourAttachment, Gl.Texture2D, colour, 0);
        }
        if (hasDepth) depth = Buffer(Gl.Depth24, Gl.DepthAttachment);
        if (Gl.CheckFramebufferStatus(Gl.Framebuffer) != Gl.FramebufferComplete)
            throw new InvalidOperationException($"The graphics driver refuses a picture of {width} x {height} with {samples} samples");
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
    }

    uint Buffer(uint format, uint attachment)
    {
        uint id;
        Gl.GenRenderbuffers(1, &id);
        Gl.BindRenderbuffer(Gl.Renderbuffer, id);
        Gl.RenderbufferStorageMultisample(Gl.Renderbuffer, Samples > 1 ? Samples : 0, format, Width, Height);
        Gl.FramebufferRenderbuffer(Gl.Framebuffer, attachment, Gl.Renderbuffer, id);
        return id;
    }

    public void Use()
    {
        Gl.BindFramebuffer(Gl.Framebuffer, frame);
        Gl.Viewport(0, 0, Width, Height);
    }

    public void CopyTo(RenderTarget other)
    {
        Gl.BindFramebuffer(Gl.ReadFramebuffer, frame);
        Gl.BindFramebuffer(Gl.DrawFramebuffer, other.frame);
        Gl.BlitFramebuffer(0, 0, Width, Height, 0, 0, other.Width, other.Height, Gl.ColourBit, Gl.Nearest);
    }

    /// <summary>Reads it back, which waits for everything that is still being drawn.</summary>
    public Picture Read()
    {
        var picture = new Picture(Width, Height);
        Gl.BindFramebuffer(Gl.Framebuffer, frame);
        Gl.PixelStorei(Gl.PackAlignment, 4);
        fixed (byte* start = picture.Pixels) Gl.ReadPixels(0, 0, Width, Height, Gl.Rgba, Gl.Byte, start);
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
        picture.TurnUpsideDown(); // The driver begins with the lowest row.
        return picture;
    }

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        GpuWaste.Add(GpuWaste.Thing.Framebuffer, frame);
        GpuWaste.Add(Samples > 1 ? GpuWaste.Thing.Renderbuffer : GpuWaste.Thing.Texture, colour);
        GpuWaste.Add(GpuWaste.Thing.Renderbuffer, depth);
    }

    ~RenderTarget() => Dispose();
}
