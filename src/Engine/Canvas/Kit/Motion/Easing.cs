namespace Engine;

/// <summary>The course of interface movements: a part of the way for each part of the time, both from 0 to 1.</summary>
static class Easing
{
    /// <summary>Fast at first, then slower and slower.</summary>
    public static float Out(float time)
    {
        float left = 1 - Math.Clamp(time, 0, 1);
        return 1 - left * left * left;
    }

    /// <summary>Goes a little past its goal and comes back.</summary>
    public static float Back(float time)
    {
        const float past = 1.9f;
        float left = Math.Clamp(time, 0, 1) - 1;
        return 1 + (past + 1) * left * left * left + past * left * left;
    }

    public static float InOut(float time)
    {
        time = Math.Clamp(time, 0, 1);
        return time * time * (3 - 2 * time);
    }

    /// <summary>Swings round 0, less and less.</summary>
    public static float Wobble(float time) => time >= 1 ? 0 : MathF.Sin(time * 2.5f * MathF.Tau) * MathF.Exp(-time * 4);
}
