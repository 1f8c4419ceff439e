namespace Trovano;

/// <summary>Sends a request to join a clan, from any of the lists that show clans.</summary>
static class ClanJoining
{
    /// <summary>
    /// Most leaders answer within a minute and a half. After this time the game asks for the answer, so that the player does not wait much longer.
    /// </summary>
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
            Show(button, hasAsked: true);
            then();
        }
        Report.Event(ClanAnalyConstants.EVENT_ID, (ClanAnalyConstants.Event_KEY_GUILD, ClanAnalyConstants.EVENT_VALUE_APPLY));
    });

    public static void Show(GameObject button, bool hasAsked)
    {
        button.Get<Button>()!.Interactable = !hasAsked;
        button.Label.Term = hasAsked ? "clan_msg_joinrequested" : "clan_join";
    }
}
