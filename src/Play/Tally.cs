namespace Trovano;

/// <summary>
/// Counts how often each value came, rounded to three digits. An hour has two hundred thousand frames, and a list of all their values would
/// take much of the memory that the report is about.
/// </summary>
sealed class Tally
{
    readonly Dictionary<double, int> times = [];
    int count;

    public void Add(double value)
    {
        double rounded = ToThreeDigits(value);
        times[rounded] = times.GetValueOrDefault(rounded) + 1;
        count++;
    }

    /// <summary>The value below which this percentage of all values lies. 0 if there are none.</summary>
    public double Percentile(int percent)
    {
        int place = count * percent / 100;
        foreach (double value in times.Keys.Order())
            if ((place -= times[value]) < 0) return value;
        return 0;
    }

    static double ToThreeDigits(double value)
    {
        if (value <= 0) return 0;
        double unit = Math.Pow(10, Math.Floor(Math.Log10(value)) - 2);
        return Math.Round(value / unit) * unit;
    }
}
