namespace Trovano;

/// <summary>
/// The missions of one airship: those it knows, the three that the player works on, and how long until the next one comes.
/// The airships choose, pay and renew them by rules of their own.
/// </summary>
public abstract partial class MissionControllerBase
{
    public const int MaxTrackedMissionCount = 3;
    protected const string CountKey = "Count";

    /// <summary>Those that have come since the last run began.</summary>
    readonly List<MissionProgress> newlyTrackedMissions = [];
    readonly List<MissionProgress> toRemove = [];
    readonly List<Mission> unseen = [];
    CloudInt? rewarded, runsWithout;

    public ZooAirshipType airshipOwnerType { get; private set; }
    protected MissionPool? missionPool;

    /// <summary>The places in use, in the order in which their missions came.</summary>
    public List<MissionProgress> trackedMissions { get; } = [];

    public int difficultyMin { get; protected set; }
    public int difficultyMax { get; protected set; }

    /// <summary>Seconds that the HUD counts down in this run, and for which mission; -1 for none.</summary>
    public float targetTime { get; private set; } = -1;
    public Mission? timedMission { get; private set; }

    /// <summary>Asks for seconds on one species.</summary>
    public Mission? rideTargetMission;
    public AnimalVariantMetaBase? rideTargetAnimal;

    /// <summary>Paid on this airship.</summary>
    public CloudInt missionCount => rewarded ??= new(GetCloudKey() + CountKey, 0, PersistenceType.Highest);
    public virtual int PaidOnAllItsWorlds => missionCount.Value;
    public CloudInt runsSinceLastNewMission => runsWithout ??= new("runsSinceLastNewMission", 0, PersistenceType.HighestAndLatest);

    public ZooAirshipType AirshipOwnerType => airshipOwnerType;
    public int DifficultyMin => difficultyMin;
    public int DifficultyMax => difficultyMax;
    public List<MissionProgress> TrackedMissions => trackedMissions;
    public MissionPool? GetMissionPool() => missionPool;

    public int TrackedMissionCount => trackedMissions.Count(static slot => !slot.IsComplete);
    public bool IsTrackingFull => TrackedMissionCount >= MaxTrackedMissionCount;
    public MissionProgress? TrackedBossMission => trackedMissions.Find(static slot => slot is { IsBossMission: true, IsComplete: false });
    public MissionProgress? GetMissionProgress(int slotIdx) => trackedMissions.Find(slot => slot.slotIdx == slotIdx);

    string TimerName => "missionTimer_" + airshipOwnerType;

    public virtual int TimeTillNextMission
    {
        get
        {
            int since = EventTimer.Instance.TimeSinceEvent(TimerName);
            return Math.Max(0, Cooldown(since) - since);
        }
    }

    int Cooldown(int since) => MissionManager.Instance.GetMissionCooldown(missionCount.Value, since);

    /// <summary>A new mission that has come by its time. Who was away, or long on one ride, has waited for the next ones as well: each place promises its own.</summary>
    protected MissionProgress? TrackNextMission()
    {
        int since = EventTimer.Instance.TimeSinceEvent(TimerName), cooldown = Cooldown(since);
        var slot = TrackMission(-1, false);
        Announce(slot);
        if (slot is not null && since > cooldown) EventTimer.Instance.StartEventTimer(TimerName, Math.Min(since - cooldown, cooldown * (MaxTrackedMissionCount - 1)));
        return slot;
    }

    /// <summary>What a player reads who has none: whether to wait for new ones, or what to do for them.</summary>
    public virtual string WordsForNone => Texts.Get("missionsNone");

    public virtual void Initialise(ZooAirshipType controllerType, string? missionFile)
    {
        airshipOwnerType = controllerType;
        if (missionFile is null) Log.Error($"Mission file for {controllerType} controller is null");
        else missionPool = MissionBuilder.Instance.BuildMissionPool(missionFile);
    }

