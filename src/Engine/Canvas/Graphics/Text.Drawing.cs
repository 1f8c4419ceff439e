/*
 * Turns a text into letter quads. Draw calls Set with the box's size, lets Prepare request missing
 * letters from the atlas, then runs the private Draw once for outline and shadow, if the style has
 * either, and once for the faces. Each pass walks the lines downwards, places letters through Bent
 * and looks them up in the atlas, keeping the result in the setting for later passes and frames.
 */
namespace Engine;

public sealed partial class Text
{
    /// <summary>How much fatter bold words are drawn, in ems.</summary>
    const float BoldWeight = 0.03f;

    static readonly List<(FontFamily.Script Script, int Code)> missing = [];

    protected internal override void Draw(Pen pen)
    {
        if (length == 0) return;
        Set(pen.Box.Size);
        Prepare();
        float by = fitted / style.Size;
        // A separate pass for the whole text, so that no letter's outline covers its neighbour's
        // face.
        if (style.LineWidth > 0 || style.Drop > 0) Draw(pen, style.LineWidth * by, style.Drop * by, outline: true);
        Draw(pen, 0, 0, outline: false);
    }

    void Prepare()
    {
        missing.Clear();
        foreach (ref readonly var letter in setting.Letters)
            if (letter.DrawnIn != LetterAtlas.Version && !letter.IsBlank && !LetterAtlas.Has(letter.Script, letter.Code))
                missing.Add((letter.Script, letter.Code));
        const int worthAllCores = 4;
        // Repeated letters count each time. Up to four are left to Find, one by one, while
        // drawing.
        if (missing.Count > worthAllCores) LetterAtlas.Prepare(missing);
    }

    void Draw(Pen pen, float lineWidth, float drop, bool outline)
    {
        var family = FontFamily.Of(style.Lettering);
        float capital = family.CapHeight * fitted, leading = style.Leading * fitted;
        // The loop below adds every line's leading, so the first line's is taken off beforehand.
        // Needs at least one line.
        float height = capital - leading * setting.Lines[0].Scale;
        foreach (var line in setting.Lines) height += leading * line.Scale;

        var box = pen.Box;
        // With box height 100, text height 60, capitals 20 and Part.Y 0.5, the first base line
        // lies 100 - 20 - 20 = 60 above the box's lower edge.
        float baseline = box.Y + box.Height - (box.Height - height) * (1 - Align.Part.Y) - capital;
        bool first = true;
        foreach (var line in setting.Lines)
        {
            if (!first) baseline -= leading * line.Scale;
            first = false;
            float left = box.X + setting.Indent(line, box.Width / fitted, Align.Part.X) * fitted;
            var start = pen.OnPixel(new(left, baseline));
            // By reference, so that Drawn and DrawnIn are stored in the setting itself.
            foreach (ref var letter in setting.Letters[line.First..line.End])
            {
                if (letter.IsBlank) continue;
                if (letter.DrawnIn != LetterAtlas.Version || !letter.Drawn.IsSeen) letter.Drawn = LetterAtlas.Find(letter.Script, letter.Code);
                letter.DrawnIn = LetterAtlas.Version;
                if (!letter.Drawn.IsSeen) continue;

                var (at, turn) = Bent(start + new Vector2(letter.X * fitted, 0), letter.Width * fitted, start.X + line.Width * fitted / 2);
                float size = fitted * letter.Scale, weight = (family.WeightOf(letter.Script) + (letter.Bold ? BoldWeight : 0)) * size;
                // Colours must be set before the next quad is added, because a growing list moves
                // to a new array.
                ref var quad = ref pen.Letter(letter.Drawn, at, size, lineWidth + weight, drop, turn);
                if (outline) quad.First = quad.Second = style.Line;
                else Paint(ref quad, letter, size, capital);
            }
        }
    }

    // The gradient runs from the top of the capitals to the base line, wherever this letter begins and ends.
    void Paint(ref Quad quad, in SetLetter letter, float size, float capital)
    {
        var top = letter.Colour ?? Colour;
        quad.First = top;
        quad.Second = letter.Colour is null && colour is null && style.Bottom is { } bottom ? bottom : top;
        var box = letter.Drawn.Box;
        // Measured against unscaled capitals: 0 at their top, 1 on the base line. A descender goes
        // beyond 1.
        quad.Run = new(1 - (box.Y + box.Height) * size / capital, 1 - box.Y * size / capital);
    }

    /// <summary>On a bent line each letter stands on the circle and leans with it.</summary>
    (Vector2 At, float Turn) Bent(Vector2 at, float width, float middle)
    {
        if (style.Arc == 0) return (at, 0);
        float radius = style.Arc * fitted / style.Size;
        // In radians: 100 right of the middle at radius 200 gives 0.5, so the foot sinks by about
        // 24.5. A negative radius raises the ends instead.
        float turn = (at.X + width / 2 - middle) / radius;
        var (sine, cosine) = MathF.SinCos(turn);
        // The middle of the letter's foot stands on the circle, and the pen begins half a letter before it.
        var foot = new Vector2(middle + sine * radius, at.Y - (1 - cosine) * radius);
        return (foot - new Vector2(cosine, -sine) * (width / 2), -turn);
    }
}
