namespace Engine.Sound;

/// <summary>Measures loudness as the ear hears it, by the method that broadcasters use. In decibels below the loudest possible signal.</summary>
static class Loudness
{
    struct Weight(double b0, double b1, double b2, double a1, double a2)
    {
        double x1, x2, y1, y2;

        public double Run(double x)
        {
            double y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
            (x2, x1, y2, y1) = (x1, x, y1, y);
            return y;
        }
    }

    /// <summary>The loudness of the loudest tenth of a second, which is how loud a short sound seems.</summary>
    public static float Strike(ReadOnlySpan<float> left, ReadOnlySpan<float> right)
    {
        var energy = Energy(left, right, Signal.Rate / 40);
        double most = 0;
        for (int i = 0; i < energy.Length; i++)
        {
            double sum = 0;
            for (int j = i; j < Math.Min(energy.Length, i + 4); j++) sum += energy[j];
            most = Math.Max(most, sum);
        }
        return Decibels(most / (Signal.Rate / 10));
    }

    /// <summary>The loudness of a whole piece, without its pauses.</summary>
    public static float Whole(ReadOnlySpan<float> left, ReadOnlySpan<float> right)
    {
        var energy = Energy(left, right, Signal.Rate / 10);
        var blocks = new List<double>();
        for (int i = 0; i + 4 <= energy.Length; i++)
            blocks.Add((energy[i] + energy[i + 1] + energy[i + 2] + energy[i + 3]) / (Signal.Rate * .4));
        var heard = blocks.Where(b => Decibels(b) > -70).ToList();
        if (heard.Count == 0) return -70;
        float gate = Decibels(heard.Average()) - 10;
        return Decibels(heard.Where(b => Decibels(b) > gate).Average());
    }

    /// <summary>The largest sample for either ear.</summary>
    public static float Peak(ReadOnlySpan<float> left, ReadOnlySpan<float> right)
    {
        float peak = 0;
        foreach (float sample in left) peak = MathF.Max(peak, MathF.Abs(sample));
        foreach (float sample in right) peak = MathF.Max(peak, MathF.Abs(sample));
        return peak;
    }

    static float Decibels(double energy) => (float)(-.691 + 10 * Math.Log10(energy + 1e-12));

    /// <summary>The energy of both ears together. A sound that is the same for both counts twice.</summary>
    static double[] Energy(ReadOnlySpan<float> left, ReadOnlySpan<float> right, int stretch)
    {
        var energy = new double[left.Length / stretch + 1];
        Add(left, stretch, energy);
        Add(right.IsEmpty ? left : right, stretch, energy);
        return energy;
    }

    static void Add(ReadOnlySpan<float> samples, int stretch, double[] energy)
    {
        var head = new Weight(1.53512485958697, -2.69169618940638, 1.19839281085285, -1.69065929318241, .73248077421585);
        var body = new Weight(1, -2, 1, -1.99004745483398, .99007225036621);
        for (int i = 0; i < samples.Length; i++)
        {
            double y = body.Run(head.Run(samples[i]));
            energy[i / stretch] += y * y;
        }
    }
}
