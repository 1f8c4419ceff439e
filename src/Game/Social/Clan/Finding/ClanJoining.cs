namespace Trovano;

/// <summary>Asks a clan to take the player in, from whichever list he found it.</summary>
static class ClanJoining
{
    /// <summary>Most leaders answer within a minute and a half, and nobody should wait longer for the card.</summary>
    const float SecondsToAnswer = 82;

    public static void Ask(int clanId, GameObject button, Action then) => PVPManager.Instance.clanNetController.RequestToJoinClan(clanId, reply =>
    {
        if (!reply.IsSuccess)
        {
            PVPManager.ShowClan_TotastErrorCode(reply.code, "");
            return;
        }
        PVPManager.Instance.clanSystemNotification.AskAgainIn(SecondsToAnswer);
        if (button.Alive)
        {
            button.Get<Button>()!.Interactable = false;
            button.Label.Term = "clan_msg_joinrequested";
            then();
        }
        Report.Event(ClanAnalyConstants.EVENT_ID, (ClanAnalyConstants.Event_KEY_GUILD, ClanAnalyConstants.EVENT_VALUE_APPLY));
    });
}
