namespace Trovano;

/// <summary>
/// A placeholder on a drawn piece of track. When the piece is laid, the placeholder puts up one of its templates, or an animal that waits
/// with the rock beside it. Walls become part of the piece's own mesh instead.
/// </summary>
public sealed partial class LevelPrefabSpawner : Component
{
    /// <summary>Things keep the placeholder's rotation. Otherwise they are turned by a random number of quarters.</summary>
    public bool dontRandomiseRotation;

    /// <summary>True if it is already part of the piece's mesh.</summary>
    public bool imInTheCombinedMeshSoIwontSpawn;

    public GameObject[] realLevelPrefabArray = [];

    /// <summary>When set, the obstacle counts as standing before a drop, and festivals treat it differently.</summary>
    public bool isFrontEdge;

    readonly List<GameObject> returnObjects = [];

    /// <summary>What was put up, or null if nothing stands here this time. The next call fills the same list anew.</summary>
    public List<GameObject>? SpawnRealPrefab(bool spawnFromPool)
    {
        if (imInTheCombinedMeshSoIwontSpawn && spawnFromPool) return null;
        return spawnAnimal ? SpawnAnimalSpawner(spawnFromPool, animalOnly: false) : SpawnSinglePrefab(spawnFromPool);
    }

    List<GameObject>? SpawnSinglePrefab(bool spawnFromPool)
    {
        returnObjects.Clear();
        if (realLevelPrefabArray.Length == 0)
        {
            Log.Warning("Level Prefab Spawner has no real prefabs to spawn");
            return null;
        }
        return Collect(SpawnPrefab(realLevelPrefabArray[PVPRandom.Range(0, realLevelPrefabArray.Length)], spawnFromPool));
    }

    List<GameObject>? Collect(GameObject? placed)
    {
        if (placed is not null) returnObjects.Add(placed);
        return returnObjects.Count > 0 ? returnObjects : null;
    }

    GameObject? SpawnPrefab(GameObject? prefab, bool spawnFromPool)
    {
        if (prefab is null) return null;
        var turn = dontRandomiseRotation ? Object.Rotation : QuarterTurn();
        if (ThemeManager.Instance.GetReplacementLevelObject(prefab, dontRandomiseRotation) is not { } template)
        {
            Log.Error("Error occured when selecting a replacement prefab, returned null");
            return null;
        }
        if (spawnFromPool && !PVPManager.IsRacing && template.Get<SpecialProperty_CNY>() is { } festive)
            turn = festive.IsRandomRotate ? QuarterTurn() : Quaternion.Identity;

        var placed = spawnFromPool ? Pools.Take(template, Position, turn) : template.Copy(Position, rotation: turn);
        var (signs, scale) = (Object.LossyScale, placed.LocalScale);
        placed.LocalScale = new(signs.X < 0 ? -scale.X : scale.X, signs.Y < 0 ? -scale.Y : scale.Y, signs.Z < 0 ? -scale.Z : scale.Z);
        AddEventGreebles(placed, spawnFromPool);
        return placed;
    }

    static Quaternion QuarterTurn() => Angles.FromEuler(0, PVPRandom.Range(0, 4) * 90, 0);

    public void AddEventGreebles(GameObject objectInstance, bool spawnFromPool)
    {
        if (objectInstance.Get<Obstacle>() is not { } obstacle) return;
        if (isFrontEdge) obstacle.isFrontEdge = true;
        ThemeManager.Instance.AddGreeblesToObstacles(obstacle, spawnFromPool);
    }
}
