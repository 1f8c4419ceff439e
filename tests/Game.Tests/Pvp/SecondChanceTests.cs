namespace Game.Tests.Pvp;

/// <summary>In a race a film revives the player at once, and is shown only after the race.</summary>
public class SecondChanceTests : RacingGame
{
    [Fact]
    public void Whatever_becomes_of_the_film_each_race_has_its_result_and_its_points()
    {
        EnterTheZoo("late");
        LogIn();
        OfferVideos();
        AnswerGreetings();
        int races = 0, points = 0;
        Races.StartMatching();
        foreach (string film in (string[])["watched", "broken off", "refused", "watched", "none"])
        {
            if (races > 0) Scene.First<PVPResultUI>()!.ButtonReplay();
            Race();
            Fall();
            if (film != "none") PlayUntil(static () => UIController.Instance.IsAskingForRevive, atMost: 5);
            Frames(40);
            if (film == "refused") TapButton("ReviveOfferBar/Offer/Options/no");
            else if (film != "none") RideOnAndFallAgain(film);
            FallAndSeeTheResult();
            Assert.Equal((++races, true), (Data.PlayCount, Races.HasSentResult));
            Assert.True(Races.userData.currentScore > points, film);
            points = Races.userData.currentScore;
        }
        GoHome();
        NothingWentWrong();
    }

    /// <summary>A film that was promised in a race is forgotten with it, and the next fall is handled like a first one.</summary>
    [Fact]
    public void Whoever_leaves_before_the_film_owes_nothing_in_the_next_ride()
    {
        EnterTheZoo("late");
        LogIn();
        OfferVideos();
        AnswerGreetings();
        Races.StartMatching();
        Race();
        Fall();
        PlayUntil(static () => UIController.Instance.IsAskingForRevive, atMost: 5);
        Frames(40);
        RideOn();
        GM.Instance.Pause();
        Frames(30);
        TapButton("PauseMenu/Panel/Others/Zoo");
        // Whoever leaves a race is asked first.
        Assert.True(CloseOne());
        ArriveAtHome();
        PlayUntil(static () => HudState() == "UI_zooOpen", atMost: 20);
        Assert.False(UIController.Instance.reviveOfferAdShowAfterText!.Shown);
        AnswerGreetings();
        Races.StartMatching();
        Race();
        Fall();
        PlayUntil(static () => UIController.Instance.IsAskingForRevive, atMost: 5);
    }

    static void Race()
    {
        PlayUntil(
            static () => PVPManager.IsRacing && GM.Instance is { gameState: GameState.Game, Ride.IsOver: false } && Player.Instance.state == PlayerState.riding,
            atMost: 60);
        Frames(30);
    }

    /// <summary>Falls after a distance that is worth a film. The time passes first, because the server checks how long the distance took.</summary>
    static void Fall()
    {
        Pass(TimeSpan.FromMinutes(2));
        GM.Instance.finalRunDist = 1_200;
        Player.Instance.FallCrash();
    }

    static void RideOn()
    {
        TapButton("ReviveOfferBar/Offer/Options/yesAd");
        PlayUntil(static () => UIController.Instance.reviveOfferBarRestartObject is { Shown: true }, atMost: 10);
        Frames(30);
        TapButton("ReviveOfferBar/Restart");
        PlayUntil(static () => Player.Instance.state == PlayerState.riding, atMost: 10);
        Frames(30);
    }

    static void RideOnAndFallAgain(string film)
    {
        RideOn();
        Fall();
        PlayUntil(static () => PublisherLink.Publisher.Windows.Top is Publisher.VideoWindow, atMost: 10);
        if (film != "broken off") return;
        Frames(30);
        ((Publisher.VideoWindow)PublisherLink.Publisher.Windows.Top!).Skip();
        PlayUntil(OstrixDialogUI.HasAnyDialog, atMost: 5);
        Frames(30);
        Scene.First<OstrixDialogUI>()!.OnConfirmClick();
    }
}
