namespace Trovano;

/// <summary>The ship among the stars offers its missions in sets of three. A finished set brings the ship a level.</summary>
public sealed class MissionControllerSpace : MissionControllerOfWorlds
{
    protected override string KeyStart => "missionSpace";

    static ZooAirshipUpgradeControllerSpace? Airship => ZooAirshipUpgradeManager.Instance.GetActiveUpgradeControllerTyped<ZooAirshipUpgradeControllerSpace>();

    /// <summary>There is no wait for a single mission: it would delay the end of the set, and with it the ship's level.</summary>
    public override int TimeTillNextMission => 0;

    /// <summary>A world without an animal, or with nothing left to build, offers no missions, however long the player waits.</summary>
    public override string WordsForNone => SelectedArea is { } area && Airship is { } airship && !airship.IsUpgradePossible(area)
        ? Texts.Format(airship.IsAreaAtMaxUpgrade(area) ? "spaceUpgradeProgressMax" : "spaceUpgradeProgressNotPossible", Texts.Get("area" + area))
        : base.WordsForNone;

    void UpdateMissionDifficulty() => (difficultyMin, difficultyMax) = missionCount.Value switch
    {
        < 30 => (0, 0),
        < 75 => (0, 1),
        < 105 => (1, 1),
        < 150 => (1, 2),
        _ => (2, 2),
    };

    public override void TrackRefreshMissions()
    {
        CleanupMissions();
        if (TrackedMissionCount > 0 || SelectedArea is not { } area || Airship is not { } airship || !airship.IsUpgradePossible(area)) return;
        while (!IsTrackingFull && TrackMission(-1, false) is { } slot) Announce(slot);
    }

    public override Mission? GetRandomMission()
    {
        if (missionPool is null) return null;
        UpdateMissionDifficulty();
        return PickNew(missionPool.GetFilteredList(IsCandidate));
    }

    bool IsCandidate(Mission mission) => !trackedMissions.Exists(slot => !slot.IsComplete && IsAlike(slot.missionInstance!, mission))
        && mission.difficulty >= difficultyMin && mission.difficulty <= difficultyMax && Suits(mission);

    /// <summary>
    /// Two missions are alike if both have to be done in one ride or both may take several, and if both or neither are long tasks without
    /// conditions. The missions of a set must not be alike.
    /// </summary>
    static bool IsAlike(Mission one, Mission other) =>
        one.resetCondition == MissionResetCondition.never == (other.resetCondition == MissionResetCondition.never) && IsLong(one) == IsLong(other);

    static bool IsLong(Mission mission) => mission is { displayToGo: true, modifiers.Length: 0 };

    bool Suits(Mission mission) => mission.areaReq == SelectedArea
        && Airship is { } airship && MissionRules.Allow(mission, airship, out _) && MissionRules.AreAnimalsInReach(mission, airship, mustBeOwned: true);

    /// <summary>A mission that has become too easy still belongs to its set.</summary>
    public override bool VerifyTrackedMission(Mission mission, out bool isComplete)
    {
        isComplete = false;
        return Suits(mission);
    }

    /// <summary>The next set comes at once.</summary>
    public override void OnPostMissionRewards()
    {
        if (TrackedMissionCount > 0 || Airship is not { } airship) return;
        TrackRefreshMissions();
        airship.OnMissionSetComplete();
    }
}
