namespace Trovano;

/// <summary>Stripes across the back and down both sides, at places along the body from 0 to 1.</summary>
public sealed record StripeMarks
{
    public string On = "body";
    public required float[] At;
    public float Width = 0.024f, From, To = 0.86f;
    [Signed] public float Slant, Bow;
    public Pigment Colour = Pigment.Mark;

    /// <summary>Bands go all the way round the body and keep their width.</summary>
    public bool Bands;
}

public sealed record SpotMarks
{
    public string On = "body";
    public required Spot[] At;
    [Between(3, 32)] public int Corners = 6;
    public bool Pair = true;
    public Pigment Colour = Pigment.Mark;
}

/// <summary>A spot: its place round the body and along it, and half its size in both directions, as in "0.42 0.8  0.13 0.055".</summary>
public readonly record struct Spot(Vector2 At, Vector2 HalfSize)
{
    [Example("0.5 0.3  0.05 0.04")]
    public static Spot Parse(string text)
    {
        var row = new Row(text, "0.42 0.8  0.13 0.055");
        var spot = new Spot(new(row.Number(), row.Number()), new(row.Size(), row.Size()));
        row.End();
        return spot;
    }
}

public sealed record PatchMark
{
    public string On = "body";
    public required Outline Outline;
    public bool Pair = true;
    public Pigment Colour = Pigment.Mark;
}
