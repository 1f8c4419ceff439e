namespace Trovano;

/// <summary>A white bubble that points down, from wherever its cell is below it.</summary>
sealed class TaskBubble : Graphic
{
    const float Radius = 26, Tail = 34;

    /// <summary>From its middle.</summary>
    public float PointsAt;

    protected override void Draw(Pen pen)
    {
        pen.Shadow(pen.Box.Moved(0, -8), Radius, 14, Colour.Hex("2a124680"));
        pen.Turned(new(pen.Box.Centre.X + PointsAt, pen.Box.Y + 2), new(Tail), 6, MathF.PI / 4, Colour.White);
        pen.Fill(pen.Box, Radius, Colour.White);
    }
}
