/*
 * Draws a steady white ring around the hole and a second one that spreads and fades once a second,
 * in real time.
 */
namespace Trovano;

/// <summary>Draws a ring of light around the hole in the mask.</summary>
public sealed class Spotlight : Graphic
{
    public Spotlight() => TakesTouches = false;

    protected override void Draw(Pen pen)
    {
        var hole = pen.Box;
        float radius = MathF.Min(hole.Width, hole.Height) / 2, swell = (float)(Time.Real % 1);
        // Clipped to the hole's box, this colours the corners that lie outside the round opening.
        using (pen.Within(hole, 0)) pen.Frame(Around(radius), 2 * radius, radius, Colour);
        pen.Frame(Around(5), radius + 5, 7, Colour.White);
        // Halfway through the second, the margin is 5 + 13 = 18 and the ring is half transparent.
        pen.Frame(Around(5 + 26 * swell), radius + 5 + 26 * swell, 5, Colour.White.WithAlpha(1 - swell));

        Rectangle Around(float margin) => new(hole.Min - new Vector2(margin), hole.Size + new Vector2(2 * margin));
    }
}
