namespace Trovano;

/// <summary>Leaves in a mass. A plain ball of them looks like a green stone from near; the ragged edge makes it look like leaves.</summary>
static class Foliage
{
    const float Shoulder = 0.62f, Notch = 0.76f;

    /// <summary>A low dome whose edge hangs down in points. It is sunny on top, and shaded between the points and below.</summary>
    public static void Pad(Shaping shape, Vector3 centre, Vector3 radii, int shaded, int sunlit)
    {
        int points = shape.Far ? 6 : 9;
        float start = shape.Dice.Range(0, MathF.Tau);
        Vector3[] shoulders = Ring(0, Shoulder, 0.72f), tips = Ring(0.5f, 1.06f, -0.4f), notches = Ring(0, Notch, -0.12f);
        Vector3 top = centre + new Vector3(0, radii.Y, 0), hollow = centre - new Vector3(0, radii.Y * 0.7f, 0);

        var facets = new Facets();
        for (int i = 0; i < points; i++)
        {
            int next = (i + 1) % points;
            facets.AddShaded(sunlit, 1.04f, top, shoulders[i], shoulders[next]);
            facets.AddShaded(sunlit, i % 2 == 0 ? 0.97f : 0.9f, shoulders[i], tips[i], shoulders[next]);
            if (shape.Far)
            {
                facets.Add(shaded, shoulders[next], tips[i], tips[next]);
                facets.Add(shaded, hollow, tips[next], tips[i]);
                continue;
            }
            facets.AddShaded(shaded, 1.1f, shoulders[i], notches[i], tips[i]);
            facets.AddShaded(shaded, 1.1f, shoulders[next], tips[i], notches[next]);
            facets.Add(shaded, hollow, notches[next], tips[i], notches[i]);
        }
        using (shape.Finish(softness: 0.35f, grain: 0.04f, sway: 0.05f)) shape.Builder.Add(facets);

        Vector3[] Ring(float stepped, float width, float height) =>
        [
            .. Enumerable.Range(0, points).Select(i =>
            {
                var (sin, cos) = MathF.SinCos(start + (i + stepped) * MathF.Tau / points);
                float reach = width * shape.About(0.1f);
                return centre + new Vector3(sin * reach, height * shape.About(0.15f), cos * reach) * radii;
            }),
        ];
    }

    /// <summary>A bush of such domes that lie on each other like tiles. "parts" is the number of domes round the one in the middle.</summary>
    public static void Thicket(Shaping shape)
    {
        var size = shape.Size;
        int around = (int)shape.Option("parts", shape.Far ? 2 : 4);
        float start = shape.Dice.Range(0, MathF.Tau);
        Pad(shape, new(0, size.Y * 0.5f, 0), size * new Vector3(0.34f, 0.5f, 0.34f), shape.Colour(), shape.Colour(1));
        for (int i = 0; i < around; i++)
        {
            var (sin, cos) = MathF.SinCos(start + i * MathF.Tau / around);
            var centre = new Vector3(sin * 0.27f, 0.2f, cos * 0.27f) * size;
            Pad(shape, centre, size * new Vector3(0.28f, 0.42f, 0.28f) * shape.About(0.18f), shape.Colour(), shape.Colour(1));
        }
    }
}
