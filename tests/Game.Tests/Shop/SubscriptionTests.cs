/*
 * Checks what bought cards add to the zoo: a purchase or an unlock goes in, and SubscribeManager
 * answers with the sum for one kind of addition. The constructor runs before each test, so both
 * begin at home in the zoo.
 */
namespace Game.Tests.Shop;

public sealed class SubscriptionTests : FreshGame
{
    static SubscribeManager Cards => SubscribeManager.Instance;

    public SubscriptionTests() => EnterTheZoo();

    [Fact]
    public void A_card_opens_the_second_nest_for_a_week()
    {
        Assert.False(Cards.IsSupportAddValueByType(SubscribePlusType.AddBreedingItem));
        RedeemCodeManager.Instance.Give("test", new() { ["iap_subscribe_weeklycard"] = "1" });
        Assert.True(Cards.IsSupportAddValueByType(SubscribePlusType.AddBreedingItem));
        ComeBack(daysLater: 6);
        Assert.True(Cards.HasActiveSubscribe());
        Assert.True(Cards.IsSupportAddValueByType(SubscribePlusType.AddBreedingItem));
        // Six days and 1.1 more make 7.1, just past the week. The end need not show at once, so
        // the game plays on until it does.
        Pass(TimeSpan.FromDays(1.1));
        PlayUntil(static () => !Cards.IsSupportAddValueByType(SubscribePlusType.AddBreedingItem), atMost: 40);
        NothingWentWrong();
    }

    [Fact]
    public void While_cards_are_sold_what_they_add_comes_together()
    {
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.SUBSCRIBE_DATA, """{"subscribe": {"open": "on"}}""");
        foreach (string id in (string[])["iap_subscribe_weeklycard", "iap_subscribe_unicorn"]) Cards.UnlockSubscribeById(id);
        // Compared as one tuple, so a failure shows all three sums. A kind to which neither card
        // adds gives 0.
        Assert.Equal((2, -20, 0), (Cards.GetSubscribeAddValueByType(SubscribePlusType.AddBreedingItem),
            Cards.GetSubscribeAddValueByType(SubscribePlusType.UpgradeMapCost), Cards.GetSubscribeAddValueByType(SubscribePlusType.TicketCostRadio)));
    }
}
