/*
 * Checks the way from the first picture to the zoo: the loading bar, the question asked without a
 * connection, and how long a silent cloud may hold things up. Open starts the game and tells the
 * age, after which the tests play frame by frame and read the percentage from the screen. Times
 * are compared as ranges, since events fall on frame borders.
 */
namespace Game.Tests.Flow;

public class SplashTests : FreshGame
{
    /// <summary>
    /// Empty as long as there is no splash or text, so the tests can wait for a percentage before
    /// the screen exists.
    /// </summary>
    static string Percent => Scene.First<Splash>()?.loadingText?.Value ?? "";

    static void Open(bool online = true, string? folder = null)
    {
        Trovano.Game.Start(new GameOptions { Seed = 1, Calendar = FirstDay, Save = folder });
        Application.NetworkReachable = online;
        TellAge(30);
    }

    [Fact]
    public void The_bar_climbs_step_by_step_and_is_full_after_a_second()
    {
        Open();
        PlayUntil(() => Percent == "0%", atMost: 10);
        var first = new List<string>();
        for (; Percent != "20%"; Loop.Frame()) first.Add(Percent);
        // One text is noted per frame, so equality with 0% to 19% shows that no step is skipped
        // and none stays for two frames.
        Assert.Equal(Enumerable.Range(0, 20).Select(n => n + "%"), first);

        double began = Time.Real;
        PlayUntil(() => Percent == "90%", atMost: 1);
        while (Percent == "90%") Loop.Frame();
        Assert.Equal("91%", Percent);
        // Measured from 20% and not from the beginning: the way to 91% takes most of the second.
        Assert.InRange(Time.Real - began, 0.9, 1);
        PlayUntil(() => Percent == "100%", atMost: 1);
        Assert.InRange(Time.Real - began, 0.98, 1.06);
        PlayUntil(() => Scene.Active == "GameScene", atMost: 0.1f);
    }

    [Fact]
    public void Without_a_connection_the_player_chooses_to_go_on_or_to_leave()
    {
        Open(online: false);
        PlayUntil(OstrixDialogUI.HasAnyDialog, atMost: 1);
        Application.NetworkReachable = true;
        // The connection is back, but the question must not vanish by itself: the player still has
        // to answer.
        Frames(120);
        Assert.True(OstrixDialogUI.HasAnyDialog());
        // The green button, which Enter also presses, has to lead on and not out of the game.
        Scene.First<OstrixDialogUI>()!.twoBtnObj.Find("Yes")!.Get<Button>()!.Click.Invoke();
        PlayUntil(() => Percent == "1%", atMost: 10);

        // An answered question can't be asked again, so the other answer needs a game started from
        // nothing.
        Loop.Reset(FirstDay);
        Open(online: false);
        PlayUntil(OstrixDialogUI.HasAnyDialog, atMost: 1);
        Scene.First<OstrixDialogUI>()!.OnConfirmClick();
        Frames(2);
        Assert.True(Loop.HasQuit);
    }

    [Fact]
    public void A_returning_player_can_touch_the_zoo_within_four_and_a_half_seconds()
    {
        Open();
        PlayUntil(() => Scene.First<OstrixGameTouchStart>() is not null, atMost: 4.5f);
        NothingWentWrong();
    }

    [Fact]
    public void A_cloud_that_keeps_silent_is_waited_for_fifteen_seconds()
    {
        Open();
        // Only for a player who is logged in does the splash ask the cloud and wait for it.
        PublisherLink.Publisher.Accounts.Login(default);
        PlayUntil(() => Cloud.Provider.Storage.IsLoading, atMost: 5);
        ByName.Write(CloudManager.Instance, "mCallBack", null); // so that the answer is never heard
        double asked = Time.Real;
        PlayUntil(() => Percent == "0%", atMost: 20);
        // The bar begins only when the waiting is given up, so its first 0% marks the end of the
        // fifteen seconds.
        Assert.InRange(Time.Real - asked, 15, 16.5);
    }

    [Fact]
    public void Who_has_switched_the_sounds_off_hears_no_button_of_the_first_question()
    {
        string folder = NewFolder();
        Open(folder: folder);
        AwaitTheTitle();
        SettingsManager.Instance.SetSFX(false);
        float silent = Sounds.GetMixer(Faders.Interface);
        Loop.Quit();
        // The same folder brings the choice back. Being offline makes the question appear before
        // the zoo, where the setting was made.
        Open(online: false, folder);
        PlayUntil(OstrixDialogUI.HasAnyDialog, atMost: 1);
        Assert.Equal(silent, Sounds.GetMixer(Faders.Interface));
    }
}
