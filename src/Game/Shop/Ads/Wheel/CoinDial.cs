namespace Trovano;

/// <summary>Half a wheel with a pointer that swings. The more a part multiplies, the more golden it is.</summary>
sealed class CoinDial : Graphic
{
    const float Rim = 12, Band = 96, Seam = 2, Turn = 360;

    static readonly Colour[] fills = [Colour.Hex("4cbcf6"), Colour.Hex("b48cfa"), Colour.Hex("ffc93c")];

    /// <summary>Where the pointer stands, in degrees; above 0 it leans to the left.</summary>
    public float Angle;

    /// <summary>The part on which the pointer has stopped, and how brightly it is lit.</summary>
    public CoinSector? Chosen;
    public float Glow;

    public CoinDial() => TakesTouches = false;

    protected override void Draw(Pen pen)
    {
        var centre = pen.Box.Centre;
        float radius = pen.Box.Width / 2;
        Arc(pen, centre, radius, Band + 2 * Rim, CoinSector.Lowest, CoinSector.Highest, Theme.Ink);
        // The widest arcs are drawn first, because the next ones lie on them with their round ends.
        foreach (var (rank, pair) in CoinSector.All.GroupBy(static sector => sector.Ratio).OrderBy(static same => same.Key).Index())
        {
            float min = pair.Min(static sector => sector.Min), max = pair.Max(static sector => sector.Max);
            if (rank > 0) Arc(pen, centre, radius - Rim, Band, min - Seam, max + Seam, Theme.Ink);
            Arc(pen, centre, radius - Rim, Band, min, max, fills[rank]);
        }
        Arc(pen, centre, radius - Rim * 1.8f, Band * 0.14f, CoinSector.Lowest + 4, CoinSector.Highest - 4, Colour.White.WithAlpha(0.42f));
        if (Chosen is { } won) Arc(pen, centre, radius - Rim, Band, won.Min, won.Max, Colour.White.WithAlpha(Glow));
        Point(pen, centre, radius);
    }

    /// <summary>An arc whose round ends stay within the two angles.</summary>
    static void Arc(Pen pen, Vector2 centre, float radius, float width, float min, float max, Colour colour)
    {
        float end = MathF.Asin(width / 2 / (radius - width / 2)) * Turn / MathF.Tau;
        float length = MathF.Max(0, max - min - 2 * end);
        pen.Arc(centre, radius, width, (Turn - max + end) / Turn % 1, length / Turn, colour);
    }

    void Point(Pen pen, Vector2 centre, float radius)
    {
        float length = radius - Rim - Band * 0.35f, lean = Angle * MathF.Tau / Turn;
        var (sine, cosine) = MathF.SinCos(lean);
        var middle = centre + new Vector2(-sine, cosine) * length / 2;
        pen.Turned(middle, new(30, length), 15, lean, Theme.Ink);
        pen.Turned(middle, new(16, length - 14), 8, lean, Hue.Red.Top, Hue.Red.Bottom);
    }
}
