namespace Trovano;

/// <summary>
/// The missions of all airships. Those of the airship that was loaded last are active: they count what happens in a ride, are paid
/// after it, and make room for the next ones.
/// </summary>
public sealed partial class MissionManager : Singleton<MissionManager>
{
    const int LeastTourValue = 200, ManyRides = 8;

    public string missionFileRegular = "Missions/Regular", missionFileSpace = "Missions/Space",
        missionFileOcean = "Missions/Ocean", missionFileCombined = "Missions/Combined";

    /// <summary>In seconds: until a new mission comes, unless the publisher says otherwise, and between two missions that films bring.</summary>
    public int missionCooldown = 120, missionAdCooldown = 300;

    /// <summary>The first missions follow each other more quickly.</summary>
    public EarlyGameReducedCooldownMissionSettings[] earlyGameReducedCooldownMissions = [new(8, 30), new(16, 60)];

    /// <summary>An array by the number of the airship, because it is used many times in every frame.</summary>
    readonly MissionControllerBase?[] missionControllers = new MissionControllerBase?[3];
    readonly CloudInt missionMuleCounter = new("MissionManager_missionMuleCounter", PersistenceType.HighestAndLatest);

    readonly Tally paidInHour = [], paidOfDifficulty = [], slowMissions = [];
    int mostRidesForOne;

    public Action<MissionProgress>? OnAdSuccessNewMission;
    public Action<int, MissionProgress>? OnAdSuccessReplaceMission;

    static EconomyManager Economy => EconomyManager.Instance;

    public int TimeTillNextMission => GetActiveMissionController()?.TimeTillNextMission ?? int.MaxValue;
    public int TimeTillNextAdMission => Math.Max(0, missionAdCooldown - EventTimer.Instance.TimeSinceEvent("missionAdTimer"));
    public int GetMinimumTourValueForMissions() => LeastTourValue;

    public MissionControllerBase? GetMissionController(ZooAirshipType type) => missionControllers[npsManager.Instance.IsActive ? 0 : (int)type];
    public MissionControllerBase? GetActiveMissionController() => GetMissionController(ZooAirshipManager.Instance.lastAirshipLoaded);
    public MissionControllerBase[] GetMissionControllers() => [.. missionControllers.OfType<MissionControllerBase>()];

    public void Initialise()
    {
        Array.Clear(missionControllers);
        if (npsManager.Instance.IsActive) Build(new npsMissionControllerRegular(), ZooAirshipType.REGULAR, missionFileRegular, missionFileCombined);
        else
        {
            Build(new MissionControllerRegular(), ZooAirshipType.REGULAR, missionFileRegular);
            Build(new MissionControllerSpace(), ZooAirshipType.SPACE, missionFileSpace);
            Build(new MissionControllerOcean(), ZooAirshipType.OCEAN, missionFileOcean);
        }
        if (Economy.IsPurchasedMissionMule() && EventTimer.Instance.DailyCheck("MissionMule")) missionMuleCounter.Value = 0;
    }

    /// <param name="more">A second table, whose rows are added to those of the first.</param>
    void Build(MissionControllerBase missions, ZooAirshipType kind, string file, string? more = null)
    {
        string? table = Content.Text(file);
        if (table is null) Log.Error(file, Content.Missing(file));
        if (more is not null && Content.Text(more) is { } rows) table += rows[(rows.IndexOf('\n') + 1)..];
        missions.Initialise(kind, table);
        // Loading the missions already needs the controller to be in its place.
        missionControllers[(int)kind] = missions;
        missions.LoadTrackedMissions();
    }

