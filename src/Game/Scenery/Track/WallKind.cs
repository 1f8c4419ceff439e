namespace Trovano;

/// <summary>
/// The kinds of tiles beside the track. On a widening tile the track's edge moves outward by 2 or 4 metres, and on a narrowing one inward.
/// Low tiles stand where the land is low, and the last two lead from one height to the other.
/// </summary>
public enum WallKind
{
    Straight, Widen2, Widen4, Narrow2, Narrow4,
    StraightLow, Widen2Low, Widen4Low, Narrow2Low, Narrow4Low,
    LoToHi, HiToLo,
}

static class WallKinds
{
    /// <summary>How many metres the edge moves outward from the start of the tile to its end.</summary>
    public static int Outward(this WallKind kind) => kind switch
    {
        WallKind.Widen2 or WallKind.Widen2Low => 2,
        WallKind.Widen4 or WallKind.Widen4Low => 4,
        WallKind.Narrow2 or WallKind.Narrow2Low => -2,
        WallKind.Narrow4 or WallKind.Narrow4Low => -4,
        _ => 0,
    };

    public static bool StartsHigh(this WallKind kind) => kind is < WallKind.StraightLow or WallKind.HiToLo;
    public static bool EndsHigh(this WallKind kind) => kind is < WallKind.StraightLow or WallKind.LoToHi;
}
