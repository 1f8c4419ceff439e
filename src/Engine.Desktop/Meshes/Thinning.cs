namespace Engine.Desktop;

/// <summary>Makes the simpler versions of meshes on another thread.</summary>
static class Thinning
{
    /// <summary>The triangles of a simpler version, and the boxes round its patches.</summary>
    public readonly record struct Found(int[] Indices, Bounds[] Patches);

    /// <summary>The simplest version is used from this many times the distance of the other one.</summary>
    public const float FartherAway = 3;

    /// <summary>
    /// The simplest version may change the shape by this many times as much. The error adds up over all faces of a corner, so it is still no
    /// more than a pixel or two.
    /// </summary>
    const float Coarser = 5;

    /// <summary>How far the first simpler version may leave the surface, as a part of the mesh's radius.</summary>
    const float ThinLeaves = 1 / 20f;

    /// <summary>How far it may leave the surface at most, in metres. On a distant hill that is one pixel.</summary>
    const float MostLeft = 0.25f;

    /// <summary>How many waiting meshes keep their corners. That is enough for a new piece of track and what lives there.</summary>
    const int MostWaiting = 6;

    /// <summary>The task before. Meshes are simplified one after another, so that the other cores are free for drawing.</summary>
    static Task last = Task.CompletedTask;
    static int waiting;

    public static Task<(Found Thin, Found Thinnest)> Begin(Mesh mesh)
    {
        // At the beginning of a ride dozens of meshes come at once. Building their corners again later takes less memory than keeping them all.
        if (Interlocked.Increment(ref waiting) > MostWaiting) mesh.Forget();
        var task = last.ContinueWith(_ => Find(mesh), TaskScheduler.Default);
        last = task;
        return task;
    }

    static (Found Thin, Found Thinnest) Find(Mesh mesh)
    {
        Interlocked.Decrement(ref waiting);
        var (vertices, indices) = mesh.Data;
        mesh.Forget();
        float far = MathF.Min(mesh.Bounds.Size.Length() / 2 * ThinLeaves, MostLeft);
        int[] thin = Thinner.Thin(vertices, indices, far), thinnest = Thinner.Thin(vertices, thin, far * Coarser);
        return (new(thin, Mesh.PatchesOf(vertices, thin)), new(thinnest, Mesh.PatchesOf(vertices, thinnest)));
    }
}
