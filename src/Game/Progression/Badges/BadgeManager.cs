namespace Trovano;

/// <summary>A second purse, for looks: the ship's levels and gifts fill it, and a shop of its own takes from it.</summary>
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

    /// <summary>Such things stay out of sight while there are no badges to buy them.</summary>
    public bool IsExclusive(string goodsId) => Array.Exists(goods, row => row.Exclusive && row.Goods == goodsId);

    public void EarnBadge(int count, string source)
    {
        if (!IsEnable() || count <= 0) return;
        Purse.Value += count;
        Cloud.Provider.Storage.Save();
        Report.Event(ThinkingDataBadgeConstants.EVENT_CURRENCY_GET, (WayOf(source), count));
    }

    /// <summary>By which way they came, in the words of those who read the reports.</summary>
    static string WayOf(string source) => source switch
    {
        LuckyGiftController.Source => ThinkingDataBadgeConstants.PK_CURRENCY_GET_TYPE_GACHA,
        DailyGiftManager.Film => ThinkingDataBadgeConstants.PK_CURRENCY_GET_TYPE_VIDEO_REWARD,
        _ when source.StartsWith("currency_get_type_", StringComparison.Ordinal) => source,
        _ => ThinkingDataBadgeConstants.PK_CURRENCY_GET_TYPE_OTHER,
    };

    /// <summary>False without enough of them.</summary>
    public bool BadgePay(int price)
    {
        if (!IsEnable() || price > Badges) return false;
        Purse.Value -= price;
        Cloud.Provider.Storage.Save();
        Deeds.SpentBadges(price);
        return true;
    }

}
