namespace Game.Tests.Rewards;

public class CodeTests : FreshGame
{
    static int Coins => EconomyManager.Instance.CurrentMoney;

    public CodeTests() => EnterTheZoo();

    static RedeemCode Open() => RedeemCodeManager.Instance.window.Open<RedeemCode>()!;

    static void Enter(string code)
    {
        var screen = Open();
        screen.redeemCode.Value = code;
        screen.ClaimRedeemCodeReward();
        Frames(30);
    }

    [Fact]
    public void A_code_gives_its_coins_once()
    {
        int before = Coins;
        Enter("welcome");
        Assert.Equal(before + 500, Coins);
        Pass(TimeSpan.FromSeconds(3));
        Enter("welcome");
        Assert.Equal(before + 500, Coins);
        NothingWentWrong();
    }

    [Fact]
    public void Two_presses_in_a_moment_send_one_code()
    {
        int before = Coins;
        var screen = Open();
        screen.redeemCode.Value = "lasso";
        screen.ClaimRedeemCodeReward();
        Frames(10);
        screen.ClaimRedeemCodeReward();
        Frames(30);
        Assert.Equal(before + 100, Coins);
    }

    [Fact]
    public void What_this_game_does_not_know_is_no_gift()
    {
        Assert.False(RedeemCodeManager.Instance.Give("ODD", new() { ["pebble"] = "3" }));
        Assert.True(RedeemCodeManager.Instance.Give("EVEN", new() { ["coinx1000"] = "3" }));
    }
}
