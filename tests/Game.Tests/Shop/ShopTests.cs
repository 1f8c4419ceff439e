using Game.Tests.Road;
using Publisher;

namespace Game.Tests.Shop;

public class ShopTests : RoadGame
{
    const string Card = "Shop/Panel/Pages/Sheets/Coins/Goods/Viewport/Content/iap_pile_coins";

    static EconomyManager Economy => EconomyManager.Instance;
    static LocalPublisher Publisher => PublisherLink.Publisher;

    public ShopTests() => OpenTheZoo();

    [Fact]
    public void A_pack_of_coins_is_bought_at_its_price_and_brings_guests()
    {
        int before = Economy.CurrentMoney, coins = Economy.GetMedSpecialTourValue();
        Hud.ShowShopAtPage(ShopUI.PageTarget.Coins, ignoreSales: true);
        Frames(40);
        Assert.Equal(("$3.99", $"+{coins:n0}"), (Words(Card + "/Price/Buy/Face/Label"), Words(Card + "/Amount")));

        TapButton(Card + "/Price/Buy");
        Assert.IsType<PurchaseWindow>(Publisher.Windows.Top).Pay();
        PlayUntil(() => Economy.CurrentMoney == before + coins, atMost: 2);
        PlayUntil(static () => Publisher.Store.Orders[0].Delivered is not null, atMost: 2);
        Assert.Equal((1, false), (ZooAirshipManager.Instance.IAPTourTwoCount.Value, Hud.shopUI!.Object.On));
    }

    [Fact]
    public void An_order_from_before_the_last_start_is_delivered_once_and_told()
    {
        int before = Economy.CurrentMoney, coins = Economy.GetSmallSpecialTourValue();
        for (int start = 0; start < 2; start++) PaymentManager.Instance.PurchaseCallback("iap_few_coins", OstrixPackage.PayEvent.Success, "test-1");
        PlayUntil(OstrixDialogUI.HasAnyDialog, atMost: 5);
        Frames(60);
        Assert.Equal(before + coins, Economy.CurrentMoney);
    }

    [Fact]
    public void Two_purchases_at_once_reach_their_own_rules()
    {
        int before = Economy.CurrentMoney;
        PaymentManager.Instance.Purchase("iap_few_diamond", OfferPackType.None);
        PaymentManager.Instance.Purchase("iap_few_coins", OfferPackType.None);
        for (int i = 0; i < 2; i++)
        {
            Frames(2);
            Assert.IsType<PurchaseWindow>(Publisher.Windows.Top).Pay();
        }
        PlayUntil(() => Economy.CurrentMoney > before && EvolutionManager.Instance.Diamond == 150, atMost: 3);
        Assert.False(PaymentManager.Instance.InPlayingPurchase);
    }

    [Fact]
    public void A_film_that_is_closed_early_gives_nothing_and_the_game_goes_on()
    {
        OfferVideos();
        int gifts = 0;
        AdManager.Instance.GiveForVideo("test", () => gifts++);
        Frames(5);
        Assert.Equal(0, Time.Scale);
        Assert.IsType<VideoWindow>(Publisher.Windows.Top).Skip();
        PlayUntil(OstrixDialogUI.HasAnyDialog, atMost: 2);
        Frames(5);
        Assert.Equal((1f, 0), (Time.Scale, gifts));

        OfferVideos();
        AdManager.Instance.GiveForVideo("test", () => gifts++);
        PlayUntil(() => gifts == 1, atMost: 10);
    }

    [Fact]
    public void Helpers_that_are_owned_go_behind_the_others()
    {
        Publisher.Parameters.Change(OnlineParameConstants.SHOP_EPIC_ANIMAL_ORDER_DATA, """{"iap_lucky_lamb": 1, "iap_cash_cow": 5, "iap_goldfish": "7"}""");
        Economy.PurchaseLuckyLamb(false);
        Hud.ShowShop();
        var names = Hud.shopUI!.ContentOf(ShopUI.PageTarget.Animals)!.All<ShopPanelItemUI>(hidden: true).Select(static card => card.Object.Name).ToList();
        Assert.Equal("iap_lucky_lamb", names[^1]);
        Assert.True(names.IndexOf("iap_cash_cow") < names.IndexOf("iap_goldfish"));
    }
}
