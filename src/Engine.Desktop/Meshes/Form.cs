namespace Engine.Desktop;

/// <summary>The level of detail (LOD): how much of a mesh is drawn. The simpler forms are used from a distance at which nobody sees the difference.</summary>
enum Detail { Whole, Thin, Thinnest }

/// <summary>One version of a mesh: triangles between its corners.</summary>
/// <param name="Patches">
/// The boxes round its patches. An upright window shows only a narrow part of a piece of track, so the patches of a large mesh that
/// are outside of the picture are left out. Empty for small meshes.
/// </param>
readonly record struct Form(MeshPage.Spot Spot, Bounds[] Patches)
{
    const int FewestPatches = 6;

    /// <summary>How far the wind can move a corner, at most.</summary>
    static readonly Vector3 sway = new(0.5f);

    public static Form Of(MeshPage.Spot spot, Bounds[] patches) => new(spot, patches.Length < FewestPatches ? [] : patches);

    /// <param name="first">The index of the first of these copies among all that were sent.</param>
    public void Order(DrawList list, ReadOnlySpan<Copy> copies, int first, Movement movement, in Frustum picture)
    {
        // Joints move corners out of their patches, so that does not work for animals. And where each part needs a call, the calls cost more than they save.
        if (Patches.Length == 0 || movement >= Movement.Stiff || !DrawList.AtOnce)
        {
            list.Add(new(Spot.Indices, copies.Length, Spot.FirstIndex, Spot.FirstVertex, first));
            return;
        }
        for (int i = 0; i < copies.Length; i++) OrderSeen(list, copies[i].World, first + i, picture);
    }

    void OrderSeen(DrawList list, in Matrix4x4 world, int copy, in Frustum picture)
    {
        for (int next = 0; next < Patches.Length; next++)
        {
            int from = next * Mesh.PatchIndices;
            while (next < Patches.Length && picture.MaySee(Swaying(Patches[next]).Through(world))) next++;
            int count = Math.Min(next * Mesh.PatchIndices, Spot.Indices) - from;
            if (count > 0) list.Add(new(count, 1, Spot.FirstIndex + from, Spot.FirstVertex, copy));
        }
    }

    static Bounds Swaying(in Bounds patch) => new(patch.Min - sway, patch.Max + sway);
}
