namespace Engine;

/// <summary>A letter as a distance field, and the box round it: measured from the pen on the base line, in ems, y up.</summary>
sealed record LetterDrawing(int Width, int Height, byte[] Distances, Rectangle Box)
{
    /// <summary>How many pixels one em has. The border is the room round the letter that its outline needs.</summary>
    public const float Em = 52;
    public const int Border = 10;

    public static LetterDrawing? Of(FontFile font, int letter, float roundness)
    {
        var outline = font.Outline(letter);
        if (outline.Count == 0) return null;
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (var line in outline)
            foreach (var point in line) (min, max) = (Vector2.Min(min, point), Vector2.Max(max, point));

        // The box begins on a whole pixel, so that equal strokes look equal.
        float left = MathF.Floor(min.X * Em) - Border, top = MathF.Ceiling(max.Y * Em) + Border;
        int width = (int)(MathF.Ceiling(max.X * Em) + Border - left), height = (int)(top - MathF.Floor(min.Y * Em) + Border);
        var coverage = new Coverage(width, height);
        foreach (var line in outline)
        {
            for (int i = 0; i < line.Length; i++) line[i] = new(line[i].X * Em - left, top - line[i].Y * Em);
            coverage.Add(line);
        }
        var distance = coverage.Take();
        DistanceField.Measure(distance, width, height);
        if (roundness > 0) DistanceField.Round(distance, width, height, roundness);
        return new(width, height, Pack(distance), new Rectangle(left, top - height, width, height) / Em);
    }

    /// <summary>Stores distances as bytes. 128 is the edge, and larger values lie inside the letter.</summary>
    public static byte[] Pack(float[] distance)
    {
        var packed = new byte[distance.Length];
        for (int i = 0; i < packed.Length; i++) packed[i] = (byte)Math.Clamp(128 - distance[i] * 127.5f / Border, 0, 255);
        return packed;
    }
}
