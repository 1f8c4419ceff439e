namespace Trovano;

/// <summary>A part of the dial, between two angles of the pointer in degrees: so many times the coins of the run.</summary>
public sealed record CoinSector(float Min, float Max, float Ratio)
{
    /// <summary>The best one is narrow, and the pointer is fastest there.</summary>
    public static readonly CoinSector[] All = [new(-75, -45, 1.5f), new(-45, -12, 2), new(-12, 12, 3), new(12, 45, 2), new(45, 75, 1.5f)];

    public static float Lowest => All.Min(static sector => sector.Min);
    public static float Highest => All.Max(static sector => sector.Max);

    /// <summary>The first one for an angle outside of all.</summary>
    public static CoinSector At(float angle) => Array.Find(All, sector => sector.Min <= angle && angle <= sector.Max) ?? All[0];
}
