namespace Engine.Desktop;

/// <summary>A picture that can be drawn into. With several samples a pixel (MSAA) it has smooth edges, but it must be copied before it can be read.</summary>
sealed unsafe class RenderTarget : IDisposable
{
    readonly uint frame, colour, depth;
    bool isDisposed;

    public int Width { get; }
    public int Height { get; }

    public int Samples { get; } = 1;

    public bool IsWindow => frame == 0;

    /// <summary>The texture with the picture. 0 if it has several samples.</summary>
    public uint Texture => Samples > 1 ? 0 : colour;

    RenderTarget(int width, int height) => (Width, Height) = (width, height);

    /// <summary>The window itself as a target.</summary>
    public static RenderTarget Window(int width, int height) => new(width, height);

    /// <summary>Creates a target, which begins transparent. This may be done while another target is in use.</summary>
    public RenderTarget(int width, int height, int samples, bool hasDepth = true)
    {
        (Width, Height, Samples) = (width, height, samples);
        uint inUse = (uint)Gl.Number(Gl.BoundFramebuffer);
        frame = Gl.Make(Gl.GenFramebuffers);
        Gl.BindFramebuffer(Gl.Framebuffer, frame);
        colour = samples > 1 ? Buffer(Gl.Rgba8, Gl.ColourAttachment) : ReadableColours();
        if (hasDepth) depth = Buffer(Gl.Depth24, Gl.DepthAttachment);
        bool isComplete = Gl.CheckFramebufferStatus(Gl.Framebuffer) == Gl.FramebufferComplete;
        // New memory on a graphics card contains whatever was there before.
        if (isComplete) Clear(Colour.Clear, Gl.ColourBit);
        Gl.BindFramebuffer(Gl.Framebuffer, inUse);
        if (!isComplete) throw new InvalidOperationException($"The graphics driver refuses a picture of {width} x {height} with {samples} samples");
    }

    uint ReadableColours()
    {
        uint texture = GlTexture.Make(TextureUnits.Picture, Gl.Linear);
        Gl.TexImage2D(Gl.Texture2D, 0, (int)Gl.Rgba8, Width, Height, 0, Gl.Rgba, Gl.Byte, null);
        Gl.FramebufferTexture2D(Gl.Framebuffer, Gl.ColourAttachment, Gl.Texture2D, texture, 0);
        return texture;
    }

    uint Buffer(uint format, uint attachment)
    {
        uint id = Gl.Make(Gl.GenRenderbuffers);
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

    /// <summary>Fills the current target with a colour. Pictures store colours multiplied by their opacity.</summary>
    public static void Clear(Colour colour, uint what = Gl.ColourBit | Gl.DepthBit)
    {
        Gl.ClearColor(colour.R * colour.A, colour.G * colour.A, colour.B * colour.A, colour.A);
        Gl.Clear(what);
    }

    public void CopyTo(RenderTarget other)
    {
        Gl.BindFramebuffer(Gl.ReadFramebuffer, frame);
        Gl.BindFramebuffer(Gl.DrawFramebuffer, other.frame);
        Gl.BlitFramebuffer(0, 0, Width, Height, 0, 0, other.Width, other.Height, Gl.ColourBit, Gl.Nearest);
    }

    /// <summary>Reads the pixels. This waits until everything has been drawn.</summary>
    public Picture Read()
    {
        var picture = new Picture(Width, Height);
        Gl.BindFramebuffer(Gl.Framebuffer, frame);
        fixed (byte* start = picture.Pixels) Gl.ReadPixels(0, 0, Width, Height, Gl.Rgba, Gl.Byte, start);
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
        picture.TurnUpsideDown(); // The driver begins with the lowest row.
        return picture;
    }

    public void Dispose()
    {
        // This may be called twice, by this finalizer and by that of the texture. The second time the ids may already belong to something else.
        if (isDisposed) return;
        isDisposed = true;
        GC.SuppressFinalize(this);
        GpuWaste.Add(GpuWaste.Thing.Framebuffer, frame);
        GpuWaste.Add(Samples > 1 ? GpuWaste.Thing.Renderbuffer : GpuWaste.Thing.Texture, colour);
        GpuWaste.Add(GpuWaste.Thing.Renderbuffer, depth);
    }

    ~RenderTarget() => Dispose();
}
