namespace Engine.Desktop;

/// <summary>Keeps one stage for each size of picture that is being drawn.</summary>
sealed class Stages
{
    /// <summary>How many frames an unused stage is kept. Each photo leaves one behind, and a window does so in every frame in which it is resized.</summary>
    const int FramesKept = 120;

    readonly Dictionary<(int Width, int Height), Stage> all = [];

    public Stage For(RenderTarget target)
    {
        if (!all.TryGetValue((target.Width, target.Height), out var stage))
            all[(target.Width, target.Height)] = stage = new(target.Width, target.Height);
        stage.Used = Time.Frame;
        return stage;
    }

    /// <summary>Frees stages that are no longer needed. Called once a frame.</summary>
    public void ForgetOld()
    {
        foreach (var (size, stage) in all)
        {
            if (Math.Abs(Time.Frame - stage.Used) <= (all.Count > 3 ? 1 : FramesKept)) continue;
            stage.Dispose();
            all.Remove(size);
        }
    }
}
