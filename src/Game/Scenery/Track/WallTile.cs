namespace Trovano;

/// <summary>
/// Makes the land of one tile of the side wall, 16 metres long, for the left side of the track. At its ends the outline is the same in
/// every variant, so that any two tiles fit together without a gap.
/// </summary>
sealed class WallTile(Place place, Zone zone, WallKind kind, int variant, bool far)
{
    public const float Length = 16;

    static readonly float[] nearColumns = [0, 2, 4.5f, 8, 14, 24, 36, 55], farColumns = [0, 3.5f, 9, 24, 55];

    static readonly float[] waterShades = [1.25f, 1.08f, 0.97f, 0.9f];

    readonly Dice dice = new(SceneryStore.SeedOf(kind.ToString(), variant));
    readonly MeshBuilder builder = new() { Far = far, Softness = 0.1f };

    public MeshBuilder Make()
    {
        AddShelf();
        AddLand();
        AddWater();
        AddBeach();
        int land = builder.Corners.Length;
        foreach (var bank in kind.StartsHigh() == kind.EndsHigh() ? new[] { BankAt(0) } : [BankAt(0), BankAt(Length)])
            new PropMaker(place, Paint.Land, builder, dice) { OnLand = OnLand, LipAt = ReachAt,
                Heading = MathF.Atan2(-kind.Outward(), Length), NeverNear = 1.2f, Variant = variant }.Add(bank.Rows);
        BakedLight.Bake(builder, 1.8f, floor: null, rays: 16, first: land);
        builder.Keep(CanBeSeen);
        return builder;
    }

    /// <summary>
    /// Leaves out faces that are never seen. The camera of a ride stays over the track and looks ahead, so many faces never turn towards it.
    /// </summary>
    static bool CanBeSeen(Vector3 at, Vector3 facing)
    {
        const float lowest = 1, highest = 60, farthest = 300;
        return IsSeenFrom(0) || IsSeenFrom(60);

        bool IsSeenFrom(float x)
        {
            // What is at the side of the picture is still half as far ahead as it is aside, even in a very wide window.
            float nearest = MathF.Max(0, x - at.X) / 2;
            return facing.X * (x - at.X) + MathF.Max(facing.Y * (lowest - at.Y), facing.Y * (highest - at.Y))
                - MathF.Min(facing.Z * nearest, facing.Z * farthest) > 0;
        }
    }

    Bank BankAt(float z) => (z < Length / 2 ? kind.StartsHigh() : kind.EndsHigh()) ? zone.High : zone.Low;

    /// <summary>The value for this place. Where the height of the land changes, it goes smoothly from one bank to the other.</summary>
    float Between(float z, Func<Bank, float> value)
    {
        float start = value(BankAt(0));
        return kind.StartsHigh() == kind.EndsHigh() ? start : float.Lerp(start, value(BankAt(Length)), Ripple.Smooth(z / Length));
    }

    float EdgeAt(float z) => -kind.Outward() * z / Length;

    /// <summary>0 where tiles meet, and 1 farther inside. All that differs between variants is multiplied by it.</summary>
    static float Inside(float z) => Ripple.Smooth(Math.Clamp(MathF.Min(z, Length - z) / 4, 0, 1));

    float ReachAt(float z) => Between(z, b => b.Reach) * (1 + Inside(z) * Between(z, b => b.Strays) * (Ripple.At(z * 0.33f, variant * 7.3f) - 0.4f));

    float HeightAt(float outward, float z)
    {
        float rolling = Inside(z) * Math.Clamp((outward - 5) / 10, 0, 1) * (Ripple.At(outward * 0.12f + 3, z * 0.12f + variant * 5.1f) - 0.4f);
        return Between(z, b => b.Land.At(outward) + rolling * b.Rolls);
    }

    /// <summary>The height of the land, or of the water on it, at a place on the tile.</summary>
    public float SurfaceAt(Vector3 at)
    {
        float z = Math.Clamp(at.Z, 0, Length), outward = EdgeAt(z) - at.X, land = HeightAt(outward, z);
        return BankAt(z).Water is { } water && outward > water.X && outward < water.Y ? MathF.Max(water.Z, land) : land;
    }

