namespace Trovano;

/// <summary>A white bubble with a tail that points down at its cell.</summary>
sealed class TaskBubble : Graphic
{
    const float Radius = 26, Tail = 34;

    /// <summary>Where the tail is, measured from the middle of the bubble.</summary>
    public float PointsAt;

    protected override void Draw(Pen pen)
    {
        pen.Shadow(pen.Box.Moved(0, -8), Radius, 14, Colour.Hex("2a124680"));
        pen.Turned(new(pen.Box.Centre.X + PointsAt, pen.Box.Y + 2), new(Tail), 6, MathF.PI / 4, Colour.White);
        pen.Fill(pen.Box, Radius, Colour.White);
    }
}
