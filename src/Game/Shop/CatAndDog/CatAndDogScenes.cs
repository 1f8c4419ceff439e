namespace Trovano;

/// <summary>The sale of the cat and the dog, which the publisher keeps closed: in the shop, on their own page, and with one or both of them at home.</summary>
sealed class CatAndDogScenes : OfferScenes
{
    internal static void OpenTheSale()
    {
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.EPIC_ANIMAL_DATA, """{ "open": "on", "timeLimit": 15 }""");
        EpicAnimalManager.Instance.OnCreate();
    }

    void Page(string? language = null, (int, int)? size = null, Action? first = null) => AtHome(() =>
    {
        OpenTheSale();
        first?.Invoke();
        EpicAnimalManager.Instance.ShowDetails();
    }, language, size: size);

    [Scene] void Page() => Page("en");
    [Scene] void PageGerman() => Page("de", first: SellForLess);
    [Scene] void PageArabic() => Page("ar", first: SellForLess);
    [Scene] void PageChinese() => Page("zh-CN", first: SellForLess);
    [Scene] void PageForLess() => Page(first: SellForLess);
    [Scene] void PageWithTheDogAtHome() => Page(first: static () => EconomyManager.Instance.PurchaseRemoveAdDog(selectAnimal: false));
    [Scene] void PageWide() => Page(size: (1600, 900), first: SellForLess);
    [Scene] void PageTall() => Page(size: (720, 1560));
    [Scene] void PageTablet() => Page("de", size: (960, 1280));

    /// <summary>Puts all three on sale at a lower price, as on a weekend of offers.</summary>
    static void SellForLess() => SpecialOfferManager.Instance.offerPacks.MergeLiveOpsData(new()
    {
        event_type = "normal", start_time = $"{Time.Calendar.AddDays(-1):yyyyMMddHH}", end_time = $"{Time.Calendar.AddDays(1):yyyyMMddHH}",
        package_list =
        [
            new() { item_series_id = "iap_cat_noads_sale" }, new() { item_series_id = "iap_dog_noads_sale" }, new() { item_series_id = "iap_dogcat_noads_sale" }
        ],
    });

    void InTheShop(string? language = null, (int, int)? size = null, Action? first = null) => AtHome(() =>
    {
        OpenTheSale();
        first?.Invoke();
        UIController.Instance.ShowShopAtPage(ShopUI.PageTarget.Animals, ignoreSales: true);
    }, language, size: size);

    [Scene] void InTheShop() => InTheShop("en");
    [Scene] void InTheShopGerman() => InTheShop("de");
    [Scene] void InTheShopArabic() => InTheShop("ar");
    [Scene] void InTheShopWide() => InTheShop(size: (1600, 900));
    [Scene] void InTheShopWithBothAtHome() => InTheShop(first: static () => EconomyManager.Instance.PurchaseRemoveAdCatAndDog(selectAnimal: false));

    /// <summary>The cat and the dog right after they were bought.</summary>
    [Scene] void AtHomeInTheirPen() => AtHome(static () => EconomyManager.Instance.PurchaseRemoveAdCatAndDog(selectAnimal: true));

    /// <summary>The page of the memberships during the sale. It has a tip that a membership does not keep films away as the cat and the dog do.</summary>
    [Scene] void TipForMembers() => AtHome(static () =>
    {
        OpenTheSale();
        SubscribeManager.Instance.SetSubscribeViewVisiable(true, 0);
    });
}
