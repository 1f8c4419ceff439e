namespace Trovano;

/// <summary>
/// One device's share of a currency. Both sides are totals of a lifetime and held as doubles: in a float, small gains
/// vanish beyond 16,777,216.
/// </summary>
public sealed class CurrencyValue(double additions = 0, double subtractions = 0)
{
    public double Additions { get; private set; } = additions;

    /// <summary>Zero or negative.</summary>
    public double Subtractions { get; private set; } = subtractions;

    /// <summary>An assignment moves one side only.</summary>
    public double Value
    {
        get => Additions + Subtractions;
        set
        {
            double change = value - Value;
            if (change > 0) Additions += change;
            else Subtractions += change;
        }
    }

    public bool MergeWith(CurrencyValue other)
    {
        var before = (Additions, Subtractions);
        Additions = Math.Max(Additions, other.Additions);
        Subtractions = Math.Min(Subtractions, other.Subtractions);
        return before != (Additions, Subtractions);
    }
}
