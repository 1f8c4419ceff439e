namespace Trovano;

/// <summary>
/// A cross-section of a tube: its middle, half its width, half its height if it isn't round, and a colour, as in "0 2.7 1.38  0.34 0.36
/// belly".
/// </summary>
public readonly record struct PathRing(Vector3 Middle, float HalfWidth, float HalfHeight, Pigment? Colour)
{
    [Example("0 2.7 1.38  0.34")]
    public static PathRing Parse(string text)
    {
        var row = new Row(text, "0 2.7 1.38  0.34 0.36 belly");
        var middle = row.Point();
        float width = row.Size();
        var ring = new PathRing(middle, width, row.Size(width), row.HasWord ? row.Pigment() : null);
        row.End();
        return ring;
    }

    public Ring ToRing(float cut, float top = 1, float bottom = 1) =>
        new(Middle, HalfWidth, HalfHeight, cut, top, bottom, Colour is { } colour ? (int)colour : -1);
}
