namespace Trovano;

/// <summary>The clock of one tween. When it says that no step is left, the tween sets its target exactly and ends.</summary>
struct TweenTime(float duration, Easing easing, bool unscaled = false)
{
    float elapsed;

    /// <summary>How much of the way is done; some curves go beyond 1 and come back.</summary>
    public float Part { get; private set; }

    /// <summary>For what cannot go beyond its target, such as colours and turns.</summary>
    public readonly float LimitedPart => Math.Clamp(Part, 0, 1);

    public bool Next()
    {
        if (elapsed >= duration) return false;
        elapsed = MathF.Min(duration, elapsed + (unscaled ? MathF.Min(Time.RealStep, Time.LongestStep) : Time.Step));
        Part = easing.At(elapsed / duration);
        return true;
    }
}
