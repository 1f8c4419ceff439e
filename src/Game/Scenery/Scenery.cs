namespace Trovano;

/// <summary>
/// Finds everything that stands in a place by its name: `Scenery.Mesh("Savannah", "acacia")`, in the colours of `Scenery.Skin("Savannah",
/// "plain", Paint.Land)`. Meshes are shared, and made when they are first drawn.
/// </summary>
public static partial class Scenery
{
    /// <summary>How many different tiles there are of each kind of side wall.</summary>
    public const int WallVariants = 3;

    static readonly Func<(string Place, string Prop, int Variant, bool Far), Mesh> props = Memo.Of<(string Place, string Prop, int Variant, bool Far), Mesh>(
        key => Stored(key.Place, $"{key.Prop}-{key.Variant}", key.Far, () => SceneryStore.Whole(key.Place, key.Prop, key.Variant, key.Far)));

    static readonly Func<(string Place, string Zone, WallKind Kind, int Variant, bool Far), Mesh> walls =
        Memo.Of<(string Place, string Zone, WallKind Kind, int Variant, bool Far), Mesh>(
            key => Stored(key.Place, $"{key.Zone}-{key.Kind}-{key.Variant}", key.Far,
                () => new WallTile(Place.Named(key.Place), Place.Named(key.Place).Zone(key.Zone), key.Kind, key.Variant, key.Far).Make()));

    static readonly Func<(string Place, string Zone, int Variant), Mesh> litter = Memo.Of<(string Place, string Zone, int Variant), Mesh>(
        key => Stored(key.Place, $"{key.Zone}-litter-{key.Variant}", far: false, () => Litter.Make(Place.Named(key.Place), key.Zone, key.Variant)));

    static readonly Func<(string Place, HullPart Part, bool Far), Mesh> hulls = Memo.Of<(string Place, HullPart Part, bool Far), Mesh>(
        key => Stored(key.Place, key.Part.ToString(), key.Far, () => HullMaker.Make(Place.Named(key.Place), key.Part, key.Far)));

    static readonly Func<(string Place, string Zone, Paint Paint), Skin> skins = Memo.Of<(string Place, string Zone, Paint Paint), Skin>(
        key => Place.Named(key.Place).MakeSkin(key.Zone, key.Paint));

    /// <summary>
    /// The mesh of a prop. Different seeds give different trees and stones, but things that people made all look alike.
    /// The mesh for far away has fewer faces.
    /// </summary>
    public static Mesh Mesh(string place, string prop, int seed = 0, bool far = false)
    {
        var about = About(place, prop);
        return props((place, prop, (int)((uint)seed % (uint)about.Variants), far && !about.Large));
    }

    /// <summary>One of the tiles beside the track. It is 16 metres long and made for the left side, so the track lies towards +x.</summary>
    public static Mesh Wall(string place, string zone, WallKind kind, int variant, bool far = false) =>
        walls((place, zone, kind, variant % WallVariants, far));

    /// <summary>The ground of a piece of track, with the small things that lie on it. The caller has to keep it as long as the piece is there.</summary>
    public static Mesh Ground(string place, string zone, TrackEdge[] edges, int variant)
    {
        var joiner = new MeshJoiner();
        joiner.Add(BareGround(edges, variant), Matrix4x4.Identity, Colour.White);
        foreach (var (kind, at) in Litter.Over(edges, variant)) joiner.Add(litter((place, zone, kind)), at, Colour.White);
        return joiner.Take($"{place} {zone} ground");
    }

    /// <summary>Only the small things on the ground, without those that would reach over its edge.</summary>
    internal static Mesh LitterWhere(string place, string zone, TrackEdge[] edges, int variant, Func<float, float, bool> isPlain)
    {
        var joiner = new MeshJoiner();
        foreach (var (kind, at) in Litter.Over(edges, variant)) joiner.Add(litter((place, zone, kind)), at, Colour.White);
        var all = joiner.Take($"{place} {zone} litter");
        return new(all.Name, () =>
        {
            var (vertices, indices) = all.Data;
            all.Forget();
            int kept = 0, thing = 0;
            for (int next = 3; next <= indices.Length; next += 3)
            {
                if (next < indices.Length && Touch(next - 3, next)) continue;
                // A slab that is cut off at an edge would become a spike, so it is left out as a whole.
                if (IsWhole(thing, next))
                    for (int i = thing; i < next; i++) indices[kept++] = indices[i];
                thing = next;
            }
            return (vertices, indices[..kept]);

            bool Touch(int face, int other)
            {
                for (int i = face; i < face + 3; i++)
                    for (int k = other; k < other + 3; k++)
                        if (vertices[indices[i]].Position == vertices[indices[k]].Position) return true;
                return false;
            }

            bool IsWhole(int from, int to)
            {
                for (int i = from; i < to; i++)
                    if (!IsPlain(i)) return false;
                return true;
            }

            bool IsPlain(int i) => vertices[indices[i]].Position is var at && isPlain(at.X, at.Z);
        });
    }

    public static Mesh BareGround(TrackEdge[] edges, int variant) => new("ground", () => GroundMaker.Make(edges, variant).Build("ground").Data);

    /// <summary>A part of an airship with all that is fixed to its deck, in the ship's colours.</summary>
    public static Mesh Hull(string place, HullPart part, bool far = false) => hulls((place, part, far));

    /// <summary>Makes all meshes of a place in the background, so that no frame has to wait for them. Only needed if there is a picture.</summary>
    public static Task Prepare(string place) => Task.Run(() =>
    {
        foreach (var mesh in MeshesOf(Place.Named(place)))
        {
            // The mesh is on the disk from now on. Only what is really drawn comes back into memory.
            _ = mesh.Bounds;
            mesh.Forget();
        }
    });

    static IEnumerable<Mesh> MeshesOf(Place place)
    {
        foreach (string zone in place.Zones.Keys)
        {
            for (int variant = 0; variant < Litter.Variants; variant++) yield return litter((place.Name, zone, variant));
            foreach (var kind in Enum.GetValues<WallKind>())
                for (int variant = 0; variant < WallVariants; variant++) yield return Wall(place.Name, zone, kind, variant);
            foreach (bool isUp in (bool[])[true, false]) yield return FarTrack.Side(place.Name, zone, isUp);
        }
        foreach (bool far in (bool[])[false, true])
            foreach (string prop in SceneryStore.NamesIn(place)) yield return Mesh(place.Name, prop, 0, far);
    }

    /// <summary>Sixteen colours of a place. Each of its zones has its own.</summary>
    public static Skin Skin(string place, string zone, Paint paint) => skins((place, zone, paint));

    static Mesh Stored(string place, string name, bool far, Func<MeshBuilder> make)
    {
        name = $"{place}-{name}{(far ? "-far" : "")}";
        var mesh = new Mesh(name, () => ModelStore.Load(name, SceneryStore.RecipeOf(place), () => new(make().Build(name))).Mesh.Data) { IsPart = true };
        // Otherwise the parts of every world that was ever visited would stay in memory.
        Resources.Tidying += mesh.Forget;
        return mesh;
    }
}
