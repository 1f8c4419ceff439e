using Engine.Sound;

namespace Engine.Tests.Sound;

/// <summary>Measures properties of a sound that a listener would notice.</summary>
static class Ear
{
    /// <summary>The sounds of the interface use only the notes D, E, F#, A and B, which fit to all of the music.</summary>
    static readonly int[] interfaceKeys = [2, 4, 6, 9, 11, 14];

    /// <summary>The loudest point in decibels, also between the samples.</summary>
    public static float Peak(float[] x)
    {
        float peak = 0;
        for (int i = 1; i < x.Length - 2; i++)
            for (int quarter = 0; quarter < 4; quarter++)
            {
                float u = quarter / 4f, a = x[i - 1], b = x[i], c = x[i + 1], d = x[i + 2];
                peak = MathF.Max(peak, MathF.Abs(b + .5f * u * (c - a + u * (2 * a - 5 * b + 4 * c - d + u * (3 * (b - c) + d - a)))));
            }
        return Signal.Decibels(peak);
    }

    /// <summary>How many decibels are lost on a small loudspeaker, which plays nothing below 200 Hz.</summary>
    public static float LostOnSmallSpeaker(float[] x)
    {
        Filter first = new(200, .54f), second = new(200, 1.31f);
        float[] rest = [.. x.Select(sample => second.High(first.High(sample)))];
        return Loudness.Strike(x, default) - Loudness.Strike(rest, default);
    }

    /// <summary>Milliseconds from the beginning of the sound to 70% of its greatest level.</summary>
    public static int Rise(float[] x)
    {
        float loudest = x.Max(MathF.Abs);
        int from = Array.FindIndex(x, sample => MathF.Abs(sample) > loudest * .02f), to = Array.FindIndex(x, sample => MathF.Abs(sample) > loudest * .7f);
        return (to - from) * 1000 / Signal.Rate;
    }

    /// <summary>How much of the sound lies on its strongest tone. Sounds like rustling and sliding have almost none.</summary>
    public static float OnOneTone(float[] x)
    {
        var spectrum = new Spectrum(Loudest(x, 8192), 8192);
        float tone = spectrum.Strongest(above: 90);
        return (float)(spectrum.Between(tone * .97f, tone * 1.03f) / (spectrum.Between(60, 16000) + 1e-12));
    }

    /// <summary>The distance in cents between the tone that rings longest and the nearest note of the interface.</summary>
    public static float OffInterfaceScale(float[] x)
    {
        int strike = Array.IndexOf(x, x.MaxBy(MathF.Abs)) + 400;
        if (x.Length - strike < 1500) return 0;
        var ringing = new float[32768];
        int length = Math.Min(ringing.Length, x.Length - strike);
        for (int i = 0; i < length; i++) ringing[i] = x[strike + i] * (.5f - .5f * MathF.Cos(MathF.Tau * i / length));
        float key = 69 + 12 * MathF.Log2(new Spectrum(ringing, ringing.Length).Strongest(above: 90) / 440), inOctave = key - 12 * MathF.Floor(key / 12);
        return 100 * interfaceKeys.Min(k => MathF.Abs(inOctave - k));
    }

    /// <summary>How much the strongest tones of the loudest moment beat against each other: 0 is smooth, 1 is harsh.</summary>
    public static float Roughness(float[] x)
    {
        const int size = 8192;
        var spectrum = new Spectrum(Loudest(x, size), size);
        var power = spectrum.Power;
        var tones = new List<(float Hertz, float Level)>();
        for (int i = 2; i < power.Length - 1; i++)
            if (power[i] > power[i - 1] && power[i] >= power[i + 1]) tones.Add((spectrum.Hertz(i), MathF.Sqrt(power[i])));
        tones = [.. tones.OrderByDescending(tone => tone.Level).Take(24)];
        double rough = 0, all = tones.Sum(tone => (double)tone.Level * tone.Level);
        for (int i = 0; i < tones.Count; i++)
            for (int j = i + 1; j < tones.Count; j++)
            {
                double apart = Math.Abs(tones[i].Hertz - tones[j].Hertz) * .24 / (.0207 * Math.Min(tones[i].Hertz, tones[j].Hertz) + 18.96);
                rough += tones[i].Level * tones[j].Level * (Math.Exp(-3.51 * apart) - Math.Exp(-5.75 * apart));
            }
        return (float)(rough / (all + 1e-12) * 3);
    }

    /// <summary>In how many of 20 frequency bands the sound is 3 dB louder than its background.</summary>
    public static int BandsAbove(float[] x, float gain, Bed bed, float bedGain)
    {
        var under = x.Length < Signal.Rate / 4 ? bed.ForShort : bed.ForLong;
        var sound = new Spectrum(Loudest(x, under.Size), under.Size);
        return Bands.Count(band =>
        {
            double level = sound.Between(band.Low, band.High) * gain * gain;
            return level > 1e-6 && level > 2 * bedGain * bedGain * under.Between(band.Low, band.High) / under.Windows;
        });
    }

    /// <summary>Twenty frequency bands, beginning at 100 Hz. Each is about as wide as the ear can distinguish.</summary>
    public static IEnumerable<(float Low, float High)> Bands =>
        Enumerable.Range(0, 20).Select(band => 100 * MathF.Pow(2, band * .35f)).Select(low => (low, low * 1.275f));

    static float[] Loudest(float[] x, int size)
    {
        int best = 0;
        double most = -1;
        for (int at = 0; at == 0 || at + size <= x.Length; at += size / 4)
        {
            double energy = 0;
            for (int i = at; i < Math.Min(x.Length, at + size); i++) energy += x[i] * x[i];
            if (energy > most) (most, best) = (energy, at);
        }
        return x[best..Math.Min(x.Length, best + size)];
    }
}