    Vector3 OnLand(Vector3 at)
    {
        float z = Math.Clamp(at.Z, 0, Length);
        float ground = at.X < 0 ? Between(z, b => b.Shelf) : HeightAt(at.X, z);
        return new(EdgeAt(z) - at.X, ground + at.Y, at.Z);
    }

    int Slot(float z, int index) => Slot(BankAt(z).Colours[index]);

    static int Slot(string colour) => Array.IndexOf(PaintNames.Of(Paint.Land), colour);

    /// <summary>The clear step between the track and the turf gives the track its outline.</summary>
    void AddShelf()
    {
        var facets = new Facets();
        int steps = far ? 4 : 8;
        for (int i = 0; i < steps; i++)
        {
            float from = Length * i / steps, to = Length * (i + 1) / steps, middle = (from + to) / 2;
            Vector3[] a = Section(from), b = Section(to);
            for (int k = 0; k < 3; k++)
                facets.AddShaded(Slot(middle, 2 - k), k == 1 ? 1.04f : 1, a[k], a[k + 1], b[k + 1], b[k]);
        }
        builder.Add(facets, closed: false);

        Vector3[] Section(float z)
        {
            float lip = EdgeAt(z) + ReachAt(z), height = Between(z, b => b.Shelf);
            return [new(lip + 0.12f, -0.02f, z), new(lip, height * 0.72f, z), new(lip - 0.28f, height, z), new(EdgeAt(z), HeightAt(0, z), z)];
        }
    }

    void AddLand()
    {
        float[] columns = far ? farColumns : nearColumns;
        int rows = far ? 2 : 4;
        var facets = new Facets();
        for (int i = 0; i < rows; i++)
            for (int k = 0; k < columns.Length - 1; k++)
            {
                float from = Length * i / rows, to = Length * (i + 1) / rows, near = columns[k], away = columns[k + 1];
                float shade = 1 + 0.16f * (Ripple.At(near * 0.2f, i * 0.7f + variant) - 0.5f);
                facets.AddShaded(Slot((from + to) / 2, k == 0 ? 0 : 3), shade, Point(near, from), Point(away, from), Point(away, to), Point(near, to));
            }
        builder.Add(facets, closed: false);

        Vector3 Point(float outward, float z) => new(EdgeAt(z) - outward, HeightAt(outward, z), z);
    }

    /// <summary>Water that is bright near the track and darker farther out, in wavy bands like a shore.</summary>
    void AddWater()
    {
        int rows = far ? 2 : 4;
        var facets = new Facets();
        for (int i = 0; i < rows; i++)
        {
            float from = Length * i / rows, to = Length * (i + 1) / rows;
            if (BankAt((from + to) / 2).Water is not { } water) continue;
            for (int k = 0; k < waterShades.Length; k++)
                facets.AddShaded((int)LandColour.Water, waterShades[k], Point(k, from), Point(k + 1, from), Point(k + 1, to), Point(k, to));

            Vector3 Point(int band, float z)
            {
                float share = band / (float)waterShades.Length;
                float wander = band % waterShades.Length == 0 ? 0 : Inside(z) * (Ripple.At(z * 0.3f, band + variant * 4.3f) - 0.5f) * band;
                return new(EdgeAt(z) - float.Lerp(water.X, water.Y, share * share) - wander, water.Z, z);
            }
        }
        builder.Binding = Waters.Waves;
        builder.Add(facets, closed: false);
        builder.Binding = static _ => Joint.Root;
    }

    /// <summary>The beach covers the straight edge of the water, and gives it bays.</summary>
    void AddBeach()
    {
        const float above = 0.04f, bays = 2.2f, wide = 1.5f;
        int steps = far ? 2 : 5;
        foreach (float from in (float[])[0, Length / 2])
        {
            if (BankAt(from) is not { Water: { } water, Beach: [var dry, var wet, var foam] }) continue;
            Wash.Add(builder, Waters.Shore(Slot(dry), Slot(wet), Slot(foam), (int)LandColour.Water), steps, (line, step) =>
            {
                float z = from + Length / 2 * step / steps, bay = Inside(z) * bays * (Ripple.At(z * 0.3f, variant * 3.1f) - 0.3f);
                return new(EdgeAt(z) - water.X - line.Inward * wide - (line.Inward > -1 ? bay : 0), water.Z + above, z);
            });
        }
    }
}
