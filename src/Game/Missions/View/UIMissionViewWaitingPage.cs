namespace Trovano;

/// <summary>The card of a free place after the next one, with the time until its mission comes.</summary>
public sealed class UIMissionViewWaitingPage : UIMissionViewPage
{
    public Text textTimer = null!;

    /// <summary>How many missions come before this one.</summary>
    public int numberInQueue;

    double nextLook;

    public override (int Kind, int Place) Order => (20, -numberInQueue);

    static MissionManager Missions => MissionManager.Instance;

    /// <summary>How many places stay free when the next mission has come.</summary>
    public static int PlacesBehindTheNext =>
        MissionControllerBase.MaxTrackedMissionCount - 1 - (Missions.GetActiveMissionController()?.TrackedMissionCount ?? 0);

    public override void OnUpdate()
    {
        if (Time.Real < nextLook || Missions.GetActiveMissionController() is not { } missions) return;
        nextLook = Time.Real + 1;
        int left = missions.TimeTillNextMission + numberInQueue * Missions.GetMissionCooldown(missions.missionCount.Value);
        textTimer.Value = Texts.Format("missionTimerLater", OstrixGameUtils.GetDHM(left, 2));
    }
}
