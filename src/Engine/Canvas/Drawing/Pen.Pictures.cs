namespace Engine;

public sealed partial class Pen
{
    /// <summary>Draws a texture, or a part of it whose box is given from 0 to 1.</summary>
    public void Picture(Texture texture, Rectangle box, float radius = 0, Colour? tint = null, Rectangle? part = null, float greyed = 0, float round = 1)
    {
        ref var quad = ref Add(QuadKind.Picture, box, picture: texture);
        var shown = part ?? new(0, 0, 1, 1);
        quad.Shape = new(shown.X, shown.Y + shown.Height, shown.X + shown.Width, shown.Y);
        (quad.Border, quad.First, quad.Greyed) = (radius * Scale, tint ?? Colour.White, greyed);
        quad.Extra = texture.Premultiplied ? 1 : 0;
        quad.Run.X = AngleOf(round);
    }

    /// <summary>Draws the outline of what a texture shows, filled with one colour.</summary>
    public void Shape(Texture texture, Rectangle box, float radius, Colour colour)
    {
        Picture(texture, box, radius, colour);
        List.Last.Extra = 2;
    }

    /// <summary>Draws an icon or a sign. A sign gets the colour, an icon is tinted by it. Below 1, "round" shows a part of the icon, clockwise.</summary>
    public void Icon(string name, Vector2 centre, float size, Colour? colour = null, float greyed = 0, float turned = 0, float round = 1)
    {
        if (SignDrawing.Exists(name)) { Sign(name, centre, size, colour ?? Colour.White); return; }
        if (IconAtlas.Find(name, size * Scale) is not var (part, copy)) return;
        ref var quad = ref Add(QuadKind.Icon, new(centre - new Vector2(size / 2), new(size)), snaps: false);
        Turn(ref quad, turned);
        quad.Shape = new(part.X, part.Y, part.X + part.Width, part.Y + part.Height);
        (quad.First, quad.Greyed, quad.Run.X) = (colour ?? Colour.White, greyed, AngleOf(round));
        quad.Border = copy;
    }

    // 0 stands for the whole picture: then the shader skips the angle.
    static float AngleOf(float round) => round >= 1 ? 0 : MathF.Max(round, 0.0001f) * MathF.Tau;

    /// <summary>Draws a sign in one colour. It can have an outline, and a solid shadow below that.</summary>
    public void Sign(string name, Vector2 centre, float size, Colour colour, Colour line = default, float lineWidth = 0, float drop = 0)
    {
        var sign = LetterAtlas.Sign(name);
        if (lineWidth > 0 || drop > 0) Letter(sign, centre, size, lineWidth, drop).First = line;
        Letter(sign, centre, size, 0, 0).First = colour;
    }

    /// <summary>Draws a letter. "pen" is its beginning on the base line, "size" one em. The caller sets the colours.</summary>
    internal ref Quad Letter(in Letter letter, Vector2 pen, float size, float lineWidth, float drop, float turned = 0)
    {
        var box = letter.Box;
        ref var quad = ref Add(QuadKind.Letter, new(pen + box.Min * size, box.Size * size), snaps: false);
        if (turned != 0)
        {
            Turn(ref quad, turned);
            var (sine, cosine) = MathF.SinCos(turned);
            var middle = box.Centre * size;
            quad.Centre = ToPixels(pen + new Vector2(middle.X * cosine - middle.Y * sine, middle.X * sine + middle.Y * cosine));
        }
        var part = letter.Part;
        quad.Shape = new(part.X, part.Y, part.X + part.Width, part.Y + part.Height);
        (quad.Border, quad.Drop) = (lineWidth * Scale, drop * Scale);
        quad.Extra = 2 * LetterDrawing.Border * size * Scale / LetterDrawing.Em;
        return ref quad;
    }
}
