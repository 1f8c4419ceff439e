namespace Trovano;

/// <summary>
/// The missions of all airships. Those of the airship that was loaded last are in play: they hear here what happens in a run, are
/// paid after it, and make room for the next ones.
/// </summary>
public sealed partial class MissionManager : Singleton<MissionManager>
{
    const int LeastTourValue = 200, ManyRides = 8;

    public string missionFileRegular = "Missions/Regular", missionFileSpace = "Missions/Space", missionFileOcean = "Missions/Ocean", missionFileCombined = "Missions/Combined";

    /// <summary>Seconds until a new mission comes, unless the publisher says otherwise, and between two that a film brings.</summary>
    public int missionCooldown = 120, missionAdCooldown = 300;

    /// <summary>The first missions follow each other more quickly.</summary>
    public EarlyGameReducedCooldownMissionSettings[] earlyGameReducedCooldownMissions = [new(8, 30), new(16, 60)];

    /// <summary>By the number of the airship: asked many times in every frame.</summary>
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

    /// <param name="more">A table whose rows follow those of the first one.</param>
    void Build(MissionControllerBase missions, ZooAirshipType kind, string file, string? more = null)
    {
        string? table = Content.Text(file);
        if (more is not null && Content.Text(more) is { } rows) table += rows[(rows.IndexOf('\n') + 1)..];
        missions.Initialise(kind, table);
        missions.LoadTrackedMissions();
        missionControllers[(int)kind] = missions;
    }

    /// <summary>Older games counted more missions in the worlds than were paid; the surplus leaves the world that has no missions.</summary>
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

    /// <summary>Whole seconds between two missions, by how many were paid.</summary>
    /// <param name="since">Seconds since the wait began.</param>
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

    /// <summary>What a mission pays at least, in minutes of the zoo's income: a large zoo would else laugh at it.</summary>
    public float[] minutesWorth = [0.25f, 0.5f, 1];

    /// <summary>Coins before any bonus.</summary>
    public float GetRawMissionValue(int difficulty)
    {
        if (GetActiveMissionController() is null) return 0;
        if (npsManager.Instance.IsActive)
            return npsManager.Instance.missionValueMultipliers.ElementAtOrDefault(difficulty) * Math.Max(LeastTourValue, ZooManager.Instance.GetAverageTourValue());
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

    /// <summary>Whom the player was sent for he meets, if it takes some rides. Racers meet the same herd.</summary>
    public float HerdBoost(GenusName species)
    {
        float boost = 1;
        if (!PVPManager.IsRacing && GetActiveMissionController() is { } missions)
            foreach (var slot in missions.trackedMissions) boost = MathF.Max(boost, slot.HerdBoost(species));
        return boost;
    }

    public MissionProgress? TryTrackingMission(int missionId) =>
        GetActiveMissionController() is { IsTrackingFull: false } missions ? missions.TrackMission(missionId, false) : null;

    /// <summary>Whether the mule doubled the reward.</summary>
    public bool RewardMission(int slotIdx, bool resolveRewards)
    {
        if (GetActiveMissionController() is not { } missions) return false;
        bool doubled = Economy.IsMissionMuleDoubleCounter(missionMuleCounter.Value);
        if (doubled) missionMuleCounter.Value++;
        if (resolveRewards && missions.OnMissionReward(slotIdx, doubled) is { } mission)
        {
            paidInHour.Add($"hour {(int)(Time.Real / SecondsIn.Hour) + 1:00}");
            paidOfDifficulty.Add($"{mission.difficulty}");
            // That the mission is paid is on the disk after this frame, so its coins have to be.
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

    /// <summary>Nobody should be held up: so many rides were played for the mission that waited for longest, done or not.</summary>
    [Reported] static int RidesForOneMission => Existing?.mostRidesForOne ?? 0;

    /// <summary>Missions that took many rides.</summary>
    [Reported] static Tally SlowMissions => Existing?.slowMissions ?? [];

    public void PostMissionRewards() => GetActiveMissionController()?.OnPostMissionRewards();
    public void AbandonMission(int slotIdx) => GetActiveMissionController()?.OnMissionAbandon(slotIdx);
}

/// <summary>So many missions come after so many seconds each.</summary>
public sealed record EarlyGameReducedCooldownMissionSettings(int NumberOfMissions, int CooldownSeconds);