    /// <summary>
    /// Older versions counted more missions in the worlds than were paid. The surplus is taken from the world of
    /// the lesson, which has no missions.
    /// </summary>
    public void InitialiseBackwardsCompatibility()
    {
        if (npsManager.Instance.IsActive || ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR) is not { } airship
            || GetMissionController(ZooAirshipType.REGULAR) is not { } missions) return;
        var counts = LevelSpawner.Instance.missionsInWorld;
        int excess = airship.areaUnlockOrder.Sum(area => counts[(int)area].Value) - missions.missionCount.Value;
        if (excess < 1) return;
        string key = counts[0].Key;
        new CloudInt(key, PersistenceType.Latest).Value -= excess;
        Cloud.Provider.Storage.Save();
        counts[0] = new(key, PersistenceType.Highest);
    }

    /// <summary>In whole seconds: the wait between two missions. It depends on how many were paid.</summary>
    /// <param name="since">How many seconds ago the wait began.</param>
    public int GetMissionCooldown(int missionCount, int since = 0)
    {
        float seconds = OnlineParameter.GetGameConfig().refreshMissionTime;
        int total = 0;
        foreach (var early in earlyGameReducedCooldownMissions)
        {
            total += early.NumberOfMissions;
            if (missionCount >= total) continue;
            seconds = early.CooldownSeconds;
            break;
        }
        int cooldown = (int)(Math.Clamp(UpgradeManager.Global(UpgradeKeys.babyMissionCDMultiplier), 0.2f, 1) * seconds);
        return BuffManager.Instance.Shortened(BuffType.MissionCD, cooldown, since);
    }

    /// <summary>The least that a mission pays, in minutes of the zoo's income, so that missions stay worthwhile for a large zoo.</summary>
    public float[] minutesWorth = [0.25f, 0.5f, 1];

    /// <summary>What a mission of this difficulty pays, in coins, before any bonus.</summary>
    public float GetRawMissionValue(int difficulty)
    {
        if (GetActiveMissionController() is null) return 0;
        if (npsManager.Instance.IsActive)
            return npsManager.Instance.missionValueMultipliers.ElementAtOrDefault(difficulty)
                * Math.Max(LeastTourValue, ZooManager.Instance.GetAverageTourValue());
        return ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController()?.CurrentWorld is { } world
            ? MathF.Max(world.missionValue.ElementAtOrDefault(difficulty), minutesWorth.ElementAtOrDefault(difficulty) * RewardManager.Instance.RewardCoin) : 0;
    }

    public float SpawnBoost(AnimalVariantMetaBase variant)
    {
        float boost = 1;
        foreach (var missions in missionControllers)
            if (missions is not null)
                foreach (var slot in missions.trackedMissions) boost *= slot.SpawnBoost(variant);
        return boost;
    }

    /// <summary>
    /// Animals that a mission asks for become more frequent if the player has tried it in vain. Not in races,
    /// where everybody meets the same herd.
    /// </summary>
    public float HerdBoost(GenusName species)
    {
        float boost = 1;
        if (!PVPManager.IsRacing && GetActiveMissionController() is { } missions)
            foreach (var slot in missions.trackedMissions) boost = MathF.Max(boost, slot.HerdBoost(species));
        return boost;
    }

    public MissionProgress? TryTrackingMission(int missionId) =>
        GetActiveMissionController() is { IsTrackingFull: false } missions ? missions.TrackMission(missionId, false) : null;

    /// <summary>Pays a mission. True if the mule has doubled the reward.</summary>
    public bool RewardMission(int slotIdx, bool resolveRewards)
    {
        if (GetActiveMissionController() is not { } missions) return false;
        bool doubled = Economy.IsMissionMuleDoubleCounter(missionMuleCounter.Value);
        if (doubled) missionMuleCounter.Value++;
        if (resolveRewards && missions.OnMissionReward(slotIdx, doubled) is { } mission)
        {
            paidInHour.Add($"hour {(int)(Time.Real / SecondsIn.Hour) + 1:00}");
            paidOfDifficulty.Add($"{mission.difficulty}");
            // The mission is saved as paid in this frame, so its coins must be saved as well.
            Cloud.Provider.Storage.Save();
        }
        return doubled;
    }

    [Reported] static int MissionsPaid => Existing?.missionControllers.Sum(static missions => missions?.PaidOnAllItsWorlds ?? 0) ?? 0;
    [Reported] static Tally MissionsPaidInHour => Existing?.paidInHour ?? [];
    [Reported] static Tally MissionsPaidOfDifficulty => Existing?.paidOfDifficulty ?? [];

    internal void NoteRidesFor(Mission mission)
    {
        if (mission.numberOfAttempts > ManyRides) slowMissions[$"{mission.localizedDesc} ({mission.id})"] = mission.numberOfAttempts;
        mostRidesForOne = Math.Max(mostRidesForOne, mission.numberOfAttempts);
    }

    /// <summary>How many rides the slowest mission has taken, whether it is done or not. Nobody should be held up for long.</summary>
    [Reported] static int RidesForOneMission => Existing?.mostRidesForOne ?? 0;

    /// <summary>Missions that took many rides.</summary>
    [Reported] static Tally SlowMissions => Existing?.slowMissions ?? [];

    public void PostMissionRewards() => GetActiveMissionController()?.OnPostMissionRewards();
    public void AbandonMission(int slotIdx) => GetActiveMissionController()?.OnMissionAbandon(slotIdx);
}

/// <summary>For this many missions, the wait is this long.</summary>
public sealed record EarlyGameReducedCooldownMissionSettings(int NumberOfMissions, int CooldownSeconds);
