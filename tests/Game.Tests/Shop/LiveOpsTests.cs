/*
 * Feeds LiveOpsManager with sales as the server would send them and looks at what follows in the
 * shop, on price buttons and in the reports sent back. Sale builds an answer with a single
 * product, and a test hands it to the controller of its kind (normal, significant or permanent).
 * Where client_iap_id is set, the product sent stands in for the one the game already sells.
 */
using Game.Tests.Road;

namespace Game.Tests.Shop;

public class LiveOpsTests : RoadGame
{
    const string File = "LiveOps_AnalysisData.json";

    static LiveOpsManager Server => LiveOpsManager.Instance;

    /// <summary>
    /// The id is made from the kind, so "significant" gives "significant-7". The times are ten
    /// digits, year to hour, and span three days around the day of the game.
    /// </summary>
    static LiveOpsResponseShopData Sale(string kind, string product) => new()
    {
        event_type = kind, id = kind + "-7", start_time = "2025123100", end_time = "2026010300", package_list = [new() { item_series_id = product }],
    };

    public LiveOpsTests() => OpenTheZoo();

    /// <summary>The zoo has already asked for the usual offers, and got none.</summary>
    [Fact]
    public void Without_the_usual_offers_the_great_ones_are_still_known()
    {
        Server.significantCtrl.UpdateLiveOpsData(Sale("significant", "iap_offer_friend"));
        Assert.Equal("significant-7", Server.GetEventId("iap_offer_friend"));
        // A product that no event contains yields an empty id, not null.
        Assert.Equal("", Server.GetEventId("iap_offer_feast"));
        Assert.Contains("iap_offer_friend", SpecialOfferManager.Instance.offerPacks.activeOffers);
    }

    [Fact]
    public void What_the_shop_always_sells_can_cost_less_for_a_while()
    {
        const string cow = "Shop/Panel/Pages/Sheets/Animals/Goods/Viewport/Content/iap_cash_cow/Price/";
        var sale = Sale("permanent", "iap_cash_cow_half");
        sale.package_list[0].client_iap_id = "iap_cash_cow";
        // The shop is open before the sale arrives, so a label already drawn has to change.
        Hud.ShowShop();
        Frames(30);
        Server.permanentCtrl.UpdateLiveOpsData(sale);
        Frames(30);
        // 2.49 is 49.9 percent of 4.99, a cut of 50.1, shown as 50%.
        Assert.Equal(("$2.49", "$4.99", "50%"),
            (Words(cow + "Buy/Face/Label"), Words(cow + "Before"), Hud.uiAnim!.Object.Find(cow + "Discount")!.GetInChildren<Text>()!.Value));
        // Paying under the id of the sale must bring the animal and also mark the usual id as
        // owned, or the shop would offer it again.
        Assert.True(PaymentManager.Instance.PurchaseSuccess("iap_cash_cow_half", OfferPackType.None, "Purchase", ""));
        Assert.True(ZooManager.Instance.HasAnimalById("buffalo6") && ShopManager.IsOwned("iap_cash_cow"));
    }

    /// <summary>The button shows the weekend's price, and then the publisher asks even less.</summary>
    [Fact]
    public void A_price_that_is_shown_falls_also_while_the_same_thing_is_on_sale()
    {
        Server.normalCtrl.UpdateLiveOpsData(Sale("normal", "iap_lasso_lasso1014"));
        var price = Scene.Add(PriceButton.Build().Sells("iap_lasso1014")).Get<ShopRefresh>()!;
        Frames(30);
        Assert.Equal("iap_lasso_lasso1014", price.purchaseId);
        var cheaper = Sale("permanent", "iap_newbie_offer");
        cheaper.package_list[0].client_iap_id = "iap_lasso1014";
        Server.permanentCtrl.UpdateLiveOpsData(cheaper);
        // No frame passes after the update, so the button has to change within the call itself.
        Assert.Equal("iap_newbie_offer", price.purchaseId);
    }

    [Fact]
    public void A_report_is_kept_until_the_server_has_heard_it()
    {
        Server.normalCtrl.UpdateLiveOpsData(Sale("normal", "iap_offer_feast"));
        // Without a network the click and the purchase stay in the file as two entries. Once it is
        // back, they must leave within 40 seconds.
        PublisherLink.Publisher.Rules.Network = false;
        Server.IAPClick("iap_offer_feast");
        Server.IAPBuy("iap_offer_feast");
        Frames(30);
        Assert.Equal(2, Kept);
        PublisherLink.Publisher.Rules.Network = true;
        PlayUntil(static () => Kept == 0, atMost: 40);
    }

    /// <summary>
    /// Reads the file anew at each call, which lets PlayUntil watch it become empty.
    /// </summary>
    static int Kept => Json.Object(System.Text.Encoding.UTF8.GetString(Files.Read(File)!))!.Count;
}
