namespace Trovano;

/// <summary>A free place behind the next one, and when its mission comes.</summary>
public sealed class UIMissionViewWaitingPage : UIMissionViewPage
{
    public Text textTimer = null!;

    /// <summary>So many missions come before this one.</summary>
    public int numberInQueue;

    double nextLook;

    public override (int Kind, int Place) Order => (20, -numberInQueue);

    static MissionManager Missions => MissionManager.Instance;

    /// <summary>So many places stay free when the next mission has come.</summary>
    public static int PlacesBehindTheNext => MissionControllerBase.MaxTrackedMissionCount - 1 - (Missions.GetActiveMissionController()?.TrackedMissionCount ?? 0);

    public override void OnUpdate()
    {
        if (Time.Real < nextLook || Missions.GetActiveMissionController() is not { } missions) return;
        nextLook = Time.Real + 1;
        int left = missions.TimeTillNextMission + numberInQueue * Missions.GetMissionCooldown(missions.missionCount.Value);
        textTimer.Value = Texts.Format("missionTimerLater", OstrixGameUtils.GetDHM(left, 2));
    }
}
