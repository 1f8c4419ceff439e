namespace Trovano;

/// <summary>
/// Everything that stands in a place, by name: `Scenery.Mesh("Savannah", "acacia")` in the colours of
/// `Scenery.Skin("Savannah", "plain", Paint.Land)`. Meshes are made once, and shared.
/// </summary>
public static class Scenery
{
    /// <summary>How many different tiles there are of each kind of side wall.</summary>
    public const int WallVariants = 3;

    static readonly Func<(string Place, string Prop, int Variant, bool Far), Mesh> props = Memo.Of<(string Place, string Prop, int Variant, bool Far), Mesh>(MakeProp);
    static readonly Func<(string Place, string Zone, WallKind Kind, int Variant, bool Far), Mesh> walls = Memo.Of<(string Place, string Zone, WallKind Kind, int Variant, bool Far), Mesh>(MakeWall);
    static readonly Func<(string Place, HullPart Part, bool Far), Mesh> hulls = Memo.Of<(string Place, HullPart Part, bool Far), Mesh>(MakeHull);
    static readonly Func<(string Place, string Zone, Paint Paint), Skin> skins = Memo.Of<(string Place, string Zone, Paint Paint), Skin>(key => Place.Named(key.Place).MakeSkin(key.Zone, key.Paint));

    /// <summary>
    /// Different seeds give different trees and stones; things that people made are all alike. The far one has fewer faces.
    /// </summary>
    public static Mesh Mesh(string place, string prop, int seed = 0, bool far = false) =>
        props((place, prop, (int)((uint)seed % (uint)SceneryStore.Find(Place.Named(place), prop).Variants), far));

    /// <summary>One of the tiles beside the track, 16 long and in the form of the left side: the track lies towards +x.</summary>
    public static Mesh Wall(string place, string zone, WallKind kind, int variant, bool far = false) =>
        walls((place, zone, kind, variant % WallVariants, far));

    /// <summary>The ground of a piece of track, between its edges; the caller keeps it as long as the piece lies there.</summary>
    public static Mesh Ground(string place, string zone, ReadOnlySpan<TrackEdge> edges, int variant, bool far = false) =>
        GroundMaker.Make(Place.Named(place), Place.Named(place).Zone(zone), edges, variant, far).Build($"{place} {zone} ground");

    /// <summary>A part of an airship with what is fixed to its deck, in the ship's paint.</summary>
    public static Mesh Hull(string place, HullPart part, bool far = false) => hulls((place, part, far));

    /// <summary>Sixteen colours of a place; each of its zones has its own.</summary>
    public static Skin Skin(string place, string zone, Paint paint) => skins((place, zone, paint));

    static Mesh MakeProp((string Place, string Prop, int Variant, bool Far) key)
    {
        var place = Place.Named(key.Place);
        var prop = SceneryStore.Find(place, key.Prop);
        return SceneryStore.Part(place, key.Prop, prop.Paint, key.Variant, key.Far, darkened: true).Build($"{key.Place} {key.Prop} {key.Variant}");
    }

    static Mesh MakeWall((string Place, string Zone, WallKind Kind, int Variant, bool Far) key)
    {
        var place = Place.Named(key.Place);
        return new WallTile(place, place.Zone(key.Zone), key.Kind, key.Variant, key.Far).Make().Build($"{key.Place} {key.Zone} {key.Kind} {key.Variant}");
    }

    static Mesh MakeHull((string Place, HullPart Part, bool Far) key)
    {
        var place = Place.Named(key.Place);
        var builder = new MeshBuilder { Far = key.Far, Softness = 0.12f, Grain = 0.02f };
        new HullMaker(HullPlan.Of(key.Place), key.Part, builder).Add();
        // The deck is left bright: on planks as long as a pen, one dark corner would show as a stain.
        new PropMaker(place, Paint.Ship, builder, new(1)) { OnLand = static at => at }.Add(SceneryStore.Find(place, $"fixedTo{key.Part}").Shape);
        return builder.Build($"{key.Place} {key.Part}");
    }
}
