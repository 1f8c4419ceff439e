namespace Trovano;

/// <summary>The window in which packs are sold, in the zoo of a player who has come some way.</summary>
sealed class PackScenes : OfferScenes
{
    const int Left = 2 * SecondsIn.Day - 70;

    /// <summary>At this level of the ship, every animal in a pack could move in.</summary>
    const int Level = 22;

    void Sell(string language, params string[] products) => AtHome(() => new GameWindow("PackWindow").Open<PackWindow>()!.Show(() =>
        [.. products.Select(static product => ShopDetails.Of(product) with { SecondsLeft = static () => Left })]), language, Level);

    [Scene] void FirstGift() => Sell("en", "iap_sale_newuser_gift1", "iap_boost_mediumpack");
    [Scene] void FirstGiftGerman() => Sell("de", "iap_sale_newuser_gift2");
    [Scene] void FirstGiftArabic() => Sell("ar", "iap_sale_newuser_gift7");

    /// <summary>The window in which the store asks for the payment.</summary>
    void Pay(string product, string? language = null) => AtHome(() => PaymentManager.Instance.Purchase(product, OfferPackType.None), language);

    [Scene] void PayForAGift() => Pay("iap_sale_newuser_gift1");
    [Scene] void PayForAGiftGerman() => Pay("iap_sale_newuser_gift7", "de");
    [Scene] void PayForAWaitingAnimalGerman() => Pay("iap_sale_greatwall", "de");
    [Scene] void PayForCoinsArabic() => Pay("iap_pile_coins", "ar");
    [Scene] void PayForAHelperJapanese() => Pay("iap_revive_bird", "ja");

    [Scene] void DinoPack() => Sell("en", "iap_expansion_pack2");
    [Scene] void CoinPack() => Sell("de", "iap_expansion_pack1");
    [Scene] void BoostPack() => Sell("en", "iap_boost_mediumpack");
}
