/*
 * Turns a card of type 1 to 4 into a notice with the sender's face, a small icon and a text. The
 * OK button drops the card's id from the clan's system notifications and closes the notice.
 */
namespace Trovano;

/// <summary>The card with a member's message: praise, criticism, a reminder or thanks.</summary>
static class GeneralNotificationItem
{
    static readonly (string Term, string Icon)[] kinds =
        [("clan_noti_encourage", "megaphone"), ("clan_noti_criticize", "whistle"), ("clan_noti_remind", "bell"), ("clan_noti_thank", "heart")];

    public static void Show(ClanNotificationItemData card)
    {
        // Types start at 1, so type 3 reads kinds[2], the bell.
        var (term, icon) = kinds[card.type - 1];
        var face = RiderRow.Face(card.sendUservatar, 108).With(Kit.Icon("Kind", icon, 54).At(Anchor.BottomRight, 10, -8));
        GameObject shown = null!;
        shown = NoticeCard.Build("Notice", face, Texts.Format(term, RiderRow.NameOf(card.sendUserName)), NoticeCard.Answer("Ok", Hue.Green, "ok", () =>
        {
            PVPManager.Instance.clanSystemNotification.RemoveItemFromDic(card.inviteId);
            shown.Leave();
        }));
    }
}
