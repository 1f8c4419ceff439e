namespace Trovano;

/// <summary>
/// Badges: a second currency, for decorative things. The player gets them with the ship's levels and as gifts, and spends them in a shop of their
/// own.
/// </summary>
public sealed partial class BadgeManager : Singleton<BadgeManager>
{
    CloudCurrencyInt? badge;
    BadgeGoods[] goods = [];
    BadgeShopRules? rules;

    CloudCurrencyInt Purse => badge ??= new("BadgeManager_badge");
    BadgeShopRules Rules => rules ??= OnlineParameter.Record<BadgeShopRules>(OnlineParameConstants.BADGE_STORE_REFRESH);

    public int Badges => Purse.Value;

    public override void OnCreate() => goods = BadgeGoods.All;

    public bool IsEnable() => goods.Length > 0 && Rules.IsEnable();

    /// <summary>True for things that only the badge shop has. They are hidden while there are no badges.</summary>
    public bool IsExclusive(string goodsId) => Array.Exists(goods, row => row.Exclusive && row.Goods == goodsId);

    public void EarnBadge(int count, string source)
    {
        if (!IsEnable() || count <= 0) return;
        Purse.Value += count;
        Cloud.Provider.Storage.Save();
        Report.Event(ThinkingDataBadgeConstants.EVENT_CURRENCY_GET, (WayOf(source), count));
    }

    /// <summary>Where badges came from, in the words used in reports.</summary>
    static string WayOf(string source) => source switch
    {
        LuckyGiftController.Source => ThinkingDataBadgeConstants.PK_CURRENCY_GET_TYPE_GACHA,
        DailyGiftManager.Film => ThinkingDataBadgeConstants.PK_CURRENCY_GET_TYPE_VIDEO_REWARD,
        _ when source.StartsWith("currency_get_type_", StringComparison.Ordinal) => source,
        _ => ThinkingDataBadgeConstants.PK_CURRENCY_GET_TYPE_OTHER,
    };

    /// <summary>Pays with badges. Returns false if the player has too few.</summary>
    public bool BadgePay(int price)
    {
        if (!IsEnable() || price > Badges) return false;
        Purse.Value -= price;
        Cloud.Provider.Storage.Save();
        Deeds.SpentBadges(price);
        return true;
    }

}
