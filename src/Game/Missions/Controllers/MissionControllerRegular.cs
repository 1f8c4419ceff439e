namespace Trovano;

/// <summary>
/// The first airship without the progression chain: five missions in a fixed order, then others that suit the player's newest world, and
/// now and then one from an older world. They pay coins.
/// </summary>
public sealed partial class MissionControllerRegular : MissionControllerOfFirstShip
{
    const int initialSequenceOfMissions = 5, missionRefreshTime = 0;

    static ZooAirshipUpgradeControllerRegular? Airship =>
        ZooAirshipUpgradeManager.Instance.GetActiveUpgradeControllerTyped<ZooAirshipUpgradeControllerRegular>();

    public override int InitialSequenceOfMissions => initialSequenceOfMissions;
    public override int MissionRefreshTime => missionRefreshTime;

    public override int MissionsSinceWorldUnlock => ZooAirshipUpgradeManager.Instance.GetUpgradeController(airshipOwnerType) is { AreaCount: > 0 } airship
        ? GetMissionsSinceAreaUnlocked(airship.ConvertIndexToArea(airship.LastUnlockedAreaIdx)) : 0;

    public override void Initialise(ZooAirshipType controllerType, string? missionFile)
    {
        base.Initialise(controllerType, missionFile);
        UpdateMissionDifficulty();
    }

    public override void TrackRefreshMissions()
    {
        CleanupMissions();
        if (missionCount.Value < initialSequenceOfMissions - 1) TrackInitialMissions();
        else while (!IsTrackingFull && (MayComeNow() || TimeTillNextMission < 1) && TrackNextMission() is not null) { }
    }

    bool MayComeNow() => EconomyManager.Instance.WaitsForNoMission || !MissionTrial.MustWait(this) || FeatureDifferencesManager.Instance.IsFreeMissionCheck();

    /// <summary>The first missions come one at a time, without a wait. With the last of them comes a second one.</summary>
    void TrackInitialMissions()
    {
        const int beforeTheLast = 3, companion = 5;
        if (missionCount.Value >= initialSequenceOfMissions || !TutorialController.Instance.IsComplete || TrackedMissionCount > 0) return;
        if (missionCount.Value == beforeTheLast) TrackMission(companion, true);
        Announce(TrackMission(missionCount.Value, true));
    }

    public override Mission? OnMissionReward(int slotIdx, bool doubleMission)
    {
        if (base.OnMissionReward(slotIdx, doubleMission) is not { } mission) return null;
        MissionPay.Give(mission.missionValue * (doubleMission ? 2 : 1), missionCount.Value);
        return mission;
    }
}