    /// <summary>Whoever boards a ship again must not find everything there twice.</summary>
    public virtual void LoadTrackedMissions()
    {
        ForgetTracked();
        for (int i = 0; i < MaxTrackedMissionCount; i++)
        {
            var slot = new MissionProgress(this);
            slot.Load(i);
            if (slot.missionInstance is not { status: not MissionStatus.rewarded } mission) continue;
            // A catch for "two new zebras" may be the one that takes zebras off the list of what can be asked for.
            if (mission.status == MissionStatus.complete || VerifyTrackedMission(slot, out _) || mission.progress > 0) trackedMissions.Add(slot);
        }
        TrackRefreshMissions();
    }

    /// <summary>In every frame.</summary>
    public virtual void Update() => UIController.Instance.UpdateMissionTimerText(timedMission, targetTime);

    /// <summary>Fills free places, if it is time.</summary>
    public virtual void TrackRefreshMissions() => CleanupMissions();

    public virtual int GetTrackedMissionCountForArea(Area area) => 0;
    public virtual bool HasDrawnMissions(Area area) => false;
    public virtual Mission? GetRandomMission() => null;
    public virtual Mission? GetNextBossMission() => null;

    public abstract string GetCloudKey();
    public abstract string GetCloudKey(int slotIdx);

    /// <summary>Whether the player may work on it; if not, perhaps because he has done it already.</summary>
    public virtual bool VerifyTrackedMission(Mission mission, out bool isComplete)
    {
        isComplete = false;
        return true;
    }

    public bool VerifyTrackedMission(MissionProgress missionProgress, out bool isComplete)
    {
        isComplete = false;
        return missionProgress.missionInstance is { } mission && VerifyTrackedMission(mission, out isComplete);
    }

    public bool IsNew(MissionProgress slot) => newlyTrackedMissions.Contains(slot);

    /// <summary>The player has seen what a run brought him.</summary>
    public virtual void OnPostMissionRewards() => TrackRefreshMissions();
    public virtual void OnAreaChanged() { }
    public virtual int InitialSequenceOfMissions => 0;
    public virtual int MissionRefreshTime => 0;
    public virtual int MissionsSinceWorldUnlock => 0;
    public virtual float GetABTestMissionRequirementMultiplier() => 1;

    /// <summary>Takes the lowest free place. None when all are taken, or no mission fits.</summary>
    public MissionProgress? TrackMission(int missionId, bool verifyMission)
    {
        if (missionPool is null || (missionId < 0 ? GetRandomMission() : missionPool.GetById(missionId)) is not { } mission) return null;
        int place = 0;
        while (GetMissionProgress(place) is { IsComplete: false }) place++;
        if (place >= MaxTrackedMissionCount) return null;

        CleanupMissions();
        var slot = new MissionProgress(this);
        slot.Initialise(place, mission);
        if (verifyMission && !VerifyTrackedMission(slot, out bool isComplete) && isComplete) slot.OnComplete();
        else newlyTrackedMissions.Add(slot);
        runsSinceLastNewMission.Value = 0;
        trackedMissions.Add(slot);
        EventTimer.Instance.StartEventTimer(TimerName);
        return slot;
    }

    /// <summary>Anything new goes before what was seen; once all was seen, all comes again.</summary>
    protected Mission? PickNew(List<Mission> candidates)
    {
        unseen.Clear();
        foreach (var mission in candidates)
            if (!IsSeen(mission)) unseen.Add(mission);
        var from = unseen.Count > 0 ? unseen : candidates;
        return from.Count > 0 ? World.Dice.Pick(from) : null;
    }

    public void CleanupMissions()
    {
        toRemove.Clear();
        foreach (var slot in trackedMissions)
            if (slot.missionInstance is { status: MissionStatus.rewarded }) toRemove.Add(slot);
        foreach (var slot in toRemove) trackedMissions.Remove(slot);
    }

    public bool IsMissionStructureActive(int structure) =>
        trackedMissions.Exists(slot => slot.missionInstance is { status: MissionStatus.active } mission && mission.missionStructure == structure);

    public void Debug_ForceCompleteMissions(int id)
    {
        foreach (var slot in trackedMissions) slot.OnComplete();
    }

    /// <summary>For the airships whose worlds keep missions of their own.</summary>
    void ForgetTracked()
    {
        trackedMissions.Clear();
        rewarded = null;
    }
}
