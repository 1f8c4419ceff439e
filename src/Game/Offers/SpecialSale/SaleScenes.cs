namespace Trovano;

/// <summary>The stalls of the sale, the packs that a player fills himself, and a world that costs less.</summary>
sealed class SaleScenes : OfferScenes
{
    const string Always = "\"open\": \"on\", \"start_time\": \"20200101\", \"end_time\": \"20990101\"";

    void Sale(string language) => AtHome(static () =>
    {
        SpecialSaleController.Instance.OnStart();
        SpecialSaleController.Instance.Show();
    }, language, records: (OnlineParameConstants.SPECIAL_SALE_DATA,
        $$"""{ "open": "on", "sale_info": [{ "start": "2020010100", "end": "{{Time.Calendar.AddDays(2):yyyyMMddHH}}", "ids": ["iap_sale_olympus", "iap_sale_pile_coins", "iap_sale_level", "iap_sale_rarities"] }] }""",
        static () => SpecialSaleController.Instance));

    [Scene] void Sale() => Sale("en");
    [Scene] void SaleGerman() => Sale("de");
    [Scene] void SaleArabic() => Sale("ar");

    /// <summary>Two of its three places are filled.</summary>
    void OwnPack(string language, bool chooses) => AtHome(() =>
    {
        var packs = CustomPackageManager.Instance;
        var pack = packs.OnSale.Last();
        packs.GetItemData(pack.productId)!.items = ["llama5", "hat_dragonhood"];
        if (chooses) packs.Choose(pack, 1);
        else UIController.Instance.ShowShopAtPage(ShopUI.PageTarget.Sales, ignoreSales: false);
    }, language, level: 22, records: (OnlineParameConstants.CUSTOM_PACKAGE_DATA, $$"""
        { {{Always}}, "items": [
          { "product_id": "iap_custom_package_1", "limit": 1, "fixed_reward": "rewardcoinx20", "availables": "badgex30|diamondx100|rewardcoinx25,hat_volcano|hat_rainbow|hat_ufo" },
          { "product_id": "iap_custom_package_2", "limit": 1, "fixed_reward": "rewardcoinx40", "availables": "lion5|tiger5|llama5,hat_dragonhood|hat_thundercloud|hat_northernlights,badgex50|diamondx160|rewardcoinx40" }
        ] }
        """, static () => CustomPackageManager.Instance));

    [Scene] void OwnPacks() => OwnPack("en", chooses: false);
    [Scene] void OwnPacksGerman() => OwnPack("de", chooses: false);
    [Scene] void OwnPacksArabic() => OwnPack("ar", chooses: false);
    [Scene] void FillAPack() => OwnPack("en", chooses: true);
    [Scene] void FillAPackGerman() => OwnPack("de", chooses: true);

    void ExtraGift(string language, bool isEarned) => AtHome(() =>
    {
        RechargeGiftManager.Instance.OnStart();
        if (isEarned) PaymentManager.Instance.PurchaseSuccess("iap_few_diamond", OfferPackType.None, PaymentManager.SOURCE_EDITOR, "");
        RechargeGiftManager.Instance.Show();
    }, language, records: (OnlineParameConstants.RECHARGE_DATA, $$"""{ {{Always}}, "data": ["rewardcoinx10", "random_hat"], "price": "1.99" }""", static () => RechargeGiftManager.Instance));

    [Scene] void ExtraGift() => ExtraGift("en", isEarned: false);
    [Scene] void ExtraGiftEarned() => ExtraGift("de", isEarned: true);

    void Deal(string language, bool isBought) => AtHome(() =>
    {
        if (isBought) PaymentManager.Instance.PurchaseSuccess("iap_newbie_offer", OfferPackType.None, PaymentManager.SOURCE_EDITOR, "");
        else NewUserDailyOfferManager.Instance.Show();
    }, language, records: (OnlineParameConstants.NEW_USER_DAILY_OFFER, """{ "open": "on", "purchasable_offer_index": 1 }""", static () => NewUserDailyOfferManager.Instance));

    [Scene] void DailyDeal() => Deal("en", isBought: false);
    [Scene] void DailyDealGerman() => Deal("de", isBought: false);
    [Scene] void DailyDealArabic() => Deal("ar", isBought: false);

    [Scene] void MapSale() => AtHome(static () =>
    {
        var sale = MapDiscountManager.Instance;
        sale.SetWantMapName(Area.olympus);
        sale.IsPlayKTVideo = true;
        BadgeManager.Instance.Debug_SkipTutorial();
        sale.StartDicount(mayOpen: false);
        sale.ShowMapDiscountMainUI();
    }, records: (OnlineParameConstants.MAP_DISCOUNT_DATA, """{ "open": "on" }""", static () => MapDiscountManager.Instance));
}
