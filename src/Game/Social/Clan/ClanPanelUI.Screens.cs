/*
 * Opens the windows over the clans' screen, some at once and some only with an answer from the
 * server. Such an answer may come when the player has moved on, so the callbacks first check that
 * there is data and that the screen is still there or on top. Leaving and removing ask for
 * confirmation first, and the question is closed only after the server has agreed.
 */
namespace Trovano;

// The windows that open over the clans' screen.
public sealed partial class ClanPanelUI
{
    readonly GameWindow createClanUI = new("Clan/CreateClanPanel"),
        fullscreenMessageUI = new("Clan/FullScreenMessage"), messageListUI = new("Clan/ClanMessageListUI"),
        rankUI = new("Clan/ClanTournamentRankUI"), rewardUI = new("Clan/ClanTournamentRewardUI"), shopUI = new("Clan/ClanTournamentShop");

    /// <summary>
    /// Opens the same window as founding a clan does, but filled with the data of an existing one.
    /// </summary>
    public void ShowCreateClanUI(string clanName, string desc, string clanIconId, string clanId) =>
        createClanUI.Open<CreateClanPanel>()?.Edit(clanName, desc, clanIconId, clanId);

    public void ShowFullScreenUI(string message, string clanAvatarID) => fullscreenMessageUI.Open<FullScreenMessage>()?.Show(message, clanAvatarID);
    public void ShowMessageListUI() => messageListUI.Open<ClanMessageListUI>()?.Show();

    /// <summary>Opens the player's friends, each with a button to invite him into the clan.</summary>
    public static void InviteBtnOnClick() => Pvp.ui.GetFriendListUI()?.Show(1);

    /// <param name="dissolution">True if the player is the last member. The clan then disappears with him.</param>
    public void ShowLeaveClanUI(bool dissolution) => Pvp.ui.ShowConfirmUI(Texts.Get("clan_leave"), Texts.Get("clan_leaveconfirm"), () => Net.LeaveClan(left =>
    {
        // After a refusal the question stays open, so the player can try again or say no.
        if (!left) return;
        Pvp.ui.HideConfirmUI();
        // The screen may have been closed while the server was working. The reports below are sent
        // even then, because the player has left the clan all the same.
        if (Object.Alive) RefreshMainPageClanInfo();
        Report.Advertisers(ClanAnalyConstants.EVENT_UA_EXIT);
        Report.Event(ClanAnalyConstants.EVENT_ID,
            (ClanAnalyConstants.Event_KEY_GUILD, dissolution ? ClanAnalyConstants.EVENT_VALUE_DISSOLUTION : ClanAnalyConstants.EVENT_VALUE_EXIT));
    }));

    public void ShowRemoveClanMemberUI(string userId, string userName)
    {
        // Closes the bar at the clan's head before the question appears.
        GetClanInfoUI()?.CloseBar();
        Pvp.ui.ShowConfirmUI(Texts.Get("clan_removemember"),
            Texts.Format("clan_removememberconfirm", RiderRow.NameOf(userName)), () => Net.RemoveClanMember(userId, removed =>
            {
                if (!removed) return;
                Pvp.ui.HideConfirmUI();
                if (Object.Alive) RefreshMainPageClanInfo();
                Report.Event(ClanAnalyConstants.EVENT_ID, (ClanAnalyConstants.Event_KEY_GUILD, ClanAnalyConstants.EVENT_VALUE_KICK));
            }));
    }

    public void ShowRankClanUI() => Net.GetTournamentScoreLeaderRank(list =>
    {
        // Without an answer nothing opens. Nor does the ranking cover another window that the
        // player has opened in the meantime.
        if (list is not null && IsOnTop) rankUI.Open<ClanTournamentRankUI>()?.Show(list);
    });

    public void ShowClanTournamentRewardUI(int secToEnd, TournamentRewardInfoData data) => rewardUI.Open<ClanTournamentRewardUI>()?.Show(secToEnd, data);

    public void ShowClanTournamentShop() => Net.GetClanTournamentEventData(sale =>
    {
        if (sale is not null && IsOnTop) shopUI.Open<ClanTournamentShop>()?.Show(sale);
    });

    public void ShowTournamentPanelUI() => Net.GetTourNamentInfo(info =>
    {
        // Being alive is enough here, unlike for the ranking and the tournament's shop: the answer
        // fills a tab of this screen and opens no window.
        if (info is not null && Object.Alive) GetClanTournamentUI()?.Show(info);
    });
}
