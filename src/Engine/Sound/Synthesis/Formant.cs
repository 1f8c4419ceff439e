using System.Runtime.CompilerServices;

namespace Engine.Sound;

/// <summary>One resonance of a mouth. It does not change the lowest tones, so several in a row give vowels their right balance.</summary>
struct Formant
{
    float gain, last, lastButOne, y1, y2;

    public void Tune(float hertz, float width)
    {
        float radius = MathF.Exp(-MathF.PI * width / Signal.Rate);
        lastButOne = -radius * radius;
        last = 2 * radius * MathF.Cos(MathF.Tau * hertz / Signal.Rate);
        gain = 1 - last - lastButOne;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public float Run(float x)
    {
        float y = gain * x + last * y1 + lastButOne * y2;
        (y2, y1) = (y1, y);
        return y;
    }
}
