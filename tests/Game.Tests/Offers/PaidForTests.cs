/*
 * Buys every listed product and the packs of OwnPackTests while the store is too slow to deliver,
 * leaves the game, and comes back 70 days later. The orders outlive the game in the publisher's
 * store, and their Delivered mark shows which goods have arrived. A third start then proves that
 * nothing is handed out twice.
 */
using Publisher;

namespace Game.Tests.Offers;

/// <summary>Everything that is sold in offers.</summary>
public sealed class PaidForTests : DaysGame
{
    static readonly string[] products =
    [
        "iap_boost_smallpack", "iap_boost_mediumpack", "iap_expansion_pack1", "iap_expansion_pack2",
        "iap_sale_newuser_gift1", "iap_sale_newuser_gift2", "iap_sale_newuser_gift3",
        "iap_sale_newuser_gift7", "iap_newbie_offer", "iap_growthfund", "iap_sale_pile_coins", "iap_sale_level", "iap_sale_rarities",
        "iap_sale_feast", "iap_epic_bundle_sale", "iap_sale_newuser_new", "iap_sale_newuser_gift8",
        "iap_newbie_offer_once", "iap_sale_olympus", "iap_sale_greatwall", "iap_unlock_area_greatwall_discount",
        "iap_cat_noads", "iap_dog_noads_sale",
    ];

    /// <summary>The game ends between payment and goods, and is started again after all offers have ended.</summary>
    [Fact]
    public void What_was_paid_for_arrives_once_whenever_the_game_ends()
    {
        Come(FirstDay);
        // A million seconds is more than eleven days, so no answer arrives before the game is
        // left.
        Publisher.Rules.AnswerSeconds = 1_000_000;
        foreach (string product in products)
        {
            PaymentManager.Instance.Purchase(product, OfferPackType.None);
            Assert.IsType<PurchaseWindow>(Publisher.Windows.Top).Pay();
        }
        Publisher.Parameters.Change(OnlineParameConstants.CUSTOM_PACKAGE_DATA, OwnPackTests.Record);
        CustomPackageManager.Instance.OnCreate();
        foreach (var pack in CustomPackageManager.Instance.OnSale.ToList())
        {
            // A pack can be paid only when its places are filled, so the first choice of each
            // place is taken.
            CustomPackageManager.Instance.GetItemData(pack.productId)!.items = [.. pack.availableRewards.Select(static slot => slot[0])];
            CustomPackageManager.Instance.Buy(pack, Scene.Add(new GameObject("price")).Add<ShopRefresh>(price => price.purchaseId = pack.productId));
            Assert.IsType<PurchaseWindow>(Publisher.Windows.Top).Pay();
        }
        Leave();

        Come(FirstDay.AddDays(70));
        // These tests start without the first screen, so the shop has asked for products before anybody could receive the answer.
        PaymentManager.Instance.RequestProductsData();
        // Windows that open on the way are closed one by one, so that they do not hold up the
        // deliveries. After 2000 rounds the loop gives up, and the check below names the products
        // that are missing.
        for (int i = 0; i < 2000 && Publisher.Store.Orders.Any(static order => order.Delivered is null); i++)
        {
            Frames(5);
            CloseOne();
        }
        NothingWentWrong();
        Assert.Equal([], Publisher.Store.Orders.Where(static order => order.Delivered is null).Select(static order => order.ProductId));
        Assert.All((string[])["llama8", "moose8", "kangaroo8", "penguin8", "brontosaurusSpring26", "cat", "dog"],
            static animal => Assert.True(ZooManager.Instance.HasAnimalById(animal), animal));
        Assert.Equal((15, true), (new CloudCurrencyInt("BoostEvent_buffCountboostStart").Value, GrowthFundManager.Instance.IsPurchased));
        NothingWentWrong();
        var owned = Owned();
        Leave();

        // The same day is used again, so that no new day can add anything to what the player owns.
        Come(FirstDay.AddDays(70));
        Frames(300);
        Assert.Equal(owned, Owned());
    }

    /// <summary>
    /// Goods that were delivered a second time would raise one of these four totals.
    /// </summary>
    static (int, int, int, int) Owned() =>
        (EvolutionManager.Instance.Diamond, BadgeManager.Instance.Badges,
            ZooManager.Instance.AnimalCountTotal_AlreadyGet(), UnlockAreaManager.Instance.GetUnlockPointNum());
}
