using System.Collections.Concurrent;

namespace Trovano;

/// <summary>
/// Everything that stands in a place, by name: `Scenery.Mesh("Savannah", "acacia")` in the colours of
/// `Scenery.Skin("Savannah", "plain", Paint.Land)`. Meshes are made once, and shared.
/// </summary>
public static class Scenery
{
    static readonly ConcurrentDictionary<(string, string, int, bool), Lazy<Mesh>> meshes = new();
    static readonly ConcurrentDictionary<(string, string, Paint), Skin> skins = new();

    /// <summary>Different seeds give different trees and stones; things that people made are all alike.</summary>
    public static Mesh Mesh(string place, string prop, int seed = 0) => Mesh(place, prop, seed, far: false);

    /// <summary>The same thing with fewer faces.</summary>
    public static Mesh FarMesh(string place, string prop, int seed = 0) => Mesh(place, prop, seed, far: true);

    static Mesh Mesh(string place, string name, int seed, bool far)
    {
        var home = Place.Named(place);
        var prop = SceneryStore.Find(home, name);
        int variant = (int)((uint)seed % (uint)prop.Variants);
        return meshes.GetOrAdd((home.Name, name, variant, far), _ => new(() =>
        {
            var builder = new MeshBuilder();
            builder.Append(SceneryStore.Part(home, name, prop.Paint, variant, far), Matrix4x4.Identity);
            return Finish(builder, prop.Shadows, $"{home.Name} {name} {variant}{(far ? " far" : "")}");
        })).Value;
    }

    /// <summary>One of the tiles beside the track, 16 long and in the form of the left side: the track lies towards +x.</summary>
    public static Mesh Wall(string place, string zone, WallKind kind, int variant, bool far = false) =>
        meshes.GetOrAdd((place, $"{zone} {kind}", variant, far), _ => new(() =>
            Finish(new WallTile(Place.Named(place), Place.Named(place).Zone(zone), kind, variant, far).Make(), 2, $"{place} {zone} {kind} {variant}"))).Value;

    /// <summary>The ground of a piece of track, between its edges; the caller keeps it as long as the piece lies there.</summary>
    public static Mesh Ground(string place, string zone, ReadOnlySpan<TrackEdge> edges, int variant, bool far = false) =>
        GroundMaker.Make(Place.Named(place), Place.Named(place).Zone(zone), edges, variant, far).Build($"{place} {zone} ground");

    static Mesh Finish(MeshBuilder builder, float shadows, string name)
    {
        BakedLight.Bake(builder, shadows);
        return builder.Build(name);
    }

    /// <summary>Sixteen colours of a place; each of its zones has its own.</summary>
    public static Skin Skin(string place, string zone, Paint paint) =>
        skins.GetOrAdd((place, zone, paint), static key => Place.Named(key.Item1).MakeSkin(key.Item2, key.Item3));
}
