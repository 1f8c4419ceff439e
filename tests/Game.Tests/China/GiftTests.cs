/*
 * Checks the gift packs of the game for China, from the row of text that describes a pack to the
 * goods that reach the player. The first two tests work on GiftModel alone, without entering the
 * game. The others call Enter first, buy through the inherited Buy helper, and compare coins,
 * revives and unlock points with values read before the purchase. CloseAll stands between a
 * purchase and the steps that follow it, so that windows opened by one do not stay for the next.
 */
namespace Game.Tests.China;

public class GiftTests : ChinaGame
{
    static GiftManager Gifts => GiftManager.Instance;

    [Fact]
    public void A_row_of_eighteen_fields_is_no_gift_and_one_of_nineteen_is()
    {
        // This row has eighteen fields, counting the empty ones. The comma added below opens an
        // empty nineteenth, which is enough for a gift, while an empty id in the first field makes
        // a full row null again.
        const string row = "iap_gifts_1,Normal,a,b,True,0,False,0,False,1,,,,999,,,3,0";
        Assert.Null(GiftModel.Create(row));
        Assert.Equal("iap_gifts_1", GiftModel.Create(row + ",")?.GiftId);
        Assert.Null(GiftModel.Create(",Normal,a,b,True,0,False,0,False,1,,,,999,,,3,0,"));
    }

    [Fact]
    public void A_small_pack_costs_a_yuan_at_least()
    {
        PublisherLink.Channel = "XIAOMI";
        Scene.Add(new GameObject("shop").And<PaymentManager>());
        var gift = GiftModel.Create("iap_gifts_1,Normal,a,b,True,0,False,0,False,1,,,,999,,,3,0,")!;
        // The price is changed on the product after the gift was made, and the same gift object
        // then answers differently. IsForSale therefore has to look up the current price and not
        // keep one from its creation.
        PaymentManager.Instance.GetProductData("iap_gifts_1")!.price = 0.99f;
        Assert.False(gift.IsForSale);
        PaymentManager.Instance.GetProductData("iap_gifts_1")!.price = 1;
        Assert.True(gift.IsForSale);
    }

    [Fact]
    public void Packs_bring_what_they_promise()
    {
        Enter();
        Assert.Equal((6, "6元"),
            ((int)PaymentManager.Instance.GetProductData("iap_gifts_1")!.price, PaymentManager.Instance.GetProductData("iap_gifts_1")!.displayPrice));
        // Both rows hold 999 in the fourteenth field, yet Normal gives 1298 and Liberty gives 999.
        // The seventeenth field is 0 here instead of 3, and Single throws unless the row yields
        // exactly one kind of goods.
        foreach (var (kind, count) in ((string, int)[])[("Normal", 1298), ("Liberty", 999)])
            Assert.Equal(count, GiftModel.Create($"iap_gifts_1,{kind},a,b,True,0,False,0,False,1,,,,999,,,0,0,")!.Goods.Single().RewardCount);
        int coins = Coins;
        Buy("iap_gifts_1");
        Assert.Equal((coins + 1950, 3), (Coins, AdToIAP_Revive.Instance.ReviveResidualCount.Value));
        Assert.True(Gifts.IsGiftPurchasedById("iap_gifts_1_sale"));
        // A report is cut at its first space to get its name, so one without a space would throw
        // here. Superset lets other reports be present as well.
        Assert.Superset(new HashSet<string> { "iap_gifts_1_Click", "iap_gifts_1_Success", "iap_gifts_1" },
            Reported().Select(static report => report[..report.IndexOf(' ')]).ToHashSet());
        CloseAll();

        Buy("iap_gifts_2");
        // The 13 revives are the 3 of the first pack plus 10 of this one. Unlike the first pack,
        // this one does not count as purchased afterwards.
        Assert.Equal((13, false), (AdToIAP_Revive.Instance.ReviveResidualCount.Value, Gifts.IsGiftPurchasedById("iap_gifts_2")));
        NothingWentWrong();
    }

    /// <summary>He reads it before he pays.</summary>
    [Fact]
    public void Whoever_has_the_whole_airship_gets_coins_in_place_of_another_level()
    {
        Enter();
        // Giving as many unlock points as the airship has levels leaves no level that a pack could
        // still add.
        UnlockAreaManager.Instance.AddUnlockPoint(ZooAirshipUpgradeManager.Instance.GetRegularAirshipMaxLevel());
        int coins = Coins, points = UnlockAreaManager.Instance.GetUnlockPointNum();
        // The goods are read before the payment, and the same amount must arrive after it. The
        // unlock points must stay as they were, which shows that no level was handed out beside
        // the coins.
        var promised = PurchaseRoutes.GoodsOf("iap_gifts_3");
        Assert.All(promised, static goods => Assert.Equal(RewardType.Coin, goods.Type));
        int worth = promised.Sum(static goods => goods.RewardCount);
        Buy("iap_gifts_3");
        Assert.Equal((coins + worth, points), (Coins, UnlockAreaManager.Instance.GetUnlockPointNum()));
        Assert.True(worth > 11_000);
    }

