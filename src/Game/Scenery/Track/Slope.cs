/*
 * Turns written pairs of distance and height into a profile and samples it; Parse enforces the
 * strictly rising distances on which the search in At relies.
 */
namespace Trovano;

/// <summary>Heights at some distances, with straight lines between them: "0 0.3, 4 2.4, 55 6".</summary>
sealed record Slope(Vector2[] Points)
{
    [Example("0 0.3, 4 2.4, 55 6")]
    public static Slope Parse(string text)
    {
        var points = text.Split(',').Select(pair =>
        {
            string[] words = pair.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            // Empty text fails here too, as it splits into one pair without words, so a parsed
            // slope has at least one point.
            if (words.Length != 2 || !Written.IsNumber(words[0], out float at) || !Written.IsNumber(words[1], out float height))
                throw new FormatException($"\"{pair.Trim()}\" is not a distance with its height, like \"4 2.5\"");
            return new Vector2(at, height);
        }).ToArray();
        for (int i = 1; i < points.Length; i++)
            if (points[i].X <= points[i - 1].X) throw new FormatException($"the distance {points[i].X} does not come after {points[i - 1].X}");
        return new(points);
    }

    public float At(float distance)
    {
        if (distance <= Points[0].X) return Points[0].Y;
        // The first point at or beyond the distance ends its segment: in the example, 2 is halfway
        // from 0 to 4 and gives 1.35.
        for (int i = 1; i < Points.Length; i++)
            if (distance <= Points[i].X)
                return float.Lerp(Points[i - 1].Y, Points[i].Y, (distance - Points[i - 1].X) / (Points[i].X - Points[i - 1].X));
        // Past the last point its height holds, so 80 gives 6.
        return Points[^1].Y;
    }
}
