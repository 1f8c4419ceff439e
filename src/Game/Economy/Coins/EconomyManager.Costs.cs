namespace Trovano;

// What an upgrade costs in each world.
public sealed partial class EconomyManager
{
    /// <summary>Worlds 1 to 5 by the group of the player.</summary>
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

    float[] ABTestModifiers = [];

    CloudInt upgradeCostABGroup => field ??= new("upgradeCostABGroup", PersistenceType.Highest);

    /// <summary>The worlds that no group changes keep their price: with a factor of 0 their upgrades would be all but free.</summary>
    public void SetMetaABTestScaleValues()
    {
        ABTestModifiers = new float[WorldManager.Instance.WorldCount];
        Array.Fill(ABTestModifiers, 1);
        int group = upgradeCostABGroup.Value;
        if (group < 0 || group >= modifiersOfGroup.Length) return;
        var modifiers = modifiersOfGroup[group];
        for (int i = 0; i < modifiers.Length && i + 1 < ABTestModifiers.Length; i++) ABTestModifiers[i + 1] = modifiers[i];
    }

    public float GetProgressCostMultiplier(Area a) =>
        WorldManager.Instance.GetWorldMetaByArea(a)!.progressCostMultiplier * ABTestModifiers[(int)a];

    /// <summary>The cost in that world, in whole steps and never less than one.</summary>
    public int ProcessCostReduction(int cost, Area areaNameEnum)
    {
        int step = npsManager.Instance.IsActive
            ? GetRoundingValue(cost)
            : WorldManager.Instance.GetWorldMetaByIdx((int)areaNameEnum)!.costRoundingValue;
        int steps = (int)MathF.Round(GetProgressCostMultiplier(areaNameEnum) * cost / step);
        return step * Math.Max(steps, 1);
    }

    /// <summary>10 for small costs; beyond, the second digit of the cost, or half of it when the first digit is 1 or 2.</summary>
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
