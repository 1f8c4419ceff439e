using System.Globalization;

namespace Trovano;

/// <summary>A product that the player receives, and where it comes from: the store, a code or a gift.</summary>
readonly record struct Purchase(ProductData Product, string Source, OfferPackType Pack)
{
    public string Id => Product.productId;
}

/// <summary>Finds out by a product's id who hands out its goods. The content check makes sure that no two rules claim the same id.</summary>
static class PurchaseRoutes
{
    /// <param name="Give">Hands out the goods. Returns false if that is impossible.</param>
    /// <param name="IsOwned">Only for what is sold once in a player's life.</param>
    /// <param name="Brings">What the product would bring now, if that is not a row of the table "OfferRewards".</param>
    public sealed record Route(string Name, Func<string, bool> Claims, Func<Purchase, bool> Give,
        Func<string, bool>? IsOwned = null, Func<string, IReadOnlyList<RewardInfo>>? Brings = null) : IShared;

    public static readonly Route[] All =
    [
        new("few coins", PaymentUtils.IsSmallTour, SellTour, Brings: CoinsIn),
        new("a pile of coins", PaymentUtils.IsMediumTour, SellTour, Brings: CoinsIn),
        new("a mountain of coins", PaymentUtils.IsLargeTour, SellTour, Brings: CoinsIn),
        new("diamonds", static id => DiamondsIn(id) > 0, static p => AddDiamonds(DiamondsIn(p.Id)),
            Brings: static id => RewardManager.Instance.GetRewards($"diamondx{DiamondsIn(id)}")),
        new("half a cruise", PaymentUtils.IsRewadeCoinBaseInOpenBusiness, static p => AddCoins(p, RewardCalculations.rewardCoinBaseInOpenBuiness())),
        new("a world", PaymentUtils.IsUnlockArea, static p => OpenWorld(p.Id), ShopManager.IsOwned),
        new("a deal for some days", PaymentUtils.IsNewUserDailyOfferPurchase, static p => NewUserDailyOfferManager.Instance.HandlePurchase(p.Id),
            Brings: static id => NewUserDailyOfferManager.Instance.AtOnce(id)),
        new("the growth fund", PaymentUtils.IsGrowthFund, static _ => GrowthFundManager.Instance.Purchased(),
            static _ => GrowthFundManager.Instance.IsPurchased),
        new("a pack of one's own", PaymentUtils.IsCustomPackage, static p => CustomPackageManager.Instance.OnPurchaseCallback(p.Id),
            Brings: static id => CustomPackageManager.Instance.GoodsOf(id)),
        new("the cash cow", PaymentUtils.IsCashCow, static p => AddHelper(p.Id, EconomyManager.Instance.PurchaseCashCow), ShopManager.IsOwned),
        new("the mission mule", PaymentUtils.IsMissionMule, static p => AddHelper(p.Id, EconomyManager.Instance.PurchaseMissionMule), ShopManager.IsOwned),
        new("the raven", PaymentUtils.IsReviveBird, static p => AddHelper(p.Id, EconomyManager.Instance.PurchaseReviveBird), ShopManager.IsOwned),
        new("the lucky lamb", PaymentUtils.IsLuckyLamb, static p => AddHelper(p.Id, EconomyManager.Instance.PurchaseLuckyLamb), ShopManager.IsOwned),
        new("the goldfish", PaymentUtils.IsGoldFish, static p => AddHelper(p.Id, EconomyManager.Instance.PurchaseGoldfish), ShopManager.IsOwned),
        new("the epic bundle", PaymentUtils.IsEpicBundle, static p => AddBundle(p),
            static _ => EconomyManager.Instance.IsPurchasedEpicBundle, static _ => EconomyManager.Instance.EpicBundle),
        new("a subscription", PaymentUtils.IsSubscribe,
            static p => FeatureDifferencesManager.Instance.IsSupportSubscribe() && SubscribeManager.Instance.UnlockSubscribeById(p.Id)),
        new("a lasso", PaymentUtils.IsLasso, static p => EconomyManager.Instance.PurchaseLasso(p.Id),
            static id => EconomyManager.Instance.IsPurchasedLasso(id)),
        new("a pack for new keepers", PaymentUtils.IsForNewKeepers,
            static p => NewUserManager.OnPurchaseCallback(p.Id, p.Source), Brings: NewUserManager.GoodsOf),
        new("a festival's pack", static id => PaymentUtils.IsSpecialEventGift(id) || PaymentUtils.IsAnniversaryEventGift(id),
            static p => EventPurchases.GivePack(p.Id, p.Source), Brings: EventPurchases.GoodsOf),
        new("a golden pass", PaymentUtils.IsBattlePass, static p => EventPurchases.GivePass(p.Id, p.Source)),
        new("race tickets", static id => id.Contains("iap_pvp_", StringComparison.Ordinal),
            static p => PVPManager.OnPurchaseCallback(p.Id), Brings: PVPManager.TicketsOf),
        new("an animal", PaymentUtils.IsAnimal, static p => AddAnimal(AnimalOf(p.Id)),
            static id => ZooManager.Instance.HasAnimalById(AnimalOf(id)), static id => [RewardInfo.Create(RewardType.Animal, AnimalOf(id), 1)!]),
        new("the cat", PaymentUtils.IsRemoveAdCat, static p => AddHelper(p.Id, EconomyManager.Instance.PurchaseNoAdCat), ShopManager.IsOwned),
        new("the dog", PaymentUtils.IsRemoveAdDog, static p => AddHelper(p.Id, EconomyManager.Instance.PurchaseRemoveAdDog), ShopManager.IsOwned),
        new("the cat and the dog", PaymentUtils.IsRemoveAdCatAndDog,
            static p => AddHelper(p.Id, EconomyManager.Instance.PurchaseRemoveAdCatAndDog), ShopManager.IsOwned),
    ];

