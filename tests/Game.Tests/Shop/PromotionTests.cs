/*
 * Follows a recommended product from the store's rules to the window that sells it. Recommend sets
 * what the local publisher recommends, GetPromotionProduct asks for it, and the window appears
 * only once the first week has passed and nothing else claims the player's attention. The tests
 * therefore move the clock by seven days and then play frames until View is found. ShowView skips
 * that wait and opens a product directly.
 */
using Game.Tests.Road;
using Publisher;

namespace Game.Tests.Shop;

public class PromotionTests : RoadGame
{
    static EconomyManager Economy => EconomyManager.Instance;
    static LocalPublisher Publisher => PublisherLink.Publisher;
    static PromotionIAPManager Promotions => PromotionIAPManager.Instance;
    /// <summary>
    /// Looked up anew at each use, and null while no offer is open, so tests can wait both for its
    /// coming and for its going.
    /// </summary>
    static PackWindow? View => Scene.First<PackWindow>();

    public PromotionTests()
    {
        OpenTheZoo();
        KnowBadges();
    }

    /// <summary>
    /// Day 1 leaves the publisher's own rule out of the way, so that any waiting seen in these
    /// tests comes from the game.
    /// </summary>
    static void Recommend(params string[] products) => (Publisher.Rules.Promotions, Publisher.Rules.PromotionsFromDay) = (products, 1);

    [Fact]
    public void What_the_store_recommends_is_bought_in_the_zoo()
    {
        // The lamb is owned before it is recommended, so the offer must pass over it and show the
        // coins, which stand second in the list.
        Economy.PurchaseLuckyLamb(false);
        Recommend("iap_lucky_lamb", "iap_pile_coins");
        int before = Economy.CurrentMoney, coins = Economy.GetMedSpecialTourValue();
        // Nothing is recommended during the first week.
        Promotions.GetPromotionProduct();
        Frames(600);
        Assert.Null(View);
        Pass(TimeSpan.FromDays(7));
        PlayUntil(static () => View is not null, atMost: 8);
        Frames(40);
        Assert.Equal($"x{coins:n0}", View!.Object.Find("Panel/Story/Goods/Piece/Amount")!.Get<Text>()!.Value);

        Tap(MiddleOf(View.Object.Find("Panel/Price/Buy")!));
        Assert.IsType<PurchaseWindow>(Publisher.Windows.Top).Pay();
        // Both must happen: the coins arrive and the offer closes by itself.
        PlayUntil(() => Economy.CurrentMoney == before + coins && View is null, atMost: 3);

        // Only one product is recommended in a month.
        Promotions.GetPromotionProduct();
        Frames(60);
        Assert.Null(View);
    }

    [Fact]
    public void A_sale_waits_until_the_player_has_looked_at_his_present()
    {
        Recommend("iap_pile_coins");
        Promotions.GetPromotionProduct();
        Pass(TimeSpan.FromDays(7));
        RewardManager.Instance.HandleRewards("test", [RewardInfo.Create(RewardType.Coin, "coinx500", 1)!], null);
        PlayUntil(static () => Scene.First<RewardUI>() is not null, atMost: 3);
        // The present stays open far longer than an offer would need to appear, so an empty View
        // here means that the offer is being held back.
        Frames(900);
        Assert.Null(View);
        Scene.First<RewardUI>()!.ButtonClose();
        PlayUntil(static () => View is not null, atMost: 8);
    }

    /// <summary>Whoever comes back after a long time is told first what has ended. Between such words the offer took the calendar's turn.</summary>
    [Fact]
    public void A_sale_waits_until_everything_else_has_greeted_the_player()
    {
        Recommend("iap_pile_coins");
        Pass(TimeSpan.FromDays(7));
        bool greeted = false;
        // The greeting is queued before the offer can come, and it sets its flag only after twelve
        // seconds. An offer that slipped in during the wait would find the flag still false.
        UIPopupManager.Instance.EnqueuePopupExecuteQueue(Greet(), isOwed: true);
        UIPopupManager.Instance.ContinuePopupExecute();
        PlayUntil(static () => View is not null, atMost: 30);
        Assert.True(greeted);

        Steps Greet()
        {
            yield return Waits.Seconds(12);
            greeted = true;
        }
    }

