/*
 * Changes the samples of one layer in place, as the words in its settings ask. Apply runs the
 * steps in a fixed order, and each works on what the one before has left, so another order gives
 * another sound. The fades come last, so that no later step can undo the soft edges. Tremble and
 * Gust draw from the chance of the settings, so their order also decides which random numbers each
 * gets.
 */
namespace Engine.Sound;

/// <summary>Effects that every layer can have: moving filters, trembling, gusts, and a soft start and end.</summary>
static class Shaping
{
    const int Stretch = 32;

    enum Keep { Low, High, Middle }

    public static void Apply(Settings s, Span<float> samples)
    {
        if (s.Has("drive")) Drive(samples, Signal.Gain(s.Number("drive", 6)));
        Sieve(s, "bp", Keep.Middle, samples);
        Sieve(s, "lp", Keep.Low, samples);
        Sieve(s, "hp", Keep.High, samples);
        if (s.Has("shape"))
        {
            var shape = s.Levels("shape", "1");
            for (int i = 0; i < samples.Length; i++) samples[i] *= shape.At(i / (float)samples.Length);
        }
        if (s.Has("trem")) Tremble(s, samples);
        if (s.Has("gust")) Gust(s, samples);
        // A sound that begins or ends abruptly would click.
        Fade(samples, s.Number("att", .0012f), false);
        Fade(samples, s.Number("rel", .008f), true);
    }

    static void Drive(Span<float> samples, float gain)
    {
        // The root takes back part of the added volume: with a gain of 4, the bent sample is
        // halved.
        for (int i = 0; i < samples.Length; i++) samples[i] = Signal.Bend(samples[i] * gain) / MathF.Sqrt(gain);
    }

    static void Sieve(Settings s, string word, Keep keep, Span<float> samples)
    {
        if (!s.Has(word)) return;
        var cutOff = s.Pitches(word, "1000");
        float sharpness = s.Number("q", Filter.Flat);
        bool steep = s.Has("steep");
        Filter first = default, second = default;
        for (int i = 0; i < samples.Length; i++)
        {
            // A cut-off can glide, but the filters are tuned only every 32 samples, to save work.
            // Sample 0 is among them, so no filter runs untuned.
            if (i % Stretch == 0)
            {
                float hertz = cutOff.At(i / (float)samples.Length);
                first.Tune(hertz, sharpness);
                if (steep) second.Tune(hertz, .6f);
            }
            float x = Run(ref first, samples[i], keep);
            samples[i] = steep ? Run(ref second, x, keep) : x;
        }
    }

    /// <summary>
    /// The filter goes by reference, because it remembers earlier samples and a copy would lose
    /// that.
    /// </summary>
    static float Run(ref Filter filter, float x, Keep keep) =>
        keep switch { Keep.Low => filter.Low(x), Keep.High => filter.High(x), _ => filter.Middle(x) };

    static void Tremble(Settings s, Span<float> samples)
    {
        // Values.Check demands the form rate:depth, so there are two numbers. With "6:.5" the
        // volume swings between half and full.
        var values = s.Numbers("trem", "6:.5");
        float start = s.Chance.Next(), turn = values[0] / Signal.Rate, depth = values[1];
        for (int i = 0; i < samples.Length; i++) samples[i] *= 1 - depth * (.5f + .5f * Wave.Sine(start + turn * i));
    }

    /// <summary>Makes the volume rise and fall at random, like wind.</summary>
    static void Gust(Settings s, Span<float> samples)
    {
        float depth = s.Number("gust", .5f), step = s.Number("gustrate", .4f) / Signal.Rate;
        float from = s.Chance.Next(), to = s.Chance.Next(), way = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            way += step;
            // The old goal becomes the new start, so the volume does not jump. At a gustrate of .4
            // this happens every 2.5 seconds.
            if (way >= 1) (way, from, to) = (way - 1, to, s.Chance.Next());
            samples[i] *= 1 - depth * (from + (to - from) * Signal.Ease(way));
        }
    }

    static void Fade(Span<float> samples, float seconds, bool atEnd)
    {
        // With zero seconds the length is 0 and the loop does not run, so nothing is divided by
        // zero.
        int length = Math.Min(samples.Length, (int)(seconds * Signal.Rate));
        for (int i = 0; i < length; i++) samples[atEnd ? samples.Length - 1 - i : i] *= Signal.Ease(i / (float)length);
    }
}
