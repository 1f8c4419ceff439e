/*
 * Asks the server for a friend's clan and shows the answer. Show with an id stores the id and
 * calls Init, which sends the request; the reply either fills the window through the other Show or
 * closes it with a message. Join then uses the clan that was filled in last.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The window with a friend's clan, and a button to ask whether the player may join.</summary>
public sealed class FriendClanInfoUI : WindowScreen
{
    Image emblem = null!;
    Text about = null!;
    GameObject numbers = null!, members = null!, joinBtn = null!;

    /// <summary>
    /// Empty until Show sets it, and Init sends nothing while it is empty.
    /// </summary>
    public string friendUserId = "";
    /// <summary>
    /// Starts as an empty record, so Join has an object to read before the first reply.
    /// </summary>
    PlayerClanInfoList clan = new();

    [Template("Ostrix/Prefabs/UI/Friend/FriendClanInfoPanel")]
    static GameObject Build() => Panel<FriendClanInfoUI>("homeClan", Hue.Blue, 660, 1000, static ui =>
    [
        Kit.Icon("Emblem", "clanavatar0000", 130).At(TopLeft, 32, -62).Is(out ui.emblem),
        Kit.Text("About", "", Theme.Body.At(24), Left, wraps: true).BestFit().Wide(Top, -66, 70, 180, 36).Is(out ui.about),
        Kit.Box("Numbers").Wide(Top, -148, 30, 180, 36).Is(out ui.numbers),
        Kit.List("Members", 8, Pages.NarrowestRow).Fill(24, 206, 24, 158).Is(out ui.members),
        Kit.Button("Join", Hue.Green, "", style: Theme.Big.At(36)).Term("clan_join").Main().At(Bottom, 0, 38, 360, 100)
            .OnClick(ui, static ui => ui.Join()).Is(out ui.joinBtn),
    ], isWide: true);

    public void Show(string userID)
    {
        friendUserId = userID;
        Init();
    }

    /// <summary>
    /// Can be called again to load the clan of the same friend anew, since it reads the stored id.
    /// </summary>
    public void Init()
    {
        if (friendUserId == "") return;
        PVPManager.Instance.clanNetController.GetFriendClanInfoList(friendUserId, found =>
        {
            // The reply comes later, and the player may have closed the window by then.
            if (!this.Alive) return;
            // A null reply and a friend without a clan both end in the message and close the
            // window.
            if (found is { isHaveClan: > 0 }) Show(found);
            else
            {
                PVPManager.Tell("friend_msg_noclan");
                Close();
            }
        });
    }

    internal void Show(PlayerClanInfoList found)
    {
        clan = found;
        OstrixGameUtils.SetClanAvatar(emblem, clan.clanAvatar, nullable: false);
        Title = ClanRow.NameOf(clan.clanName);
        about.Value = OstrixGameUtils.Plain(clan.description);
        numbers.Refill([
            ClanRow.Numbers(("people", $"{clan.memberCount}/{clan.limit}", 110), ("trophy", $"{clan.score:N0}", 120), ("rank", clan.PlaceText, 190)).Fill()]);
        members.Rows.Refill(clan.InOrder.Select(static member => ClanMemberItem.Build(member, null)));
        ClanJoining.Show(joinBtn, clan.hasAsked);
        // Comes after ClanJoining.Show, so the button ends up off for the player's own clan,
        // whatever that call did to it. With ClanId 7 and a shown clan 7 it goes off; with -1,
        // which means no clan, the pattern fails and the button stays as it was.
        if (PVPManager.Instance.userData.ClanId is > 0 and var own && own == clan.clanId) joinBtn.Get<Button>()!.Interactable = false;
    }

    void Join() => ClanJoining.Ask(clan.clanId, joinBtn, static () => PVPManager.Tell("clan_msg_joinrequested"));
}
