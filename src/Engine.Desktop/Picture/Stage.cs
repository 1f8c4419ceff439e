namespace Engine.Desktop;

/// <summary>The pictures behind a picture in full quality.</summary>
sealed class Stage(int width, int height) : IDisposable
{
    const int Samples = 4;
    const int GlowIsSmallerBy = 4;

    /// <summary>Has smooth edges, but can only be copied.</summary>
    public RenderTarget Smooth { get; } = new(width, height, Samples);
    public RenderTarget Plain { get; } = new(width, height, samples: 1, hasDepth: false);

    public RenderTarget GlowA { get; } = new(Math.Max(1, width / GlowIsSmallerBy), Math.Max(1, height / GlowIsSmallerBy), samples: 1, hasDepth: false);
    public RenderTarget GlowB { get; } = new(Math.Max(1, width / GlowIsSmallerBy), Math.Max(1, height / GlowIsSmallerBy), samples: 1, hasDepth: false);

    /// <summary>The last frame that needed it.</summary>
    public int Used;

    public void Dispose()
    {
        Smooth.Dispose();
        Plain.Dispose();
        GlowA.Dispose();
        GlowB.Dispose();
    }
}