    [Fact]
    public void The_week_brings_a_part_on_each_of_six_days_and_none_on_the_eighth()
    {
        Enter();
        int coins = Coins;
        Buy("iap_gifts_5");
        // The day of purchase brings 999 coins at once and nothing to take. It counts as the first
        // day of the test's name, so day 7 of the loop is the eighth.
        Assert.Equal((coins + 999, false), (Coins, Gifts.CanTakeToday));
        CloseAll();
        for (int day = 1; day <= 7; day++)
        {
            Loop.Frame(86_400);
            Frames(3);
            Assert.Equal(day <= 6, Gifts.CanTakeToday);
            coins = Coins;
            int revives = AdToIAP_Revive.Instance.ReviveResidualCount.Value;
            // The second call has to add nothing: days 1 to 6 bring 3000 coins and 5 revives
            // however often the player asks, and day 7 brings neither.
            Gifts.TakeToday();
            Gifts.TakeToday();
            Assert.Equal(day <= 6 ? (3000, 5) : (0, 0), (Coins - coins, AdToIAP_Revive.Instance.ReviveResidualCount.Value - revives));
            CloseAll();
        }
        Assert.False(Gifts.isWithInRewardTime());
    }

    /// <summary>Children may play on three days of a week only, and adults go on holidays.</summary>
    [Fact]
    public void Gifts_of_days_on_which_nobody_came_wait()
    {
        Enter();
        Buy("iap_gifts_5");
        CloseAll();
        // One frame of twenty days passes over all six parts. They add up to 6 × 3000 = 18,000
        // coins and 6 × 5 = 30 revives, which the first TakeToday hands out together, and this
        // ends the reward time.
        Loop.Frame(20 * 86_400);
        CloseAll();
        int coins = Coins;
        Gifts.ShowWeek();
        Assert.Contains(Scene.First<PackWindow>()!.Object.All<Text>(), static text => text.Value.Contains("18,000"));
        Gifts.TakeToday();
        Gifts.TakeToday();
        Assert.Equal((coins + 18_000, 30, false), (Coins, AdToIAP_Revive.Instance.ReviveResidualCount.Value, Gifts.isWithInRewardTime()));
    }

    /// <summary>The last digit of an id tells how rare the animal is.</summary>
    [Fact]
    public void The_friend_of_the_trader_pays_nothing_for_common_animals()
    {
        Enter();
        var trader = TraderManagerChina.Instance;
        Assert.False(trader.IsFreeBuyAnimalWithPurchaseId("iap_animal_zebra1"));
        Buy("iap_gifts_6");
        // With this pack the last digits 0 and 4 are free, and 5 and 9 are not. An animal id
        // without a digit at its end is free too, but an id that is no animal stays paid. The next
        // pack adds the digit 5.
        Assert.Equal([true, true, false, false, true, false], Array.ConvertAll(
            ["iap_animal_zebra0", "iap_animal_zebra4", "iap_animal_zebra5", "iap_animal_zebra9", "iap_animal_zebracorn", "iap_few_coins"],
            trader.IsFreeBuyAnimalWithPurchaseId));
        CloseAll();
        Buy("iap_gifts_7");
        Assert.True(trader.IsFreeBuyAnimalWithPurchaseId("iap_animal_zebra5"));
    }

    /// <summary>His best friend pays for no animal any more, and one store has no trader.</summary>
    [Theory, InlineData("XIAOMI", "iap_gifts_6 iap_gifts_7"), InlineData("CMMM", "")]
    public void Free_animals_are_sold_only_to_whom_the_trader_can_bring_some(string store, string sold)
    {
        Enter(store);
        Assert.Equal(sold.Split(' ', StringSplitOptions.RemoveEmptyEntries), OfTheTrader());
        TraderManagerChina.Instance.OpenFreeGetAllAnimal = true;
        Assert.Empty(OfTheTrader());
        Assert.True(PurchaseRoutes.IsOwned("iap_gifts_6"));

        TraderManagerChina.Instance.OpenFreeGetAllAnimal = false;
        // ToArray takes a copy of the wares, so the loop does not depend on a list that may change
        // as animals are added. Once the player has them all, the packs disappear although the
        // flag is off again.
        foreach (var animal in TraderManager.Instance.Wares.ToArray())
            if (!ZooManager.Instance.HasAnimal(animal)) ZooManager.Instance.AddDatabaseAnimal(animal.id);
        Assert.Empty(OfTheTrader());

        // Asks for the show list at each call, so every assertion sees the state that the lines
        // before it have set.
        static IEnumerable<string> OfTheTrader() =>
            Gifts.GetShowList().Where(static gift => gift.BringsFree("all_normal") || gift.BringsFree("all_animal")).Select(static gift => gift.GiftId);
    }
}
