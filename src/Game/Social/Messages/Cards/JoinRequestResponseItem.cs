/*
 * Shows the clan's answer with its emblem; a type other than Refused counts as a welcome. Only a
 * welcome gets OldNews, which closes it once the clan's page is seen.
 */
namespace Trovano;

/// <summary>The card that tells whether a clan has accepted the player.</summary>
static class JoinRequestResponseItem
{
    public static void Show(ClanNotificationItemData card)
    {
        bool welcome = card.type != ClanNotificationItemData.Refused, looks = PVPManager.Instance.ui.clanPanelUI is { Object.Shown: true };
        GameObject shown = null!;
        shown = NoticeCard.Build("JoinAnswer", ClanRow.Emblem(card.clanAvatar, 116),
            Texts.Format(welcome ? "clan_noti_join" : "clan_noti_reject", ClanRow.NameOf(card.clanName)),
            NoticeCard.Answer("Look", Hue.Green, welcome && !looks ? "clanLook" : "ok", () =>
            {
                PVPManager.Instance.clanSystemNotification.RemoveItemFromDic(card.inviteId);
                shown.Leave();
                // A welcome opens the clan's page even if it was never built; a refusal does so
                // only if the page's object exists.
                if (welcome || PVPManager.Instance.ui.clanPanelUI is not null) PVPManager.Instance.ui.ShowClanUI();
            }));
        if (welcome) shown.Add<OldNews>();
    }
}
