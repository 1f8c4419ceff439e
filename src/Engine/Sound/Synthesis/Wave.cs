using System.Runtime.CompilerServices;

namespace Engine.Sound;

static class Wave
{
    /// <summary>
    /// Prevents aliasing: rounds the jump where a wave begins again. A hard jump contains tones that are too high for 48000 samples a second, and they would be
    /// heard as a hum that fits no key.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float Rounding(float phase, float step)
    {
        if (phase < step)
        {
            phase /= step;
            return phase + phase - phase * phase - 1;
        }
        if (phase > 1 - step)
        {
            phase = (phase - 1) / step;
            return phase * phase + phase + phase + 1;
        }
        return 0;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float Sine(float phase) => MathF.Sin(MathF.Tau * phase);

    public static float Saw(float phase, float step) => 2 * phase - 1 - Rounding(phase, step);

    public static float Square(float phase, float step)
    {
        float half = phase < 0.5f ? phase + 0.5f : phase - 0.5f;
        return (phase < 0.5f ? 1 : -1) + Rounding(phase, step) - Rounding(half, step);
    }
}
