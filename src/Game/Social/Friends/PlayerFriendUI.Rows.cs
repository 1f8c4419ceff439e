/*
 * Builds the rows of the page and handles their buttons. FriendRow, ToInvite, WishRow and FoundRow
 * all start from Row, which lays out the player and leaves space on the right for what they add.
 * Buttons that change something send a request, and the reply changes the lists only if the screen
 * still exists. At most one friend's row has its action buttons open; lastUserID and
 * friendItemBtns remember which, and HideFriendItemBtns clears them together.
 */
using static Engine.Anchor;

namespace Trovano;

// The rows for friends, requests and search results, each with its own buttons.
public sealed partial class PlayerFriendUI
{
    /// <summary>
    /// Room is the width kept free at the right end of a row. The two round buttons of WishRow take
    /// 12 + 72 + 12 + 72 = 168 of its 190.
    /// </summary>
    const float ButtonSize = 72, Room = 190;

    /// <summary>A row with a player's picture and name, his clan if he has one, and his rank in races.</summary>
    static GameObject Row(string avatar, string name, string clanName, string clanAvatar, int score, params ReadOnlySpan<GameObject?> right)
    {
        const float emblem = 30, rank = 62, room = Room + rank;
        var row = RiderRow.Build(avatar, name, clanName == "" ? Texts.Get("friendsNoClan") : ClanRow.NameOf(clanName), room, null, right)
            .With(Kit.Icon("Rank", "crown", rank).Set<Image>(i => i.Sprite = Pvp.GetPVPRankIcon(score)).At(Right, -Room));
        if (clanName == "") return row;
        // The line starts 30 + 6 = 36 further right to make way for the emblem, and ends 190 + 62
        // + 12 = 264 before the right edge, clear of the rank icon.
        row.Find("Line")!.Wide(Bottom, 14, 28, RiderRow.TextFrom + emblem + 6, room + 12);
        return row.With(ClanRow.Emblem(clanAvatar, emblem).At(BottomLeft, RiderRow.TextFrom, 13));
    }

    GameObject FriendRow(FriendItemData friend)
    {
        var row = Row(friend.avatar, friend.name, friend.clanName, friend.clanAvatar, friend.score,
            Kit.Text("Points", $"{friend.score:N0}", Theme.Head.At(25), Left).BestFit().At(Right, -12, 0, Room - 20, 50));
        return row.And<PressedSmaller>().OnClick(() => FriendItemOnClick(friend)).Opening();
    }

    /// <summary>
    /// These rows are not entered in friendsDic and do not open the action buttons, which need an
    /// entry there.
    /// </summary>
    static GameObject ToInvite(FriendItemData friend)
    {
        var user = Pvp.userData;
        var row = Row(friend.avatar, friend.name, friend.clanName, friend.clanAvatar, friend.score);
        var button = Kit.Button("Invite", Hue.Green, "", style: Theme.Label.At(26)).Term("clanInvite").At(Right, -12, 0, Room - 12, 70);
        // Off only for a friend who is already in the player's clan. Without the test for -1, a
        // player without a clan would find it off for a friend whose record also says -1.
        button.Get<Button>()!.Interactable = user.ClanId == -1 || friend.clanId != user.ClanId;
        return row.With(button.OnClick(() => Pvp.clanNetController.InviteToClan(friend.friendGameUserId, reply =>
        {
            if (reply.IsSuccess) PVPManager.Tell("clan_msg_inviterequested");
            else PVPManager.ShowClan_TotastErrorCode(reply.code, friend.name);
        })));
    }

    GameObject WishRow(ApplyFriendItemData wish) => Row(wish.avatar, wish.name, wish.clanName, wish.clanAvatar, wish.score,
        Kit.RoundButton("Deny", Hue.Pale, "close", ButtonSize).SaysNo().At(Right, -24 - ButtonSize)
            .OnClick(() => Net.DenyApplyFriend(wish.applyGameUserId, denied =>
            {
                // After a failed refusal the row stays, so the player can try again.
                if (!denied) return;
                PVPManager.Tell("friend_msg_deny");
                if (Object.Alive) DeleteApplyFriendItem(wish.applyGameUserId);
            })),
        Kit.RoundButton("Agree", Hue.Green, "check", ButtonSize).At(Right, -12).OnClick(() => Net.AgreeApplyFriend(wish.applyGameUserId, reply =>
        {
            if (!reply.IsSuccess)
            {
                PVPManager.ShowFriend_TotastErrorCode(reply.code);
                return;
            }
            PVPManager.Tell("friend_msg_accept");
            if (!Object.Alive) return;
            // The new friend gets his row from a fresh list, while the answered request is simply
            // taken out of its own list.
            RefreshFriendUIList();
            DeleteApplyFriendItem(wish.applyGameUserId);
        })));

