namespace Trovano;

/// <summary>
/// A piece of track that was drawn by hand: markers for its four corners, and placeholders for all that stands on it.
/// </summary>
public sealed class LevelChunk : Component
{
    /// <summary>Where the edges of the track are at its near and at its far end.</summary>
    public GameObject startLeft = null!, startRight = null!, endLeft = null!, endRight = null!;

    /// <summary>Whether the land beside the track is high there.</summary>
    public bool startLeftUp = true, startRightUp = true, endLeftUp = true, endRightUp = true;

    /// <summary>Never laid mirrored.</summary>
    public bool dontFlip;

    public GameObject? chunkCombinedPrefab;

    /// <summary>Behind each of its tiles: how far the road has wound aside, and how far it has climbed.</summary>
    public Vector2[] road = [];

    /// <summary>For a piece with more than plain ground.</summary>
    internal SurfaceGround? ground;

    static readonly PerGame<List<GameObject>> pieces = new(static () => []);
    static readonly PerGame<List<LevelPrefabSpawner>> placeholders = new(static () => []);

    public int GetLength() => (int)(endLeft.Position.Z - startLeft.Position.Z);

    /// <summary>Takes everything that stands on it from the pools. The list is used again by the next piece.</summary>
    public List<GameObject> BuildAllChildren()
    {
        pieces.Value.Clear();
        placeholders.Value.Clear();
        Object.GetAll(placeholders.Value);
        foreach (var placeholder in placeholders.Value)
            if (placeholder.SpawnRealPrefab(spawnFromPool: true) is { } placed) pieces.Value.AddRange(placed);
        return pieces.Value;
    }
}
