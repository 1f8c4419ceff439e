namespace Trovano;

// What a mission does from the start of a ride to its payment.
public abstract partial class MissionControllerBase
{
    public virtual void StartRun()
    {
        (rideTargetMission, rideTargetAnimal) = (null, null);
        ForgetTimedMission();
        newlyTrackedMissions.Clear();
        NewAnimalIndicator.genusCaptureMission = NewAnimalIndicator.breedCaptureMission = null;
        foreach (var slot in trackedMissions) slot.StartRun();
    }

    /// <summary>Of all missions with a time limit, the one with the most time is counted down on the screen.</summary>
    internal void OfferTimedMission(Mission mission, float seconds)
    {
        if (seconds <= targetTime || LevelSpawner.Instance.LoadedArea != mission.areaReq || BossMissionManager.Instance.bossMissionActivated) return;
        (targetTime, timedMission) = (seconds, mission);
        UIController.Instance.missionTimerText.Live?.Object.On = true;
    }

    void ForgetTimedMission() => (targetTime, timedMission) = (-1, null);

    public void EndRun()
    {
        TrackRefreshMissions();
        runsSinceLastNewMission.Value++;
        foreach (var slot in trackedMissions) slot.EndRun();
    }

    /// <summary>The list may grow in this loop, because a completed mission can bring another one.</summary>
    public virtual void AddMissionProgress(MissionTask task, float amount)
    {
        for (int i = 0; i < trackedMissions.Count; i++) trackedMissions[i].AddMissionProgress(task, amount);
    }

    public void ResetStreakMissions()
    {
        ForgetTimedMission();
        foreach (var slot in trackedMissions) slot.ResetStreakProgress();
    }

    public virtual void CompleteMission(Mission mission)
    {
        NotificationBar.Existing?.AddNotification(mission.localizedDesc, (int)mission.taskTarget, (int)mission.taskTarget, true);
        AudioGlobal.UIMissionComplete();
        var reports = CustomAnalyticUtils.Instance;
        Report.Event(MissionAnalyticConstants.COMPLETE_MISSION, (reports.getShipLevelKey(), reports.getMissionDifficulty(mission)));
        Report.Mission(MissionAnalyticConstants.SWRVE_MISSION_COMPLETE, mission);
        MarkAsSeen(mission);
    }

    /// <summary>The counters in "missionsInWorld" open the next levels of the airship.</summary>
    public virtual Mission? OnMissionReward(int slotIdx, bool doubleMission)
    {
        if (ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController() is not { } airship || GetMissionProgress(slotIdx)?.OnReward() is not { } mission)
            return null;
        LevelSpawner.Instance.missionsInWorld[(int)airship.ConvertIndexToArea(airship.LastUnlockedAreaIdx)].Value += doubleMission ? 2 : 1;
        missionCount.Value++;
        return mission;
    }

    public virtual void OnMissionAbandon(int slotIdx)
    {
        if (GetMissionProgress(slotIdx)?.OnAbandon() is { } mission) MarkAsSeen(mission);
    }

    /// <summary>Marks all completed missions as rewarded, without paying for them.</summary>
    public void RewardCompletedMissions()
    {
        bool any = false;
        foreach (var slot in trackedMissions) any |= slot.OnReward() is not null;
        if (any) OnPostMissionRewards();
    }

    string SeenKey(Mission mission) => $"{GetCloudKey()}{mission.id}Completed";

    void MarkAsSeen(Mission mission)
    {
        OstrixPrefs.SetInt(SeenKey(mission), OstrixPrefs.GetInt(SeenKey(mission)) + 1);
        OstrixPrefs.Save();
    }

    protected bool IsSeen(Mission mission) => OstrixPrefs.GetInt(SeenKey(mission)) > 0;

    protected static void Announce(MissionProgress? slot)
    {
        if (slot?.missionInstance is { } mission) Report.Mission(MissionAnalyticConstants.SWRVE_MISSION_REFRESH, mission);
    }
}
