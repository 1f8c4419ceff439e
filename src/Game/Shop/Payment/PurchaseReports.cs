using Iap = Trovano.ThinkingDataIapConstants;
using Epic = Trovano.EventEpicAnimal;
using Names = Trovano.UserBuyLevelIAPConstants;

namespace Trovano;

/// <summary>What the developers are told about purchases: which goods are wanted, and at which level of the ship.</summary>
static class PurchaseReports
{
    /// <summary>
    /// The names of products in the reports; the first row that fits counts. Helpers have another name when they are bought in an offer, and are
    /// counted a second time under their own event.
    /// </summary>
    static readonly (Func<string?, bool> Is, string Name, string OnOffer, string Helper)[] kinds =
    [
        (PaymentUtils.IsSmallTour, Names.COIN_1000, "", ""), (PaymentUtils.IsMediumTour, Names.COIN_6000, "", ""),
        (PaymentUtils.IsLargeTour, Names.COIN_15000, "", ""),
        (PaymentUtils.IsCashCow, Names.CASH_COW, Names.BUNDLE_CASH_COW, Epic.Event_CASH_COW),
        (PaymentUtils.IsMissionMule, Names.MISSION_MULE, Names.BUNDLE_MISSION_MULE, Epic.Event_MISSION_MULE),
        (PaymentUtils.IsReviveBird, Names.REVIVE_BIRD, Names.BUNDLE_REVIVE_BIRD, Epic.Event_REVIVE_RAVEN),
        (PaymentUtils.IsLuckyLamb, Names.LUCKY_LAMB, Names.BUNDLE_LUCKY_LAMB, Epic.Event_LUCKY_LAMB),
        (PaymentUtils.IsGoldFish, Names.GOLD_FISH, Names.BUNDLE_GOLD_FISH, Epic.Event_GOLDFISH),
        (PaymentUtils.IsEpicBundle, Names.BUNDLE_SPECIAL_ANIMAL, "", ""),
        (NewUserManager.IsWelcomePack, Names.BUNDLE_NEW_USER, "", ""), (PaymentUtils.IsAnimal, Names.ANIMAL, "", ""),
    ];

    /// <summary>Reports that the player has received a product, whether he paid for it or not.</summary>
    public static void Given(string productId, OfferPackType pack)
    {
        EpicAnimalManager.Tell(productId, ThinkingDataEpicCatDogConstants.PV_SUCCESS);
        var (_, name, onOffer, helper) = Array.Find(kinds, kind => kind.Is(productId));
        if (name is null) return;
        AtLevel(pack == OfferPackType.None || onOffer == "" ? name : onOffer);
        if (helper == "") return;
        Report.Event(Epic.EVENT_ID, (Epic.Event_KEY_GUILD, helper));
        Report.Advertisers(Epic.Event_KEY_GUILD, helper);
    }

    /// <summary>Reports this event together with the level of the ship.</summary>
    public static void AtLevel(string name) => Report.Event(name, (SwrvePreloadValue.DEFAULT_LABEL, ZooAirshipUpgradeManager.Instance.GetUserLevel()));

    public static void Asked(string productId)
    {
        GiftManager.Tell(productId, GiftAnalyticConstants.CLICK);
        if (PaymentUtils.IsAnimal(productId)) Report.Event(TraderEventConstants.EVENT_TRADER_BUY_IAP_REQUEST);
        else Report.Event(ShopEventConstants.EVENT_SHOP_BUY_IAP_REQUEST, (productId, 1));
        Report.Event(Iap.IAP_PURCHASE, (Iap.PURCHASE_CLICK, productId));
    }

    public static void Failed(string productId)
    {
        Report.Event(Iap.IAP_PURCHASE, (Iap.PRRCHASE_ERROR, productId));
        Report.Advertisers(Iap.PRRCHASE_ERROR, productId);
    }

    public static void Sold(ProductData product)
    {
        string level = CustomAnalyticUtils.Instance.GetLevlStr();
        if (PaymentUtils.IsAnimal(product.productId))
        {
            Report.Event(TraderEventConstants.EVENT_TRADER_BUY_IAP_SUCCESS);
            Report.Event(Names.SWRVE_EVENT_PURCHASE_PROGRESS_LEVEL_ANIMAL, (level, product.productId.Replace("iap_animal_", "")));
            Report.Event(Iap.IAP_TRADER, (Iap.PURCHASE_SUCCESS, 1));
        }
        else
        {
            Report.Event(ShopEventConstants.EVENT_SHOP_BUY_IAP_SUCCESS, (product.productId, 1));
            Report.Event(Names.SWRVE_EVENT_PURCHASE_PROGRESS_LEVEL_IAP, (level, product.productId));
            Report.Advertisers(product.productId);
        }
        var passes = SpecialEventManager.Instance.events.OfType<SpecialEventBattlePass>().Where(pass => pass.data.Product == product.productId);
        Report.Event(Iap.IAP_PURCHASE, [(Iap.PURCHASE_SUCCESS, product.productId),
            (Iap.PURCHASE_CURRENCY, product.currency), (Iap.PURCHASE_REVENUE, product.price),
            .. passes.Take(1).Select(static pass => (Iap.PK_EVENT_ID, (object?)pass.eventId))]);
    }
}
