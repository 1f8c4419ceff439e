namespace Game.Tests.Road;

public class PauseTests : RoadGame
{
    public PauseTests()
    {
        OpenTheZoo();
        Ride();
    }

    [Fact]
    public void A_paused_run_stands_still_until_three_seconds_are_counted()
    {
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.GAME_PAUSE);
        Frames(30);
        var at = Rider.Position;
        Touch("PauseMenu/Panel/Resume");

        // Each number stands for a second of the player's own time.
        var seen = new List<string>();
        double begun = Time.Real;
        while (State.gameState == GameState.Paused && Time.Real < begun + 5)
        {
            string shown = Hud.pauseCountdown!.Value;
            if (seen.LastOrDefault() != shown) seen.Add(shown);
            OstrixEventManager.Instance.PostNotify(OstrixEventKey.GAME_PAUSE);
            Assert.Equal(at, Rider.Position);
            Loop.Frame();
        }
        Assert.Equal(["3", "2", "1"], seen);
        Assert.Equal(3, Time.Real - begun, 0.15);
        Frames(10);
        Assert.NotEqual(at, Rider.Position);
        Assert.Equal(GameState.Game, State.gameState);
    }

    [Fact]
    public void Whoever_comes_back_to_the_window_finds_the_run_paused()
    {
        Loop.Pause();
        Loop.Resume();
        Loop.Frame(60);
        Frames(30);
        Assert.Equal((GameState.Paused, true), (State.gameState, Hud.pauseMenu!.Shown));
        NothingWentWrong();
    }

    [Fact]
    public void The_way_home_from_a_pause_ends_the_run()
    {
        State.Pause();
        Frames(30);
        Touch("PauseMenu/Panel/Others/Zoo");
        PlayUntil(static () => HudState() == "UI_zooOpen" && IsUncovered, atMost: 10);
        Assert.Equal((GameState.Zoo, false), (State.gameState, TimeManager.Instance.Paused));
        NothingWentWrong();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void On_the_way_home_nothing_pauses_a_ride_that_is_over(bool isPaused)
    {
        if (isPaused)
        {
            State.Pause();
            Frames(30);
            Touch("PauseMenu/Panel/Others/Zoo");
        }
        else State.TransitionGameToZoo(animalToFocusOnArrival: null);
        Frames(3);
        for (int press = 0; press < 2; press++)
        {
            UIControllerManager.Instance.UpdateBackButton();
            OstrixEventManager.Instance.PostNotify(OstrixEventKey.GAME_PAUSE);
            Frames(3);
        }
        PlayUntil(static () => HudState() == "UI_zooOpen" && IsUncovered, atMost: 10);
        Frames(5 * 60);
        Assert.Equal((GameState.Zoo, false), (State.gameState, TimeManager.Instance.Paused));
        NothingWentWrong();
    }
}
