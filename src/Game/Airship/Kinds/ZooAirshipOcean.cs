namespace Trovano;

/// <summary>The ocean airship. Its sections are shorter, and visitors walk once around it instead of through its lanes.</summary>
public sealed class ZooAirshipOcean : ZooAirshipFarther
{
    const int SHIP_SECTION_WIDTH = 45, BeyondEnds = 4;

    readonly List<VisitorPathNode> left = [], right = [];

    public override int SHIP_SECTION_LENGTH => 20;
    public override int ENCLOSURE_Z => 0;
    public override bool HasBreedingEnclosure => true;

    public override void OnAirshipLoaded(ZooTransitionReason reason)
    {
        WelcomeClownfish();
        base.OnAirshipLoaded(reason);
        OwnMissions?.TrackRefreshMissions();
    }

    /// <summary>Uses all earned upgrades, one after another. If one finds nothing to upgrade, it is kept for later.</summary>
    public override Steps CheckForUpgrades(IEarnedUpgrades? upgrades)
    {
        if (upgrades is null) Log.Error("no upgradeControllerOcean");
        if (upgrades?.IsUpgradePossible(Area.ocean) != true) yield break;
        while (upgrades.IsUpgradeAvailable())
        {
            int before = upgrades.PendingUpgradeCount;
            yield return All(SpendOne(upgrades));
            if (upgrades.PendingUpgradeCount >= before) yield break;
        }
    }

    /// <summary>The player gets the first animal of the ocean as a gift.</summary>
    static void WelcomeClownfish()
    {
        if (AnimalManager.Instance.GetAnimalMeta(GenusName.clownfish)?.animalVariantsMeta.FirstOrDefault() is not { } fish
            || ZooManager.Instance.HasAnimal(fish)) return;
        string name = ZooManager.Instance.NewNameKey(World.Dice.Range(0, 2) == 1 ? "m" : "f");
        ZooManager.Instance.AddIndividualAnimal(fish, name, false);
    }

    /// <summary>Up one side and down the other.</summary>
    public override void RebuildPath(GameObject template, List<VisitorPathNode> pathList, List<VisitorPathNode> reversePathList)
    {
        foreach (var nodes in (ReadOnlySpan<List<VisitorPathNode>>)[pathList, reversePathList, left, right]) nodes.Clear();
        if (FirstSection is not { } first) return;
        float beyond = SHIP_SECTION_LENGTH * 0.5f + BeyondEnds;
        AddRow(template, first.Position, -beyond);
        for (var section = first; section is not null; section = section.Next)
        {
            AddRow(template, section.Position, 0);
            if (section.Next is null) AddRow(template, section.Position, beyond);
        }
        pathList.AddRange(left);
        pathList.AddRange(Enumerable.Reverse(right));
        reversePathList.AddRange(right);
        reversePathList.AddRange(Enumerable.Reverse(left));
    }

    void AddRow(GameObject template, Vector3 section, float ahead)
    {
        right.Add(Node(template, section + new Vector3(SHIP_SECTION_WIDTH / 2f, 0, ahead)));
        left.Add(Node(template, section + new Vector3(-SHIP_SECTION_WIDTH / 2f, 0, ahead)));
    }
}
