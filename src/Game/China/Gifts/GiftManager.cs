namespace Trovano;

/// <summary>The gift packs of the edition for China. The global edition has none.</summary>
public sealed partial class GiftManager : Singleton<GiftManager>
{
    internal const string Table = "Ostrix/Config/GiftsConfig", Prefix = "iap_gifts_";

    /// <summary>All rows of the table, also packs that are no longer for sale, because what was paid for has to be given.</summary>
    GiftModel[] all = [];
    GiftModel[] _giftList = [];

    public override void OnCreate()
    {
        if (!OstrixLocalization.IsChinaChannel()) return;
        all = [.. ConfigTable.Rows(Table).Select(GiftModel.Create).OfType<GiftModel>()];
        _giftList = [.. all.Where(static gift => gift.IsForSale)];
        HomeButtons.Add(new("GiftPacks", HomePlace.HubYou, 5, "giftPile")
        {
            Shown = HasGiftToPurchase, Version = () => GetCurrentLevelGiftModel()?.GiftId ?? "",
            Click = static () => UIController.Instance.ShowShopAtPage(ShopUI.PageTarget.Gifts, ignoreSales: true),
        });
        AddWeek();
    }

    /// <summary>If packs were bought on another device, the trader's free animals have to be switched on here too.</summary>
    public override void OnStart()
    {
        foreach (var gift in all)
            if (gift.IsPurchased) OpenTheWagon(gift);
    }

    /// <summary>Finds a pack, also by the id under which the publisher sells it for less: that has a few letters more at the end.</summary>
    public GiftModel? GetGiftData(string giftId)
    {
        string name = giftId.Replace(Prefix, "");
        if (name.LastIndexOf('_') is > 0 and var end) name = name[..end];
        return Array.Find(all, gift => gift.GiftId == Prefix + name);
    }

    /// <summary>The cards for the shop, which also provide the packs' names and pictures elsewhere.</summary>
    internal IEnumerable<ShopItemData> Cards => _giftList.Select(static gift =>
        new ShopItemData(gift.GiftId, ShopUI.PageTarget.Gifts, gift.Name, gift.Picture, gift.Description, gift.Bonus > 0 ? $"+{gift.Bonus}%" : ""));

    public bool IsGiftPurchasedById(string giftId) => GetGiftData(giftId)?.IsPurchased == true;

    public bool HasGiftToPurchase()
    {
        foreach (var gift in _giftList)
            if (gift is { Type: not GiftType.Liberty, IsPurchased: false, IsLock: false }) return true;
        return false;
    }

    /// <summary>The newest pack that the player has unlocked with a level of the ship and not bought.</summary>
    public GiftModel? GetCurrentLevelGiftModel()
    {
        GiftModel? newest = null;
        foreach (var gift in _giftList)
            if (gift is { IsLevelGift: true, IsUnlock: true, IsPurchased: false } && gift.UserLevel > (newest?.UserLevel ?? 0)) newest = gift;
        return newest;
    }

    internal GiftModel? GiftWithAStop(string cheaperThan) => Array.Find(_giftList, gift => gift is { HasStops: true, IsPurchased: false, IsLock: false }
        && PaymentManager.Instance.GetProductData(gift.GiftId)?.price < PaymentManager.Instance.GetProductData(cheaperThan)?.price);

    /// <summary>The packs on the shop's page: first those that can be bought, then the locked ones, then those that were bought.</summary>
    public List<GiftModel> GetShowList() =>
    [
        .. _giftList.Where(static gift => gift.Type != GiftType.Liberty && IsOfUse(gift))
            .OrderBy(static gift => gift.IsPurchased).ThenBy(static gift => gift.IsLock).ThenBy(static gift => gift.Order),
    ];

    /// <summary>False for a pack that would bring nothing new, such as revives for an owner of the raven.</summary>
    static bool IsOfUse(GiftModel gift) => (gift.IsPurchased || !gift.IsOwned)
        && !(gift is { HasRevives: true, Type: GiftType.Normal } && EconomyManager.Instance.IsPurchasedReviveBird());

    /// <summary>Gives what a pack contains. Returns false if the pack is in no table; its order then stays open.</summary>
    public bool PurchaseSuccess(string purchaseId)
    {
        const int hatsToShow = 5;
        if (GetGiftData(purchaseId) is not { } gift) return false;
        var goods = gift.Goods;
        if (OpenTheWagon(gift)) OstrixDialogUI.ShowDialog(Texts.Get("giftFreeAnimals"));
        if (gift.Type == GiftType.Liberty) BeginWeek();
        gift.SetPurchased();
        if (goods.Count > 0)
            RewardManager.Instance.HandleRewards("Gift", goods, useRewardUI: true,
                showAni: goods.Count(static piece => piece.Type == RewardType.Hat) < hatsToShow, null);
        Cloud.Provider.Storage.Save();
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_GIFT_HOME_BTN);
        Tell(gift.GiftId, GiftAnalyticConstants.SUCCESS);
        PurchaseReports.AtLevel(gift.GiftId);
        return true;
    }

    /// <summary>Reports that a pack is shown, opened, asked for or bought. Does nothing for other products.</summary>
    public static void Tell(string productId, string what)
    {
        if (Existing?.GetGiftData(productId) is { } gift) Report.Event(gift.GiftId + what);
    }

    /// <summary>For developers: makes all packs available again.</summary>
    internal void Debug_Reset()
    {
        foreach (var gift in all) gift.Debug_Reset();
        Cloud.Provider.Storage.Save();
    }

    /// <summary>Makes the trader's animals free if the pack includes that. Returns false for all other packs.</summary>
    static bool OpenTheWagon(GiftModel gift)
    {
        bool common = gift.BringsFree(GiftModel.CommonAnimals), any = gift.BringsFree(GiftModel.AllAnimals);
        if (common) TraderManagerChina.Instance.OpenFreeGetRareAnimal = true;
        if (any) TraderManagerChina.Instance.OpenFreeGetAllAnimal = true;
        return common || any;
    }
}
