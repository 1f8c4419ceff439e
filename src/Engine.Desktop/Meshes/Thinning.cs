namespace Engine.Desktop;

/// <summary>Finds the simpler forms of meshes behind the game.</summary>
static class Thinning
{
    /// <summary>The triangles of a form, and their patches.</summary>
    public readonly record struct Found(int[] Indices, Bounds[] Patches);

    /// <summary>The thinnest form serves from this many times as far away.</summary>
    public const float FartherAway = 3;

    /// <summary>And is this many times as coarse. What is measured adds up over all faces that meet in a corner, so this still is less than a pixel or two.</summary>
    const float Coarser = 5;

    /// <summary>How far the thin form may leave the surface, as a share of the mesh's radius.</summary>
    const float ThinLeaves = 1 / 20f;

    /// <summary>And how far at most: of a hill in the distance that is a pixel.</summary>
    const float MostLeft = 0.25f;

    /// <summary>A new piece of track and what lives there. They keep their corners until they are thinned.</summary>
    const int MostWaiting = 6;

    /// <summary>One after another, so that the picture keeps the other cores.</summary>
    static Task last = Task.CompletedTask;
    static int waiting;

    public static Task<(Found Thin, Found Thinnest)> Begin(Mesh mesh)
    {
        // Whoever comes into a land meets dozens at once: made again in their turn, they take less room than waiting.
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
