namespace Engine.Desktop;

/// <summary>How much of a mesh is drawn. From where a simpler form serves, nobody can tell the difference.</summary>
enum Detail { Whole, Thin, Thinnest }

/// <summary>Triangles over the corners of a mesh.</summary>
/// <param name="Patches">
/// Of a piece of track an upright window shows a narrow wedge. So a large mesh is looked at patch by patch, and what is outside of the
/// picture is left out.
/// </param>
readonly record struct Form(MeshPage.Spot Spot, Bounds[] Patches)
{
    const int FewestPatches = 6;

    /// <summary>The wind moves nothing farther than this.</summary>
    static readonly Vector3 sway = new(0.5f);

    public static Form Of(MeshPage.Spot spot, Bounds[] patches) => new(spot, patches.Length < FewestPatches ? [] : patches);

    /// <param name="first">The place of the first of these copies among all that were sent.</param>
    public void Order(DrawList list, ReadOnlySpan<Copy> copies, int first, Movement movement, in Frustum picture)
    {
        // Joints carry corners out of their patches; and where each stretch is a call, the calls cost more than they save.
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
