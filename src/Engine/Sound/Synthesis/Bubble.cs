/*
 * Adds each sample's share of a cycle to a running phase, so the pitch can climb without jumps,
 * and fades the sine by 60 dB in dec seconds.
 */
namespace Engine.Sound;

/// <summary>An air bubble under water: a short tone that rises as it fades.</summary>
sealed class Bubble : Generator
{
    public override string Words => "f dec rise";

    public override float Seconds(Settings s) => s.Number("dec", .06f) * 1.1f;

    public override void Play(Settings s, Span<float> into)
    {
        float hertz = s.Number("f", 700) * s.Occasion.Pitch, decay = s.Number("dec", .06f), rise = s.Number("rise", .6f), phase = 0;
        for (int i = 0; i < into.Length; i++)
        {
            float seconds = i / (float)Signal.Rate;
            // With the defaults, 700 Hz has become 1120 Hz after one decay.
            phase += hertz * (1 + rise * seconds / decay) / Signal.Rate;
            into[i] = Wave.Sine(phase) * MathF.Exp(-Signal.SixtyDecibels * seconds / decay) * MathF.Min(1, seconds / .0015f);
        }
    }
}
