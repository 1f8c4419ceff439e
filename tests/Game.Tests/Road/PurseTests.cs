/*
 * Plays rides with a known number of coins and checks what the purse, the results, the wheel, the
 * video button and the energy bundle make of them. The constructor runs before every test, opens
 * the zoo and empties the purse, so the expected sums can be written as plain numbers. FindCoins
 * gives a run its coins. Tests about the wheel or the doubling button call OfferVideos and
 * KnowMissions before they ride.
 */
namespace Game.Tests.Road;

public class PurseTests : RoadGame
{
    const string ResultsPurse = "Results/bar_top/rightSide/Coins/Text", Brought = "Results/bar_top/rightSide/coinDisplay",
        DoubleButton = "MiddleBars/MissionList/Content/DoubleCoinsBar/Card/Action";

    static EconomyManager Economy => EconomyManager.Instance;

    static GameObject? Prompt => Hud.uiAnim!.Object.Find("shop_prompt(Clone)").Live;

    public PurseTests()
    {
        OpenTheZoo();
        Economy.ClearMoney();
    }

    /// <summary>
    /// The coins go into the purse and also into EachRunMoney, the sum of this run. Money earned
    /// through EarnMoney alone raises the purse, but does not count as brought by the ride.
    /// </summary>
    static void FindCoins(int coins)
    {
        Economy.EarnMoney(coins, "", "");
        AdManager.Instance.EachRunMoney += coins;
    }

    [Fact]
    public void Coins_of_a_run_show_for_a_moment_and_the_results_take_none_of_them_back()
    {
        // These ten coins come before the ride, so the results must show 10 + 12 = 22 in the
        // purse, but "(+12)" as brought.
        Economy.EarnMoney(10, "", "");
        Ride();
        CheatOptions.Current.IsInvincible = true;
        PlayUntil(static () => !Hud.inGameMoney!.Shown, atMost: 3);
        FindCoins(12);
        Frames(5);
        Assert.Equal((true, "(+12)"), (Hud.inGameMoney!.Shown, Hud.inGameMoney.Find("coinDisplay")!.GetInChildren<Text>()!.Value));

        CheatOptions.Current.IsInvincible = false;
        FallAndSeeTheResults();
        // The purse stands at its full 22 before the coins fly and must still be 22 afterwards.
        // Reading it at both moments shows that the animation neither adds nor takes anything.
        Assert.Equal(("22", false), (Words(ResultsPurse), Hud.uiAnim!.Object.Find(Brought)!.On));
        PlayUntil(static () => Scene.First<FlyingCoins>() is not null, atMost: 1);
        PlayUntil(static () => Hud.uiAnim!.Object.Find(Brought)!.On, atMost: 3);
        Assert.Equal(("22", "(+12)"), (Words(ResultsPurse), Hud.uiAnim!.Object.Find(Brought)!.GetInChildren<Text>()!.Value));
    }

    [Fact]
    public void A_ride_that_brought_many_coins_ends_at_the_wheel()
    {
        OfferVideos();
        KnowMissions();
        Ride();
        FindCoins(120);
        Fall();

        var wheel = Hud.missionRewardScreen!;
        PlayUntil(() => wheel.continueButton.Shown, atMost: 15);
        Assert.NotNull(Scene.First<MultiCoins>());
        Assert.Equal("120", wheel.Object.Find("Rewards/Counters/coin/Text")!.Get<Text>()!.Value);
        wheel.Continue();
        PlayUntil(static () => HudState() == "UI_gameOver", atMost: 5);
        Assert.Null(Hud.uiAnim!.Object.Find(DoubleButton));
    }

    /// <summary>After a fall with eight coins the player wants to know why he fell, and to ride again.</summary>
    [Fact]
    public void A_few_coins_are_worth_no_wheel()
    {
        OfferVideos();
        KnowMissions();
        Ride();
        FindCoins(8);
        Fall();
        // The assertion sits inside the condition, so it is checked again and again on the way to
        // the results. A wheel that came and went would be noticed too.
        PlayUntil(static () =>
        {
            Assert.Null(Scene.First<MultiCoins>());
            return HudState() == "UI_gameOver";
        }, atMost: 15);
    }

