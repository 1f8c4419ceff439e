using Publisher;

namespace Game.Tests.Road;

/// <summary>The player has watched a film to its end, and plays on before the publisher confirms it.</summary>
public class LateFilmTests : RoadGame
{
    const int Brought = 5000;

    static int Coins => EconomyManager.Instance.CurrentMoney;

    /// <summary>The film pays for the ride before it and changes nothing in the next one.</summary>
    [Theory, InlineData("again"), InlineData("home")]
    public void Coins_are_doubled_all_the_same(string way)
    {
        OpenTheZoo("late");
        OfferVideos();
        AnswerGreetings();
        Ride();
        Frames(30);
        AdManager.Instance.EachRunMoney = Brought;
        SeeTheResults();
        UIControllerManager.Instance.endRunDoubleCoinsAdBar();
        int before = Coins;
        Watch(() => AdManager.Instance.ShowAd_EndRunDoubleCoins(Scene.Root.All<UIMissionViewOfferPage>().First()));
        Touch(way == "again" ? "Results/bar_bot/Next/Retry" : "Results/bar_bot/Button_Zoo");
        PlayUntil(() => Coins > before, atMost: 8);
        Assert.Equal(before + Brought, Coins);
        if (way == "home") return;
        ArriveOnTheTrack();
        Assert.True(AdManager.Instance.EachRunMoney < Brought);
    }

    /// <summary>Under the sea a film pays for the next dive, which must not begin by itself once the player is at home.</summary>
    [Fact]
    public void The_next_dive_waits_for_whoever_has_gone_home()
    {
        OpenTheZoo("late");
        OfferVideos();
        AnswerGreetings();
        State.TransitionZooToZoo(ZooAirshipType.OCEAN);
        PlayUntil(static () => ZooAirshipManager.Instance is { lastAirshipLoaded: ZooAirshipType.OCEAN, IsAtRest: true }, atMost: 20);
        AnswerGreetings();
        var energy = EnergyManager.Instance;
        energy.OceanGameCharges = 1;
        State.TransitionZooToGame();
        ArriveOnTheTrack();
        (energy.OceanGameCharges, energy.GoldfishCharges, energy.Cannisters) = (0, 0, 0);
        SeeTheResults();
        Watch(() => Touch("Results/bar_bot/Next/NoEnergy/Video"));
        Touch("Results/bar_bot/Button_Zoo");
        PlayUntil(() => energy.OceanGameCharges > 0, atMost: 8);
        PlayUntil(static () => HudState() == "UI_zooOpen" && IsUncovered, atMost: 10);
        Assert.Equal(GameState.Zoo, State.gameState);
        NothingWentWrong();
    }

    static void SeeTheResults()
    {
        Fall();
        PlayUntil(static () =>
        {
            if (Hud.missionRewardScreen is { continueButton.Shown: true } pay) pay.Continue();
            return HudState() == "UI_gameOver";
        }, atMost: 30);
        Frames(60);
    }

    static void Watch(Action ask)
    {
        PublisherLink.Publisher.Rules.AnswerSeconds = 1.5;
        ask();
        PlayUntil(static () => PublisherLink.Publisher.Windows.Top is VideoWindow, atMost: 5);
        PlayUntil(static () => PublisherLink.Publisher.Windows.Top is null, atMost: 10);
    }
}
