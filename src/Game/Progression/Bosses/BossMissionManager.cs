namespace Trovano;

/// <summary>
/// Missions to catch a single huge animal. After some ordinary missions one of these joins the player's missions, and stays there until its boss is
/// caught.
/// </summary>
public sealed partial class BossMissionManager : Singleton<BossMissionManager>
{
    /// <summary>The first id of boss missions. Those of ordinary missions are below.</summary>
    public const int FirstId = 10_000;

    const int None = -1;

    /// <summary>The level of the regular airship from which bosses come. The first level is 0.</summary>
    public int unlockShipLevel = 10;

    /// <summary>How many ordinary missions lie before the first boss, the second one, and so on.</summary>
    readonly int[] spaces = [3, 12, 12, 12, 12, 12];

    readonly CloudInt caught = new("bossMissionCount", 0, PersistenceType.Highest);

    /// <summary>How many missions the player had completed when bosses became available.</summary>
    readonly CloudInt start = new("bossMissionStart", None, PersistenceType.Highest);

    /// <summary>The index of the boss that is hunted now. It is not saved, because a game that was closed during a hunt begins in the zoo.</summary>
    int active = None;

    public int bossMissionCount
    {
        get => caught.Value;
        set => caught.Value = value;
    }

    /// <summary>Made at the first call, which comes when all animals are loaded.</summary>
    public IReadOnlyList<BossMission> bossMissions => field ??= [.. BossBook.All.Select(BossMission.Of)];

    BossMission? Active => bossMissionActivated ? bossMissions[active] : null;

    /// <summary>True during a hunt. It also checks where the player is, because he may have come home without anything ending the mission.</summary>
    public bool bossMissionActivated =>
        active != None && ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.REGULAR
        && GM.Instance.activeWorldState == ActiveWorldState.Special_Boss;

    /// <summary>True while any boss is hunted, also the one of the day. Then only catching it counts.</summary>
    public static bool IsBossAbout => Instance.bossMissionActivated || SpecialBossManager.Instance.bossMissionActivated;

    /// <summary>The boss that is hunted in this ride, whichever kind it is. Null in any other ride.</summary>
    internal static Boss? Hunted => Instance.bossMissionActivated ? BossBook.All[Instance.active] : SpecialBossManager.Instance.Hunted;

    public int bossMissionLevelID => Active?.levelID ?? None;
    public Area bossMissionWorld => Active?.mission?.areaReq ?? Area.None;
    public GenusName activeBossGenus =>
        Active is { } boss ? AnimalManager.Instance.GetAnimalVariant(boss.startingAnimalId)?.genusName ?? GenusName.horse : GenusName.horse;

    /// <summary>Makes the next run a hunt for the boss among the player's missions.</summary>
    public void ActivateBossMission()
    {
        if (MissionManager.Instance.GetMissionController(ZooAirshipType.REGULAR)?.TrackedBossMission?.missionInstance is not { } mission) return;
        SpecialBossManager.Instance.DeactivateSpecialBossMission();
        active = mission.id - FirstId;
        GM.Instance.activeWorldState = ActiveWorldState.Special_Boss;
    }

    public void DeactivateBossMission()
    {
        active = None;
        GM.Instance.activeWorldState = ActiveWorldState.Normal;
    }

    /// <summary>True for a boss, and for the variant that it brings to the zoo.</summary>
    public bool IsBossAnimal(AnimalVariantMetaBase variant)
    {
        foreach (var boss in BossBook.All)
            if (boss.Prize == variant.id || boss.Skin == variant.id) return true;
        return false;
    }
}
