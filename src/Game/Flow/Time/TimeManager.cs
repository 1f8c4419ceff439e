namespace Trovano;

/// <summary>
/// Lets several features slow or stop time at once. Each holds its own factor, and the game runs as fast as the smallest factor allows, but
/// never faster than normal.
/// </summary>
public sealed class TimeManager : Singleton<TimeManager>
{
    public const uint Minute = 60, Hour = 3_600, Day = 86_400, Week = 604_800;

    readonly List<TimeScale> currentScales = [];
    TimeScale? pauseScale;

    public bool Paused => pauseScale is not null;

    public TimeScale AddScale(float scale, bool setTimeScale = true)
    {
        var added = new TimeScale(scale);
        currentScales.Add(added);
        if (setTimeScale) SetTimeScale();
        return added;
    }

    public void RemoveScale(TimeScale? scale, bool setTimeScale = true)
    {
        if (scale is not null && currentScales.Remove(scale) && setTimeScale) SetTimeScale();
    }

    /// <summary>Sets all factors to 1 when the player changes places. Their owners keep them and can change them again.</summary>
    public void ResetScales(bool setTimeScale = true)
    {
        foreach (var scale in currentScales) scale.ModifyScale(1);
        if (setTimeScale) SetTimeScale();
    }

    /// <summary>May be called again while the game is paused.</summary>
    public void Pause()
    {
        pauseScale ??= AddScale(0);
        pauseScale.ModifyScale(0);
    }

    public void Resume()
    {
        RemoveScale(pauseScale);
        pauseScale = null;
    }

    public void OnScaleModified(TimeScale scale)
    {
        if (currentScales.Contains(scale)) SetTimeScale();
    }

    public void SetTimeScale()
    {
        float slowest = 1;
        foreach (var scale in currentScales) slowest = MathF.Min(slowest, scale.Scale);
        Time.Scale = slowest * CheatOptions.Current.TimeScale;
    }

    public override void OnDisable() => Time.Scale = CheatOptions.Current.TimeScale;
}
