/*
 * Sums three parts that start together and fade at their own speeds: a sine, a second sine driven
 * by the same phase, and filtered noise. The phase is added up because the pitch changes with
 * every sample.
 */
namespace Engine.Sound;

/// <summary>Drums, steps and blows: a falling tone, its first overtone and a slap.</summary>
sealed class Drum : Generator
{
    const float Overtone = 1.59f;

    public override string Words => "f dec bend slap slapf slapt tone";

    public override float Seconds(Settings s) => s.Number("dec", .35f) * 1.05f;

    public override void Play(Settings s, Span<float> into)
    {
        var pitch = s.Pitches("f", "160>90");
        float decay = s.Number("dec", .35f), bend = s.Number("bend", .025f), tone = s.Number("tone", .35f);
        float slap = s.Number("slap", .3f), slapTime = s.Number("slapt", .008f);
        var slapped = new Filter(s.Number("slapf", 2200), .8f);
        float phase = 0;
        for (int i = 0; i < into.Length; i++)
        {
            float seconds = i / (float)Signal.Rate;
            // Only the ends of the contour count: 160>90 has dropped to about 116 Hz after bend
            // seconds. The phase is not wrapped at 1, because Overtone is not whole and its sine
            // would jump.
            phase += s.Occasion.Pitch * (pitch.Last + (pitch.First - pitch.Last) * MathF.Exp(-seconds / bend)) / Signal.Rate;
            into[i] = MathF.Exp(-Signal.SixtyDecibels * seconds / decay) * Wave.Sine(phase)
                + tone * MathF.Exp(-Signal.SixtyDecibels * seconds / (decay * .4f)) * Wave.Sine(phase * Overtone)
                + slap * 3 * slapped.Middle(s.Chance.Around()) * MathF.Exp(-seconds / slapTime);
        }
    }
}
