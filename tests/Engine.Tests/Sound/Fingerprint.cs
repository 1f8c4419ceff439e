/*
 * Reduces a sound to 28 numbers, so that likeness becomes a distance. Places 0 to 19 hold the
 * share of each of Ear's bands, 20 to 26 the movement of the level and 27 the length. To gives the
 * straight-line distance between two such lists, so the divisors decide how much each property
 * weighs.
 */
namespace Engine.Tests.Sound;

/// <summary>Describes a sound by 28 numbers: its colour, how its level changes, and its length. Sounds with similar numbers are hard to tell apart.</summary>
sealed class Fingerprint
{
    /// <summary>
    /// At 48,000 samples a second a step lasts 5 ms, and all steps together cover 5.12 s. Movement
    /// ignores what comes later.
    /// </summary>
    const int Steps = 1024, StepLength = 240;
    readonly float[] values = new float[28];

    public Fingerprint(float[] x)
    {
        var spectrum = new Spectrum(x);
        double all = spectrum.Between(0, 24000) + 1e-12;
        int at = 0;
        // The share is taken of the whole sound, so loudness plays no part. A difference of 6 dB
        // counts as 1, and bands below -35 dB count as equally silent.
        foreach (var (low, high) in Ear.Bands) values[at++] = MathF.Max(-35, Decibels(spectrum.Between(low, high) / all + 1e-9)) / 6;
        Movement(x, values.AsSpan(20, 7));
        values[27] = MathF.Log2(x.Length / 48000f + .05f) * 1.5f;
    }

    public float To(Fingerprint other) => MathF.Sqrt(values.Zip(other.values, (a, b) => (a - b) * (a - b)).Sum());

    /// <summary>How fast the loudness changes, from 1 to 60 times a second.</summary>
    static void Movement(float[] x, Span<float> into)
    {
        float[] level = new float[Steps], imaginary = new float[Steps];
        for (int i = 0; i < x.Length && i / StepLength < Steps; i++) level[i / StepLength] += x[i] * x[i] / StepLength;
        int used = Math.Min(Steps, x.Length / StepLength + 1);
        for (int i = 0; i < Steps; i++) level[i] = MathF.Sqrt(level[i]);
        float mean = level.Take(used).Average();
        // Without its mean a steady level shows no movement. Steps after the end stay at zero.
        for (int i = 0; i < Steps; i++) level[i] = i < used ? level[i] - mean : 0;
        Spectrum.Transform(level, imaginary);
        var octaves = new double[7];
        // Bin i stands for i * .195 changes a second, because 200 steps a second are spread over
        // 1024 bins. Bin 100 is 19.5 and falls into octave 4. Slower bins are left out, and the
        // last octave takes everything from 64 up.
        for (int i = 5; i < Steps / 2; i++)
            octaves[(int)Math.Clamp(Math.Log2(i * .195), 0, 6)] += level[i] * level[i] + imaginary[i] * imaginary[i];
        double all = octaves.Sum() + 1e-12;
        for (int i = 0; i < octaves.Length; i++) into[i] = Decibels(octaves[i] / all + .003) / 5;
    }

    static float Decibels(double power) => (float)(10 * Math.Log10(power));
}
