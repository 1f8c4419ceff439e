/*
 * Builds the rows of the message window and sends the player's answers to the server. Request and
 * Proposal put an agree and a deny button on a shared row, Information a single button to mark it
 * as read. Each click sends the message's id, and the callback keeps hold of the row, so that
 * Answered can remove it when the reply comes. Refusals pass through AskBefore first and end in
 * Denied.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The rows for the three kinds of messages. Each disappears once it is answered.</summary>
static class ClanMessageRows
{
    const int InThisClan = 6011;
    const float Height = 116, ButtonSize = 76;

    static PVPManager Pvp => PVPManager.Instance;
    static ClanSystemNetController Net => Pvp.clanNetController;

    /// <summary>
    /// Only an accepted request is reported as a join. The clan's main page is refreshed after a
    /// successful answer, whether the rider was let in or refused.
    /// </summary>
    public static GameObject Request(RequestJoinItemData message)
    {
        var row = Row(message.avatar, Texts.Format("clan_noti_joinrequest", RiderRow.NameOf(message.name)), 2 * ButtonSize + 30, null);
        return Answers(row, () => Net.AgreeRequestToJoinClan(message.requestId, reply =>
        {
            if (reply.IsSuccess)
            {
                PVPManager.Tell("clan_msg_accept");
                ReportJoined();
            }
            else if (reply.code == InThisClan) PVPManager.Tell("clan_msg_alreadyintheclan", message.name);
            else PVPManager.ShowClan_TotastErrorCode(reply.code, "");
            Answered(row, refresh: reply.IsSuccess);
        }), () => AskBefore(message.name, () => Net.DenyRequestToJoinClan(message.requestId, reply => Denied(row, reply, refresh: true))));
    }

    /// <summary>
    /// Agreeing here approves an invitation and lets nobody in yet, so neither answer reports a
    /// join or refreshes the clan's page.
    /// </summary>
    public static GameObject Proposal(ApplySendInvitationItemData message)
    {
        var row = Row(
            message.targetUserAvatar,
            Texts.Format("clan_noti_inviterequest", RiderRow.NameOf(message.applyUserName), RiderRow.NameOf(message.targetUserName)),
            2 * ButtonSize + 30,
            null);
        return Answers(row, () => Net.AgreeSendInvitate(message.applyId, reply =>
        {
            if (reply.IsSuccess) PVPManager.Tell("clan_msg_accept");
            else if (reply.code == InThisClan) PVPManager.Tell("clan_msg_alreadyintheclan", message.targetUserName);
            else PVPManager.ShowClan_TotastErrorCode(reply.code, "");
            Answered(row, refresh: false);
        }), () => AskBefore(message.targetUserName, () => Net.DenySendInvitate(message.applyId, reply => Denied(row, reply, refresh: false))));
    }

    /// <summary>
    /// An unknown type still gets a row, with an empty text and no colour, so that it can be marked
    /// as read.
    /// </summary>
    public static GameObject Information(NormalMessageItemData message)
    {
        var (term, hue) = message.type switch
        {
            100 => ("clan_noti_memberjoin", Hue.Green),
            101 => ("clan_noti_inviterequest_approve", Hue.Blue),
            102 => ("clan_noti_inviterequest_reject", Hue.Grey),
            103 => ("clan_msg_invitefriendaccepted", null),
            104 => ("clan_msg_invitefriendrejected", null),
            999 => ("clan_noti_memberleave", Hue.Orange),
            _ => ("", (Hue?)null),
        };
        var row = Row(message.infoUserAvatar, term == "" ? "" : Texts.Format(term, RiderRow.NameOf(message.infoUserName)), ButtonSize + 14, hue);
        return row.With(Kit.RoundButton("Read", Hue.Pale, "check", ButtonSize).At(Right, -12)
            .OnClick(() => Net.ReadNormalMessage(message.messageId, read => Answered(row, refresh: read))));
    }

    /// <summary>
    /// The text ends 10 before the room kept for the buttons. Two buttons of 76 with their gaps
    /// reach 174 from the right edge, within the 182 reserved; a single one reaches 88 of 90.
    /// </summary>
    static GameObject Row(string avatar, string words, float room, Hue? hue) => Kit.Panel("Message", Look.Card, hue, 22).AsRow(Height).With(
        RiderRow.Face(avatar, 84).At(Left, 14),
        Kit.Text("Text", words, Theme.Body.At(23).In(hue?.Ink ?? Theme.Ink), Left, wraps: true).BestFit().Fill(112, 10, room + 10, 10));

    static GameObject Answers(GameObject row, Action yes, Action no) => row.With(
        Kit.RoundButton("Deny", Hue.Pale, "close", ButtonSize).SaysNo().At(Right, -12 - ButtonSize - 10).OnClick(no),
        Kit.RoundButton("Agree", Hue.Green, "check", ButtonSize).At(Right, -12).OnClick(yes));

    /// <summary>Asks whether the leader is sure, because a rider who was refused by mistake would have to ask again.</summary>
    static void AskBefore(string name, Action refuse) => OstrixDialogUI.ShowDialog("", Texts.Format("clanRefuseAsk", RiderRow.NameOf(name)), answer =>
    {
        // 0 is the first button, yes. With another answer nothing is sent and the row stays.
        if (answer == 0) refuse();
    }, Texts.Get("dialogYes"), Texts.Get("dialogNo"));

    static void Denied(GameObject row, ResponseDataBase reply, bool refresh)
    {
        if (reply.IsSuccess) PVPManager.Tell("clan_msg_deny");
        else PVPManager.ShowClan_TotastErrorCode(reply.code, "");
        Answered(row, refresh && reply.IsSuccess);
    }

    /// <summary>
    /// The row goes even if the server reported an error, but it may be gone already, because the
    /// window can be closed or refilled before the reply. The page is refreshed only if it exists.
    /// </summary>
    static void Answered(GameObject row, bool refresh)
    {
        if (row.Alive) row.Destroy();
        if (refresh) Pvp.ui.clanPanelUI?.RefreshMainPageClanInfo();
    }

    internal static void ReportJoined()
    {
        Report.Advertisers(ClanAnalyConstants.EVENT_UA_JOIN_SUCCESS);
        Report.Event(ClanAnalyConstants.EVENT_ID, (ClanAnalyConstants.Event_KEY_GUILD, ClanAnalyConstants.EVENT_VALUE_JOIN));
    }
}
