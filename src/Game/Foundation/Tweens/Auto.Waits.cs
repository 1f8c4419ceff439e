using static Engine.Waits;

namespace Trovano;

public static partial class Auto
{
    public delegate bool Predicate();

    public static Steps Wait(float duration)
    {
        while (duration > 0)
        {
            duration -= Time.Step;
            yield return NextFrame;
        }
    }

    public static Steps WaitUnscaledTime(float duration)
    {
        while (duration > 0)
        {
            duration -= Time.RealStep;
            yield return NextFrame;
        }
    }

    public static Steps WaitUntil(Predicate predicate)
    {
        while (!predicate()) yield return NextFrame;
    }

    /// <summary>Waits until the predicate is true, or until this many seconds of game time have passed.</summary>
    public static Steps WaitTimeUntil(Predicate predicate, float duration)
    {
        while (duration > 0 && !predicate())
        {
            duration -= Time.Step;
            yield return NextFrame;
        }
    }

    /// <summary>Slow motion for some real seconds. If the routine is stopped early, the slow motion ends too.</summary>
    public static Steps Sleep(float duration, float rate)
    {
        var slow = TimeManager.Instance.AddScale(rate);
        double end = Time.Real + duration;
        try
        {
            while (Time.Real < end) yield return NextFrame;
        }
        finally
        {
            // If the scene is closing the manager may already be gone.
            TimeManager.Existing?.RemoveScale(slow);
        }
    }

    /// <summary>Counts from one value to the other and calls back for each new whole number. Fast counts skip some, but never the last one.</summary>
    public static Steps CountUpValue(int startValue, int endValue, float durationSeconds, Action<int>? onValueChanged)
    {
        int last = startValue;
        for (var time = new TweenTime(durationSeconds, default); time.Next();)
        {
            int value = (int)MathF.Floor(startValue + ((float)endValue - startValue) * time.LimitedPart);
            if (value != last) onValueChanged?.Invoke(value);
            last = value;
            yield return NextFrame;
        }
        onValueChanged?.Invoke(endValue);
    }
}
