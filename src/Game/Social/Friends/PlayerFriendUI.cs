/*
 * Holds three tabs: friends, requests and a search by id. Show without an index loads friends and
 * requests from the server, and Show with Invite turns the page into a plain list for invitations.
 * In normal use friendsDic and applyFriendDic match ids to rows, so a refresh adds only the rows
 * that are new and a deletion removes a single one. The search keeps no such record and replaces
 * its result each time. Each list has a hint that is switched on when there is nothing to show.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The page of friends, with requests and a search by id. Opened from the clans' screen it only lists friends, to invite them.</summary>
public sealed partial class PlayerFriendUI : WindowScreen
{
    const int Invite = 1;

    TabView tabView = null!;
    GameObject friendlistContent = null!, friendlistContentEmpty = null!, applayFriendListContent = null!, applayFriendListContentEmpty = null!;
    GameObject searchFriendListContent = null!, searchFriendListContentEmpty = null!;
    TextField otherUID = null!;
    Text ownId = null!;

    /// <summary>
    /// From a player's id to his row in the list. A row that is added or removed without its entry
    /// here would be doubled by the next refresh or could no longer be deleted.
    /// </summary>
    readonly Dictionary<string, GameObject> friendsDic = [], applyFriendDic = [];

    /// <summary>The id of the friend under whose row the buttons are open.</summary>
    string lastUserID = "";
    /// <summary>
    /// Null when no buttons are open. It changes together with lastUserID.
    /// </summary>
    GameObject? friendItemBtns;

    static PVPManager Pvp => PVPManager.Instance;
    static FriendSystemNetController Net => Pvp.friendNetController;

    [Template("Ostrix/Prefabs/UI/Friend/PlayerFriendUI")]
    static GameObject Build() => Book<PlayerFriendUI>("friends", Hue.Green, [], static ui =>
    {
        // The order of the tabs matters: Lonely switches to the search as tab 2, and Show with
        // Invite keeps tab 0 and hides those from 1 on.
        var pages = Pages.Tabs(
            ("friends",
                Pages.Sheet("Friends", List(out ui.friendlistContent).And<ScrollValueChange>(), Lonely(ui).Is(out ui.friendlistContentEmpty).Hidden()), null),
            ("friendsWishes", Pages.Sheet("Wishes", List(out ui.applayFriendListContent), None("friendsNoWishes", out ui.applayFriendListContentEmpty)),
                Marks.Count(static () => Net.Waiting)),
            ("friendsFind", Pages.Sheet("Find",
                Kit.Panel("Own", Look.Well, radius: 22).Wide(Top, -14, 76, 14, 14).And<PressedSmaller>().OnClick(PVPPlayerInfoUI.CopyId).With(
                    Kit.Text("Id", "", Theme.Head.At(25), Left).BestFit().Fill(24, 0, 90, 0).Is(out ui.ownId),
                    Kit.Icon("Copy", "share", 50).Tinted(Hue.Blue.Bottom).At(Right, -20)),
                Kit.Field("Search").Term("friendsFindHint").Wide(Top, -104, 72, 14, 100).Is(out ui.otherUID),
                Kit.RoundButton("Go", Hue.Blue, "magnifier", 72).At(TopRight, -14, -104).OnClick(ui, static ui => ui.Search()),
                Kit.List("Found", 10, Pages.NarrowestRow).Fill(14, 196, 14, 14).Is(out ui.searchFriendListContent),
                None("friendsFindHow", out ui.searchFriendListContentEmpty)), null));
        ui.tabView = pages.GetInChildren<TabView>(hidden: true)!;
        return [pages];
    }, isWide: true);

    static GameObject List(out GameObject list) => Kit.List("Rows", 10, Pages.NarrowestRow).Fill(14, 16, 14, 14).Is(out list);
    /// <summary>
    /// Starts hidden, because before the first reply it is not known whether the list is empty. The
    /// hint of the search needs no reply, so OnStart switches it on.
    /// </summary>
    static GameObject None(string term, out GameObject none) =>
        Kit.Text("None", "", Theme.Body.In(Theme.QuietInk), wraps: true).Term(term).Wide(Centre, -40, 160, 60, 60).Is(out none).Hidden();

    static GameObject Lonely(PlayerFriendUI ui) => Kit.Box("Lonely").At(Centre, 0, 0, 560, 730).With(
        Film.Of("Rider", 460, RaceCast.Player, static f => (f.Podium, f.TurnedDegrees) = (Hue.Green, 208)).At(Top),
        Kit.Text("None", "", Theme.Body.At(28), wraps: true).Term("friendsNone").Wide(Top, -470, 120, 0, 0),
        Kit.Button("Find", Hue.Blue, "", "magnifier").Term("friendsFind").Main().At(Bottom, 0, 20, 300, 100).OnClick(ui, static ui => ui.tabView.SwitchTo(2)));

    public override void OnStart()
    {
        otherUID.MaxLength = 20;
        // Finishing the entry in the field searches just as the round button does.
        otherUID.Finished.Add(this, static (ui, _) => ui.Search());
        ownId.Value = Texts.Format("friendsOwnId", Pvp.userData.gameUserId);
        searchFriendListContentEmpty.On = true;
    }

    public void Show()
    {
        Object.SiblingIndex = Object.Parent!.ChildCount - 1;
        HideFriendItemBtns();
        RefreshFriendUIList();
        RefreshApplayFriendUIList();
    }

    /// <param name="index">1 to invite friends into the clan.</param>
    public void Show(int index)
    {
        if (index != Invite)
        {
            Show();
            return;
        }
        Object.SiblingIndex = Object.Parent!.ChildCount - 1;
        tabView.SwitchTo(0);
        // Only the friends can be invited, so the tabs for requests and search disappear.
        for (int i = 1; i < tabView._tabList.Count; i++) tabView._tabList[i]!.Object.On = false;
        HideFriendItemBtns();
        // No more rows than the total are made: with a total of 3 and 5 records, the first 3. A
        // null reply gives no rows, and so the hint.
        Net.GetFriendList(friends => Fill(friendlistContent, friendlistContentEmpty, friends?.list.Take(friends.total).Select(ToInvite) ?? []));
    }

    void Fill(GameObject list, GameObject none, IEnumerable<GameObject> rows)
    {
        // The rows passed by Show are made only while Refill goes through them, so a closed screen
        // returns here before any is built.
        if (!Object.Alive) return;
        list.Rows.Refill(rows);
        none.On = list.Rows.ChildCount == 0;
    }

    public void RefreshFriendUIList() => Net.GetFriendList(friends =>
    {
        if (Object.Alive) Show([.. friends?.list.Take(friends.total) ?? []]);
    });

    /// <summary>Adds rows for new friends. Existing rows stay as they are.</summary>
    internal void Show(List<FriendItemData> friends)
    {
        // With rows for A and B, a reply of A, B and C adds only C. A friend who is missing from
        // the reply keeps his row, since only DeleteFriendItem takes rows away.
        foreach (var friend in friends)
            if (!friendsDic.ContainsKey(friend.friendGameUserId)) friendlistContent.Rows.Add(friendsDic[friend.friendGameUserId] = FriendRow(friend));
        friendlistContentEmpty.On = friends.Count == 0;
    }

    public void RefreshApplayFriendUIList() => Net.GetApplyFriendList(wishes =>
    {
        if (!Object.Alive) return;
        // Works like the list of friends: known ids are skipped, and a null reply adds nothing.
        foreach (var wish in wishes?.list.Take(wishes.total) ?? [])
            if (!applyFriendDic.ContainsKey(wish.applyGameUserId)) applayFriendListContent.Rows.Add(applyFriendDic[wish.applyGameUserId] = WishRow(wish));
        applayFriendListContentEmpty.On = wishes is null or { total: <= 0 };
    });

    public void RefreshApplyList()
    {
        RefreshApplayFriendUIList();
        HideFriendItemBtns();
    }

    public void DeleteFriendItem(string userID) => Delete(friendsDic, userID, friendlistContentEmpty);
    public void DeleteApplyFriendItem(string userID) => Delete(applyFriendDic, userID, applayFriendListContentEmpty);

    static void Delete(Dictionary<string, GameObject> rows, string userID, GameObject none)
    {
        // An id without a row is no error, which matters because a reply can come after the row
        // has gone.
        if (rows.Remove(userID, out var row)) row.Destroy();
        // Counts the entries, which have already lost this row, rather than the children of the
        // list.
        none.On = rows.Count == 0;
    }

    void Search()
    {
        // The old result goes first, so neither an empty field nor a slow reply leaves the
        // previous player on show.
        searchFriendListContent.Rows.Refill([]);
        searchFriendListContentEmpty.On = true;
        // Spaces around the id are dropped, so " 123 " asks for "123", and a field with only
        // spaces sends nothing.
        if (otherUID.Value.Trim() is not { Length: > 0 } wanted) return;
        Net.GetSearchPlayerResult(wanted, found =>
        {
            if (!Object.Alive) return;
            // Nobody was found if the reply is null or its id is empty.
            bool isThere = found is { gameUserid: not "" };
            searchFriendListContent.Rows.Refill(isThere ? [FoundRow(found!)] : []);
            searchFriendListContentEmpty.On = !isThere;
            if (!isThere) PVPManager.Tell("friendsNobody");
        });
    }

    public void SearchPanelInit()
    {
        otherUID.SetSilently("");
        // With the field just emptied, this only clears the result and shows the hint; no request
        // is sent.
        Search();
        HideFriendItemBtns();
    }
}
