/*
 * Keeps the sets from which a festival draws substitutes for obstacles, to be reached by field or
 * by obstacle type, and a holder that ties such sets to one Area.
 */
namespace Trovano;

/// <summary>What replaces trees, rocks and shrubs during a festival.</summary>
public sealed class ObstacleReplacements
{
    public sealed class ObjectReplacement : ObjectReplacement<Obstacle>;

    /// <summary>
    /// Holds the same objects as the three fields, so what is added to trees is also found under
    /// ObstacleType.Tree.
    /// </summary>
    public readonly Dictionary<ObstacleType, ObjectReplacement> store;
    public readonly ObjectReplacement trees = new(), rocks = new(), shrubs = new();

    public ObstacleReplacements() =>
        store = new() { [ObstacleType.Tree] = trees, [ObstacleType.Rock] = rocks, [ObstacleType.Shrub] = shrubs };

    public bool HasContent => trees.HasObjects() || rocks.HasObjects() || shrubs.HasObjects();

    public bool Has(ObstacleType type) => store.GetValueOrDefault(type) is { } set && set.HasObjects();
}

/// <summary>Replacements for one world only.</summary>
public sealed class ObstacleReplacementsData
{
    public Area area = Area.None;
    public ObstacleReplacements? obstacleReplacements;
}
