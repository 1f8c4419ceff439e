using System.Globalization;

namespace Trovano;

/// <summary>
/// A dark figure made of brush strokes. Each stroke is a list of points "x y thickness", through which the brush moves in a curve. The
/// figure is about 1 high.
/// </summary>
sealed class Silhouette(params string[] strokes)
{
    const int DabsBetweenPoints = 5;

    readonly Vector3[][] curves = Array.ConvertAll(strokes, Curve);

    /// <summary>A negative width mirrors the figure.</summary>
    public void Draw(Pen pen, Vector2 foot, Vector2 size, Colour ink)
    {
        foreach (var curve in curves)
            for (int i = 1; i < curve.Length; i++)
            {
                Vector2 from = foot + curve[i - 1].AsVector2() * size, to = foot + curve[i].AsVector2() * size, way = to - from;
                float radius = (curve[i - 1].Z + curve[i].Z) / 2 * size.Y;
                pen.Turned((from + to) / 2, new(way.Length() + 2 * radius, 2 * radius), radius, MathF.Atan2(way.Y, way.X), ink);
            }
    }

    static Vector3[] Curve(string stroke)
    {
        var points = Array.ConvertAll(stroke.Split(','), Point);
        return [.. Enumerable.Range(0, (points.Length - 1) * DabsBetweenPoints + 1).Select(dab =>
        {
            int i = dab / DabsBetweenPoints;
            float t = dab % DabsBetweenPoints / (float)DabsBetweenPoints;
            Vector3 before = At(i - 1), a = At(i), b = At(i + 1), after = At(i + 2);
            return a + 0.5f * t * (b - before + t * (2 * before - 5 * a + 4 * b - after + t * (3 * (a - b) + after - before)));
        })];

        Vector3 At(int i) => points[Math.Clamp(i, 0, points.Length - 1)];
    }

    static Vector3 Point(string text) =>
        new([.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static number => float.Parse(number, CultureInfo.InvariantCulture))]);
}
