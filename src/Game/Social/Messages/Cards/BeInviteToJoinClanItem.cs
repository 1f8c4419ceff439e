namespace Trovano;

/// <summary>The card with which a clan invites the player. If he is in another clan, he is asked whether he wants to leave it first.</summary>
static class BeInviteToJoinClanItem
{
    const int InAnotherClan = 6003, InThisClan = 6011;

    static PVPManager Pvp => PVPManager.Instance;

    public static void Show(ClanNotificationItemData card)
    {
        GameObject shown = null!;
        shown = NoticeCard.Build("Invitation", ClanRow.Emblem(card.clanAvatar, 116),
            Texts.Format("clan_noti_invite", RiderRow.NameOf(card.sendUserName), ClanRow.NameOf(card.clanName)),
            NoticeCard.Answer("Deny", Hue.Pale, "clanNo", () => Pvp.clanNetController.DenyInvitation(card.inviteId, _ => Close())),
            NoticeCard.Answer("Accept", Hue.Green, "clanYes", Accept));

        void Accept()
        {
            if (Pvp.userData.ClanId > 0) AskToLeave();
            else Pvp.clanNetController.AcceptInvitation(card.inviteId, reply =>
            {
                Close();
                if (reply.IsSuccess) Welcome(card);
                else if (reply.code == InThisClan) PVPManager.Tell("clan_msg_alreadyintheclan", Pvp.userData.playerName);
                else if (reply.code == InAnotherClan) AskToLeave(() => Show(card));
                else PVPManager.ShowClan_TotastErrorCode(reply.code, "");
            });
        }

        void Close()
        {
            Pvp.clanSystemNotification.RemoveItemFromDic(card.inviteId);
            if (shown.Alive) shown.Leave();
        }
    }

    static void Welcome(ClanNotificationItemData card)
    {
        JoinRequestResponseItem.Show(card);
        ClanSystemNotification.ComeIn();
        ClanMessageRows.ReportJoined();
    }

    /// <param name="then">Called when the player has left his clan. If his answer has already closed the card, it has to be shown again, so that he
    /// can join the new clan.</param>
    static void AskToLeave(Action? then = null) =>
        Pvp.ui.ShowConfirmUI(Texts.Get("clan_leave"), Texts.Get("clanLeaveFirst"), () => Pvp.clanNetController.LeaveClan(left =>
        {
            if (!left) return;
            PVPManager.Tell("clan_msg_leave");
            Pvp.ui.HideConfirmUI();
            (Pvp.userData.ClanId, Pvp.userData.ClanName, Pvp.userData.ClanAvatar, Pvp.userData.ClanMemberNum) = (-1, "", "", 0);
            Pvp.ui.clanPanelUI?.RefreshMainPageClanInfo();
            then?.Invoke();
        }));
}
