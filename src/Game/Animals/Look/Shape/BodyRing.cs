namespace Trovano;

/// <summary>
/// A cross-section of a body or a head, as seen from the side: how far ahead it is, the heights of its top and its bottom, and half its
/// width, as in "-0.4  2.52 0.82  1.04". Two numbers for how much top and bottom narrow, and a colour, can follow.
/// </summary>
public readonly record struct BodyRing(float Ahead, float Top, float Bottom, float HalfWidth, float TopTaper, float BottomTaper, Pigment? Colour)
{
    [Example("-0.4  2.52 0.82  1.04")]
    public static BodyRing Parse(string text)
    {
        var row = new Row(text, "-0.4  2.52 0.82  1.04  0.7 0.8 belly");
        var ring = new BodyRing(row.Number(), row.Number(), row.Number(), row.Size(), row.Size(0.72f), row.Size(0.8f), row.HasWord ? row.Pigment() : null);
        row.End();
        return ring;
    }

    public Ring ToRing(float cut) =>
        new(new(0, (Top + Bottom) / 2, Ahead), HalfWidth, (Top - Bottom) / 2, cut, TopTaper, BottomTaper, Colour is { } colour ? (int)colour : -1);
}
