namespace Trovano;

public sealed partial class ChunkMeshCombiner
{
    const int Advisable = 65536;

    /// <summary>The tag of parts that are not joined because they throw shadows, which joined meshes do not.</summary>
    public const string AloneTag = "DontJoinInMerge";

    readonly List<MeshRenderer> renderers = [];
    readonly List<PaintKey> paints = [];
    readonly MeshJoiner near = new(), far = new();

    void CombineMeshes(GameObject builtChunk, GameObject combined)
    {
        renderers.Clear();
        builtChunk.GetAll(renderers);
        // Parts with joints move, so they can't be joined with the ground.
        renderers.RemoveAll(static renderer => !renderer.Visible || !renderer.Enabled || renderer.Rig is not null);
        if (renderers.Count == 0)
        {
            Log.Warning("Object didn't contain any meshes to combine");
            return;
        }
        paints.Clear();
        foreach (var renderer in renderers)
            if (!paints.Contains(PaintKey.Of(renderer))) paints.Add(PaintKey.Of(renderer));

        var group = combined.Add(new GameObject(MeshesName));
        group.Add<Rising>();
        foreach (var renderer in renderers)
            if (renderer.Object.Tag == AloneTag) CopyOf(renderer.Object, group);
        int vertices = 0;
        foreach (var paint in paints) Combine(paint, group, Count);

        void Count(int more)
        {
            vertices += more;
            if (vertices > Advisable)
                Log.Warning($"Vertex Count: {vertices}- Vertex Count too high, please divide mesh combine into more groups. Max 65536 for each mesh");
        }
    }

    /// <summary>Joins all parts that are painted alike into one mesh, and into a simpler one for the distance.</summary>
    void Combine(PaintKey paint, GameObject group, Action<int> joined)
    {
        int shadowed = 0, parts = 0;
        bool hasFar = false;
        foreach (var renderer in renderers)
        {
            if (renderer.Mesh is not { } mesh || PaintKey.Of(renderer) != paint || IsPaintedTwice(renderer) || renderer.Object.Tag == AloneTag) continue;
            near.Add(mesh, renderer.Object.World, renderer.Tint);
            far.Add(renderer.FarMesh ?? mesh, renderer.Object.World, renderer.Tint);
            hasFar |= renderer.FarMesh is not null;
            parts++;
            if (renderer.ReceivesShadow) shadowed++;
        }
        if (parts == 0) return;
        bool receives = shadowed > parts - shadowed;
        var (mesh1, mesh2) = (near.Take(paint.Skin.Name, joined), far.Take(paint.Skin.Name));
        group.Add(new GameObject(paint.Skin.Name + (receives ? " [RS]" : ""))).Add<MeshRenderer>(r =>
        {
            (r.Mesh, r.FarMesh) = (mesh1, hasFar ? mesh2 : null);
            (r.Skin, r.Matter, r.CastsShadow, r.ReceivesShadow) = (paint.Skin, paint.Matter, false, receives);
        });
    }

    /// <summary>True if an object has more than one mesh renderer, and so several layers of paint. It can't be joined.</summary>
    bool IsPaintedTwice(MeshRenderer renderer)
    {
        foreach (var other in renderers)
            if (other != renderer && other.Object == renderer.Object) return true;
        return false;
    }
}
