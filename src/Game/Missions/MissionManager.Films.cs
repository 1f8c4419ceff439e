namespace Trovano;

// Films that bring a mission sooner, or replace one.
public sealed partial class MissionManager
{
    /// <summary>Brings the next mission, after a film or because its time has come. False if there is none.</summary>
    public bool AdSuccessNewMission(bool isAdTrigger)
    {
        if (TryTrackingMission(-1) is not { missionInstance: { } mission } slot) return false;
        AudioGlobal.UISlide();
        if (isAdTrigger) Report.Mission(MissionAnalyticConstants.SWRVE_MISSION_REFRESH, mission);
        EventTimer.Instance.StartEventTimer("getNewMission", save: false);
        OnAdSuccessNewMission?.Invoke(slot);
        return true;
    }

    /// <summary>False if there is no other mission.</summary>
    public bool AdSuccessReplaceMission(int slotIdx, bool isAdTrigger) => Replace(slotIdx, -1, isAdTrigger);
    public void ReplaceMission(int slotIdx, int missionId) => Replace(slotIdx, missionId, tell: true);

    bool Replace(int slotIdx, int missionId, bool tell)
    {
        if (slotIdx < 0 || GetActiveMissionController() is not { } missions) return false;
        if (tell && missions.GetMissionProgress(slotIdx)?.missionInstance is { } old) Report.Mission(MissionAnalyticConstants.SWRVE_MISSION_REPLACE, old);
        missions.OnMissionAbandon(slotIdx);
        if (TryTrackingMission(missionId) is not { } slot) return false;
        OnAdSuccessReplaceMission?.Invoke(slotIdx, slot);
        return true;
    }
}
