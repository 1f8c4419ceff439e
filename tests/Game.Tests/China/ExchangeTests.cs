/*
 * Hands RedeemCodeManager.Give lists of ids and counts, as a gift code would, and compares what
 * the player owns before and after. Give answers true when at least one of the goods brought
 * something; otherwise it answers false and the code stays unused. The helper Give insists on
 * true, so refusals are tested on the manager itself. One test goes through the window where the
 * player types a code.
 */
namespace Game.Tests.China;

/// <summary>Gift codes of the edition for China have their own names for goods.</summary>
public class ExchangeTests : ChinaGame
{
    /// <summary>
    /// An id that is named twice keeps its last count. The same code serves for all calls, which
    /// works because the manager's Give doesn't refuse a code that was given before.
    /// </summary>
    static void Give(params ReadOnlySpan<(string Id, string Count)> goods)
    {
        var all = new Dictionary<string, string>();
        foreach (var (id, count) in goods) all[id] = count;
        Assert.True(RedeemCodeManager.Instance.Give("CODE", all));
    }


    [Theory, InlineData(false), InlineData(true)]
    public void A_code_brings_coins_and_an_animal_and_says_so_once(bool hasTheAnimal)
    {
        Open("XIAOMI", "zoo");
        int before = Coins;
        if (hasTheAnimal) ZooManager.Instance.AddAnimalByAnimalId("zebra4");
        else Assert.False(ZooManager.Instance.HasAnimalById("zebra4"));
        RedeemCodeManager.Instance.window.Open();
        var window = Scene.First<RedeemCode>()!;
        window.redeemCode.Value = "welcome";
        window.ClaimRedeemCodeReward();
        Frames(60);
        Assert.Equal((before + 500, true), (Coins, ZooManager.Instance.HasAnimalById("zebra4")));
        var told = Window<Publisher.AlertWindow>();
        // An animal that the player already has is left out of the message, which then names only
        // the coins.
        string animal = hasTheAnimal ? "" : $"\n{AnimalManager.Instance.GetAnimalVariant("zebra4")!.Name}";
        Assert.Equal(("已成功兑换 : welcome", $"金币x500{animal}"), (told.Title, told.Message));
        Window<Publisher.AlertWindow>().Press(0);
        Frames(5);
        // A second message would be on top now, so this proves that the player is told once.
        Assert.Null(Publisher.Windows.Top);
        NothingWentWrong();
    }

    [Fact]
    public void The_first_word_that_an_id_contains_tells_what_it_is()
    {
        Open("XIAOMI", "late");
        int coins = Coins;
        // This id contains "coin", yet it must pay nothing and leave exactly one error in the log.
        Assert.False(RedeemCodeManager.Instance.Give("CODE", new() { ["coin_baseIn_openBuiness"] = "100" }));
        Assert.Equal((coins, 1), (Coins, Log.Errors));

        var (energy, badges, tours) = (EnergyManager.Instance.Energy, BadgeManager.Instance.Badges, ZooAirshipManager.Instance.IAPTourOneCount.Value);
        // The last count is zero: its tour must stay at 0 without keeping back the other goods of
        // the code.
        Give(("energy", "5000"), ("badge", "7"), ("iap_few_coins", "2"), ("iap_pile_coins", "0"));
        Assert.Equal((energy + 5000, badges + 7, tours + 2, 0),
            (EnergyManager.Instance.Energy, BadgeManager.Instance.Badges,
                ZooAirshipManager.Instance.IAPTourOneCount.Value, ZooAirshipManager.Instance.IAPTourTwoCount.Value));

        var events = SpecialEventManager.Instance;
        var festival = events.Festival!;
        int tokens = festival.tokensCollected.Value;
        Give(("special_event_token", "100"));
        Assert.Equal(tokens + 100, festival.tokensCollected.Value);
        // The stars of a pass are no tokens, so without a festival the player gets coins.
        events.events.Remove(festival);
        coins = Coins;
        Give(("special_event_token", "100"));
        Assert.True(Coins > coins);

        Give(("remove_ad_dog", "1"));
        // The dog's product must not bring the cat along.
        Assert.Equal((true, false), (ZooManager.Instance.HasAnimalById("dog"), ZooManager.Instance.HasAnimalById("cat")));

        // The id of a hat can contain words that also name other things.
        int hat = HatManager.Instance.GetHatIndexByName("bamboohat");
        Assert.False(HatManager.Instance.IsHatUnlocked(hat));
        Give(("bamboohat", "1"), ("baby_zebra0", "1"));
        Assert.True(HatManager.Instance.IsHatUnlocked(hat) && AnimalManager.Instance.GetAnimalVariant("zebra0")!.hasBeenBred.Value);
    }

    [Theory]
    [InlineData("coin", "0"), InlineData("kt_animal_zebra4", "1"), InlineData("Animal_china_pebble", "1"),
        InlineData("iap_pebble", "1"), InlineData("iap_subscribe_weeklycard", "1"), InlineData("bamboohat", "1")]
    [InlineData("baby_zebra4", "1"), InlineData("kt_lasso_lasso1003", "1"),
        InlineData("badge", "0"), InlineData("energy", "many"), InlineData("Decorationpebble", "1")]
    public void What_brings_nothing_does_not_use_up_its_code(string id, string count)
    {
        Open("XIAOMI", "late");
        // Gives these goods once, so that the cases naming them fail because the player already
        // has them. The remaining cases fail through a zero count, a count that is no number, or
        // an id that brings nothing.
        Give(("kt_animal_zebra4", "1"), ("bamboohat", "1"), ("baby_zebra4", "1"), ("kt_lasso_lasso1003", "1"), ("coin", "1"));
        Frames(10);
        Assert.False(RedeemCodeManager.Instance.Give("ODD", new() { [id] = count }));
        // The code isn't marked as given, so the player can still use it later.
        Assert.False(RedeemCodeManager.Instance.IsGiven("ODD"));
        // The same id beside one coin must not spoil the code, since something was brought.
        Give((id, count), ("coin", "1"));
    }

    /// <summary>The player may use the code during a ride, when there are no gates to open.</summary>
    [Fact]
    public void Visitors_that_were_paid_for_come_when_the_gates_open_next()
    {
        Open("XIAOMI", "late");
        GoIn();
        Give(("iap_open_door", "1"));
        // With no gates to open, the doubling is kept as a chance and waits for the next cruise.
        Assert.True(AdToIAP_Ticket.Instance.IsHasDouble);
        ZooManager.Instance.StartCruise(true);
        PlayUntil(static () => ZooAirshipManager.Instance.GetAirship() is { IsWaitingForGates: true }, atMost: 120);
        // The chance is already held here, but this number doesn't include it yet; hence the
        // factor of two below.
        int usual = ZooManager.Instance.GetPassengerCount();
        Frames(120);
        ZooAirshipManager.Instance.GetAirship()!.CruiseSequence_Finish();
        // The chance is used up when the gates open, so its end tells when the visitors can be
        // counted.
        PlayUntil(static () => !AdToIAP_Ticket.Instance.IsHasDouble, atMost: 20);
        Assert.Equal(2 * usual, ZooAirshipManager.Instance.currentPunterCount.Value);
    }
}
