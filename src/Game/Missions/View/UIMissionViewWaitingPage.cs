namespace Trovano;

/// <summary>A free place behind the first one, and when its mission comes.</summary>
public sealed class UIMissionViewWaitingPage : UIMissionViewPage
{
    public Text textTimer = null!;

    /// <summary>So many missions come before this one.</summary>
    public int numberInQueue;

    double nextLook;

    public override (int Kind, int Place) Order => (20, -numberInQueue);

    /// <summary>So many places stay free when the next mission has come.</summary>
    public static int PlacesBehindTheNext => MissionControllerBase.MaxTrackedMissionCount - 1 - (MissionManager.Instance.GetActiveMissionController()?.TrackedMissionCount ?? 0);

    public override void OnUpdate()
    {
        if (Time.Real < nextLook || MissionManager.Instance.GetActiveMissionController() is not { } missions) return;
        nextLook = Time.Real + 1;
        int left = missions.TimeTillNextMission + numberInQueue * MissionManager.Instance.GetMissionCooldown(missions.missionCount.Value);
        textTimer.Value = Texts.Format(numberInQueue > 0 ? "missionTimerLater" : "missionTimerWithoutOffer", OstrixGameUtils.GetDHM(Math.Max(1, left), 2));
        MissionManager.Instance.GiveDueMission();
    }
}
