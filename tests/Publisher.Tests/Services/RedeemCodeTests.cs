/*
 * Plays redeem codes against a simulated computer, checking which are accepted and when a code
 * counts as used. Verifying alone spends nothing; a code is gone only once Use reports it, and
 * that report outlives a restart.
 */
namespace Publisher.Tests.Services;

public class RedeemCodeTests
{
    [Fact]
    public void A_code_is_good_once_and_in_its_days()
    {
        using var computer = new Computer();
        Assert.Equal((1, 0, "1"), Try(" wildride "));
        // The game may have been closed before the first answer arrived.
        Assert.Equal((1, 0, "1"), Try("WILDRIDE"));
        computer.Publisher.Codes.Use("wildride");
        computer.Restart();
        Assert.Equal((0, 2, null), Try("WILDRIDE"));
        // Error 2 means already used, 1 unknown, and 3 outside its days; each refusal carries no
        // reward.
        Assert.Equal((0, 1, null), Try("nonsense"));
        Assert.Equal((0, 3, null), Try("SPRINGHERD"));
        Assert.Equal((1, 0, null), Try("LASSO"));
        Assert.Equal((1, 0, null), Try("LASSO"));

        (int, int, string?) Try(string code)
        {
            var answer = computer.Answer(publisher => publisher.Codes.Verify(code, computer.Game));
            return ((int)answer["code"]!, (int)answer["errorCode"]!, answer["reward"]?["coinx1500"]?.ToString());
        }
    }

    /// <summary>The process may end after the report, and before the game has saved that it was made.</summary>
    [Fact]
    public void A_gift_that_is_reported_twice_takes_no_other_away()
    {
        using var computer = new Computer();
        var codes = new RedeemCodes(computer.Publisher, new() { ["HAY"] = Gift(1), ["HAY 2"] = Gift(2), ["HAY 3"] = Gift(3) });
        for (int gift = 1; gift <= 3; gift++)
        {
            Assert.Equal(gift, (int?)computer.Answer(_ => codes.Verify("hay", computer.Game))["reward"]?["coin"]);
            codes.Use("hay");
            // The second report must change nothing. If each one counted, the first round would
            // spend HAY and HAY 2, and the next "hay" would give 3 coins instead of 2.
            codes.Use("hay");
        }

        static RedeemCode Gift(int coins) => new() { Rewards = { ["coin"] = coins } };
    }
}
