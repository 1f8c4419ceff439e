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
    public void The_seconds_to_answer_are_the_players_own()
    {
        OpenTheZoo();
        Ride();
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
