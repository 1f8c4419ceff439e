namespace Engine.Sound;

/// <summary>Animal voices: pulses of a throat and its breath, through a mouth that moves between vowels.</summary>
sealed class Throat : Generator
{
    const int Stretch = 32, NewMood = 2048;

    /// <summary>The part of each cycle in which the throat stands open.</summary>
    const float Open = .6f, Opening = Open * .66f, Closing = Open - Opening;

    public override string Words => "f say tract breath rough tilt amp vib growl nose bw";

    public override float Seconds(Settings s) => MathF.Min(s.Occasion.Held, s.Number("len", .6f) / s.Occasion.Speed * s.Occasion.Bend("len", 1));

    public override void Play(Settings s, Span<float> into)
    {
        var pitch = s.Pitches("f", "200>180");
        string say = s.Text("say", "a");
        Vowel.Check(s, say);
        var (breathing, roughness, loudness) = (s.Levels("breath", ".05"), s.Levels("rough", ".1"), s.Levels("amp", "0>1@.12>.9@.6>0"));
        var vibrato = s.Numbers("vib", "5:.15");
        var occasion = s.Occasion;
        float size = s.Number("tract", 1) * occasion.Bend("tract", 1) / MathF.Pow(occasion.Pitch, .4f);
        float height = occasion.Pitch * Signal.Ratio(occasion.Bend("pitch", 0)), lift = occasion.Bend("lift", 0), range = occasion.Bend("range", 1);
        float tremble = occasion.Bend("tremble", 0), nose = s.Number("nose", 0);
        float tilt = MathF.Min(1, MathF.Tau * s.Number("tilt", 3000) * occasion.Bend("bright", 1) / Signal.Rate);
        var growl = new Growl(s.Numbers("growl", "0:0"), s.Chance.Next());
        var mouth = new Mouth(size, s.Number("bw", 1));
        var nostrils = new Filter(900 / size, 1.2f);
        float middle = Middle(pitch);

        float phase = 0, jitter = 0, cycle = 1, drift = 0, wanted = 0, pulse = 0, air = 0, lips = 0;
        float hertz = 100, strength = 0, rough = 0, breath = 0, rumble = 1;
        bool odd = false;
        for (int i = 0; i < into.Length; i++)
        {
            if (i % NewMood == 0) wanted = s.Chance.Around();
            if (i % Stretch == 0)
            {
                float place = i / (float)into.Length, seconds = i / (float)Signal.Rate;
                var vowel = Vowel.At(say, place);
                mouth.Shape(vowel);
                drift += (wanted - drift) * .02f;
                float bend = vibrato[1] * MathF.Sin(MathF.Tau * vibrato[0] * seconds) * MathF.Min(1, seconds * 6)
                    + tremble * MathF.Sin(MathF.Tau * 6.5f * seconds) + lift * MathF.Max(0, place - .35f) * 1.54f + .25f * drift;
                hertz = middle * MathF.Pow(pitch.At(place) / middle, range) * height * Signal.Ratio(bend);
                strength = loudness.At(place) * vowel.Open;
                rough = MathF.Min(1, roughness.At(place) * occasion.Bend("rough", 1));
                breath = breathing.At(place) * occasion.Bend("breath", 1);
                rumble = growl.Next(drift);
            }
            float step = hertz * (1 + jitter) / Signal.Rate;
            phase += step;
            if (phase >= 1)
            {
                // A rough voice stumbles at every second pulse.
                phase -= 1;
                odd = !odd;
                jitter = s.Chance.Around() * (.006f + .05f * rough * rough);
                cycle = 1 - (odd ? .65f * rough : 0) + .25f * rough * s.Chance.Around();
            }
            pulse += (Pulse(phase, step) * cycle * .3f - pulse) * tilt;
            air += (s.Chance.Around() - air) * .5f;
            float hissing = air * breath * (phase < Open ? 1 : .45f) * .55f;
            float x = (pulse * (1 - MathF.Min(.85f, breath * .6f)) + hissing) * rumble * strength;
            if (nose > 0) x += nose * nostrils.Middle(x) * 1.5f;
            float y = mouth.Run(x);
            into[i] = y - lips * .92f; // lips let out the change of the pressure, not the pressure
            lips = y;
        }
    }

    /// <summary>How the flow of air changes while the throat opens, closes, and rests. Its one jump is rounded.</summary>
    static float Pulse(float phase, float step)
    {
        float flow = phase < Opening ? .5f * MathF.PI / Opening * MathF.Sin(MathF.PI * phase / Opening)
            : phase < Open ? -MathF.PI / (2 * Closing) * MathF.Sin(MathF.PI * (phase - Opening) / (2 * Closing))
            : 0;
        float sinceShut = phase < Open ? phase - Open + 1 : phase - Open;
        return flow + MathF.PI / (4 * Closing) * Wave.Rounding(sinceShut, step);
    }

    /// <summary>The pitch round which a mood widens or narrows the melody.</summary>
    static float Middle(Contour pitch)
    {
        float middle = 1;
        for (int i = 0; i <= 8; i++) middle *= MathF.Pow(pitch.At(i / 8f), 1 / 9f);
        return middle;
    }

    /// <summary>A throat that opens and shuts slowly beside its pulses: so many times a second, so deep.</summary>
    struct Growl(float[] values, float phase)
    {
        readonly float rate = values[0], depth = values[1];
        float phase = phase;

        public float Next(float drift)
        {
            if (rate == 0) return 1;
            phase += rate * Stretch / Signal.Rate * (1 + .15f * drift);
            if (phase > 1) phase -= 1;
            return 1 - depth + depth * Signal.Ease(phase < .3f ? phase / .3f : (1 - phase) / .7f);
        }
    }
}
