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
}
