namespace Trovano;

[Option("Mission")]
static class Missions
{
    static IEnumerable<MissionProgress> Open => MissionManager.Instance.GetActiveMissionController()?.trackedMissions.Where(static slot => slot.missionInstance is { status: MissionStatus.active }) ?? [];

    public static void CompleteSingleMission()
    {
        if (GM.Instance.gameState is GameState.Game or GameState.Paused) Open.FirstOrDefault()?.OnComplete();
    }

    public static void CompleteAllMissions()
    {
        if (GM.Instance.gameState == GameState.Transitioning) return;
        foreach (var mission in Open.ToList()) mission.OnComplete();
        if (ZooAirshipManager.Instance.GetAirship() is ZooAirshipSpace ship) ZooAirshipManager.Instance.Run(ship.OnAirshipTransitionInCompleteCoroutine());
    }
}

[Option("BossMission")]
static class BossMissions
{
    static CheatOptions Cheats => CheatOptions.Current;

    public static void SetBossMissionSpace() => BossMissionManager.Instance.setBossMissionSpace(Cheats.BossMissionIndex, Cheats.BossMissionSpace);
    public static void SetDefaultBossMissionSpace() => BossMissionManager.Instance.setDefaultBossionMissionSpace();
}

[Option("Special Boss")]
static class SpecialBosses
{
    public static void NextDay() => SpecialBossManager.Instance.localData.ResetAllCurentPlayTimes();
}

[Option("NPS")]
static class ProgressionMode
{
    public static void OpenNps() => npsManager.Instance.Debug_OpenNps();
    public static string NpsABGroupId => ABTesting.GetNpsLogicAbTestGroupId();

    public static void AddTicket() => IfActive(static () => BoostedRunManager.Instance.EarnTickets(CheatOptions.Current.AddTicketCount));
    public static void UpdateProgressLevel() => IfActive(static () => npsManager.Instance.DebugUnlockActiveNode(CheatOptions.Current.AddLevel));

    static void IfActive(Action action)
    {
        if (npsManager.Instance.IsActive) action();
        else OstrixPackage.ShowAlert("", "It is only for nps !!!", "OK");
    }
}

[Option("Badge")]
static class Badges
{
    public static void AddBadge() => BadgeManager.Instance.EarnBadge(CheatOptions.Current.AddBadgeCount, "");

    public static void ForceRefreshShop() => BadgeManager.Instance.Debug_RefreshAllContent();
}
