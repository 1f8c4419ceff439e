namespace Trovano;

/// <summary>The clock of one change. When <see cref="Next"/> returns false the change sets its target exactly and ends.</summary>
struct TweenTime(float duration, Easing easing, bool unscaled = false)
{
    float elapsed;

    /// <summary>Which part of the change is done. Some curves go beyond 1 and come back.</summary>
    public float Part { get; private set; }

    /// <summary><see cref="Part"/> from 0 to 1, for values that must not go beyond their target, such as colours and turns.</summary>
    public readonly float LimitedPart => Math.Clamp(Part, 0, 1);

    public bool Next()
    {
        if (elapsed >= duration) return false;
        elapsed = MathF.Min(duration, elapsed + (unscaled ? MathF.Min(Time.RealStep, Time.LongestStep) : Time.Step));
        Part = easing.At(elapsed / duration);
        return true;
    }
}
