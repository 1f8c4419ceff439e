namespace Trovano;

/// <summary>
/// Missions in which one huge animal is to be caught. After so many ordinary missions one of them takes a place among the
/// player's missions, and stays there until its boss is caught.
/// </summary>
public sealed partial class BossMissionManager : Singleton<BossMissionManager>
{
    /// <summary>Of the missions' numbers: the regular ones lie below.</summary>
    public const int FirstId = 10_000;

    const int None = -1;

    /// <summary>From this level of the first airship on; 0 is its first.</summary>
    public int unlockShipLevel = 10;

    /// <summary>Ordinary missions before the first boss, the second, and so on.</summary>
    readonly int[] spaces = [3, 12, 12, 12, 12, 12];

    readonly CloudInt caught = new("bossMissionCount", 0, PersistenceType.Highest);

    /// <summary>How many ordinary missions the player had done when the bosses came.</summary>
    readonly CloudInt start = new("bossMissionStart", None, PersistenceType.Highest);

    /// <summary>Not saved: a game that is closed in the middle of a hunt begins in the zoo, as always.</summary>
    int active = None;

    public int bossMissionCount
    {
        get => caught.Value;
        set => caught.Value = value;
    }

    /// <summary>The first question comes from the missions, when all animals are known.</summary>
    public IReadOnlyList<BossMission> bossMissions => field ??= [.. BossBook.All.Select(BossMission.Of)];

    BossMission? Active => bossMissionActivated ? bossMissions[active] : null;

    /// <summary>Whoever comes home from a boss has an ordinary world before him, even if nobody has ended the mission.</summary>
    public bool bossMissionActivated =>
        active != None && ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.REGULAR && GM.Instance.activeWorldState == ActiveWorldState.Special_Boss;

    /// <summary>One of these, or the boss of the day: then nothing but catching it counts.</summary>
    public static bool IsBossAbout => Instance.bossMissionActivated || SpecialBossManager.Instance.bossMissionActivated;

    public int bossMissionLevelID => Active?.levelID ?? None;
    public Area bossMissionWorld => Active?.mission?.areaReq ?? Area.None;
    public GenusName activeBossGenus => Active is { } boss ? AnimalManager.Instance.GetAnimalVariant(boss.startingAnimalId)?.genusName ?? GenusName.horse : GenusName.horse;

    /// <summary>The boss among the player's missions is hunted in the next run.</summary>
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

    /// <summary>A boss, or the skin that it leaves to the zoo.</summary>
    public bool IsBossAnimal(AnimalVariantMetaBase variant)
    {
        foreach (var boss in BossBook.All)
            if (boss.Prize == variant.id || boss.Skin == variant.id) return true;
        return false;
    }
}
