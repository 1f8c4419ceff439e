/*
 * Adds up the power of all windows of a sound when it is constructed, and answers questions about
 * that sum afterwards. Line i of the spectrum stands for i * Signal.Rate / size hertz. The size
 * has to be a power of two, because Transform works by halving and doubling. The sums are not
 * divided by the number of windows, so sounds of different length can only be compared after
 * dividing by Windows.
 */
using Engine.Sound;

namespace Engine.Tests.Sound;

/// <summary>How strong a sound is at each frequency.</summary>
sealed class Spectrum
{
    readonly float[] power;
    readonly int size;

    /// <summary>Analyses the whole sound in windows that overlap by half.</summary>
    public Spectrum(ReadOnlySpan<float> samples, int size = 4096)
    {
        this.size = size;
        // For real samples the upper half of the transform mirrors the lower one, so half the
        // lines are enough.
        power = new float[size / 2];
        float[] real = new float[size], imaginary = new float[size];
        // The first window is analysed even if the sound is shorter, with zeros in place of what
        // is lacking. Further windows must fit in completely: 10000 samples and a size of 4096
        // give windows at 0, 2048 and 4096.
        for (int at = 0; at == 0 || at + size <= samples.Length; at += size / 2)
        {
            for (int i = 0; i < size; i++)
            {
                // A Hann window fades each piece in and out, so that its cut edges do not smear
                // over the spectrum. Two such windows shifted by half add up to 1, so the overlap
                // weighs the samples between them evenly.
                float window = .5f - .5f * MathF.Cos(MathF.Tau * i / size);
                real[i] = at + i < samples.Length ? samples[at + i] * window : 0;
                imaginary[i] = 0;
            }
            Transform(real, imaginary);
            for (int i = 0; i < power.Length; i++) power[i] += real[i] * real[i] + imaginary[i] * imaginary[i];
            Windows++;
        }
    }

    public int Size => size;
    public int Windows { get; }
    public ReadOnlySpan<float> Power => power;
    public float Hertz(float line) => line * Signal.Rate / size;

    public double Between(float lowest, float highest)
    {
        double sum = 0;
        for (int i = Math.Max(1, (int)(lowest * size / Signal.Rate)); i <= highest * size / Signal.Rate && i < power.Length; i++) sum += power[i];
        return sum;
    }

    /// <summary>The average frequency, weighted by strength.</summary>
    public float Centre
    {
        get
        {
            double sum = 0, weighted = 0;
            for (int i = 1; i < power.Length; i++) (sum, weighted) = (sum + power[i], weighted + (double)power[i] * i);
            // The tiny addend makes silence give 0 instead of a division by zero.
            return Hertz((float)(weighted / (sum + 1e-12)));
        }
    }

    /// <summary>The frequency of the strongest tone. Its peak's shape tells where it is between two lines of the spectrum.</summary>
    public float Strongest(float above)
    {
        int top = Math.Max(1, (int)(above * size / Signal.Rate));
        // Only tones below a quarter of the sample rate are searched, so the line after the top
        // exists for the step below.
        for (int i = top; i < power.Length / 2; i++)
            if (power[i] > power[top]) top = i;
        double before = Math.Log(power[top - 1] + 1e-20), at = Math.Log(power[top] + 1e-20), after = Math.Log(power[top + 1] + 1e-20);
        // A parabola is laid through the logarithms of the peak and its neighbours. With 0, 1 and
        // .5 the shift is .5 * -.5 / -1.5, a sixth of a line towards the stronger neighbour. The
        // last addend keeps a flat top from dividing by zero.
        return Hertz((float)(top + .5 * (before - after) / (before - 2 * at + after - 1e-12)));
    }

    /// <summary>
    /// Fourier transform in place and without scaling. Both arrays need the same length, a power of
    /// two.
    /// </summary>
    public static void Transform(float[] real, float[] imaginary)
    {
        int size = real.Length;
        // Sorts the entries by their reversed bits, as the passes below expect: for a size of 8,
        // entry 1 changes places with 4, and 3 with 6. The test for i < j swaps each pair only
        // once.
        for (int i = 1, j = 0; i < size; i++)
        {
            int bit = size >> 1;
            for (; (j & bit) != 0; bit >>= 1) j ^= bit;
            j |= bit;
            if (i < j) (real[i], real[j], imaginary[i], imaginary[j]) = (real[j], real[i], imaginary[j], imaginary[i]);
        }
        for (int length = 2; length <= size; length *= 2)
        {
            // One rotation is used for all pairs with this distance.
            var (sine, cosine) = MathF.SinCos(-MathF.Tau / length);
            float x = 1, y = 0;
            for (int pair = 0; pair < length / 2; pair++)
            {
                for (int i = pair; i < size; i += length)
                {
                    int other = i + length / 2;
                    // The rotated value is kept aside because both entries are overwritten, and
                    // the other one is written first, while entry i still has its old value.
                    float r = real[other] * x - imaginary[other] * y, m = real[other] * y + imaginary[other] * x;
                    (real[other], imaginary[other]) = (real[i] - r, imaginary[i] - m);
                    (real[i], imaginary[i]) = (real[i] + r, imaginary[i] + m);
                }
                (x, y) = (x * cosine - y * sine, x * sine + y * cosine);
            }
        }
    }
}
