namespace Engine.Desktop;

/// <summary>A stage for each size of picture that is being drawn.</summary>
sealed class Stages
{
    /// <summary>A window that is pulled larger leaves a stage behind with every frame, and so does each photo.</summary>
    const int FramesKept = 120;

    readonly Dictionary<(int Width, int Height), Stage> all = [];

    public Stage For(RenderTarget target)
    {
        if (!all.TryGetValue((target.Width, target.Height), out var stage))
            all[(target.Width, target.Height)] = stage = new(target.Width, target.Height);
        stage.Used = Time.Frame;
        return stage;
    }

    /// <summary>Once a frame.</summary>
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
