namespace Trovano;

/// <summary>The deal that pays on several days, before it is bought and on its second day.</summary>
sealed class DailyDealScenes : OfferScenes
{
    void Deal(string language, bool isBought = false) => AtHome(() =>
    {
        var offer = NewUserDailyOfferManager.Instance;
        if (isBought) offer.HandlePurchase("iap_newbie_offer");
        Scene.First<RewardUI>()?.ButtonClose();
        offer.Show();
    }, language, records: (OnlineParameConstants.NEW_USER_DAILY_OFFER,
        """{ "open": "on", "purchasable_offer_index": 1 }""", static () => NewUserDailyOfferManager.Instance));

    [Scene] void DailyDeal() => Deal("en");
    [Scene] void DailyDealGerman() => Deal("de");
    [Scene] void DailyDealArabic() => Deal("ar");
    [Scene] void DailyDealBought() => Deal("en", isBought: true);
}
