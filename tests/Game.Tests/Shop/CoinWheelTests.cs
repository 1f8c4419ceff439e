/*
 * Checks the wheel of coins that appears on the mission screen after a ride. The constructor runs
 * before each test and leaves the screen open, with a completed mission, a known income and a
 * button to go on. From there the tests stop the wheel and watch or leave the film, read a mission
 * first, or ask the rule that decides whether a film is offered. The run's income and the purse
 * are kept in singletons, so each test compares with a value it has read or set itself.
 */
using Game.Tests.Road;
using Publisher;

namespace Game.Tests.Shop;

/// <summary>After a completed mission, a film multiplies the coins of the run.</summary>
public class CoinWheelTests : RoadGame
{
    /// <summary>
    /// Enough for the rule to offer a film even in the grown zoo, where 150 no longer is.
    /// </summary>
    const int Earned = 1_500;

    static MissionRewardScreen Missions => Hud.missionRewardScreen!;
    static int Coins => EconomyManager.Instance.CurrentMoney;

    public CoinWheelTests()
    {
        OpenTheZoo("zoo");
        // A fall would show its own results.
        CheatOptions.Current.IsInvincible = true;
        OfferVideos();
        Ride();
        // Coins on his way would be counted, too.
        Rider.state = PlayerState.UI;
        MissionManager.Instance.GetActiveMissionController()!.trackedMissions[0].OnComplete();
        // Set after the ride, so that coins collected on the way can't change the sum.
        AdManager.Instance.EachRunMoney = Earned;
        Missions.Object.On = true;
        Hud.Run(Missions.ShowMissions(forceDoubleCoins: true));
        PlayUntil(static () => Missions.continueButton.Shown, atMost: 5);
    }

    /// <summary>The player stops the pointer at 20 degrees, where the coins are doubled.</summary>
    static MultiCoins StopAtTwo()
    {
        AdManager.Instance.EachRunMoney = Earned;
        var wheel = Missions.Object.GetInChildren<MultiCoins>()!;
        Missions.Object.GetInChildren<CoinDial>()!.Angle = 20;
        wheel.OnWatchAds();
        PlayUntil(static () => PublisherLink.Publisher.Windows.Top is VideoWindow, atMost: 3);
        return wheel;
    }

    [Fact]
    public void Twice_the_coins_of_a_ride_are_as_many_more()
    {
        int before = Coins;
        var wheel = StopAtTwo();
        PlayUntil(() => Coins > before, atMost: 10);
        // The wait above ends with the first coin that arrives. These frames let the rest follow,
        // and would also reveal a payment that is too high.
        Frames(90);
        // The run's income rises from 1,500 to 3,000, but the purse receives only the additional
        // 1,500. The label keeps the single amount beside its "2x".
        Assert.Equal((before + Earned, 2 * Earned, "2x  1,500"),
            (Coins, AdManager.Instance.EachRunMoney, wheel.Object.Find("Result/Times")!.Get<Text>()!.Value));
        Missions.Continue();
        PlayUntil(static () => !Missions.Object.On, atMost: 2);
        NothingWentWrong();
    }

    [Fact]
    public void The_mission_can_be_read_before_the_wheel_takes_its_place()
    {
        // The screen left by the constructor is closed first, so that the one opened below reports
        // a fresh mission.
        Missions.Continue();
        PlayUntil(static () => !Missions.Object.On, atMost: 2);
        var slot = MissionManager.Instance.GetActiveMissionController()!.trackedMissions.First(static slot => slot.missionInstance is not null);
        slot.OnComplete();
        string words = slot.missionInstance!.localizedDesc;
        Missions.Object.On = true;
        Hud.Run(Missions.ShowMissions(forceDoubleCoins: true));
        // The wheel may not come before the time that these words need, and at most 0.2 seconds
        // after it.
        double read = Time.Real + UIToast.SecondsToRead(words);
        PlayUntil(static () => Missions.Object.GetInChildren<MultiCoins>() is not null, atMost: 10);
        Assert.InRange(Time.Real, read, read + 0.2);
    }

    /// <summary>With crates that hold fifty coins, a ride that brings three crates is not worth a film.</summary>
    [Fact]
    public void The_richer_the_zoo_the_more_a_ride_has_to_bring()
    {
        var rule = AdManager.Instance.advertLogicData;
        AdManager.Instance.EachRunMoney = 150;
        Assert.True(rule.IsTriggerDoubleCoins());
        ReadyZoo.Grow(18);
        Assert.False(rule.IsTriggerDoubleCoins());
        AdManager.Instance.EachRunMoney = Earned;
        Assert.True(rule.IsTriggerDoubleCoins());
    }

    [Fact]
    public void A_film_that_was_left_pays_nothing_and_the_player_goes_on()
    {
        int before = Coins;
        StopAtTwo();
        // Leaving the film brings up a dialog, and the player must still be able to go on to the
        // end of the screen, with the purse unchanged.
        Assert.IsType<VideoWindow>(PublisherLink.Publisher.Windows.Top).Skip();
        PlayUntil(OstrixDialogUI.HasAnyDialog, atMost: 2);
        Missions.Continue();
        PlayUntil(static () => !Missions.Object.On, atMost: 2);
        Assert.Equal(before, Coins);
    }
}
