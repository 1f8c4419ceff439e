namespace Engine;

/// <summary>A number that counts up or down to its new value instead of jumping there.</summary>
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

    /// <summary>Shows the value at once, without counting.</summary>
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
