/*
 * Draws a beam for each line handed to Light, growing out of its first cell, and keeps it until
 * Fade dims all beams together. Both methods only store the real time; Draw works out length and
 * strength from it.
 */
namespace Trovano;

/// <summary>Draws lines of light through complete lines, one after another.</summary>
sealed class BoardBeams : Graphic
{
    const float GrowsIn = 0.4f, Width = 20, FadesIn = 0.5f;

    readonly List<(BoardLine Line, double Since)> lit = [];
    /// <summary>
    /// MaxValue means that no fade has begun: the time gone is then hugely negative, the clamp
    /// gives 0 and the strength stays 1.
    /// </summary>
    double fadesSince = double.MaxValue;

    public void Light(BoardLine line)
    {
        // A faded beam is still in the list. Without this, ending the fade below would show the
        // old beams again at full strength.
        if (fadesSince < double.MaxValue) lit.Clear();
        lit.Add((line, Time.Real));
        fadesSince = double.MaxValue;
    }

    public void Fade() => fadesSince = Time.Real;

    protected override void Draw(Pen pen)
    {
        float strength = 1 - Math.Clamp((float)(Time.Real - fadesSince) / FadesIn, 0, 1);
        if (strength <= 0) return;
        foreach (var (line, since) in lit)
        {
            Vector2 from = BoardFace.PlaceOf(line.Cells[0]), to = BoardFace.EndOf(line);
            // The light begins at the outer edge of the line's first cell.
            from -= Vector2.Normalize(to - from) * BoardFace.Square * 0.4f;
            var end = Vector2.Lerp(from, to, Ease.CubeOut(Math.Clamp((float)(Time.Real - since) / GrowsIn, 0, 1)));
            var way = end - from;
            float angle = MathF.Atan2(way.Y, way.X), length = way.Length();
            var middle = pen.Box.Centre + (from + end) / 2;
            pen.Turned(middle, new(length + Width * 2, Width * 2), Width, angle, Hue.Gold.Top.WithAlpha(0.35f * strength));
            pen.Turned(middle, new(length + Width, Width), Width / 2, angle, Hue.Gold.Bottom.WithAlpha(strength));
            pen.Turned(middle, new(length + Width * 0.4f, Width * 0.4f), Width * 0.2f, angle, Colour.White.WithAlpha(strength));
        }
    }
}
