namespace Engine;

/// <summary>Counts up or down to a new value instead of jumping to it.</summary>
public sealed class RollingNumber : Component
{
    const float RollSeconds = 0.7f;

    long from, to;
    float seconds = RollSeconds;

    public Text Text = null!;

    public long Value
    {
        get => to;
        set
        {
            if (value == to) return;
            (from, to, seconds) = (Shown, value, 0);
        }
    }

    /// <summary>Without rolling.</summary>
    public void Set(long value)
    {
        (from, to, seconds) = (value, value, RollSeconds);
        Write();
    }

    long Shown => seconds >= RollSeconds ? to : from + (long)MathF.Round((to - from) * Easing.Out(seconds / RollSeconds));

    void Write() => Text.Write($"{Shown:N0}");

    public override void OnUpdate()
    {
        if (seconds >= RollSeconds) return;
        seconds += Time.RealStep;
        Write();
    }
}
