using Game.Tests.Offers;
using Publisher;

namespace Game.Tests.Shop;

/// <summary>A purchase brings what its page and the store's counter promise.</summary>
public sealed class CounterTests : DaysGame
{
    /// <summary>The only product that is never offered to players.</summary>
    const string ForDevelopers = "iap_remove_all_ads";

    /// <summary>Everything that the store sells, with two of the trader's many animals.</summary>
    static IEnumerable<string> Products =>
        ProductData.Ids.Where(static id => id != ForDevelopers && (!PaymentUtils.IsAnimal(id) || id is "iap_animal_zebra1" or "iap_animal_tiger4"));

    /// <summary>Some products are only sold in the edition for China.</summary>
    static bool IsSoldHere(string product) => PurchaseRoutes.All.Any(route => route.Claims(product)) || SpecialOfferManager.Instance.IsOfferPack(product);

    /// <summary>Everything is bought twice, the second time by a player who already has it.</summary>
    [Theory, InlineData("zoo"), InlineData("late")]
    public void The_purse_receives_what_was_promised(string start)
    {
        Come(FirstDay, start);
        SpecialSaleController.Instance.OnStart();
        Publisher.Parameters.Change(OnlineParameConstants.CUSTOM_PACKAGE_DATA, OwnPackTests.Record);
        CustomPackageManager.Instance.OnCreate();
        for (int time = 0; time < 2; time++)
            foreach (string product in Products.Where(IsSoldHere))
            {
                if (PurchaseRoutes.Claiming(product).Any(route => route.IsOwned?.Invoke(product) == true)) continue;
                // Visitors who came for a film must not change what a pack holds.
                if (time == 0) ZooAirshipManager.Instance.currentPunterCount.Value *= 2;
                var goods = PurchaseRoutes.GoodsOf(product);
                var (before, promised) = (CountedGoods.Now, CountedGoods.With(goods));
                Assert.True(PaymentManager.Instance.PurchaseSuccess(product, OfferPackType.None, "Purchase", $"{product}-{time}"), product);
                int[] received = [.. CountedGoods.Now.Zip(before, static (now, then) => now - then)];
                if (goods.Count > 0)
                    Assert.True(promised.SequenceEqual(received),
                        $"{product}, bought {time + 1} times: promised {string.Join(' ', promised)}, received {string.Join(' ', received)}");
            }
    }

    /// <summary>The new animals raise the worth of a gift of coins, but only after this gift has been paid.</summary>
    [Fact]
    public void The_stage_tells_as_many_coins_as_were_given()
    {
        Come(FirstDay);
        int before = EconomyManager.Instance.CurrentMoney;
        RewardManager.Instance.HandleRewards("test", RewardManager.Instance.GetRewards([.. Enumerable.Repeat("random_animal", 8), "rewardcoinx40"]), null);
        string given = $"x{EconomyManager.Instance.CurrentMoney - before:n0}";
        Assert.Contains(given, Scene.First<RewardUI>()!.Object.All<RewardItemUI>().Select(static present => present.desc!.Value));
    }

    [Theory, InlineData("ar"), InlineData("ja"), InlineData("ru"), InlineData("ko"), InlineData("zh-CN"), InlineData("zh-TW")]
    public void The_counter_speaks_the_language_of_the_player(string language)
    {
        Come(FirstDay);
        SpecialSaleController.Instance.OnStart();
        Texts.Language = language;
        foreach (string product in Products.Where(static id => !PaymentUtils.IsGift(id)))
        {
            var ware = ShopDetails.Of(product);
            Assert.True(ware.Title != "", product);
            Assert.False($"{ware.Title} {ware.Words}".Any(char.IsAsciiLetter), $"{product}: {ware.Title}, {ware.Words}");
        }
    }
}
