/*
 * Renders a voice into a buffer: throat pulses and filtered noise are mixed, sent through a mouth,
 * and written out as differences between samples. Play reads its settings first, then runs one
 * loop at two speeds. Every 32 samples it renews the slow values, such as vowel, pitch, loudness
 * and growl; every sample it advances the sound with them. The pass at index 0 sets the slow
 * values before any sample uses them.
 */
namespace Engine.Sound;

/// <summary>Animal voices: the pulses of a throat and its breath, sent through a mouth that moves from vowel to vowel.</summary>
sealed class Throat : Generator
{
    /// <summary>
    /// NewMood is a multiple of Stretch (64 blocks), so each new target is drawn just before the
    /// block update that reads it.
    /// </summary>
    const int Stretch = 32, NewMood = 2048;

    public override string Words => "f say tract breath rough tilt amp vib growl nose bw";

    public override float Seconds(Settings s) => MathF.Min(s.Occasion.Held, s.Number("len", .6f) / s.Occasion.Speed * s.Occasion.Bend("len", 1));

    public override void Play(Settings s, Span<float> into)
    {
        var pitch = s.Pitches("f", "200>180");
        string say = s.Text("say", "a");
        // Must come before the loop, because Vowel.At looks letters up without checking them.
        Vowel.Check(s, say);
        var (breathing, roughness, loudness) = (s.Levels("breath", ".05"), s.Levels("rough", ".1"), s.Levels("amp", "0>1@.12>.9@.6>0"));
        var occasion = s.Occasion;
        var melody = new Melody(pitch, s.Numbers("vib", "5:.15"), occasion);
        float size = s.Number("tract", 1) * occasion.Bend("tract", 1) / MathF.Pow(occasion.Pitch, .4f), nose = s.Number("nose", 0);
        // The share of the way that the pulse moves per sample: 3000 gives 2π * 3000 / 48000,
        // about .39. Above 1 it would overshoot, hence the limit.
        float tilt = MathF.Min(1, MathF.Tau * s.Number("tilt", 3000) * occasion.Bend("bright", 1) / Signal.Rate);
        var growl = new Growl(s.Numbers("growl", "0:0"), s.Chance.Next());
        var mouth = new Mouth(size, s.Number("bw", 1));
        var nostrils = new Filter(900 / size, 1.2f);
        var pulses = new Pulses(s.Chance);

        float drift = 0, wanted = 0, pulse = 0, air = 0, lips = 0;
        float hertz = 100, strength = 0, rough = 0, breath = 0, rumble = 1;
        for (int i = 0; i < into.Length; i++)
        {
            if (i % NewMood == 0) wanted = s.Chance.Around();
            if (i % Stretch == 0)
            {
                float place = i / (float)into.Length;
                var vowel = Vowel.At(say, place);
                mouth.Shape(vowel);
                // Two percent per block covers about 73% of the way before the next target is
                // drawn, so the pitch wanders without jumps.
                drift += (wanted - drift) * .02f;
                hertz = melody.At(place, i / (float)Signal.Rate, drift);
                strength = loudness.At(place) * vowel.Open;
                rough = MathF.Min(1, roughness.At(place) * occasion.Bend("rough", 1));
                breath = breathing.At(place) * occasion.Bend("breath", 1);
                rumble = growl.Next(drift);
            }
            pulse += (pulses.Next(hertz, rough) * .3f - pulse) * tilt;
            air += (s.Chance.Around() - air) * .5f;
            float hissing = air * breath * (pulses.IsOpen ? 1 : .45f) * .55f;
            // Breath replaces part of the pulse, but at least 15% of it remains.
            float x = (pulse * (1 - MathF.Min(.85f, breath * .6f)) + hissing) * rumble * strength;
            if (nose > 0) x += nose * nostrils.Middle(x) * 1.5f;
            float y = mouth.Run(x);
            into[i] = y - lips * .92f; // What leaves the lips is the change of the pressure, not the pressure itself
            lips = y;
        }
    }

    /// <summary>A second, slow opening and closing of the throat. The values are how often per second, and how strongly.</summary>
    struct Growl(float[] values, float phase)
    {
        readonly float rate = values[0], depth = values[1];
        float phase = phase;

        public float Next(float drift)
        {
            if (rate == 0) return 1;
            // Next is called once per block, so it advances by a whole Stretch of samples.
            phase += rate * Stretch / Signal.Rate * (1 + .15f * drift);
            if (phase > 1) phase -= 1;
            // Opens during the first 30% of a turn and closes during the rest. At phase .15, Ease
            // gives .5, so the result is 1 - depth / 2.
            return 1 - depth + depth * Signal.Ease(phase < .3f ? phase / .3f : (1 - phase) / .7f);
        }
    }
}
