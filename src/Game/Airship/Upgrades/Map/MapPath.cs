namespace Trovano;

/// <summary>The path between two levels: paved if the second one is reached, else dashed.</summary>
public sealed class MapPath : Graphic
{
    const float Step = 22, Paving = 20, Dash = 9;

    static readonly Colour stone = Colour.Hex("fff3d6"), edge = Colour.Hex("6b4a2f90"), ahead = Colour.Hex("ffffffd0");

    public Vector2 from, to;
    public bool isOpen;

    /// <summary>True if the path begins at the airship. Dashes that the ship would partly hide are left out.</summary>
    public bool leavesTheShip;

    protected override void Draw(Pen pen)
    {
        var way = to - from;
        float length = way.Length(), angle = MathF.Atan2(way.Y, way.X);
        int steps = Math.Max((int)(length / Step), 1);
        for (int i = 1; i < steps; i++)
        {
            if (leavesTheShip && UpgradeMapLand.IsBehindTheShip(way * i / steps)) continue;
            var at = from + way * i / steps - Rect.AnchoredPosition;
            if (isOpen)
            {
                pen.Turned(at - new Vector2(0, 3), new(Paving), Paving / 2, angle, edge);
                pen.Turned(at, new(Paving * 0.86f), Paving / 2, angle, stone);
            }
            else pen.Turned(at, new(Dash * 1.5f, Dash), Dash / 2, angle, ahead);
        }
    }
}
