/*
 * Checks how gift codes are redeemed, from the input window to the publisher's answer and the
 * reward. Send and Enter go through the window, while the later tests call Give, IsGiven and Ask
 * on RedeemCodeManager to reach single steps. The central rule is that a code pays at most once,
 * even after a restart, a double press or a late answer. The publisher's answer time can be set,
 * which lets a test act while a code is still being looked up.
 */
using System.Text.RegularExpressions;

namespace Game.Tests.Rewards;

public class CodeTests : FreshGame
{
    static int Coins => EconomyManager.Instance.CurrentMoney;

    public CodeTests() => EnterTheZoo();

    static RedeemCode Open() => RedeemCodeManager.Instance.window.Open<RedeemCode>()!;

    /// <summary>Enters a code and presses the button. The answer comes later.</summary>
    static RedeemCode Send(string code)
    {
        var screen = Open();
        screen.redeemCode.Value = code;
        screen.ClaimRedeemCodeReward();
        return screen;
    }

    /// <summary>
    /// The 30 frames suffice only while the publisher answers quickly. Tests that set a longer
    /// answer time have to wait for the result themselves.
    /// </summary>
    static void Enter(string code)
    {
        Send(code);
        Frames(30);
    }

    /// <summary>How long the publisher takes to answer.</summary>
    static float AnswerSeconds { set => PublisherLink.Publisher.Rules.AnswerSeconds = value; }

    const float Quick = 0.05f;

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

    [Theory]
    [InlineData(Key.Enter, 500), InlineData(Key.Escape, 0)]
    public void Enter_sends_the_code_and_no_other_key(Key key, int brings)
    {
        int before = Coins;
        var screen = Open();
        Frames(60);
        screen.redeemCode.Value = "welcome";
        // The key is pressed and released in different frames, so that the game sees it held down
        // in between.
        Input.Feed(key, true);
        Frames(2);
        Input.Feed(key, false);
        Frames(60);
        Assert.Equal(before + brings, Coins);
    }

    [Theory]
    [InlineData("redeemAbout", 0)]
    [InlineData("hintCodeCrew", 1)]
    [InlineData("hintCodeHay", 0)]
    [InlineData("hatWayCode", 3)]
    public void A_code_that_the_game_tells_is_a_good_one(string term, int hats)
    {
        int before = Coins, owned = HatManager.Instance.numberOfUnlockedHats;
        // Takes the first run of five or more capital letters from the text. A text that tells a
        // code must therefore write it in capitals and have no other such run before it.
        Enter(Regex.Match(Texts.Get(term), "[A-Z]{5,}").Value);
        Assert.Equal(hats, HatManager.Instance.numberOfUnlockedHats - owned);
        Assert.True(Coins > before || hats > 0);
        NothingWentWrong();
    }

    /// <summary>The power fails after the gift was saved, but before the publisher was told. So the publisher still considers the code valid.</summary>
    [Fact]
    public void A_code_that_has_given_is_used_up_at_the_next_start()
    {
        int before = Coins;
        Send("welcome");
        // Stops as soon as the coins arrive, which is the moment between the gift and the report
        // to the publisher.
        PlayUntil(() => Coins > before, atMost: 2);
        ComeBack(daysLater: 0, Disk);
        Assert.Equal(before + 500, Coins);
        Enter("welcome");
        Assert.Equal(before + 500, Coins);
    }

    [Fact]
    public void Without_a_network_no_code_is_called_wrong()
    {
        Application.NetworkReachable = false;
        Enter("welcome");
        Assert.True(OstrixDialogUI.HasAnyDialog());
        // The waiting sign must be gone too, or the player could not try again.
        Assert.False(OstrixLoading.IsLoading);
    }

    [Fact]
    public void Two_presses_in_a_moment_send_one_code()
    {
        int before = Coins;
        var screen = Send("lasso");
        Frames(10);
        // Pressed again on the same window. A total of 100 coins shows that the code paid only
        // once.
        screen.ClaimRedeemCodeReward();
        Frames(30);
        Assert.Equal(before + 100, Coins);
    }

    /// <summary>An answer does not tell to which code it belongs.</summary>
    [Fact]
    public void While_one_code_is_looked_up_no_other_can_be_sent()
    {
        AnswerSeconds = 5;
        int before = Coins;
        var screen = Open();
        Frames(30);
        foreach (string code in (string[])["welcome", "wildride"])
        {
            screen.redeemCode.Value = code;
            Tap(MiddleOf(screen.Object.All<Button>().Find(static button => button.Object.Name == "Claim")!.Object));
            Frames(150);
        }
        PlayUntil(() => Coins > before, atMost: 6);
        // Gives a late answer to the second code time to arrive, so that the total of 500 proves
        // it was never sent.
        Frames(600);
        Assert.Equal(before + 500, Coins);
        AnswerSeconds = Quick;
        Enter("wildride");
        // Since the second code was not used up, it can still pay its 1500 coins, which makes 2000
        // together with the first 500.
        Assert.Equal(before + 2000, Coins);
    }

