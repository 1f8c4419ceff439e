using static Engine.Waits;

namespace Trovano;

/// <summary>
/// Changes that take time. Most are routines: hand them to <c>Run</c>, or wait for them with <c>yield return All(...)</c>. A duration of 0 sets the
/// target at once. With <c>unscaled</c> they count real seconds, also while the game is paused.
/// </summary>
public static partial class Auto
{
    public static Steps MoveTo(GameObject what, Vector3 target, float duration, Easing easing = default, bool unscaled = false)
    {
        var start = what.LocalPosition;
        for (var time = new TweenTime(duration, easing, unscaled); time.Next();)
        {
            what.LocalPosition = start + (target - start) * time.Part;
            yield return NextFrame;
        }
        what.LocalPosition = target;
    }

    /// <summary>Moves the object to the start now, and then back to where it was.</summary>
    public static Steps MoveFrom(GameObject what, Vector3 start, float duration, Easing easing = default, bool unscaled = false)
    {
        var home = what.LocalPosition;
        what.LocalPosition = start;
        return MoveTo(what, home, duration, easing, unscaled);
    }

    /// <summary>Moves to another object, and follows it if it moves too.</summary>
    public static Steps MoveToTransform(GameObject what, GameObject to, float duration, Easing easing = default)
    {
        var start = what.Position;
        for (var time = new TweenTime(duration, easing); time.Next();)
        {
            what.Position = Vector3.Lerp(start, to.Position, time.LimitedPart);
            yield return NextFrame;
        }
        what.Position = to.Position;
    }

    /// <summary>Moves along an arc that bends towards the control point.</summary>
    public static Steps CurveTo(GameObject what, Vector3 control, Vector3 target, float duration, Easing easing = default)
    {
        var start = what.LocalPosition;
        for (var time = new TweenTime(duration, easing); time.Next();)
        {
            float done = time.Part, left = 1 - done;
            what.LocalPosition = left * left * start + 2 * left * done * control + done * done * target;
            yield return NextFrame;
        }
        what.LocalPosition = target;
    }

    public static Steps CurveFrom(GameObject what, Vector3 control, Vector3 start, float duration, Easing easing = default)
    {
        var home = what.LocalPosition;
        what.LocalPosition = start;
        return CurveTo(what, control, home, duration, easing);
    }

    public static Steps ScaleTo(GameObject what, Vector3 target, float duration, Easing easing = default, bool unscaled = false)
    {
        var start = what.LocalScale;
        for (var time = new TweenTime(duration, easing, unscaled); time.Next();)
        {
            what.LocalScale = start + (target - start) * time.Part;
            yield return NextFrame;
        }
        what.LocalScale = target;
    }

    public static Steps ScaleFrom(GameObject what, Vector3 start, float duration, Easing easing = default, bool unscaled = false)
    {
        var home = what.LocalScale;
        what.LocalScale = start;
        return ScaleTo(what, home, duration, easing, unscaled);
    }

    /// <summary>
    /// For counters and signs that jump when they change. They return to the scale 1, also if they still jump from the last time.
    /// </summary>
    public static Steps Pop(GameObject what, float size, float duration, Easing easing = default, bool unscaled = false)
    {
        what.LocalScale = Vector3.One;
        return ScaleFrom(what, new(size), duration, easing, unscaled);
    }

    public static Steps RotateTo(GameObject what, Quaternion target, float duration, Easing easing = default)
    {
        var start = what.LocalRotation;
        for (var time = new TweenTime(duration, easing); time.Next();)
        {
            what.LocalRotation = Quaternion.Lerp(start, target, time.LimitedPart);
            yield return NextFrame;
        }
        what.LocalRotation = target;
    }

    public static Steps RotateFrom(GameObject what, Quaternion start, float duration, Easing easing = default)
    {
        var home = what.LocalRotation;
        what.LocalRotation = start;
        return RotateTo(what, home, duration, easing);
    }

    /// <summary>Shakes the object in real time, also while the game is paused, and then returns it to its place.</summary>
    public static Steps Shake(GameObject what, Vector3 amount, float duration)
    {
        var home = what.LocalPosition;
        while (duration > 0)
        {
            duration -= Time.RealStep;
            var dice = World.Dice;
            what.LocalPosition = home + amount * new Vector3(dice.Range(-1f, 1f), dice.Range(-1f, 1f), dice.Range(-1f, 1f));
            yield return NextFrame;
        }
        what.LocalPosition = home;
    }

    public static Steps Shake(GameObject what, float amount, float duration) => Shake(what, new Vector3(amount), duration);
}
