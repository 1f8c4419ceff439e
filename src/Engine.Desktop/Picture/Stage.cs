namespace Engine.Desktop;

/// <summary>The intermediate pictures that a picture in full quality needs.</summary>
sealed class Stage(int width, int height) : IDisposable
{
    const int Samples = 4;
    const int GlowIsSmallerBy = 4;

    /// <summary>The picture in which the world is drawn. It has smooth edges, but can only be copied.</summary>
    public RenderTarget Smooth { get; } = new(width, height, Samples);
    public RenderTarget Plain { get; } = new(width, height, samples: 1, hasDepth: false);

    public RenderTarget GlowA { get; } = new(Math.Max(1, width / GlowIsSmallerBy), Math.Max(1, height / GlowIsSmallerBy), samples: 1, hasDepth: false);
    public RenderTarget GlowB { get; } = new(Math.Max(1, width / GlowIsSmallerBy), Math.Max(1, height / GlowIsSmallerBy), samples: 1, hasDepth: false);

    /// <summary>The last frame in which the stage was needed.</summary>
    public int Used;

    public void Dispose()
    {
        Smooth.Dispose();
        Plain.Dispose();
        GlowA.Dispose();
        GlowB.Dispose();
    }
}