    /// <summary>The waiting sign disappears after half a minute, and the player tries another code.</summary>
    [Fact]
    public void The_answer_about_one_code_is_never_taken_for_one_about_another()
    {
        AnswerSeconds = 60;
        int before = Coins;
        Enter("welcome");
        // The publisher still has the first code in hand when the waiting sign goes. The second
        // code is then entered in the open gap.
        PlayUntil(static () => !OstrixLoading.IsLoading, atMost: 32);
        Enter("wildride");
        PlayUntil(() => Coins > before, atMost: 65);
        // Long enough for another answer to come in. The coins must still be those of the first
        // code alone, and the second code must remain good for its 1500.
        Frames(4000);
        Assert.Equal(before + 500, Coins);
        AnswerSeconds = Quick;
        Enter("wildride");
        Assert.Equal(before + 2000, Coins);
    }

    /// <summary>While the disk is full the game can't tell the publisher that a code was used.</summary>
    [Fact]
    public void What_was_given_is_known_before_the_publisher_knows_it()
    {
        foreach (string code in (string[])["HAY", "STRAW"]) RedeemCodeManager.Instance.Give(code, new() { ["coinx100"] = "1" });
        // Codes are compared without regard to case: HAY is found as hay and STRAW as Straw.
        Assert.True(RedeemCodeManager.Instance.IsGiven("hay") && RedeemCodeManager.Instance.IsGiven("Straw"));
        Frames(10);
        // The local mark is temporary and must have been cleared within ten frames.
        Assert.False(RedeemCodeManager.Instance.IsGiven("hay"));
    }

    [Theory]
    [InlineData("0", 1), InlineData("2", 2)]
    public void A_code_for_goods_of_the_shop_delivers_them(string count, int packs)
    {
        int before = Coins, pack = EconomyManager.Instance.GetSmallSpecialTourValue();
        Assert.True(RedeemCodeManager.Instance.Give("HAY", new() { ["iap_few_coins"] = count }));
        // A count of 0 still delivers one pack, and a count of 2 delivers two. The product
        // iap_straw delivers nothing, so Give returns false for it.
        Assert.Equal(before + packs * pack, Coins);
        Assert.False(RedeemCodeManager.Instance.Give("STRAW", new() { ["iap_straw"] = "1" }));
    }

    [Theory]
    [InlineData("pebble"), InlineData("hat_pebble"), InlineData("animal_pebble"), InlineData("coinx0"), InlineData("code_pimbo"),
        InlineData("hat_crown"), InlineData("animal_zebra0"), InlineData("baby_zebra0"), InlineData("savannah")]
    public void What_brings_nothing_does_not_use_up_its_code(string goods)
    {
        // Makes the player own the animal, the hat and the baby, so that these cases bring nothing
        // new. Other cases name goods that yield nothing in any event.
        ZooManager.Instance.AddAnimalByAnimalId("zebra0");
        foreach (string owned in (string[])["hat_crown", "baby_zebra0"]) RewardInfo.Create(owned, owned, 1)!.Handle("test", false, null);
        Assert.False(RedeemCodeManager.Instance.Give("ODD", new() { [goods] = "3" }));
        // One part that delivers is enough: the same goods together with coins make Give succeed.
        Assert.True(RedeemCodeManager.Instance.Give("EVEN", new() { [goods] = "3", ["coinx1000"] = "3" }));
    }

    /// <summary>The player already has everything that the code brings, so he can still give it to somebody else.</summary>
    [Fact]
    public void A_code_for_what_one_has_stays_good()
    {
        foreach (string hat in (string[])["pimbocap", "pimbocake", "pimbohood"]) HatManager.Instance.UnlockHat(hat);
        Enter("pimbo");
        Assert.Equal(Texts.Get("CDkey_use_already"), Scene.First<UIToast>()?.toast.Value);
        Assert.Null(Scene.First<RewardUI>());
        OstrixPackage.ActivationCodeRewards? answer = null;
        // Asks the publisher directly, without claiming anything. Success means that the attempt
        // above did not use up the code.
        RedeemCodeManager.Instance.Ask("pimbo", told => answer = told);
        PlayUntil(() => answer is not null, atMost: 3);
        Assert.Equal(OstrixPackage.ActivationCodeRewards.ResponseCode.Success, answer!.Code);
    }
}
