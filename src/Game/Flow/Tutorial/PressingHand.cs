namespace Trovano;

/// <summary>What the player's finger has to do.</summary>
public enum Press : byte { Held, Lifted, Tapped, Dragged }

/// <summary>
/// An animated hand that shows the gesture, or the keys if the player uses the keyboard. It moves in real time, even when game time is
/// slow. Its fingertip is in the middle of the box.
/// </summary>
public sealed class PressingHand : Graphic
{
    const float Size = 132, Beat = 1.1f, SpotRadius = 40, Across = 150, SpaceBar = 230, ArrowKey = 130;

    /// <summary>From the middle of the hand's picture to the fingertip, as a part of the picture's size.</summary>
    public static readonly Vector2 Fingertip = new(-0.08f, 0.4f);

    static readonly Vector2 lifted = new(26, -44);

    public Press Press;
    double began;

    public PressingHand() => TakesTouches = false;

    public override void OnEnable()
    {
        base.OnEnable();
        began = Time.Real;
    }

    protected override void Draw(Pen pen)
    {
        float beats = (float)(Time.Real - began) / Beat, phase = beats % 1;
        float up = Press switch
        {
            Press.Lifted => Wave.Plateau(0.2f, 0.4f, 0.9f, 1, phase),
            Press.Tapped => 1 - Wave.Plateau(0.15f, 0.3f, 0.85f, 1, phase),
            _ => 0,
        };
        var spot = pen.Box.Centre;
        if (Input.ByKeys)
        {
            if (Press == Press.Dragged) DrawArrowKeys(pen, spot, Wave.Sin(beats / 2));
            else DrawKey(pen, "keySpace", spot, SpaceBar, 1 - up);
            return;
        }
        if (Press == Press.Dragged)
        {
            DrawRail(pen, spot);
            spot.X += Across * Wave.Sin(beats / 2);
        }
        DrawTouch(pen, spot, 1 - up, ripple: (phase + 0.7f) % 1);
        float size = Size * (1 + 0.15f * up);
        pen.Icon("hand", spot + lifted * up - Fingertip * size, size);
    }

    /// <summary>Draws both arrow keys, pressed in turn.</summary>
    static void DrawArrowKeys(Pen pen, Vector2 middle, float side)
    {
        DrawKey(pen, "keyLeft", middle - new Vector2(Across / 2, 0), ArrowKey, MathF.Max(0, -side));
        DrawKey(pen, "keyRight", middle + new Vector2(Across / 2, 0), ArrowKey, MathF.Max(0, side));
    }

    static void DrawKey(Pen pen, string key, Vector2 middle, float size, float pressure) =>
        pen.Icon(key, middle - new Vector2(0, 14 * pressure), size * (1 - 0.08f * pressure), Colour.Lerp(Colour.White, Hue.Gold.Top, pressure));

    static void DrawTouch(Pen pen, Vector2 spot, float pressure, float ripple)
    {
        float radius = SpotRadius * (0.6f + 0.4f * pressure);
        pen.Fill(new(spot - new Vector2(radius), new(2 * radius)), radius, Colour.White.WithAlpha(0.6f * pressure), edge: Colour.White, edgeWidth: 5);
        pen.Arc(spot, SpotRadius * (1 + ripple), 6, 0, 1, Colour.White.WithAlpha(pressure * (1 - ripple)));
    }

    static void DrawRail(Pen pen, Vector2 middle)
    {
        pen.Fill(new(middle - new Vector2(Across, 7), new(2 * Across, 14)), 7, Colour.White.WithAlpha(0.7f));
        var end = new Vector2(Across + 70, 0);
        pen.Sign("left", middle - end, 64, Colour.White, Theme.Ink, lineWidth: 4);
        pen.Sign("right", middle + end, 64, Colour.White, Theme.Ink, lineWidth: 4);
    }
}
