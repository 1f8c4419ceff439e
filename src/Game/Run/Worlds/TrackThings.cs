/*
 * Turns an area and a name into a template: scenery is built from the world's plan, then given the
 * components and colliders that make it a wall, an obstacle or mere decoration. The methods marked
 * as templates are reached by path, through the lookups in Find and Walls among others. They build
 * in the skin of the plan's first zone; walls and obstacles also note their paint, an index into a
 * zone's palette.
 */
namespace Trovano;

/// <summary>Builds the templates of everything that stands on and beside the track of a world.</summary>
static class TrackThings
{
    const int NobodySmashes = 99;

    static readonly string[] families = ["Gates", "Pickups", "Hazards", "Obstacles"];

    /// <summary>
    /// Asks the families in their listed order and stops at the first hit, so an earlier family
    /// wins if two know the same name.
    /// </summary>
    public static GameObject Find(string area, string thing) =>
        families.Select(family => Resources.Template($"Worlds/{area}/{family}/{thing}")).FirstOrDefault(static found => found is not null)
        ?? throw new FormatException($"{area} has nothing called \"{thing}\"");

    public static GameObject[] Walls(string area, WallKind kind) =>
        [.. Enumerable.Range(0, Scenery.WallVariants).Select(variant => Resources.Template($"Worlds/{area}/Walls/{kind}{variant}")!)];

    [Template("Worlds/{area}/Walls/{name}")]
    static GameObject Wall(string area, string name)
    {
        var plan = WorldPlan.Of(area);
        // The last character is the variant and the rest the kind: "Widen20" is Widen2, variant 0.
        // Variants must therefore stay single digits.
        var (kind, variant) = (Enum.Parse<WallKind>(name[..^1]), name[^1] - '0');
        var wall = Scenery.BuildWall(plan.Place, plan.Zones[0], kind, variant);
        wall.Add<SideWall>(w => (w.kind, w.variant) = (kind, variant));
        // WorldDef bakes a placeholder's pieces into the mesh of the track only if its first
        // template is a level edge.
        wall.Add<Obstacle>(o =>
        {
            (o.isLevelEdge, o.isHighObstacle, o.smashStrength) = (true, true, NobodySmashes);
            (o.colourPointerArray, o.meshRenderer) = ([(int)Paint.Land], [wall.Get<MeshRenderer>()]);
        });
        GreeblePlaces.AddToBank(wall.Get<Obstacle>()!);
        return wall;
    }

    [Template("Worlds/{area}/Obstacles/{prop}")]
    static GameObject? Obstacle(string area, string prop)
    {
        var plan = WorldPlan.Of(area);
        var about = Scenery.About(plan.Place, prop);
        var thing = Scenery.Build(plan.Place, plan.Zones[0], prop);
        // Grass, flowers and reeds don't stand in the way. Festivals replace them with other plants.
        if (about is { Kind: ObstacleType.Shrub, Solid: [] })
            return thing.And<LevelObject>(o => (o.colourPointerArray, o.meshRenderer) = ([(int)about.Paint], [thing.Get<MeshRenderer>()]));
        thing.Add<Obstacle>(o =>
        {
            (o.type, o.isHighObstacle, o.isArch) = (about.Kind, about.High, about.Spans);
            // Strength counts from one, smashStrength from zero: 1 becomes 0, 3 becomes 2.
            // Strength 0 means unbreakable and becomes 99.
            o.smashStrength = about.Strength == 0 ? NobodySmashes : about.Strength - 1;
            (o.colourPointerArray, o.meshRenderer) = ([(int)about.Paint], [thing.Get<MeshRenderer>()]);
            if (about.Strength > 0) o.destructionEffectsPrefab = EffectTemplates.Of(BreaksLike(about));
            o.replaceInSpecialEvents = about.Strength > 0 && !about.Spans;
            o.justScenery = about.Solid.Length == 0 && about.KeepsTurn;
        });
        // Both calls come after the obstacle is added, because the first one fetches it from the
        // thing.
        GreeblePlaces.Add(thing.Get<Obstacle>()!, about);
        LetHerdSee(thing, about);
        return thing;
    }

    /// <summary>Adds the collider by which the herd avoids a thing. The rider only hits the thing itself.</summary>
    public static void LetHerdSee(GameObject thing, Prop about)
    {
        foreach (var body in about.Solid)
            thing.Add(new GameObject("seen") { Layer = Layers.RaycastObstacle })
                .Add<Collider>(c => (c.Shape, c.Size, c.Radius, c.Centre) = (body.Shape, body.Size, body.Size.X / 2, body.Centre));
        // A thing that spans the track gets no jump zone, nor does one without solid bodies.
        if (about.Solid.Length > 0 && !about.Spans) thing.Add(AboveIt(about.Solid));
    }

    /// <summary>The space above a thing. A rider who flies through it has jumped over the thing, however many parts that has.</summary>
    static GameObject AboveIt(PropBody[] bodies)
    {
        const float flightHeight = 9;
        var whole = bodies.Aggregate(Bounds.Empty, static (all, body) => all.With(new Bounds(body.Centre - body.Size / 2, body.Centre + body.Size / 2)));
        // The trigger starts at the highest top and covers the joint outline of the bodies. With a
        // top at 2, its centre is at 6.5 and it reaches from 2 to 11.
        return new GameObject("jumped over") { Layer = Layers.TrickZone }.And<Collider>(c =>
            (c.Size, c.Centre, c.IsTrigger) = (whole.Size with { Y = flightHeight }, whole.Centre with { Y = whole.Max.Y + flightHeight / 2 }, true));
    }

    static string BreaksLike(Prop prop) => prop.Kind switch
    {
        ObstacleType.Shrub => "BushSmashed",
        ObstacleType.Tree => "TreeSmashed",
        _ => prop.Paint == Paint.Things ? "CrateSmashed" : "RockSmashed",
    };

    [Template("Worlds/{area}/Greebles/{prop}")]
    static GameObject Greeble(string area, string prop)
    {
        var plan = WorldPlan.Of(area);
        var thing = new GameObject(prop);
        // The first zone's skin is only a start: SpawnGreebles gives each copy the skin of its own
        // zone, by greebleColourPointers.
        Scenery.Show(thing, Scenery.Mesh(plan.Place, prop), farMesh: null,
            Scenery.Skin(plan.Place, plan.Zones[0], Scenery.About(plan.Place, prop).Paint)).CastsShadow = false;
        thing.Add<Greeble>();
        return thing;
    }
}
