namespace Trovano;

/// <summary>
/// The levels of the ships of the sea and of space are not bought. Runs and missions earn improvements, and on coming home the
/// player chooses what each is spent on.
/// </summary>
public abstract partial class ZooAirshipUpgradeControllerMission : ZooAirshipUpgradeControllerBase, IEarnedUpgrades
{
    /// <summary>How long the new deck is looked at, and how much earlier the word about it comes. Both in seconds.</summary>
    public float cameraHoldDuration = 1.6f, textAppearDelay = 0.4f;

    /// <summary>By world: choices until the next one is a level of the world, and how far back the last such choice lies.</summary>
    protected readonly Dictionary<Area, CloudInt> areaUpgradesTillShipUpgrade = [], areaUpgradesSinceShipUpgrade = [];

    ZooAirshipSpaceUI_UpgradePanel? _upgradeUI;

    /// <summary>Where the player chooses; made when it is first needed.</summary>
    public ZooAirshipSpaceUI_UpgradePanel? upgradeUI
    {
        get => _upgradeUI.Live ?? (_upgradeUI = GamePrefabsLoader.LoadUiPrefabs(nameof(ZooAirshipSpaceUI_UpgradePanel))?.Get<ZooAirshipSpaceUI_UpgradePanel>());
        set => _upgradeUI = value;
    }

    /// <summary>Earned, and not yet spent.</summary>
    public abstract int PendingUpgradeCount { get; set; }

    /// <summary>One is earned, and something is left to spend it on. On a ship that is complete they only gather.</summary>
    public bool CanImprove => PendingUpgradeCount > 0 && OwnWorld is { } world && IsUpgradePossible(world.area);

    /// <summary>Spent so far.</summary>
    public abstract int TotalUpgradeCount { get; set; }

    protected WorldMeta? OwnWorld => WorldManager.Instance.GetSelectedWorld(airshipOwnerType);

    public override bool IsAreaUnlocked(Area area) => IsUnlockableArea(area) && WorldManager.Instance.IsAreaUnlockPrerequisiteComplete(area);
    public override bool IsCurrentUpgradeReady(bool hasMoneyAsWell) => false;

    public override GenusName[] GetNextAnimalsUnlocked() =>
        OwnWorld is { area: not Area.None } world && GetUpgradeAtAreaLevel(world.area, GetAreaUpgradeLevel(world.area)) is { includedAnimals: [.., var newest] } ? [newest] : [];

    /// <summary>Missions that were finished in the run just ended are paid first: they may earn one more.</summary>
    public bool IsUpgradeAvailable()
    {
        MissionManager.Instance.GetActiveMissionController()?.RewardCompletedMissions();
        return PendingUpgradeCount > 0;
    }

    public bool IsAreaAtMaxUpgrade(Area area) => GetAreaTotalUpgradeLevel(area) >= GetAreaTotalMaxUpgradeLevel(area);

    /// <summary>Some pen can still grow, or all are complete and the world itself can.</summary>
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

    /// <summary>Animals that were bought do not count: they came without their world.</summary>
    internal static bool IsOwned(AnimalMeta species) => ZooManager.Instance.Tamed(species.genusName) > 0;
}
