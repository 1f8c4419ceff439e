/*
 * Checks how ChunkMeshCombiner turns a piece of track made of many parts into a few joined meshes
 * and a group of colliders. The constructor makes the combiner and an empty object, which Part
 * fills with small triangles. CombineRuntimeChunk then returns a new object, whose groups "Meshes
 * [CMC]" and "Colliders [CMC]" are compared by name, count and place. The static way is in two
 * steps: CombineStaticChunk stores a piece once, and SpawnStaticChunk makes copies of it.
 */
namespace Game.Tests.Media;

public class ChunkTests : FreshGame
{
    static readonly Skin grass = Skin.Of("grass", "#00ff00"), rock = Skin.Of("rock", "#888888");

    readonly ChunkMeshCombiner combiner;
    readonly GameObject built;

    public ChunkTests() => (combiner, built) = (Scene.Add<ChunkMeshCombiner>("ChunkMeshCombiner"), Scene.Add(new GameObject("built")));

    /// <summary>
    /// The corners run so that the front agrees with the normal: (0,1) x (1,0) is -1 along z. The
    /// test of the mirrored part relies on this.
    /// </summary>
    static Mesh Triangle() => new("triangle", [At(0, 0), At(0, 1), At(1, 0)], [0, 1, 2]);
    static Vertex At(float x, float y) => new() { Position = new(x, y, 0), Normal = -Vector3.UnitZ };

    GameObject Part(string name, bool receivesShadow, params ReadOnlySpan<Skin> skins)
    {
        var part = built.Add(new GameObject(name));
        foreach (var skin in skins) part.Add<MeshRenderer>(r => (r.Mesh, r.Skin, r.ReceivesShadow) = (Triangle(), skin, receivesShadow));
        return part;
    }

    static IEnumerable<string> NamesIn(GameObject group) => Enumerable.Range(0, group.ChildCount).Select(i => group.Child(i).Name);

    [Fact]
    public void What_is_painted_alike_becomes_one_mesh()
    {
        Part("a", true, grass).Position = new(5, 0, 0);
        Part("b", false, grass);
        Part("c", true, rock);
        Part("painted twice", true, grass, rock);
        var meshes = combiner.CombineRuntimeChunk(built)!.Find("Meshes [CMC]")!;
        // The mark [RS] needs more parts with shadow than without. Grass has one of each here, as
        // the part painted twice is not joined in: 6 corners are a and b alone. Part d makes it
        // two to one, and the mark appears.
        Assert.Equal(["grass", "rock [RS]"], NamesIn(meshes));
        var mesh = meshes.Child(0).Get<MeshRenderer>()!.Mesh!;
        // Two triangles have 6 corners, and the one moved to 5 reaches to 5 + 1 = 6.
        Assert.Equal((6, 6f), (mesh.Vertices.Length, mesh.Bounds.Max.X));

        Part("d", true, grass);
        Assert.Equal(["grass [RS]", "rock [RS]"], NamesIn(combiner.CombineRuntimeChunk(built)!.Find("Meshes [CMC]")!));
    }

    [Fact]
    public void Whatever_has_to_throw_a_shadow_stays_by_itself()
    {
        Part("ground", true, grass);
        var wall = Part("wall", true, grass);
        (wall.Tag, wall.Position) = (ChunkMeshCombiner.AloneTag, new(5, 0, 0));
        var meshes = combiner.CombineRuntimeChunk(built)!.Find("Meshes [CMC]")!;
        // The wall keeps name, place and shadow. The ground has only its own 3 corners and casts
        // none, though both have the same skin.
        Assert.Equal([("wall", true, 5f, 3), ("grass [RS]", false, 0f, 3)],
            Enumerable.Range(0, meshes.ChildCount).Select(i => meshes.Child(i)).Select(static part =>
                part.Get<MeshRenderer>() is { } r ? (part.Name, r.CastsShadow, part.Position.X, r.Mesh!.Vertices.Length) : default));
    }

    /// <summary>Otherwise the ground of every piece of track would be kept in memory twice.</summary>
    [Fact]
    public void A_part_of_one_piece_is_let_go_once_it_is_joined_and_one_of_many_pieces_stays_at_hand()
    {
        int own = 0, shared = 0;
        // The function counts each time the data is loaded: the pair raises the counter first and
        // then hands out the second item. Over two rounds the own mesh is loaded twice and the one
        // with IsPart once.
        Part("own", true, grass).Get<MeshRenderer>()!.Mesh = new("own", () => (own++, Triangle().Data).Item2);
        Part("shared", true, grass).Get<MeshRenderer>()!.Mesh = new("shared", () => (shared++, Triangle().Data).Item2) { IsPart = true };
        for (int piece = 0; piece < 2; piece++)
            Assert.Equal(6, combiner.CombineRuntimeChunk(built)!.GetInChildren<MeshRenderer>()!.Mesh!.Vertices.Length);
        Assert.Equal((2, 1), (own, shared));
    }

    [Fact]
    public void A_mirrored_part_still_shows_its_outside()
    {
        Part("a", true, grass).LocalScale = new(-1, 1, 1);
        var mesh = combiner.CombineRuntimeChunk(built)!.GetInChildren<MeshRenderer>()!.Mesh!;
        var corners = mesh.Indices.Select(i => mesh.Vertices[i].Position).ToArray();
        // Mirroring turns the triangle round: its cross product becomes +1 along z while the
        // normal stays at -1, and the product would be negative. It is positive only if the order
        // of the corners is swapped as well.
        Assert.True(Vector3.Dot(Vector3.Cross(corners[1] - corners[0], corners[2] - corners[0]), mesh.Vertices[0].Normal) > 0);
    }

    [Fact]
    public void Only_what_carries_behaviour_is_kept_and_it_is_no_longer_seen()
    {
        var wall = Part("wall", true, rock);
        wall.Add<Collider>();
        var door = wall.Add(new GameObject("door"));
        door.Add<Collider>();
        Part("gone", true, rock).Add<Collider>().Object.Tag = ChunkMeshCombiner.DroppedTag;
        Part("only seen", true, rock).Tag = ChunkMeshCombiner.KeptTag;

        var kept = combiner.CombineRuntimeChunk(built)!.Find("Colliders [CMC]")!;
        // The door was inside of the wall but lies next to it in the group, so no collider is
        // there twice. One tag drops a part in spite of its collider, and the other does not keep
        // a part that has none.
        Assert.Equal(["door", "wall"], NamesIn(kept));
        Assert.Equal(2, kept.All<Collider>().Count);
        Assert.Empty(kept.All<MeshRenderer>());
    }

    [Fact]
    public void A_piece_is_flattened_once_and_then_only_copied()
    {
        Part("a", true, grass);
        var source = Scene.Add<LevelChunk>("meadow");
        source.Position = new(0, 0, 50);
        combiner.CombineStaticChunk(source, built, 2);
        combiner.CombineStaticChunk(source, built, 2);
        // The second call is refused with an error, and the piece stored first remains in use.
        Assert.Equal("meadow has already been cached", Assert.Single(Log.FirstErrors));
        var copy = combiner.SpawnStaticChunk(source)!;
        Assert.Equal((true, 50f), (copy.Shown, copy.Position.Z));
        combiner.ClearStaticChunks();
        // The copy is gone only once a frame has run after the clearing.
        Loop.Frame();
        Assert.False(copy.Alive);
    }
}
