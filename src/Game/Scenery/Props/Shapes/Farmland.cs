namespace Trovano;

/// <summary>Things that grow on large areas: meadows, corn, and hills full of fields.</summary>
static class Farmland
{
    /// <summary>
    /// Long grass or corn, by width, height and depth, with a colour for the roots and one for the tips. "round 0" fills the corners as
    /// well. A stalk is a single triangle that faces the rider, so a whole field costs no more than a tree.
    /// </summary>
    public static void Stalks(Shaping shape)
    {
        var size = shape.Size;
        float half = shape.Option("thick", 0.2f) / 2, lean = shape.Option("lean", 0.3f);
        bool isRound = shape.Option("round", 1) > 0;
        int first = shape.Builder.Corners.Length;
        for (int i = (int)shape.Option("parts", 12); i > 0; i--)
        {
            var at = isRound ? shape.Dice.InsideCircle : new(shape.Dice.Range(-1f, 1f), shape.Dice.Range(-1f, 1f));
            float height = size.Y * shape.About(0.2f) * (isRound ? 1 - 0.45f * at.LengthSquared() : 1);
            float aside = lean * (shape.Dice.Range(-0.6f, 0.6f) + (isRound ? at.X : 0));
            Vector3 root = new(at.X * size.X / 2, 0, at.Y * size.Z / 2), across = new(half, 0, 0);
            var stalk = new Facets();
            stalk.Add(shape.Colour(), root + across, root - across, root + new Vector3(aside, 1, 0.2f) * height);
            shape.Builder.Add(stalk, closed: false);
        }
        float ground = shape.Builder.ToPlace(default).Y;
        foreach (ref var corner in shape.Builder.Corners[first..])
        {
            // Lit like the ground on which they grow.
            (corner.Normal, corner.Softness) = (Vector3.UnitY, 1);
            if (corner.Position.Y > ground + size.Y * 0.2f) (corner.Slot, corner.Joints) = (shape.Colour(1), JointShare.Sway(size.Y * 0.1f));
        }
    }

    /// <summary>Short grass with a ragged edge, by width and depth, with a colour for its middle and one for its edge.</summary>
    public static void Sward(Shaping shape)
    {
        var rim = new Vector3[2 * (int)shape.Option("parts", 9)];
        for (int i = 0; i < rim.Length; i++)
        {
            var (sin, cos) = MathF.SinCos((i + shape.Dice.Range(-0.3f, 0.3f)) * MathF.Tau / rim.Length);
            rim[i] = new Vector3(sin * shape[0], 0, cos * shape[1, shape[0]]) / 2 * (i % 2 == 0 ? shape.About(0.15f) : shape.Option("taper", 0.72f));
        }
        var facets = new Facets();
        for (int i = 0; i < rim.Length; i++) facets.Add(shape.Colour(1), Vector3.Zero, rim[i], rim[(i + 1) % rim.Length]);
        int first = shape.Builder.Corners.Length;
        using (shape.Finish(softness: 0, grain: 0)) shape.Builder.Add(facets, closed: false);
        var middle = shape.Builder.ToPlace(default);
        foreach (ref var corner in shape.Builder.Corners[first..])
            if (corner.Position == middle) corner.Slot = shape.Colour();
    }

    /// <summary>The near side of a round hill, divided into fields. The first colour is that of the hedges, and the others are crops.</summary>
    public static void Patchwork(Shaping shape)
    {
        const int rows = 4;
        int columns = (int)shape.Option("parts", 8), crop = 0;
        var size = shape.Size;
        var corners = new Vector2[columns + 1, rows + 1];
        for (int column = 0; column <= columns; column++)
            for (int row = 0; row <= rows; row++)
                corners[column, row] = new(
                    2 * (column + shape.Dice.Range(-0.3f, 0.3f)) / columns - 1, row == rows ? 0 : (row + shape.Dice.Range(-0.25f, 0.25f)) / rows - 1);

        using var _ = shape.Finish(softness: 0.6f, grain: 0.02f);
        var fields = new Facets();
        for (int column = 0; column < columns; column++)
            for (int row = 0; row < rows; row++)
            {
                Vector2 a = corners[column, row], b = corners[column, row + 1], c = corners[column + 1, row + 1], d = corners[column + 1, row];
                crop += shape.Dice.Range(1, 3);
                fields.Add(shape.Colour(1 + crop % (shape.ColourCount - 1)), OnHill(a), OnHill(b), OnHill(c), OnHill(d));
                if (shape.Dice.Chance(0.45f)) Hedge(OnHill(b), OnHill(shape.Dice.Chance(0.5f) ? a : c));
            }
        shape.Builder.Add(fields, closed: false);

        Vector3 OnHill(Vector2 at) => new Vector3(at.X / 2, MathF.Cos(at.X * MathF.PI / 2) * (1 - at.Y * at.Y), at.Y) * size;

        void Hedge(Vector3 from, Vector3 to)
        {
            const int trees = 4;
            for (int i = 0; i < trees; i++)
            {
                float radius = shape.Dice.Range(0.9f, 1.6f);
                shape.Builder.Gem(Vector3.Lerp(from, to, (i + 0.5f) / trees) + new Vector3(0, radius * 0.6f, 0),
                    new(radius * 1.2f, radius, radius), shape.Colour(), 5, 3);
            }
        }
    }
}
