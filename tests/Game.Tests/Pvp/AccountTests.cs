/*
 * Follows a player's account on the race server through login, restart, a missing network, refused
 * changes and deletion. Requests answer through callbacks, so each test lets frames run until the
 * answer or IsEnable is there, for at most five seconds. The id in userData tells whether the
 * server still sees the same player.
 */
namespace Game.Tests.Pvp;

public class AccountTests : RacingGame
{
    [Fact]
    public void Who_has_raced_is_the_same_player_after_a_restart()
    {
        EnterTheZoo();
        Assert.False(Races.IsEnable());
        Assert.True(Races.IsSeasonRunning());
        LogIn();
        string id = Races.userData.gameUserId, account = LoginManager.UserId;
        Races.data.TutorialStep = 1;

        ComeBack();
        Assert.Equal(account, LoginManager.UserId);
        // No LogIn after the restart: the game has to find the account again by itself.
        PlayUntil(Races.IsEnable, atMost: 5);
        Assert.Equal(id, Races.userData.gameUserId);
        Assert.True(Races.data.IsAvatarExist(Races.userData.avatar));
        NothingWentWrong();
    }

    [Fact]
    public void Without_a_network_the_next_way_home_logs_the_player_in()
    {
        EnterTheZoo();
        // This is only the first half of LogIn. The season has not been asked for, so
        // OnZooTransition must do the rest.
        Races.data.CreateID();
        Races.OnZooTransition();
        PlayUntil(Races.IsEnable, atMost: 5);
    }

    [Fact]
    public void A_refused_face_is_not_shown_and_a_longer_name_owns_no_shorter_one()
    {
        EnterTheZoo();
        LogIn();
        string before = Races.userData.avatar;
        // Null means that no answer has come yet, which a plain bool could not tell from a
        // refusal.
        bool? done = null;
        Races.net.UpdateAvatar("<b>", answer => done = answer);
        PlayUntil(() => done is not null, atMost: 5);
        Assert.Equal((false, before), (done, Races.userData.avatar));

        // "avatar0025" is the beginning of "avatar00251", so a mere search in the text of owned
        // faces would find it here although it is not owned.
        Assert.True(Races.data.ActiveAvatar("avatar00251"));
        Assert.False(Races.data.IsAvatarOwned("avatar0025"));
        Assert.True(Races.data.ActiveAvatar("avatar0025"));
        Assert.False(Races.data.ActiveAvatar("avatar0025"));
        // Both faces activated above are among the 26, and the refused repetition has added none.
        Assert.Equal(26, Races.data.GetOwnedAvatarList().Count);
    }

    [Fact]
    public void Who_deletes_his_account_comes_back_as_somebody_else()
    {
        EnterTheZoo();
        LogIn();
        string id = Races.userData.gameUserId;
        bool gone = false;
        Races.net.DeleteAccount(done => gone = done);
        PlayUntil(() => gone, atMost: 5);
        // The server has confirmed by now, and only then is the account on the device deleted. The
        // next LogIn therefore creates a new id.
        Races.data.DeleteAccount();
        Assert.False(Races.IsEnable());
        LogIn();
        Assert.NotEqual(id, Races.userData.gameUserId);
    }
}
