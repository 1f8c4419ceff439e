namespace Game.Tests.Road;

public class ReviveTests : RoadGame
{
    [Theory]
    [InlineData(365, 2, 350)]
    [InlineData(40, 3, 100)]
    [InlineData(12_345, 3, 10_000)]
    [InlineData(0, 0, 25)]
    public void The_price_is_cut_down_to_a_round_step(int value, int level, int price) => Assert.Equal(price, UIController.ReviveCost(value, level));

    [Fact]
    public void Coins_bring_a_rider_back_into_the_saddle_once()
    {
        OpenTheZoo();
        EconomyManager.Instance.EarnMoney(1_000, "", "");
        Ride();
        Frames(60);
        Fall(1_200);
        PlayUntil(static () => Hud.reviveMoneyButton is { Shown: true }, atMost: 2);
        Frames(30);
        Touch("ReviveOfferBar/Offer/Options/yesMoney");
        Assert.Equal(1_000 - Hud.GetReviveCost(), EconomyManager.Instance.CurrentMoney);
        Frames(30);
        Touch("ReviveOfferBar/Restart");
        PlayUntil(static () => Rider.state == PlayerState.riding, atMost: 5);
        Assert.Equal("UI_gameStart", HudState());

        Fall(1_300);
        PlayUntil(static () => HudState() == "UI_gameOver", atMost: 10);
        Assert.Equal((1_300, false), (State.RecordBeatenBy, Hud.reviveOfferBar!.Shown));
        NothingWentWrong();
    }

    [Fact]
    public void The_seconds_to_answer_are_the_players_own()
    {
        OpenTheZoo();
        Ride();
        Rider.state = PlayerState.crashed;
        Hud.ShowReviveBar(100, ownsReviveBird: true, adReady: false, canPay: false);
        var counting = Hud.Run(Hud.CountReviveDown());
        double begun = Time.Real;
        int stalls = 0;
        while (!counting.Done)
        {
            // The machine stalls for a tenth of a second now and then.
            if (++stalls % 20 == 0) Loop.Frame(0.1f);
            else Loop.Frame();
        }
        double stalled = stalls / 20 * 0.1;
        Assert.Equal(5, Time.Real - begun - stalled, 0.15);

        counting = Hud.Run(Hud.CountReviveDown());
        begun = Time.Real;
        Hud.SkipReviveTap();
        while (!counting.Done) Loop.Frame();
        Assert.Equal(4, Time.Real - begun, 0.15);
    }
}
