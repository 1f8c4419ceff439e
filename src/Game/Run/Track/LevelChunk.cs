namespace Trovano;

/// <summary>A drawn piece of track: markers for its four corners, and placeholders for all that stands on it.</summary>
public sealed class LevelChunk : Component
{
    /// <summary>Markers of the track's left and right edge, at the near and at the far end of the piece.</summary>
    public GameObject startLeft = null!, startRight = null!, endLeft = null!, endRight = null!;

    /// <summary>Whether the land beside the track is high at each of the four corners.</summary>
    public bool startLeftUp = true, startRightUp = true, endLeftUp = true, endRightUp = true;

    /// <summary>When set, the piece is never laid mirrored.</summary>
    public bool dontFlip;

    public GameObject? chunkCombinedPrefab;

    /// <summary>For the end of each tile: how many metres the road has wound to the side (X) and climbed (Y) until there, as it is seen.</summary>
    public Vector2[] road = [];

    /// <summary>The ground of a piece with painted surfaces, such as ice or a chasm. Null for plain ground.</summary>
    internal SurfaceGround? ground;

    static readonly PerGame<List<GameObject>> pieces = new(static () => []);
    static readonly PerGame<List<LevelPrefabSpawner>> placeholders = new(static () => []);

    public int GetLength() => (int)(endLeft.Position.Z - startLeft.Position.Z);

    /// <summary>Takes everything that stands on the piece from the pools. The next call fills the same list anew.</summary>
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
