namespace Trovano;

/// <summary>The card of a boss among the player's missions.</summary>
public sealed class UIMissionViewBossPage : UIMissionViewPage
{
    public MissionProgress missionProgress = null!;

    public override (int Kind, int Place) Order => (30, 0);

    public static void UICallback_OnStartBossMission() => GM.Instance.LeaveFor("bossRide", StartTheHunt);

    static void StartTheHunt()
    {
        GM.Instance.EndRun();
        BossMissionManager.Instance.ActivateBossMission();
        GM.Instance.StartGame();
    }
}

/// <summary>The card that leads from the hunt for a boss to an ordinary ride.</summary>
public sealed class UIMissionViewReturnPage : UIMissionViewPage
{
    public override (int Kind, int Place) Order => (50, 0);
}
