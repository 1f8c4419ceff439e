namespace Trovano;

// The button for clans. When a round of their tournament is near, it moves next to Play and shows a clock.
public sealed partial class UIZoo
{
    const int HoursBesidePlay = 25199;

    /// <summary>Seconds until the next round. 0 if none is near.</summary>
    public int ClanSeconds { get; private set; }

    public static void ShowClan()
    {
        var pvp = PVPManager.Instance;
        if (pvp.userData is not { gameUserId: not "", playerName: not "" })
        {
            PVPManager.Tell("clan_msg_needaccount");
            return;
        }
        pvp.clanSystemNotification.RegisterNotifi();
        pvp.clanSystemNotification.BeginInvokeNotiRepeat();
        pvp.ui.ShowClanUI();
    }

    /// <summary>Counts during a ride too, because the round may begin before the player is home.</summary>
    /// <param name="cd">Seconds until the round begins. Below 0 it has begun.</param>
    public void ClanCountDown(int cd)
    {
        ClanSeconds = Math.Max(0, cd);
        if (cd < -HoursBesidePlay) PVPManager.Instance.tournamentNotiData?.moveToMiddle = false;
        if (GM.Instance.gameState == GameState.Zoo) HomeButtons.Refresh();
    }

    internal static HomeButton ClanButton => new("Clan", HomePlace.Bar, 2, "clan")
    {
        Shown = static () => PVPManager.Instance.IsClanAvailable(),
        Click = ShowClan,
        ToTake = static () => PVPManager.Instance.clanMissionController.ToClaim
            + (PVPManager.Instance.tournamentMainData?.rewardsInfo?.claimStatus == TournamentRewardInfoData.ToClaim ? 1 : 0),
        SecondsAway = static () => SceneSearch.First<UIZoo>()?.ClanSeconds ?? 0,
        BesidePlay = static () => PVPManager.Instance.tournamentNotiData is { moveToMiddle: true },
    };
}
