namespace Trovano;

// What upgrades cost in each world.
public sealed partial class EconomyManager
{
    /// <summary>The factors for worlds 1 to 5, one row for each test group of players.</summary>
    static readonly float[][] modifiersOfGroup =
    [
        [1, 1, 1, 1, 1],
        [0.5f, 0.5f, 0.5f, 0.5f, 0.5f],
        [0.7f, 0.7f, 0.7f, 0.7f, 0.7f],
        [0.9f, 0.9f, 0.9f, 0.9f, 0.9f],
        [1, 1, 1, 1, 1],
        [1.1f, 1.1f, 1.1f, 1.1f, 1.1f],
        [1.3f, 1.3f, 1.3f, 1.3f, 1.3f],
        [1.5f, 1.5f, 1.5f, 1.5f, 1.5f],
        [0.7f, 0.9f, 1.1f, 1.3f, 1.5f],
        [1.5f, 1.3f, 1.1f, 0.9f, 0.7f],
    ];

    CloudInt upgradeCostABGroup => field ??= new("upgradeCostABGroup", PersistenceType.Highest);

    public float GetProgressCostMultiplier(Area a) => WorldManager.Instance.GetWorldMetaByArea(a)!.progressCostMultiplier * GroupModifier(a);

    /// <summary>Worlds that no test group changes have the factor 1. With 0, their upgrades would be all but free.</summary>
    float GroupModifier(Area a)
    {
        int group = upgradeCostABGroup.Value, world = a - Area.Savannah;
        return group >= 0 && group < modifiersOfGroup.Length && world >= 0 && world < modifiersOfGroup[group].Length
            ? modifiersOfGroup[group][world]
            : 1;
    }

    /// <summary>The cost of something in this world, rounded to whole steps and never less than one step.</summary>
    public int ProcessCostReduction(int cost, Area areaNameEnum)
    {
        int step = npsManager.Instance.IsActive
            ? GetRoundingValue(cost)
            : WorldManager.Instance.GetWorldMetaByIdx((int)areaNameEnum)!.costRoundingValue;
        int steps = (int)MathF.Round(GetProgressCostMultiplier(areaNameEnum) * cost / step);
        return step * Math.Max(steps, 1);
    }

    /// <summary>The step to which costs are rounded: the value of their second digit, half of that if the first digit is 1 or 2, and at least 10.</summary>
    public int GetRoundingValue(int cost)
    {
        const int least = 10;
        if (cost < least) return cost;
        int size = 1;
        while (cost / size >= 10) size *= 10;
        int step = size / 10;
        return Math.Max(cost / size <= 2 ? step / 2 : step, least);
    }
}
