namespace Trovano;

// Decides when a boss comes, and which one.
public sealed partial class BossMissionManager
{
    public bool BossMissionsAvailable() => bossMissions.Any(IsAvailable);

    static bool IsAvailable(BossMission boss) => HaveCome && boss is { mission: { } mission, Prize: { } prize }
        && ZooManager.Instance.AnimalCount(prize) == 0 && RunsIn(mission.areaReq, prize.genusName)
        && AnimalManager.Instance.GetAnimalVariant(boss.startingAnimalId) is { } mount && RunsIn(mission.areaReq, mount.genusName);

    static bool HaveCome => ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel() >= Instance.unlockShipLevel;

    /// <summary>True if this species can run in the world. A track places no animal that the player has not unlocked.</summary>
    internal static bool RunsIn(Area area, GenusName species) =>
        (npsManager.Instance.IsActive || ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR)?.IsAreaUnlocked(area) == true)
        && WorldManager.Instance.GetWorldMetaByArea(area)?.HasOpened(species) == true;

    /// <summary>How many ordinary missions the player has to complete before the next boss comes.</summary>
    public int MissionsTillNextBossMission()
    {
        if (MissionManager.Instance.GetMissionController(ZooAirshipType.REGULAR) is not { } missions) return 0;
        int done = missions.missionCount.Value;
        if (start.Value == None && HaveCome) start.Value = done;
        // Caught bosses count as completed missions too, so they are added.
        return Math.Max(0, (start.Value == None ? done : start.Value) + spaces.Take(bossMissionCount + 1).Sum() + bossMissionCount - done);
    }

    /// <summary>The id of a random boss mission; -1 if there is none to offer.</summary>
    public int ChooseRandomBossMission()
    {
        if (CheatOptions.Current.AppointBossion is not None and var appointed) return FirstId + appointed;
        BossMission[] available = [.. bossMissions.Where(IsAvailable)];
        return available.Length > 0 ? World.Dice.Pick(available).id : None;
    }

    public void setBossMissionSpace(int index, int space)
    {
        if ((uint)index < (uint)spaces.Length) spaces[index] = space;
    }

    public void setDefaultBossionMissionSpace() => Array.Fill(spaces, 1);
}
