namespace Trovano;

/// <summary>A part of the dial between two angles of the pointer, in degrees. It multiplies the coins of the run by <c>Ratio</c>.</summary>
public sealed record CoinSector(float Min, float Max, float Ratio)
{
    /// <summary>The best part is narrow and in the middle, where the pointer is fastest.</summary>
    public static readonly CoinSector[] All = [new(-75, -45, 1.5f), new(-45, -12, 2), new(-12, 12, 3), new(12, 45, 2), new(45, 75, 1.5f)];

    public static float Lowest => All.Min(static sector => sector.Min);
    public static float Highest => All.Max(static sector => sector.Max);

    /// <summary>The part at this angle. Outside of all parts it is the first one.</summary>
    public static CoinSector At(float angle) => Array.Find(All, sector => sector.Min <= angle && angle <= sector.Max) ?? All[0];
}
