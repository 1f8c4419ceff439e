namespace Trovano;

/// <summary>The gift packs that the edition for China sells; the other edition has none.</summary>
public sealed partial class GiftManager : Singleton<GiftManager>
{
    internal const string Table = "Ostrix/Config/GiftsConfig", Prefix = "iap_gifts_";

    /// <summary>All rows of the table: what was paid for is given, whether it is still for sale or not.</summary>
    GiftModel[] all = [];
    GiftModel[] _giftList = [];

    public override void OnCreate()
    {
        if (!OstrixLocalization.IsChinaChannel()) return;
        all = [.. ConfigTable.Rows(Table).Select(GiftModel.Create).OfType<GiftModel>()];
        _giftList = [.. all.Where(static gift => gift.IsForSale)];
        HomeButtons.Add(new("GiftPacks", HomePlace.HubYou, 5, "giftPile")
        {
            Shown = HasGiftToPurchase, Version = () => GetCurrentLevelGiftModel()?.GiftId ?? "", Click = static () => UIController.Instance.ShowShopAtPage(ShopUI.PageTarget.Gifts, ignoreSales: true),
        });
        AddWeek();
    }

    /// <summary>The flags may have come from the cloud, and what the trader gives for them has not.</summary>
    public override void OnStart()
    {
        foreach (var gift in all)
            if (gift.IsPurchased) OpenTheWagon(gift);
    }

    /// <summary>The publisher may sell a pack under its id and a few letters more.</summary>
    public GiftModel? GetGiftData(string giftId)
    {
        string name = giftId.Replace(Prefix, "");
        if (name.LastIndexOf('_') is > 0 and var end) name = name[..end];
        return Array.Find(all, gift => gift.GiftId == Prefix + name);
    }

    /// <summary>For the page of the shop and for everything that tells what is bought.</summary>
    internal IEnumerable<ShopItemData> Cards => _giftList.Select(static gift =>
        new ShopItemData(gift.GiftId, ShopUI.PageTarget.Gifts, gift.Name, gift.Picture, gift.Description, gift.Bonus > 0 ? $"+{gift.Bonus}%" : ""));

    public bool IsGiftPurchasedById(string giftId) => GetGiftData(giftId)?.IsPurchased == true;

    public bool HasGiftToPurchase()
    {
        foreach (var gift in _giftList)
            if (gift is { Type: not GiftType.Liberty, IsPurchased: false, IsLock: false }) return true;
        return false;
    }

    /// <summary>The newest that came with a level of the ship.</summary>
    public GiftModel? GetCurrentLevelGiftModel()
    {
        GiftModel? newest = null;
        foreach (var gift in _giftList)
            if (gift is { IsLevelGift: true, IsUnlock: true, IsPurchased: false } && gift.UserLevel > (newest?.UserLevel ?? 0)) newest = gift;
        return newest;
    }

    /// <summary>What stands on the page of the shop: those that can be bought first, then those that wait for a level, then those that were.</summary>
    public List<GiftModel> GetShowList() =>
    [
        .. _giftList.Where(static gift => gift.Type != GiftType.Liberty && IsOfUse(gift))
            .OrderBy(static gift => gift.IsPurchased).ThenBy(static gift => gift.IsLock).ThenBy(static gift => gift.Order),
    ];

    /// <summary>Whoever owns the raven needs no revives.</summary>
    static bool IsOfUse(GiftModel gift) => (gift.IsPurchased || !gift.IsOwned)
        && !(gift is { HasRevives: true, Type: GiftType.Normal } && EconomyManager.Instance.IsPurchasedReviveBird());

    /// <summary>False for a pack that is in no table: its order stays open.</summary>
    public bool PurchaseSuccess(string purchaseId)
    {
        const int hatsToShow = 5;
        if (GetGiftData(purchaseId) is not { } gift) return false;
        var goods = gift.Goods;
        if (OpenTheWagon(gift)) OstrixDialogUI.ShowDialog(Texts.Get("giftFreeAnimals"));
        if (gift.Type == GiftType.Liberty) BeginWeek();
        gift.SetPurchased();
        if (goods.Count > 0) RewardManager.Instance.HandleRewards("Gift", goods, useRewardUI: true, showAni: goods.Count(static piece => piece.Type == RewardType.Hat) < hatsToShow, null);
        Cloud.Provider.Storage.Save();
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_GIFT_HOME_BTN);
        Tell(gift.GiftId, GiftAnalyticConstants.SUCCESS);
        PurchaseReports.AtLevel(gift.GiftId);
        return true;
    }

    /// <summary>Those who make the game want to know which packs are seen, looked at, asked for and bought. Of other products there is nothing to tell.</summary>
    public static void Tell(string productId, string what)
    {
        if (Existing?.GetGiftData(productId) is { } gift) Report.Event(gift.GiftId + what);
    }

    /// <summary>All packs can be bought again.</summary>
    internal void Debug_Reset()
    {
        foreach (var gift in all) gift.Debug_Reset();
        Cloud.Provider.Storage.Save();
    }

    /// <summary>False if the pack has nothing to do with the trader.</summary>
    static bool OpenTheWagon(GiftModel gift)
    {
        bool common = gift.BringsFree(GiftModel.CommonAnimals), any = gift.BringsFree(GiftModel.AllAnimals);
        if (common) TraderManagerChina.Instance.OpenFreeGetRareAnimal = true;
        if (any) TraderManagerChina.Instance.OpenFreeGetAllAnimal = true;
        return common || any;
    }
}