    /// <summary>The store is asked while he is still in the zoo, but answers when he sits in the cannon.</summary>
    [Fact]
    public void Nothing_is_offered_to_whoever_has_set_out()
    {
        Recommend("iap_pile_coins");
        Publisher.Rules.AnswerSeconds = 1.5;
        Pass(TimeSpan.FromDays(7));
        Promotions.GetPromotionProduct();
        Frames(30);
        Touch("Zoo/bar_bot/PlayPlace/Play");
        // Every single frame is checked, so that a window which opens and closes again at once is
        // noticed too.
        for (int frame = 0; frame < 300; frame++)
        {
            Frames(1);
            Assert.Null(View);
        }
        // Proves that the ride really began. Otherwise the missing window would say nothing.
        Assert.Equal(GameState.Game, State.gameState);
    }

    [Fact]
    public void What_is_recommended_costs_what_it_costs_in_the_shop()
    {
        // The package ties a discount to the plain id iap_cash_cow, which is also the id that is
        // recommended below.
        LiveOpsManager.Instance.permanentCtrl.UpdateLiveOpsData(new()
        {
            id = "half", event_type = "permanent", start_time = "2025-12-31 00:00", end_time = "2026-01-03 00:00",
            package_list = [new() { item_series_id = "iap_cash_cow_half", client_iap_id = "iap_cash_cow", gift_type = "Discount", discount = "50" }],
        });
        Recommend("iap_cash_cow");
        Pass(TimeSpan.FromDays(7));
        Promotions.GetPromotionProduct();
        PlayUntil(static () => View is not null, atMost: 8);
        Frames(40);
        Tap(MiddleOf(View!.Object.Find("Panel/Price/Buy")!));
        Assert.IsType<PurchaseWindow>(Publisher.Windows.Top).Pay();
        PlayUntil(() => ZooManager.Instance.HasAnimalById("buffalo6"), atMost: 3);
        // The price is taken from the store's order, not from a label, so it is what was really
        // charged. Assert.Single also rules out a second order.
        Assert.Equal((2.49, false), (Assert.Single(Publisher.Store.Orders).Price, PaymentManager.Instance.InPlayingPurchase));
    }

    /// <summary>What the player owns is shown without a price, and a product without a description is not shown.</summary>
    [Theory]
    [InlineData("iap_cash_cow", true, false), InlineData("iap_cash_cow", false, true), InlineData("iap_few_diamond", false, null)]
    public void Nothing_is_sold_twice(string product, bool isOwned, bool? isForSale)
    {
        if (isOwned) Economy.PurchaseCashCow(false);
        Promotions.ShowView(product);
        Assert.Equal(isForSale, View?.Object.Find("Panel/Price")!.On);
    }

    /// <summary>
    /// Several texts are parted by | and each gets a line with a plus, while a single text stands
    /// alone. A kind that has no words gives an empty text. A missing kind, or a number in its
    /// place, gives null.
    /// </summary>
    [Theory]
    [InlineData("a,iap_few_coins,epicCowText|epicLambText,EpicBundle", "+ Visitors pay twice as much, for ever.\n+ Rare animals show up more often.")]
    [InlineData("a,iap_few_coins,epicCowText,Text", "Visitors pay twice as much, for ever."), InlineData("a,iap_few_coins,epicCowText,Coin", "")]
    [InlineData("a,iap_few_coins,epicCowText", null), InlineData("a,iap_few_coins,epicCowText,1", null)]
    public void A_row_says_what_one_gets(string row, string? words) => Assert.Equal(words, Content.Row<PromotionIAPModel>(row)?.describe);
}
