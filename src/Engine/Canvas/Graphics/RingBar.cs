namespace Engine;

/// <summary>A ring that shows a part of the whole, such as the time that is left, clockwise from the top.</summary>
public sealed class RingBar : Graphic
{
    static readonly Colour begin = Colour.Hex("ff7d5a"), end = Colour.Hex("ffe562"), empty = Colour.Hex("6d5288");

    public float Part = 1;
    public float Width = 34;

    public RingBar() => TakesTouches = false;

    protected internal override void Draw(Pen pen)
    {
        var centre = pen.Box.Centre;
        float radius = pen.Box.Width / 2, rim = Width * 0.17f;
        pen.Arc(centre, radius, Width, 0, 1, Theme.Ink);
        pen.Arc(centre, radius - rim, Width - 2 * rim, 0, 1, empty);
        if (Part <= 0) return;
        pen.Arc(centre, radius - rim, Width - 2 * rim, 0, Part, begin * Colour, end * Colour);
        pen.Arc(centre, radius - rim * 2.2f, Width * 0.16f, 0.01f, MathF.Max(0, Part - 0.02f), Colour.White.WithAlpha(0.44f));
    }
}
