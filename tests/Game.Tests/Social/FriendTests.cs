/*
 * Checks the friend screen: who can be invited into the clan from it, and how a rival's request
 * gets from the lobby to the list. Both tests bring about the state through Ask and let time pass,
 * then open the screen and poll it with PlayUntil. Rows reads the list for both of them.
 */
namespace Game.Tests.Social;

public class FriendTests : ClanGame
{
    [Fact]
    public void Who_is_in_the_clan_already_cannot_be_invited()
    {
        LogIn();
        JoinAClan();
        // The player's own id is dropped so that Take(1) yields a fellow member. The other id is
        // 101281, or 101313 when the player is himself in clan 40.
        var fellows = Ask("getPlayerClanInfo")["memberList"]!.AsArray()
            .Select(static member => (string)member!["gameUserId"]!).Where(static id => id != Pvp.userData.gameUserId).Take(1);
        // A player of another clan.
        string[] friends = [.. fellows, $"{100_000 + 32 * (Pvp.userData.ClanId == 40 ? 41 : 40) + 1}"];
        foreach (string friend in friends) Ask("applyForFriend", "friendGameUserId", friend);
        Pass(TimeSpan.FromMinutes(11));
        Pvp.ui.GetFriendListUI()!.Show(1);
        PlayUntil(static () => Rows().Count == 2, atMost: 5);
        // Order puts false before true, so the two rows may come in either order.
        Assert.Equal([false, true], Rows().Select(static row => row.Find("Invite")!.Get<Button>()!.Interactable).Order());
        NothingWentWrong();
    }

    [Fact]
    public void A_rival_who_wants_to_be_a_friend_is_seen_from_the_lobby()
    {
        LogInWithAPet();
        string track = PVPSceneData.ReadAll()[0].name;
        for (int race = 0; race < 5; race++)
        {
            Ask("getRaceRivals", "sceneName", track, "selfIndex", 0);
            Pass(TimeSpan.FromMinutes(1));
            Ask("uploadRaceResult", "raceDataFile", "", "seasonId", Pvp.seasonData.id, "sceneName",
                track, "trackIndex", 0, "raceRank", 2, "distance", 600, "bonusScore", 0);
        }
        Pvp.ui.ShowMainUI();
        PlayUntil(static () => Pvp.friendNetController.Waiting == 1, atMost: 5);
        Pvp.ui.ShowPlayerFriendUI();
        PlayUntil(static () => Agree() is not null, atMost: 5);
        Agree()!.Get<Button>()!.Click.Invoke();
        PlayUntil(static () => Pvp.friendNetController.Waiting == 0 && Rows().Count == 1, atMost: 5);
        NothingWentWrong();

        static GameObject? Agree() => Scene.First<PlayerFriendUI>()!.Object.FindDescendant("Agree");
    }

    /// <summary>
    /// Gives an empty list while the screen is not open, so PlayUntil can poll it.
    /// </summary>
    static List<GameObject> Rows() => Scene.First<PlayerFriendUI>() is { } screen ? ChildrenOf(screen.Object.GetInChildren<ScrollView>()!.Content.Object) : [];
}
