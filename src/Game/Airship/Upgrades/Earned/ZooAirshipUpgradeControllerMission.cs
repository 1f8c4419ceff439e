namespace Trovano;

/// <summary>
/// The levels of the ocean and the space airship aren't bought. Upgrades are earned by runs and missions, and when the player comes home he
/// chooses what each is used for.
/// </summary>
public abstract partial class ZooAirshipUpgradeControllerMission : ZooAirshipUpgradeControllerBase, IEarnedUpgrades
{
    /// <summary>How long the camera stays at the new part of the deck, and how much earlier the text about it appears. In seconds.</summary>
    public float cameraHoldDuration = 1.6f, textAppearDelay = 0.4f;

    /// <summary>
    /// For each world: how many choices are left until the next one is a level of the world, and the position of the last such choice,
    /// counted back from the next one.
    /// </summary>
    protected readonly Dictionary<Area, CloudInt> areaUpgradesTillShipUpgrade = [], areaUpgradesSinceShipUpgrade = [];

    ZooAirshipSpaceUI_UpgradePanel? _upgradeUI;

    /// <summary>The panel on which the player chooses. It is made when it is first needed.</summary>
    public ZooAirshipSpaceUI_UpgradePanel? upgradeUI
    {
        get => _upgradeUI.Live ?? (_upgradeUI = GamePrefabsLoader.LoadUiPrefabs(nameof(ZooAirshipSpaceUI_UpgradePanel))?.Get<ZooAirshipSpaceUI_UpgradePanel>());
        set => _upgradeUI = value;
    }

    /// <summary>Earned, but not used yet.</summary>
    public abstract int PendingUpgradeCount { get; set; }

    /// <summary>
    /// True if an upgrade has been earned and there is something to upgrade. When everything is at its highest level, earned upgrades are
    /// kept.
    /// </summary>
    public bool CanImprove => PendingUpgradeCount > 0 && OwnWorld is { } world && IsUpgradePossible(world.area);

    /// <summary>How many have been used so far.</summary>
    public abstract int TotalUpgradeCount { get; set; }

    protected WorldMeta? OwnWorld => WorldManager.Instance.GetSelectedWorld(airshipOwnerType);

    public override bool IsAreaUnlocked(Area area) => IsUnlockableArea(area) && WorldManager.Instance.IsAreaUnlockPrerequisiteComplete(area);
    public override bool IsCurrentUpgradeReady(bool hasMoneyAsWell) => false;

    /// <summary>All species of the first level, if the world was just bought. Later each level brings one.</summary>
    public override GenusName[] GetNextAnimalsUnlocked()
    {
        if (OwnWorld is not { area: not Area.None and var area }) return [];
        int level = GetAreaUpgradeLevel(area);
        var included = GetUpgradeAtAreaLevel(area, level)?.includedAnimals ?? [];
        return level == 0 ? included : [.. included.TakeLast(1)];
    }

    /// <summary>Finished missions of the last run are counted first, because they may earn another upgrade.</summary>
    public bool IsUpgradeAvailable()
    {
        MissionManager.Instance.GetActiveMissionController()?.RewardCompletedMissions();
        return PendingUpgradeCount > 0;
    }

    public bool IsAreaAtMaxUpgrade(Area area) => GetAreaTotalUpgradeLevel(area) >= GetAreaTotalMaxUpgradeLevel(area);

    /// <summary>True if a pen can be upgraded, or if the player owns all species so far and the world can get another level.</summary>
    public bool IsUpgradePossible(Area area)
    {
        if (IsAreaAtMaxUpgrade(area) || IncludedSpecies(area) is not { } included) return false;
        if (included.Exists(static species => IsOwned(species) && !ZooManager.Instance.IsGenusMaxLevel(species))) return true;
        return included.TrueForAll(IsOwned) && GetAreaUpgradeLevel(area) < GetAreaMaxUpgradeLevel(area);
    }

    public bool isEnclosureUpgradesAtMax(Area area) =>
        IncludedSpecies(area)?.TrueForAll(static species => IsOwned(species) && ZooManager.Instance.IsGenusMaxLevel(species)) == true;

    public int GetAreaUpgradesTillShipUpgrade(Area area)
    {
        if (areaUpgradesTillShipUpgrade.TryGetValue(area, out var till)) return isEnclosureUpgradesAtMax(area) ? 0 : till.Value;
        Log.Error($"ASKING FOR AREA NOT IN TILL UPGRADE DICTIONARY: {area}");
        return 0;
    }

    List<AnimalMeta>? IncludedSpecies(Area area)
    {
        if (GetUpgradeAtLevelAndArea(GetAreaUpgradeLevel(area), area) is not { } upgrade)
        {
            Log.Error("no upgrade!");
            return null;
        }
        if (upgrade.GetIncludedAnimalMeta() is { Length: > 0 } included) return [.. included];
        Log.Error("no animals!");
        return null;
    }

    /// <summary>
    /// True if the player has caught or raised an animal of this species. Bought ones don't count, because they may come before their world
    /// is unlocked.
    /// </summary>
    internal static bool IsOwned(AnimalMeta species) => ZooManager.Instance.Tamed(species.genusName) > 0;
}
