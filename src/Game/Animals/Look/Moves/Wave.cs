namespace Trovano;

/// <summary>Swings told in whole cycles instead of radians.</summary>
static class Wave
{
    public static float Sin(float cycles) => MathF.Sin(cycles * MathF.Tau);
    public static float Cos(float cycles) => MathF.Cos(cycles * MathF.Tau);

    /// <summary>From 0 up to 1 in the middle and back, once.</summary>
    public static float Hill(float t) => MathF.Sin(Math.Clamp(t, 0, 1) * MathF.PI);

    /// <summary>From 0 to 1 with soft ends while t goes from one limit to the other.</summary>
    public static float Ramp(float from, float to, float t)
    {
        t = Math.Clamp((t - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }

    /// <summary>There and back again: up within the first limits, down within the last.</summary>
    public static float Plateau(float up, float full, float leave, float down, float t) => Ramp(up, full, t) * (1 - Ramp(leave, down, t));
}
