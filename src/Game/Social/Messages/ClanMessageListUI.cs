/*
 * Opens the clan's message window and fills it from the server. The public Show brings the window
 * to the front, empties the list and sends the request; the reply goes to the internal Show, which
 * has ClanMessageRows build the rows. Requests to join come first, then proposals, then
 * information.
 */
namespace Trovano;

/// <summary>The clan's messages: requests to join, members' proposals to invite somebody, and what has happened in the clan.</summary>
public sealed class ClanMessageListUI : WindowScreen
{
    GameObject messageContent = null!, none = null!;

    [Template("Ostrix/Prefabs/UI/Clan/ClanMessageListUI")]
    static GameObject Build() => Panel<ClanMessageListUI>("clanMessages", Hue.Blue, 660, 960, static ui =>
    [
        Kit.Text("None", "", Theme.Body.In(Theme.QuietInk), wraps: true).Term("clanNoMessages").Fill(60, 80, 60, 60).Is(out ui.none).Hidden(),
        Kit.List("Rows", 10, Pages.NarrowestRow).Fill(24, 72, 24, 28).Is(out ui.messageContent),
    ], isWide: true);

    public void Show()
    {
        Object.SiblingIndex = Object.Parent!.ChildCount - 1;
        messageContent.Rows.Refill([]);
        PVPManager.Instance.clanNetController.GetMessageList(messages =>
        {
            // The reply may come after the window was destroyed, and then there is no list to
            // fill.
            if (Object.Alive) Show(messages);
        });
    }

    internal void Show(ClanMessageList messages)
    {
        messageContent.Rows.Refill([
            .. messages.requestJoinList.Select(ClanMessageRows.Request), .. messages.applySendInvitationList.Select(ClanMessageRows.Proposal),
            .. messages.normalMessageList.Select(ClanMessageRows.Information)]);
        none.On = messageContent.Rows.ChildCount == 0;
    }
}
