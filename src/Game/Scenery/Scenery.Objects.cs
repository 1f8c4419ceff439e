namespace Trovano;

public static partial class Scenery
{
    const float WallThickness = 4;

    /// <summary>What the content files say about a prop: its strength, its kind, whether a rider can jump over it.</summary>
    internal static Prop About(string place, string prop) => SceneryStore.Find(Place.Named(place), prop);

    /// <summary>Builds a prop, switched off, for a template: with its picture and, if it is solid, with colliders on the layer "Obstacle".</summary>
    public static GameObject Build(string place, string zone, string prop, int seed = 0)
    {
        var about = About(place, prop);
        var built = new GameObject(prop);
        Show(built, Mesh(place, prop, seed), Mesh(place, prop, seed, far: true), Skin(place, zone, about.Paint));
        foreach (var body in about.Solid)
        {
            built.Layer = Layers.Obstacle;
            built.Add<Collider>(c => (c.Shape, c.Size, c.Radius, c.Centre) = (body.Shape, body.Size, body.Size.X / 2, body.Centre));
        }
        return built;
    }

    /// <summary>The height of the land as it is drawn, or of the water on it, at a place on a tile of the side wall.</summary>
    public static float LandHeight(string place, string zone, WallKind kind, int variant, Vector3 at) =>
        new WallTile(Place.Named(place), Place.Named(place).Zone(zone), kind, variant % WallVariants, far: false).SurfaceAt(at);

    /// <summary>
    /// Builds a tile of the side wall, switched off. Its origin is the track's edge where the tile begins; on the right side its x scale is
    /// -1. It looks the same at every distance, because a whole piece of track would otherwise change at once before the rider's eyes.
    /// </summary>
    public static GameObject BuildWall(string place, string zone, WallKind kind, int variant)
    {
        var wall = new GameObject($"{kind}{variant}") { Layer = Layers.SideObstacle };
        Show(wall, Wall(place, zone, kind, variant), farMesh: null, Skin(place, zone, Paint.Land));
        RaiseWall(Place.Named(place).Zone(zone), kind, wall.Add<Collider>());
        return wall;
    }

    /// <summary>Gives the collider of a wall the height that it has in a zone.</summary>
    internal static void RaiseWall(Zone land, WallKind kind, Collider wall)
    {
        float height = MathF.Max(land.Bank(kind.StartsHigh()).Wall, land.Bank(kind.EndsHigh()).Wall);
        wall.Size = new(WallThickness, height, WallTile.Length);
        wall.Centre = new(-(WallThickness + kind.Outward()) / 2, height / 2, WallTile.Length / 2);
        wall.Slant = -kind.Outward();
    }

    internal static MeshRenderer Show(GameObject on, Mesh mesh, Mesh? farMesh, Skin skin) =>
        on.Add<MeshRenderer>(r => (r.Mesh, r.FarMesh, r.Skin) = (mesh, farMesh, skin));
}
