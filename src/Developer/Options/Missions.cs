/*
 * Completes, renews and prepares tasks for a test: missions of a ride, bosses, daily challenges,
 * badges and VIP experience. The buttons read their amounts and indexes from CheatOptions.Current
 * when pressed, so those rows have to be set first. In Challenges, the buttons share Open,
 * Complete and Refresh, which work on the data controller of DailyMissionManager.
 */
namespace Trovano;

[Option("Mission")]
static class Missions
{
    static MissionControllerBase? Controller => MissionManager.Instance.GetActiveMissionController();

    public static void CompleteSingleMission()
    {
        // Works only in a ride, running or paused. Only the first slot with an active mission is
        // completed, so each press finishes one; with none left nothing happens.
        if (GM.Instance.gameState is GameState.Game or GameState.Paused)
            Controller?.trackedMissions.Find(static slot => slot.missionInstance is { status: MissionStatus.active })?.OnComplete();
    }

    public static void CompleteAllMissions()
    {
        if (GM.Instance.gameState == GameState.Transitioning) return;
        Controller?.Debug_ForceCompleteMissions(0);
        // Only the airship of this type has its arrival routine run, after the missions are
        // complete.
        if (ZooAirshipManager.Instance.GetAirship() is ZooAirshipSpace ship) ZooAirshipManager.Instance.Run(ship.OnAirshipTransitionInCompleteCoroutine());
    }
}

[Option("BossMission")]
static class BossMissions
{
    static CheatOptions Cheats => CheatOptions.Current;
    static BossMissionManager Bosses => BossMissionManager.Instance;

    /// <summary>The boss for the next ride. A number that no boss has is ignored.</summary>
    public static int AppointBossion
    {
        get => Cheats.AppointBossion;
        // With five bosses, 0 to 4 are stored. A 5 leaves the old value, and as no error is raised
        // the console answers with that old value.
        set { if (value >= 0 && value < Bosses.bossMissions.Count) Cheats.AppointBossion = value; }
    }

    public static void OpenBossMissionDebugUI() => BossMissionDebugUI.ShowBossMissionUI();
    public static void SetBossMissionSpace() => Bosses.setBossMissionSpace(Cheats.BossMissionIndex, Cheats.BossMissionSpace);
    public static void SetDefaultBossMissionSpace() => Bosses.setDefaultBossionMissionSpace();
}

[Option("Special Boss")]
static class SpecialBosses
{
    public static void NextDay() => SpecialBossManager.Instance.localData.ResetAllCurentPlayTimes();
}

[Option("Daily Challenges")]
static class Challenges
{
    /// <summary>
    /// The position is the difficulty, so 0 is Easy. Refresh writes the bare number for a
    /// difficulty beyond the list.
    /// </summary>
    static readonly string[] difficulties = ["Easy", "Medium", "Hard"];

    static DailyMissionDataController Data => DailyMissionManager.Instance.dataController;

    /// <summary>
    /// Evaluated anew at each use, so a challenge that has been finished drops out at the next
    /// press.
    /// </summary>
    static IEnumerable<DailyMissionData> Open => Data.GetUnselectedMissions().FindAll(static challenge => !challenge.IsFinish);

    public static void CompleteSingleDailyChallenge()
    {
        // The count is checked first, so that nothing is picked from an empty list when all are
        // finished.
        if (Open.ToList() is { Count: > 0 } open) Complete(World.Dice.Pick(open));
    }

    public static void CompleteAllDailyChallenges()
    {
        foreach (var challenge in Open) Complete(challenge);
    }

    /// <summary>
    /// Adds the whole target and not just the missing rest: a challenge at 3 of 10 is given 10
    /// more. Progress is added by type, not by the id of the challenge.
    /// </summary>
    static void Complete(DailyMissionData challenge) => Data.AddProgress(challenge.missionType, challenge.missionTarget, suppressNotification: false);

    public static void RefreshDailyChallengesIfAvailable() => Refresh(Open);
    public static void ForceRefreshDailyChallengesIfAvailableIncludingCompleted() => Refresh(Data.GetUnselectedMissions());

    /// <summary>
    /// The compiler fills in the option with the name of the calling method, so the warning tells
    /// which button was pressed. Callers must not pass it themselves.
    /// </summary>
    static void Refresh(IEnumerable<DailyMissionData> challenges, [System.Runtime.CompilerServices.CallerMemberName] string option = "")
    {
        // A null result means that this difficulty has no other challenge. It is logged, and the
        // loop goes on with the rest.
        foreach (var challenge in challenges)
            if (Data.RefreshMissionOfDifficulty(challenge.difficulty, challenge.missionId) is null)
                Log.Warning($"{option} debug menu: no more challenges for difficulty {difficulties.ElementAtOrDefault(challenge.difficulty) ?? $"{challenge.difficulty}"}, not refreshing for this difficulty.");
    }

    public static void DailyChallengesSetNewDay() => Data.SetNewDay();

    public static void ForceChangeHatChallengeToday()
    {
        // Must be set before SetNewDay, which draws the challenges. The finally block clears it
        // even after an error, so that later days are not forced too.
        Data.forcedMissionType = DailyMissionType.ChangeHat;
        try
        {
            Data.SetNewDay();
            var today = Data.GetUnselectedMissions();
            Log.Info($"ForceChangeHatChallengeToday debug menu: 今日任务 = {string.Join(", ", today.Select(static c => $"{c.missionId}/{c.missionType}"))}");
            if (!today.Exists(static c => c.missionType == DailyMissionType.ChangeHat))
                Log.Warning("ForceChangeHatChallengeToday debug menu: 没能刷出 ChangeHat 任务");
        }
        finally { Data.forcedMissionType = null; }
    }
}

[Option("Badge")]
static class Badges
{
    public static void AddBadge() => BadgeManager.Instance.EarnBadge(CheatOptions.Current.AddBadgeCount, "");
    public static void ForceRefreshShop() => BadgeManager.Instance.Debug_RefreshAllContent();
}

[Option("VIP")]
static class VipLevels
{
    public static void AddVipExp() => VipManager.Instance.vipUserData.AddVipExpDirect(CheatOptions.Current.addDebugExp);
}
