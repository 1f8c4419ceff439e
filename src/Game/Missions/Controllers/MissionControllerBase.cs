namespace Trovano;

/// <summary>
/// The missions of one airship: all that there are, the three that the player works on, and how long until the next one comes. Each kind of
/// airship has rules of its own for choosing, paying and renewing missions.
/// </summary>
public abstract partial class MissionControllerBase
{
    public const int MaxTrackedMissionCount = 3;
    protected const string CountKey = "Count";

    /// <summary>Missions that have come since the last ride began.</summary>
    readonly List<MissionProgress> newlyTrackedMissions = [];
    readonly List<MissionProgress> toRemove = [];
    readonly List<Mission> unseen = [];
    CloudInt? rewarded, runsWithout;

    public ZooAirshipType airshipOwnerType { get; private set; }
    protected MissionPool? missionPool;

    /// <summary>The missions that the player works on, in the order in which they came.</summary>
    public List<MissionProgress> trackedMissions { get; } = [];

    public int difficultyMin { get; protected set; }
    public int difficultyMax { get; protected set; }

    /// <summary>The seconds that the screen counts down in this ride, and the mission that they belong to; -1 if there is none.</summary>
    public float targetTime { get; private set; } = -1;
    public Mission? timedMission { get; private set; }

    /// <summary>The mission that asks for some seconds on one species.</summary>
    public Mission? rideTargetMission;
    public AnimalVariantMetaBase? rideTargetAnimal;

    /// <summary>How many missions of this airship were paid.</summary>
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

    /// <summary>
    /// Brings the next mission when its time has come. If the player was away, or on a long ride, the time beyond that
    /// counts for the free places after it.
    /// </summary>
    protected MissionProgress? TrackNextMission()
    {
        int since = EventTimer.Instance.TimeSinceEvent(TimerName), cooldown = Cooldown(since);
        var slot = TrackMission(-1, false);
        Announce(slot);
        if (slot is not null && since > cooldown)
            EventTimer.Instance.StartEventTimer(TimerName, Math.Min(since - cooldown, cooldown * (MaxTrackedMissionCount - 1)));
        return slot;
    }

    /// <summary>The text for a player without missions: whether to wait for new ones, or what to do for them.</summary>
    public virtual string WordsForNone => Texts.Get("missionsNone");

    public virtual void Initialise(ZooAirshipType controllerType, string? missionFile)
    {
        airshipOwnerType = controllerType;
        if (missionFile is null) Log.Error($"Mission file for {controllerType} controller is null");
        else missionPool = MissionBuilder.Instance.BuildMissionPool(missionFile);
    }

    /// <summary>The list is emptied first, because this is called again whenever the player returns to the ship.</summary>
    public virtual void LoadTrackedMissions()
    {
        ForgetTracked();
        for (int i = 0; i < MaxTrackedMissionCount; i++)
        {
            var slot = new MissionProgress(this);
            slot.Load(i);
            if (slot.missionInstance is not { status: not MissionStatus.rewarded } mission) continue;
            // An unfinished mission for "two new zebras" may not be on offer any more, because the last catch has left too
            // few zebras. It stays all the same.
            if (mission.status == MissionStatus.complete || VerifyTrackedMission(slot, out _) || mission.progress > 0) trackedMissions.Add(slot);
        }
        TrackRefreshMissions();
    }

    /// <summary>Called every frame.</summary>
    public virtual void Update() => UIController.Instance.UpdateMissionTimerText(timedMission, targetTime);

    /// <summary>Fills free places, if it is time for new missions.</summary>
    public virtual void TrackRefreshMissions() => CleanupMissions();

    public virtual int GetTrackedMissionCountForArea(Area area) => 0;
    public virtual bool HasDrawnMissions(Area area) => false;
    public virtual Mission? GetRandomMission() => null;
    public virtual Mission? GetNextBossMission() => null;

    public abstract string GetCloudKey();
    public abstract string GetCloudKey(int slotIdx);

    /// <summary>Whether the player can do this mission. If not, isComplete tells whether that is because he has done it already.</summary>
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

    /// <summary>Called when the player has seen what a ride has brought him.</summary>
    public virtual void OnPostMissionRewards() => TrackRefreshMissions();
    public virtual void OnAreaChanged() { }
    public virtual int InitialSequenceOfMissions => 0;
    public virtual int MissionRefreshTime => 0;
    public virtual int MissionsSinceWorldUnlock => 0;
    public virtual float GetABTestMissionRequirementMultiplier() => 1;

    /// <summary>Adds a mission in the lowest free place. Null if all places are taken, or if no mission fits.</summary>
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

    /// <summary>Prefers missions that the player has never had. Once he has had them all, all can come again.</summary>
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

    /// <summary>Forgets the missions in memory, for airships whose worlds each have their own.</summary>
    void ForgetTracked()
    {
        trackedMissions.Clear();
        rewarded = null;
    }
}
