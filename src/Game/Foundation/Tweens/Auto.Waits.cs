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

    /// <summary>Until it is true, or until that much game time has passed.</summary>
    public static Steps WaitTimeUntil(Predicate predicate, float duration)
    {
        while (duration > 0 && !predicate())
        {
            duration -= Time.Step;
            yield return NextFrame;
        }
    }

    /// <summary>Slow motion for some real seconds. It ends with its routine, however that ends.</summary>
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
            // The scene may be going, and its manager with it.
            TimeManager.Existing?.RemoveScale(slow);
        }
    }

    /// <summary>Tells each whole number on the way at most once, and the last one always.</summary>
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
