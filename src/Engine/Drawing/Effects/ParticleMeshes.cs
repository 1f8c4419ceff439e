/*
 * Builds the mesh of a particle shape when it is first asked for and keeps it for later requests.
 * Callers use Of, or Small where few triangles will do; Of calls Make only while the shape's slot
 * is empty. Make passes puffs and discs on to Puff and DiscMesh, and fills a MeshBuilder for the
 * others.
 */
namespace Engine;

/// <summary>The small meshes that particles are made of, each about one metre wide and white.</summary>
static class ParticleMeshes
{
    /// <summary>
    /// The corners run once around from the tip at the bottom; (0, 0.24) is the notch between the
    /// lobes.
    /// </summary>
    static readonly Vector2[] heart =
    [
        new(0, -0.5f), new(0.42f, -0.02f), new(0.48f, 0.24f), new(0.3f, 0.44f), new(0.1f, 0.4f),
        new(0, 0.24f), new(-0.1f, 0.4f), new(-0.3f, 0.44f), new(-0.48f, 0.24f), new(-0.42f, -0.02f),
    ];

    static readonly Vector2[] leaf = [new(0, -0.5f), new(0.24f, -0.05f), new(0.14f, 0.28f), new(0, 0.5f), new(-0.14f, 0.28f), new(-0.24f, -0.05f)];
    static readonly Vector2[] feather = [new(0, -0.5f), new(0.1f, -0.2f), new(0.12f, 0.25f), new(0, 0.5f), new(-0.08f, 0.25f), new(-0.1f, -0.2f)];
    static readonly Vector2[] paper = [new(-0.3f, -0.5f), new(0.3f, -0.5f), new(0.3f, 0.5f), new(-0.3f, 0.5f)];

    /// <summary>
    /// The index is the number of the shape, so the members of ParticleShape must count up from 0
    /// without gaps.
    /// </summary>
    static readonly Mesh?[] made = new Mesh?[Enum.GetValues<ParticleShape>().Length];
    static readonly Mesh smallPuff = Puff(around: 6, rows: 2);

    public static Mesh Of(ParticleShape shape) => made[(int)shape] ??= Make(shape);

    /// <summary>Herds leave thousands of dust puffs and prints, most of them far away. These two shapes have a version with few triangles.</summary>
    public static Mesh Small(ParticleShape shape) => shape switch
    {
        ParticleShape.Puff => smallPuff,
        ParticleShape.Disc => DiscMesh.Small,
        _ => Of(shape),
    };

    /// <summary>
    /// A height of 0.44 against 0.5 makes the puff flatter than it is wide, which is why
    /// Particles.AnyTurn turns puffs only about the vertical.
    /// </summary>
    static Mesh Puff(int around, int rows)
    {
        var builder = new MeshBuilder { Softness = 1, Grain = 0 };
        builder.Gem(default, new(0.5f, 0.44f, 0.5f), 0, around: around, rows: rows);
        return builder.Build("puff");
    }

    /// <summary>
    /// Puff and Disc return at once and leave the builder unused; the other cases fill it and meet
    /// at Build below. A new shape needs a case here, or Build would run on an empty builder.
    /// </summary>
    static Mesh Make(ParticleShape shape)
    {
        var builder = new MeshBuilder { Softness = 0.4f, Grain = 0 };
        switch (shape)
        {
            case ParticleShape.Puff: return Puff(around: 9, rows: 5);
            case ParticleShape.Disc: return DiscMesh.Soft;
            case ParticleShape.Streak: AddStreak(builder); break;
            case ParticleShape.Shard: builder.Box(default, new(0.5f, 0.12f, 0.22f), 0, cut: 0.06f, taper: 0.7f); break;
            case ParticleShape.Drop: AddDrop(builder); break;
            case ParticleShape.Star: builder.Blade(Star(5, 0.5f, 0.24f), 0.14f, 0); break;
            case ParticleShape.Flake: builder.Blade(Star(6, 0.5f, 0.16f), 0.05f, 0); break;
            case ParticleShape.Heart: builder.Blade(heart, 0.16f, 0); break;
            // With equal radii the star loses its points: its ten corners lie on one circle.
            case ParticleShape.Coin: builder.Blade(Star(5, 0.5f, 0.5f), 0.09f, 0, edge: 1); break;
            case ParticleShape.Leaf: builder.Blade(leaf, 0.04f, 0); break;
            case ParticleShape.Feather: builder.Blade(feather, 0.03f, 0); break;
            case ParticleShape.Confetti: builder.Blade(paper, 0.02f, 0); break;
            case ParticleShape.Ring: AddRing(builder); break;
            case ParticleShape.Note: AddNote(builder); break;
        }
        return builder.Build(shape.ToString());
    }

    static Vector2[] Star(int points, float outer, float inner) =>
        [.. Enumerable.Range(0, points * 2).Select(i =>
        {
            // Five points give 10 corners, 36 degrees apart. Corner 0 is at (0, outer); odd
            // corners take the inner radius.
            var (sine, cosine) = MathF.SinCos(i * MathF.PI / points);
            return new Vector2(sine, cosine) * (i % 2 == 0 ? outer : inner);
        })];

    static void AddDrop(MeshBuilder builder)
    {
        builder.Softness = 0.8f;
        Ring belly = new(new(0, 0, -0.35f), 0.28f, 0.28f), waist = new(default, 0.3f, 0.3f), tip = new(new(0, 0, 0.5f), 0.03f, 0.03f);
        builder.Loft([belly, waist, tip], 0, Vector3.UnitY, startRound: 0.8f, endRound: 0);
    }

    // A streak is thin towards both ends, and fades there.
    static void AddStreak(MeshBuilder builder)
    {
        builder.Softness = 1;
        builder.Loft([new(new(0, 0, -0.5f), 0.05f, 0.05f), new(new(0, 0, 0.1f), 0.5f, 0.5f), new(new(0, 0, 0.5f), 0.02f, 0.02f)], 0, Vector3.UnitY, 0, 0);
        // This must follow Loft, which makes the corners. Light falls from 1 at z = 0 to 0 at z =
        // 0.5 and -0.5, so the widest ring, at z = 0.1, gets 0.8.
        foreach (ref var corner in builder.Corners) corner.Light = 1 - 2 * MathF.Abs(corner.Position.Z);
    }

    static void AddRing(MeshBuilder builder)
    {
        const int parts = 16;
        var facets = new Facets();
        for (int i = 0; i < parts; i++)
        {
            var (sineA, cosineA) = MathF.SinCos(i * MathF.Tau / parts);
            var (sineB, cosineB) = MathF.SinCos((i + 1) * MathF.Tau / parts);
            Vector3 a = new(cosineA, 0, sineA), b = new(cosineB, 0, sineB);
            facets.Add(0, a * 0.38f, b * 0.38f, b * 0.5f, a * 0.5f);
            // The same four corners in reverse order give the ring a second face, so it shows from
            // above and below.
            facets.Add(0, a * 0.5f, b * 0.5f, b * 0.38f, a * 0.38f);
        }
        builder.Add(facets, closed: false);
    }

    static void AddNote(MeshBuilder builder)
    {
        builder.Gem(new(-0.14f, -0.34f, 0), new(0.2f, 0.15f, 0.08f), 0);
        builder.Box(new(0.03f, 0.06f, 0), new(0.035f, 0.4f, 0.035f), 0, cut: 0.01f);
        builder.Box(new(0.14f, 0.36f, 0), new(0.14f, 0.07f, 0.035f), 0, cut: 0.01f);
    }
}
