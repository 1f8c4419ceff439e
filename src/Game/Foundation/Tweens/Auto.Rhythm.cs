namespace Trovano;

// Not routines: the value of this very moment, to be set each frame.
public static partial class Auto
{
    /// <summary>Swings between two values; one swing there and back takes the duration.</summary>
    public static float Wave(float duration, float from, float to, float offsetPercent = 0) =>
        from + (to - from) * Swing(duration, offsetPercent);

    public static Vector3 Wave(float duration, Vector3 from, Vector3 to, float offsetPercent = 0) =>
        Vector3.Lerp(from, to, Swing(duration, offsetPercent));

    public static Quaternion Wave(float duration, Quaternion from, Quaternion to, float offsetPercent = 0) =>
        Quaternion.Lerp(from, to, Swing(duration, offsetPercent));

    /// <summary>Rises steadily from one value to the other, and begins again.</summary>
    public static float Loop(float duration, float from, float to, float offsetPercent = 0) =>
        from + (to - from) * Ramp(duration, offsetPercent);

    public static Vector3 Loop(float duration, Vector3 from, Vector3 to, float offsetPercent = 0) =>
        Vector3.Lerp(from, to, Ramp(duration, offsetPercent));

    public static Quaternion Loop(float duration, Quaternion from, Quaternion to, float offsetPercent = 0) =>
        Quaternion.Lerp(from, to, Ramp(duration, offsetPercent));

    // In doubles, because game time grows and a float would make long sessions stutter.
    static float Swing(float duration, float offset) =>
        (float)(0.5 + 0.5 * Math.Sin((Time.Now / duration + offset) * Math.Tau));

    static float Ramp(float duration, float offset)
    {
        double turns = Time.Now / duration + offset;
        return (float)(turns - Math.Floor(turns));
    }
}
