namespace Trovano;

// Not routines: the value of this very moment, to be set each frame.
public static partial class Auto
{
    public static Vector3 Wave(float duration, Vector3 from, Vector3 to, float offsetPercent = 0, bool unscaled = false) =>
        Vector3.Lerp(from, to, Swing(duration, offsetPercent, unscaled));

    public static Vector3 Loop(float duration, Vector3 from, Vector3 to, float offsetPercent = 0, bool unscaled = false) =>
        Vector3.Lerp(from, to, Ramp(duration, offsetPercent, unscaled));

    // In doubles, because game time grows and a float would make long sessions stutter.
    static float Swing(float duration, float offset, bool unscaled) =>
        (float)(0.5 + 0.5 * Math.Sin(((unscaled ? Time.Real : Time.Now) / duration + offset) * Math.Tau));

    static float Ramp(float duration, float offset, bool unscaled)
    {
        double turns = (unscaled ? Time.Real : Time.Now) / duration + offset;
        return (float)(turns - Math.Floor(turns));
    }
}
