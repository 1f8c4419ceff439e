/*
 * Plays a child's evening across the end of the permitted hour, from login through a ride to the
 * forced exit and the next start. EnterAsAChild opens the zoo shortly before the limit; the test
 * then moves the clock past it and watches Notice, the clock and the saved money.
 */
using Publisher;

namespace Game.Tests.PublisherSdk;

/// <summary>A minor's hour ends at 21:00 of Beijing, which is 13:00 here.</summary>
public class PlayHourTests : SdkGame
{
    /// <summary>
    /// Looked up afresh at each use, and null while no notice is on the screen.
    /// </summary>
    static AntiAddictionUI? Notice => Scene.Root.All<AntiAddictionUI>().FirstOrDefault();

    static void EnterAsAChild(string hour)
    {
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 1, Channel = "CT", Start = "zoo", Calendar = DateTime.Parse($"2026-06-05T{hour}", System.Globalization.CultureInfo.InvariantCulture) });
        (PublisherLink.Publisher.Rules.Videos, PublisherLink.Publisher.Rules.Promotions) = (false, []);
        AwaitTheTitle();
        LoginManager.Instance.Login(null);
        Frames(10);
        TouchToStart();
        Frames(10);
        Window<AgeWindow>().Tell(12);
        PlayUntil(static () => HudState() == "UI_zooOpen", atMost: 10);
    }

    [Fact]
    public void A_ride_may_run_past_the_hour_but_no_other_begins_and_nothing_is_lost()
    {
        EnterAsAChild("12:52:00");
        // Before the limit the notice can be closed but offers no quitting; after it, the two
        // buttons change places.
        Assert.True(Notice is { QuitButton.On: false, BackButton.On: true });
        AntiAddictionManager.Instance.PopupNextAntiAddictionUI();
        int coins = EconomyManager.Instance.CurrentMoney;
        GM.Instance.TransitionToGame();
        PlayUntil(static () => GM.Instance.gameState == GameState.Game, atMost: 20);
        // 12:52 plus nine minutes is past 13:00, so EndsPlay holds, yet the running ride is not
        // interrupted.
        Pass(TimeSpan.FromMinutes(9));
        Frames(30);
        Assert.Null(Notice);
        Assert.True(AntiAddictionManager.Instance.EndsPlay);

        EconomyManager.Instance.EarnMoney(77, "test", "ride");
        GM.Instance.Retry();
        Frames(5);
        Assert.True(Notice is { QuitButton.On: true, BackButton.On: false });
        double now = Time.Now;
        Frames(30);
        // Game time stands still behind the final notice.
        Assert.Equal(now, Time.Now);

        AntiAddictionManager.Instance.QuitGame();
        Frames(2);
        Window<ExitWindow>().Leave();
        Frames(20);
        Assert.True(Loop.HasQuit);
        // Returning on the same day shows that the 77 coins of the last ride were saved before the
        // exit.
        ComeBack(daysLater: 0);
        Assert.Equal(coins + 77, EconomyManager.Instance.CurrentMoney);
        NothingWentWrong();
    }
}
