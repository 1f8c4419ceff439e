namespace Trovano;

/// <summary>Waves measured in whole cycles instead of radians.</summary>
static class Wave
{
    public static float Sin(float cycles) => MathF.Sin(cycles * MathF.Tau);
    public static float Cos(float cycles) => MathF.Cos(cycles * MathF.Tau);

    /// <summary>Rises from 0 to 1 in the middle, and falls back to 0 at t = 1.</summary>
    public static float Hill(float t) => MathF.Sin(Math.Clamp(t, 0, 1) * MathF.PI);

    /// <summary>Rises from 0 to 1 while t goes from the first limit to the second, smoothly at both ends.</summary>
    public static float Ramp(float from, float to, float t)
    {
        t = Math.Clamp((t - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }

    /// <summary>Rises from 0 to 1 between the first two limits, and falls back between the last two.</summary>
    public static float Plateau(float up, float full, float leave, float down, float t) => Ramp(up, full, t) * (1 - Ramp(leave, down, t));
}
