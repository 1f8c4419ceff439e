namespace Trovano;

// These are not routines: they give the value for the current moment, and are called every frame.
public static partial class Auto
{
    /// <summary>Swings between two values. One swing there and back takes <c>duration</c> seconds.</summary>
    public static float Wave(float duration, float from, float to, float offsetPercent = 0, bool unscaled = false) =>
        from + (to - from) * Swing(duration, offsetPercent, unscaled);

    public static Vector3 Wave(float duration, Vector3 from, Vector3 to, float offsetPercent = 0, bool unscaled = false) =>
        Vector3.Lerp(from, to, Swing(duration, offsetPercent, unscaled));

    public static Quaternion Wave(float duration, Quaternion from, Quaternion to, float offsetPercent = 0, bool unscaled = false) =>
        Quaternion.Lerp(from, to, Swing(duration, offsetPercent, unscaled));

    /// <summary>Rises steadily from one value to the other, and begins again.</summary>
    public static float Loop(float duration, float from, float to, float offsetPercent = 0, bool unscaled = false) =>
        from + (to - from) * Ramp(duration, offsetPercent, unscaled);

    public static Vector3 Loop(float duration, Vector3 from, Vector3 to, float offsetPercent = 0, bool unscaled = false) =>
        Vector3.Lerp(from, to, Ramp(duration, offsetPercent, unscaled));

    public static Quaternion Loop(float duration, Quaternion from, Quaternion to, float offsetPercent = 0, bool unscaled = false) =>
        Quaternion.Lerp(from, to, Ramp(duration, offsetPercent, unscaled));

    // Doubles, because game time grows, and with floats a long session would stutter.
    static float Swing(float duration, float offset, bool unscaled) =>
        (float)(0.5 + 0.5 * Math.Sin(((unscaled ? Time.Real : Time.Now) / duration + offset) * Math.Tau));

    static float Ramp(float duration, float offset, bool unscaled)
    {
        double turns = (unscaled ? Time.Real : Time.Now) / duration + offset;
        return (float)(turns - Math.Floor(turns));
    }
}
