namespace Trovano;

/// <summary>The window in which packs are sold, over the zoo of a player who has come some way.</summary>
sealed class PackScenes : OfferScenes
{
    const int Left = 2 * SecondsIn.Day - 70;

    /// <summary>Penguins came last.</summary>
    const int Level = 22;

    void Sell(string language, params string[] products) => AtHome(() => new GameWindow("PackWindow").Open<PackWindow>()!.Show(() =>
        [.. products.Select(static product => new PackForSale(product, Texts.Get(TitleOf(product)), PackGoods.Of(product)) { SecondsLeft = static () => Left })]), language, Level);

    static string TitleOf(string product) => product switch
    {
        "iap_boost_mediumpack" => "homeBigBoostPack",
        "iap_expansion_pack1" => "homeZooPack",
        "iap_expansion_pack2" => "homeDinoPack",
        _ => "homeStarterGift",
    };

    [Scene] void FirstGift() => Sell("en", "iap_sale_newuser_gift1", "iap_boost_mediumpack");
    [Scene] void FirstGiftGerman() => Sell("de", "iap_sale_newuser_gift2");
    [Scene] void FirstGiftArabic() => Sell("ar", "iap_sale_newuser_gift7");
    /// <summary>At the counter of the store.</summary>
    [Scene] void PayForAGift() => AtHome(static () => PaymentManager.Instance.Purchase("iap_sale_newuser_gift1", OfferPackType.None));
    [Scene] void PayForAGiftGerman() => AtHome(static () => PaymentManager.Instance.Purchase("iap_sale_newuser_gift7", OfferPackType.None), "de");

    [Scene] void DinoPack() => Sell("en", "iap_expansion_pack2");
    [Scene] void CoinPack() => Sell("de", "iap_expansion_pack1");
    [Scene] void BoostPack() => Sell("en", "iap_boost_mediumpack");
}
