namespace Game.Tests.Social;

public class FriendTests : ClanGame
{
    [Fact]
    public void Who_is_in_the_clan_already_cannot_be_invited()
    {
        LogIn();
        JoinAClan();
        var fellows = Ask("getPlayerClanInfo")["memberList"]!.AsArray().Select(static member => (string)member!["gameUserId"]!).Where(static id => id != Pvp.userData.gameUserId).Take(1);
        // Somebody of another clan.
        string[] friends = [.. fellows, $"{100_000 + 32 * (Pvp.userData.ClanId == 40 ? 41 : 40) + 1}"];
        foreach (string friend in friends) Ask("applyForFriend", "friendGameUserId", friend);
        Pass(TimeSpan.FromMinutes(11));
        Pvp.ui.GetFriendListUI()!.Show(1);
        PlayUntil(static () => Rows().Count == 2, atMost: 5);
        Assert.Equal([false, true], Rows().Select(static row => row.Find("Invite")!.Get<Button>()!.Interactable).Order());
        NothingWentWrong();
    }

    static List<GameObject> Rows() => Scene.First<PlayerFriendUI>() is { } screen ? ChildrenOf(screen.Object.GetInChildren<ScrollView>()!.Content.Object) : [];
}
