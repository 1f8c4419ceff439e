namespace Trovano;

/// <summary>A cross-section on a path: its middle, half its width and, if it is not round, half its height, and a colour: "0 2.7 1.38  0.34 0.36 belly".</summary>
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

    public Ring ToRing(float cut, float top = 1, float bottom = 1) => new(Middle, HalfWidth, HalfHeight, cut, top, bottom, Colour is { } colour ? (int)colour : -1);
}
