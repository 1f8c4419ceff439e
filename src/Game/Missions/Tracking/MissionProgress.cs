namespace Trovano;

/// <summary>One of the three places for missions: the mission that the player works on, and what is saved of it.</summary>
public sealed partial class MissionProgress(MissionControllerBase? baseMissionController)
{
    const int FirstBoss = BossMissionManager.FirstId, RareHunt = 15;

    /// <summary>
    /// Up to this many rides without success may be bad luck. After that, each ride makes the animal that the player
    /// needs more frequent, up to a limit.
    /// </summary>
    const int Patience = 4;
    const float HelpOfARide = 1, MostHelp = 8;

    /// <summary>The species that a mission about different animals has counted in this ride.</summary>
    readonly List<GenusName> animalsRidden = [];

    public int slotIdx = -1;
    public Mission? missionInstance;

    public int SlotIdx => slotIdx;
    public Mission? MissionInstance => missionInstance;

    /// <summary>Whether the place is free.</summary>
    public bool IsComplete => missionInstance is null or { status: MissionStatus.rewarded };
    public bool IsBossMission => missionInstance?.isBossMission == true;

    public BossMission? BossMissionInstance => missionInstance is { id: >= FirstBoss, status: not MissionStatus.rewarded } boss
        ? BossMissionManager.Instance.bossMissions.ElementAtOrDefault(boss.id - FirstBoss)
        : null;

    float Help => missionInstance is { numberOfAttempts: > Patience and var rides } ? MathF.Min(1 + (rides - Patience) * HelpOfARide, MostHelp) : 1;

    /// <summary>How many times more frequent a species is in the herds because of this mission.</summary>
    public float HerdBoost(GenusName species) => missionInstance is { status: MissionStatus.active } mission && Needs(mission, species) ? Help : 1;

    static bool Needs(Mission mission, GenusName species)
    {
        foreach (var modifier in mission.modifiers)
            if (modifier.FirstVariant?.genusName == species) return true;
        foreach (var rule in mission.availabilities)
            if (rule.animalVariantMeta?.genusName == species) return true;
        return false;
    }

    /// <summary>
    /// How many times more often a skin appears because of this mission. The rare one of a hunt does so at once, and new
    /// ones if the player has waited long.
    /// </summary>
    public float SpawnBoost(AnimalVariantMetaBase variant)
    {
        if (missionInstance is not { status: MissionStatus.active, task: MissionTask.animalTamed, modifiers: [{ FirstVariant: { } wanted }, ..] } mission)
            return 1;
        if (mission.missionStructure == RareHunt) return wanted == variant ? (mission.difficulty * 4 + 4) * Help : 1;
        return wanted.genusName == variant.genusName && !ZooManager.Instance.IsAnimalTamed(variant) ? Help : 1;
    }

    public void Initialise(int slotIdx, Mission? missionReference)
    {
        if (baseMissionController is null)
        {
            Log.Error("No Parent Tracker");
            return;
        }
        if (missionReference is null) return;
        this.slotIdx = slotIdx;
        missionInstance = missionReference.Clone();
        (missionInstance.progress, missionInstance.best, missionInstance.status, missionInstance.numberOfAttempts) = (0, 0, MissionStatus.active, 0);
        OstrixPrefs.SetInt(Key("ID"), missionInstance.id);
        OstrixPrefs.SetFloat(Key("ProgressScore"), 0);
        OstrixPrefs.SetFloat(Key("Best"), 0);
        OstrixPrefs.SetInt(Key("NumberOfAttempts"), 0);
        OstrixPrefs.SetInt(Key("DoubleMission"), 1);
        KeepStatus(MissionStatus.active);
    }

    /// <summary>A mission that has gone from its table leaves its place free, but not before it was paid.</summary>
    public void Load(int slotIdx)
    {
        if (baseMissionController is null)
        {
            Log.Error("Tracker has no controller");
            return;
        }
        if (baseMissionController.GetMissionPool() is not { } pool)
        {
            Log.Error("No mission pool loaded");
            return;
        }
        this.slotIdx = slotIdx;
        int id = OstrixPrefs.GetInt(Key("ID"), -1);
        if (id < 0 || (pool.GetById(id) ?? Unpaid(id)) is not { } known) return;
        missionInstance = known.Clone();
        missionInstance.progress = OstrixPrefs.GetFloat(Key("ProgressScore"));
        missionInstance.best = OstrixPrefs.GetFloat(Key("Best"));
        missionInstance.status = (MissionStatus)OstrixPrefs.GetInt(Key("Status"), (int)MissionStatus.rewarded);
        missionInstance.numberOfAttempts = OstrixPrefs.GetInt(Key("NumberOfAttempts"));
        // The player caught the boss and closed the game before he was paid. He gets that after his next ride.
        if (missionInstance is { isBossMission: true, status: MissionStatus.active } boss
            && boss.modifiers.FirstOrDefault()?.FirstVariant is { } prize && ZooManager.Instance.AnimalCount(prize) > 0)
            boss.status = MissionStatus.rewarded;
        if (missionInstance.status == MissionStatus.active && missionInstance.progress >= missionInstance.taskTarget) OnComplete();
    }

    /// <summary>A completed mission that has gone from its table. Nobody knows any more what it asked for, so it pays like a hard one.</summary>
    Mission? Unpaid(int id) => OstrixPrefs.GetInt(Key("Status"), (int)MissionStatus.rewarded) == (int)MissionStatus.complete
        ? new() { id = id, task = MissionTask.customSecret, difficulty = 2, areaReq = Area.Savannah, localizationStructureTerm = "missionFromBefore" }
        : null;

    public void OnComplete()
    {
        if (baseMissionController is null || missionInstance is not { status: MissionStatus.active } mission) return;
        KeepStatus(MissionStatus.complete);
        baseMissionController.CompleteMission(mission);
    }

    public Mission? OnReward()
    {
        if (baseMissionController is null || missionInstance is not { status: MissionStatus.complete } mission) return null;
        KeepStatus(MissionStatus.rewarded);
        RateManager.Instance.AddMissions();
        return mission;
    }

    public Mission? OnAbandon()
    {
        if (missionInstance is not null) KeepStatus(MissionStatus.rewarded);
        return missionInstance;
    }

    void KeepStatus(MissionStatus status)
    {
        missionInstance!.status = status;
        OstrixPrefs.SetInt(Key("Status"), (int)status);
        OstrixPrefs.Save();
    }

    string Key(string value) => baseMissionController?.GetCloudKey(slotIdx) + value;
}
