using static Engine.Anchor;

namespace Trovano;

// A row for each kind of person, and what can be done with him.
public sealed partial class PlayerFriendUI
{
    const float ButtonSize = 72, Room = 190;

    static string ClanOf(string clanName) => clanName == "" ? Texts.Get("friendsNoClan") : ClanRow.NameOf(clanName);

    /// <summary>Of races.</summary>
    static GameObject Points(int score) =>
        Kit.Box("Points").With(Kit.Icon("Icon", "finish", 44).At(Left), Kit.Text("Text", $"{score:N0}", Theme.Head.At(23), Left).BestFit().Fill(50, 0, 0, 0));

    GameObject FriendRow(FriendItemData friend)
    {
        var row = RiderRow.Build(friend.avatar, friend.name, ClanOf(friend.clanName), Room, null, Points(friend.score).At(Right, -12, 0, 130, 50));
        return row.And<PressedSmaller>().OnClick(() => FriendItemOnClick(friend));
    }

    static GameObject ToInvite(FriendItemData friend)
    {
        var user = Pvp.userData;
        var row = RiderRow.Build(friend.avatar, friend.name, ClanOf(friend.clanName), Room);
        var button = Kit.Button("Invite", Hue.Green, "", style: Theme.Label.At(26)).Term("clanInvite").At(Right, -12, 0, Room - 12, 70);
        button.Get<Button>()!.Interactable = user.ClanId == -1 || friend.clanId != user.ClanId;
        return row.With(button.OnClick(() => Pvp.clanNetController.InviteToClan(friend.friendGameUserId, reply =>
        {
            if (reply.IsSuccess) PVPManager.Tell("clan_msg_inviterequested");
            else PVPManager.ShowClan_TotastErrorCode(reply.code, friend.name);
        })));
    }

    GameObject WishRow(ApplyFriendItemData wish) => RiderRow.Build(wish.avatar, wish.name, ClanOf(wish.clanName), Room, null,
        Kit.RoundButton("Deny", Hue.Pale, "close", ButtonSize).At(Right, -24 - ButtonSize).OnClick(() => Net.DenyApplyFriend(wish.applyGameUserId, denied =>
        {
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
            RefreshFriendUIList();
            DeleteApplyFriendItem(wish.applyGameUserId);
        })));

    static GameObject FoundRow(SearchFriendResultData found)
    {
        var add = Kit.RoundButton("Add", Hue.Green, "plus", ButtonSize).At(Right, -12);
        add.Get<Button>()!.Interactable = found.gameUserid != Pvp.userData.gameUserId;
        return RiderRow.Build(found.avatar, found.name, ClanOf(found.clanName), Room, null, add.OnClick(() => Net.BefriendBy(add, found.gameUserid)));
    }

    /// <summary>The bar opens under his row, and closes at the second touch.</summary>
    public void FriendItemOnClick(FriendItemData friend)
    {
        bool wasOpen = lastUserID == friend.friendGameUserId;
        HideFriendItemBtns();
        if (wasOpen) return;
        lastUserID = friend.friendGameUserId;
        friendItemBtns = Kit.Panel("Actions", Look.Well, radius: 22).Sized(0, 84).With(
            Kit.Text("Away", ClanMemberItemBtns.Seen(friend.secPastSinceLastLogin), Theme.Head.At(22)).BestFit().At(Left, 14, 0, 150, 50),
            Kit.Button("Clan", Hue.Blue, "", "clan", style: Theme.Label.At(24)).Term("friendsLookClan").At(Right, -204, 0, 220, 68).OnClick(() => LookAtClan(friend)),
            Kit.Button("Delete", Hue.Pale, "", "close", style: Theme.Label.At(24)).Term("friendsRemove").At(Right, -10, 0, 184, 68).OnClick(() => ShowDeleteFriendUI(friend.friendGameUserId, friend.name)));
        friendlistContent.Rows.Add(friendItemBtns);
        friendItemBtns.SiblingIndex = friendsDic[friend.friendGameUserId].SiblingIndex + 1;
    }

    public void HideFriendItemBtns()
    {
        friendItemBtns.Live?.DestroyNow();
        (friendItemBtns, lastUserID) = (null, "");
    }

    void LookAtClan(FriendItemData friend)
    {
        if (friend.clanId < 1) PVPManager.Tell("friend_msg_noclan");
        else ShowFriendClanInfoPanel(friend.friendGameUserId);
    }

    readonly GameWindow clanInfoPanel = new("Friend/FriendClanInfoPanel");

    public void ShowFriendClanInfoPanel(string userID) => clanInfoPanel.Open<FriendClanInfoUI>()?.Show(userID);

    public void ShowDeleteFriendUI(string userID, string friendName)
    {
        HideFriendItemBtns();
        Pvp.ui.ShowConfirmUI(Texts.Get("friend_delete"), Texts.Format("friend_delete_confirm", RiderRow.NameOf(friendName)), () => Net.RemoveFriend(userID, removed =>
        {
            if (!removed) return;
            Pvp.ui.HideConfirmUI();
            if (Object.Alive) DeleteFriendItem(userID);
            Report.Event(ClanAnalyConstants.EVENT_ID, (ClanAnalyConstants.Event_KEY_FRIENDS, ClanAnalyConstants.EVENT_VALUE_DELETE));
        }));
    }
}