    /// <summary>Asked after all others, because the id of the raven, "revive_bird", would fit here too.</summary>
    static readonly Route[] onlyInChina =
    [
        new("a gift pack", PaymentUtils.IsGift, static p => GiftManager.Instance.PurchaseSuccess(p.Id),
            static id => GiftManager.Instance.GetGiftData(id)?.IsNeedless == true, static id => GiftManager.Instance.GetGiftData(id)?.Goods ?? []),
        new("the next mission", PaymentUtils.IsRefreshMission, static _ => AdToIAP_RefreshMission.Instance.OnIapCallBack()),
        new("another mission", PaymentUtils.IsReplaceMission, static _ => AdToIAP_ReplaceMission.Instance.OnIapCallBack()),
        new("a revive", PaymentUtils.IsRevive, static _ => AdToIAP_Revive.Instance.OnIapCallBack()),
        new("twice the visitors", PaymentUtils.IsOpenDoor, static _ => AdToIAP_Ticket.Instance.OnIapCallBack()),
        new("an hour of double coins", PaymentUtils.IsDoubleCoin, static _ => AdToIAP_DoubleCoins.Instance.OnIapCallBack()),
        new("the next stop", PaymentUtils.IsUnlockMapPoint, static _ => UnlockMapManager.UpgradeShip()),
    ];

    /// <summary>All rules that claim this id, for the check of the table. The first of them hands out the goods.</summary>
    internal static Route[] Claiming(string productId) =>
        Array.FindAll(All, route => route.Claims(productId)) is { Length: > 0 } known ? known : Array.FindAll(onlyInChina, route => route.Claims(productId));

    static readonly PaymentBase[] payments = [new("PaymentGlobal", All), new("PaymentChina", [.. All, .. onlyInChina])];

    static Route? Of(string productId) => Array.Find(FeatureDifferencesManager.Instance.GetPayment(payments)?.Routes ?? [], route => route.Claims(productId));

    static IReadOnlyList<RewardInfo> CoinsIn(string productId) => RewardManager.Instance.GetRewards(productId);

    static string AnimalOf(string productId) => AnimalManager.Instance.GetAnimalIdByPurchaseId(productId.Replace("kt_", ""));

    /// <summary>
    /// Everything that a buyer of this product would receive now. The pages and the store's counter show this list, so they promise nothing else.
    /// Empty for products that are not a list of goods, such as a world or a card.
    /// </summary>
    public static IReadOnlyList<RewardInfo> GoodsOf(string productId)
    {
        var goods = SpecialSaleController.Existing?.salePack?.FindPaid(productId)?.Goods ?? SpecialOfferManager.Instance.PackOf(productId)?.Rewards
            ?? Of(productId)?.Brings?.Invoke(productId) ?? PackGoods.Of(productId);
        int badges = BadgeManager.Instance.ShownWith(productId);
        // Badges in place of something that he owns already are added to the others.
        var extra = badges > 0 ? RewardManager.Instance.GetRewards($"badgex{badges}") : [];
        return RewardInfo.Heaped([.. goods.Select(static reward => reward.ForNow()), .. extra]);
    }

    /// <summary>
    /// True if the player has what this product brings, and could not use it twice. It then has no price. An order that comes all the same, such as one
    /// from another device, brings coins.
    /// </summary>
    public static bool IsOwned(string productId) => Of(productId)?.IsOwned?.Invoke(productId) == true;

    public static bool Give(Purchase purchase)
    {
        bool given = GiveGoods(purchase);
        // The guests of a bought tour may come while the gates wait for the next cruise. If the visitors of the last one were still counted, the zoo
        // would send these guests home with them at once (ZooManager.CallForVisitors).
        if (given && ZooManager.Instance.TimeLeftOnCruise < 1) ZooAirshipManager.Instance.currentPunterCount.Value = 0;
        return given;
    }