    [Fact]
    public void For_a_ride_without_coins_only_a_video_that_is_watched_to_its_end_pays()
    {
        OfferVideos();
        KnowMissions();
        Ride();
        FallAndSeeTheResults();

        Touch(DoubleButton);
        PlayUntil(static () => Scene.First<VideoScreen>() is not null, atMost: 2);
        ((Publisher.VideoWindow)PublisherLink.Publisher.Windows.Top!).Skip();
        PlayUntil(OstrixDialogUI.HasAnyDialog, atMost: 2);
        Scene.First<OstrixDialogUI>()!.OnConfirmClick();
        // The skipped video must be gone and another one ready before the button is touched again,
        // or the second touch would have nothing to play.
        PlayUntil(static () => Scene.First<VideoScreen>() is null && AdManager.Instance.IsVideoAdReady(), atMost: 5);
        Assert.Equal(0, Economy.CurrentMoney);

        Touch(DoubleButton);
        PlayUntil(static () => Economy.CurrentMoney != 0, atMost: 15);
        // MathF.Round takes a half to the even neighbour: a mission value of 15 gives 22.5 and
        // pays 22, while 25 gives 37.5 and pays 38.
        int pay = (int)MathF.Round(1.5f * UIControllerManager.Instance.EasyMissionValue);
        Assert.Equal((pay, false), (Economy.CurrentMoney, Hud.uiAnim!.Object.Find(DoubleButton)!.Shown));
    }

    [Fact]
    public void Energy_is_sold_beyond_the_brim_to_those_who_can_pay()
    {
        var card = Resources.Build(OfferScreens.Bundle)!.At(Anchor.Centre).Set<EnergyBundle>(static b => (b.energyCount, b.coinUnscaledCost) = (250, 2));
        var bundle = Hud.uiAnim!.Object.Add(card).Get<EnergyBundle>()!;
        var energy = EnergyManager.Instance;
        energy.Energy = energy.energyMaximum;
        // One coin short of two bundles. At a price of 100 the purse holds 199, the first purchase
        // leaves 99, and the second must be refused without touching energy or coins.
        Economy.EarnMoney(2 * bundle.coinScaledCost - 1, "", "");
        Frames(2);
        Assert.Equal($"{bundle.coinScaledCost:n0}", bundle.textCoinCost!.Value);

        Touch("EnergyBundle/Buy");
        Assert.EndsWith("+250", Scene.First<UIToast>()!.toast.Value);
        Touch("EnergyBundle/Buy");
        Assert.Equal((energy.energyMaximum + 250, bundle.coinScaledCost - 1), (energy.Energy, Economy.CurrentMoney));
        Assert.NotNull(Hud.uiAnim.Object.Find("shop_prompt_no_money(Clone)"));
    }

    [Fact]
    public void A_coin_too_few_is_told_by_a_prompt_in_the_zoo_and_by_a_short_word_in_a_run()
    {
        Assert.False(Economy.MakePayment(1, "", ""));
        Frames(2);
        Assert.Equal((true, null), (Prompt is not null, Scene.First<UIToast>()));
        Prompt!.Destroy();
        Frames(30);

        Ride();
        // The price is taken from the purse plus one, so it is too high whatever the ride has
        // brought so far.
        Assert.False(Economy.MakePayment(Economy.CurrentMoney + 1, "", ""));
        double toldAt = Time.Real;
        Frames(2);
        Assert.Equal((false, Texts.Get("NoCoin")), (Prompt is not null, Scene.First<UIToast>()!.toast.Value));
        PlayUntil(static () => Scene.First<UIToast>() is null, atMost: 2.5f);
        Assert.True(Time.Real - toldAt >= 1.5);
    }
}