    static GameObject FoundRow(SearchFriendResultData found)
    {
        var add = Kit.RoundButton("Add", Hue.Green, "plus", ButtonSize).ComesFirst().At(Right, -12);
        // Players can find themselves by their own id, but cannot ask themselves.
        add.Get<Button>()!.Interactable = found.gameUserid != Pvp.userData.gameUserId;
        // The button is passed on too, so that BefriendBy can switch it off when the reply comes.
        return Row(found.avatar, found.name, found.clanName, found.clanAvatar, found.score, add.OnClick(() => Net.BefriendBy(add, found.gameUserid)));
    }

    /// <summary>Opens the buttons for a friend under his row; a second touch closes them.</summary>
    public void FriendItemOnClick(FriendItemData friend)
    {
        // Has to be read before HideFriendItemBtns empties lastUserID; otherwise a second touch
        // would open the buttons again.
        bool wasOpen = lastUserID == friend.friendGameUserId;
        HideFriendItemBtns();
        if (wasOpen) return;
        lastUserID = friend.friendGameUserId;
        friendItemBtns = Kit.Panel("Actions", Look.Well, radius: 22).Sized(0, 84).With(
            ClanMemberItemBtns.Away(friend.secPastSinceLastLogin).At(Left, 14, 0, 150, 68),
            Kit.Button("Clan", Hue.Blue, "", "clan", style: Theme.Label.At(24)).Term("friendsLookClan").At(Right, -204, 0, 220, 68)
                .OnClick(() => LookAtClan(friend)),
            Kit.Button("Delete", Hue.Pale, "", "close", style: Theme.Label.At(24)).Term("friendsRemove").Leaves().At(Right, -10, 0, 184, 68)
                .OnClick(() => ShowDeleteFriendUI(friend.friendGameUserId, friend.name)));
        // The friend must have a row in friendsDic, or the lookup throws.
        friendsDic[friend.friendGameUserId].Add(friendItemBtns);
    }

    public void HideFriendItemBtns()
    {
        // There may be no open buttons, or they may already be gone along with their row, and both
        // cases pass quietly.
        friendItemBtns.Live?.DestroyNow();
        (friendItemBtns, lastUserID) = (null, "");
    }

    void LookAtClan(FriendItemData friend)
    {
        // Covers both 0 and -1 as having no clan, and saves opening a window that would only close
        // again.
        if (friend.clanId < 1) PVPManager.Tell("friend_msg_noclan");
        else ShowFriendClanInfoPanel(friend.friendGameUserId);
    }

    readonly GameWindow clanInfoPanel = new("Friend/FriendClanInfoPanel");

    public void ShowFriendClanInfoPanel(string userID) => clanInfoPanel.Open<FriendClanInfoUI>()?.Show(userID);

    public void ShowDeleteFriendUI(string userID, string friendName)
    {
        HideFriendItemBtns();
        Pvp.ui.ShowConfirmUI(Texts.Get("friend_delete"),
            Texts.Format("friend_delete_confirm", RiderRow.NameOf(friendName)), () => Net.RemoveFriend(userID, removed =>
            {
                // If the removal fails, the question stays open and the row stays in the list.
                if (!removed) return;
                Pvp.ui.HideConfirmUI();
                // Only the row depends on the screen; the event is reported even if the player has
                // left it.
                if (Object.Alive) DeleteFriendItem(userID);
                Report.Event(ClanAnalyConstants.EVENT_ID, (ClanAnalyConstants.Event_KEY_FRIENDS, ClanAnalyConstants.EVENT_VALUE_DELETE));
            }));
    }
}