    static bool GiveGoods(Purchase purchase)
    {
        // The sale may offer the same product at another price, so it is asked first.
        if (SpecialSaleController.Existing?.Give(purchase) == true) return true;
        if (SpecialOfferManager.Instance.IsOfferPack(purchase.Id))
        {
            UIController.Instance.HideShop(UIController.eShopClosedReason.PURCHASE_PACK);
            return SpecialOfferManager.Instance.HandleRewards(purchase.Id, purchase.Source);
        }
        return Of(purchase.Id) is { } route
            ? IsOwned(purchase.Id) ? AddCoins(purchase, WorthInCoins(purchase.Product)) : route.Give(purchase)
            : GiveForGood(purchase.Id) || GiveUnits(purchase);
    }

    /// <summary>What the player gets for something that he already owns: as many coins as the same money buys.</summary>
    static int WorthInCoins(ProductData product) => PaymentManager.Instance.GetProductData("iap_few_coins") is { price: > 0 } few
        ? (int)(EconomyManager.Instance.GetSmallSpecialTourValue() * product.price / few.price)
        : EconomyManager.Instance.GetSmallSpecialTourValue();

    /// <summary>Hands out as many coins as the product holds. In China energy is sold in the same way, and coins come with a bonus.</summary>
    static bool GiveUnits(Purchase purchase)
    {
        int units = purchase.Product.coin;
        if (units <= 0) return false;
        if (!OstrixLocalization.IsChinaChannel()) return AddCoins(purchase, units);
        if (PaymentUtils.IsEnergy(purchase.Id))
        {
            EnergyManager.Instance.EarnEnergy(units, false);
            return true;
        }
        PurchaseReports.AtLevel(string.Format(CultureInfo.InvariantCulture, UserBuyLevelIAPConstants.COIN_PARAM, units));
        return AddCoins(purchase, (int)((100L + Math.Max(0, OnlineParameter.GetBonusGifeValue())) * units / 100));
    }

    static bool AddCoins(Purchase purchase, int coins)
    {
        EconomyManager.Instance.EarnMoney(coins, purchase.Source, purchase.Id);
        Report.CoinsEarned(purchase.Source, coins);
        Report.Basic(ThinkingDataBaseEventsConstants.PK_BUY_COIN, coins);
        return true;
    }

    static bool SellTour(Purchase purchase) => SellTour(purchase, EconomyManager.Instance.GetCoinPackValue(purchase.Id));

    /// <summary>Adds the coins at once; the special guests who come along are only the celebration.</summary>
    internal static bool SellTour(Purchase purchase, int coins)
    {
        var ships = ZooAirshipManager.Instance;
        var (guests, size, tours) = PaymentUtils.IsSmallTour(purchase.Id) ? (10, TourType.IAPSmall, ships.IAPTourOneCount)
            : PaymentUtils.IsMediumTour(purchase.Id) ? (8, TourType.IAPMedium, ships.IAPTourTwoCount)
            : (3, TourType.IAPLarge, ships.IAPTourThreeCount);
        tours.Value++;
        PaymentManager.Instance.StartIAPCruise(guests, size, saleCruise: false);
        UIToast.ShowToast(Texts.Format("shopCoinsCame", $"{coins:n0}"), 3);
        return AddCoins(purchase, coins);
    }

    static int DiamondsIn(string productId) =>
        PaymentUtils.IsSmallDiamond(productId) ? 150 : PaymentUtils.IsMediumDiamond(productId) ? 300 : PaymentUtils.IsLargeDiamond(productId) ? 700 : 0;

    static bool AddDiamonds(int count)
    {
        EvolutionManager.Instance.Diamond += count;
        Report.Event(ThinkingDataDiamondConstants.EVENT_DIAMOND, (ThinkingDataDiamondConstants.PK_OBTAIN, count));
        return true;
    }

    /// <summary>Hands out a helper: an animal with a lasting gift.</summary>
    static bool AddHelper(string productId, Action<bool> purchase)
    {
        purchase(true);
        return ShopManager.IsOwned(productId);
    }

    static bool AddBundle(Purchase purchase)
    {
        EconomyManager.Instance.PurchaseEpicBundle(purchase.Source, purchase.Id);
        return true;
    }

    static bool OpenWorld(string productId)
    {
        UnlockAreaManager.Instance.PurchaseSuccess(productId);
        return UnlockAreaManager.Instance.IsPurchasedUnlockArea(UnlockAreaManager.Instance.GetAreaByPurchaseId(productId));
    }

    static bool GiveForGood(string productId)
    {
        if (EconomyManager.Instance.GetAllEconomyProducts().FirstOrDefault(known => known.DoesCorrespondToStoreProductId(productId)) is not { } product)
            return false;
        EconomyManager.Instance.PurchaseProduct(product);
        return true;
    }

    static bool AddAnimal(string id)
    {
        if (AnimalManager.Instance.GetAnimalVariant(id) is null) return false;
        ZooManager.Instance.AddAnimalByAnimalId(id);
        ZooAirshipManager.Instance.ShowAnimalInAirship(id, hideUI: true, showBabyAnimal: false, null);
        Report.Advertisers(UserBuyLevelIAPConstants.APPFLYER_BUY_ANY_ANIMAL);
        return true;
    }
}
