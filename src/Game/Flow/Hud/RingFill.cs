namespace Trovano;

/// <summary>A ring that fills clockwise from the top.</summary>
public sealed class RingFill : Graphic
{
    public float Part;

    /// <summary>The width of the line, in units of its box.</summary>
    public float Width = 2;

    /// <summary>How much paler the ring is at its beginning, from 0 to 1.</summary>
    public float PaleStart;

    public RingFill() => TakesTouches = false;

    protected override void Draw(Pen pen)
    {
        if (Part > 0) pen.Arc(pen.Box.Centre, pen.Box.Width / 2, Width, 0, MathF.Min(Part, 1), Colour.Lerp(Colour, Colour.White, PaleStart), Colour);
    }
}
