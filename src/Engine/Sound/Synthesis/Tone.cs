/*
 * Adds one or more slightly detuned voices into a buffer and then shapes their sum with an
 * envelope. Each voice runs through the whole buffer with its own phase, renewing its pitch every
 * 16 samples and advancing the phase on every one. Because the voices are summed in place, the
 * envelope can be applied only after the last of them.
 */
namespace Engine.Sound;

/// <summary>A plain wave, for whistles, toys, engines and machines. With several slightly different voices it sounds like many.</summary>
sealed class Tone : Generator
{
    /// <summary>How many samples pass before the pitch is computed again. The ear does not notice the steps.</summary>
    const int Stretch = 16;

    public override string Words => "f wave harm vib voices detune fm ratio";

    public override float Seconds(Settings s) => MathF.Min(s.Occasion.Held, Seconds(s, ".002/.2", .2f) / s.Occasion.Speed * s.Occasion.Bend("len", 1));

    public override void Play(Settings s, Span<float> into)
    {
        string wave = s.Text("wave", "sine");
        var pitch = s.Pitches("f", "440");
        var harmonics = s.Numbers("harm", "", ',');
        var vibrato = new Vibrato(s.Numbers("vib", "0:0"));
        var modulation = s.Has("fm") ? s.Levels("fm", "1") : null;
        float ratio = s.Number("ratio", 1), apart = s.Number("detune", .08f);
        float height = s.Occasion.Pitch * Signal.Ratio(s.Occasion.Bend("pitch", 0)), lift = s.Occasion.Bend("lift", 0);
        int voices = (int)s.Number("voices", 1);
        for (int voice = 0; voice < voices; voice++)
        {
            // Random starting phases keep several voices from peaking together; a single voice
            // starts at 0.
            float phase = voices > 1 ? s.Chance.Next() : 0, inner = 0, step = 0, hertz = 0;
            // Unrelated waves add up in power, not in height, so four voices get half the strength
            // each.
            float share = 1 / MathF.Sqrt(voices);
            // Spreads the voices evenly from -apart to +apart half-steps: three voices with .08
            // get -.08, 0 and .08. A single voice would divide by zero here.
            float tune = voices > 1 ? Signal.Ratio(apart * (2f * voice / (voices - 1) - 1)) : 1;
            for (int i = 0; i < into.Length; i++)
            {
                if (i % Stretch == 0)
                {
                    float place = i / (float)into.Length;
                    // The lift sets in after 40% of the sound and reaches .96 of its value at the
                    // end.
                    float bend = vibrato.At(i / (float)Signal.Rate, voice) + lift * MathF.Max(0, place - .4f) * 1.6f;
                    hertz = pitch.At(place) * height * tune * Signal.Ratio(bend);
                    step = hertz / Signal.Rate;
                }
                inner = Wrap(inner + step * ratio);
                // With "fm" set, the wave's name is not looked at. Any name other than saw or
                // square ends in Rich.
                into[i] += share * (modulation is not null ? MathF.Sin(MathF.Tau * phase + modulation.At(i / (float)into.Length) * Wave.Sine(inner))
                    : wave == "saw" ? Wave.Saw(phase, step)
                    : wave == "square" ? Wave.Square(phase, step)
                    : Rich(phase, hertz, harmonics));
                phase = Wrap(phase + step);
            }
        }
        float length = into.Length / (float)Signal.Rate;
        var envelope = s.Envelope(".002/.2");
        for (int i = 0; i < into.Length; i++) into[i] *= envelope.At(i / (float)Signal.Rate, length);
    }

    /// <summary>A sine wave with its overtones, as far as they can be heard.</summary>
    static float Rich(float phase, float hertz, float[] harmonics)
    {
        float y = Wave.Sine(phase);
        // The first value belongs to the second harmonic. At 6000 Hz two overtones sound (12000
        // and 18000); the third, at 24000, ends the loop.
        for (int h = 0; h < harmonics.Length && hertz * (h + 2) < 20000; h++) y += harmonics[h] * Wave.Sine(phase * (h + 2));
        return y;
    }

    /// <summary>
    /// Floor also brings negative phases into the range from 0 to 1: -.25 becomes .75.
    /// </summary>
    static float Wrap(float phase) => phase - MathF.Floor(phase);
}
