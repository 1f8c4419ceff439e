/*
 * Sends reports whenever a shop tab is switched on. RefreshState lets the base class do the
 * switching first and then reports the page under two kinds of name: the fixed one from Goods and
 * the name of the enum value.
 */
namespace Trovano;

/// <summary>A tab of the shop. It reports to the developers when it is looked at.</summary>
public sealed class TabItemViewShop : TabItemView
{
    public ShopUI.PageTarget target = ShopUI.PageTarget.Animals;

    /// <summary>
    /// Pages without a name here, such as Gifts and Subscribe, are reported with an empty one.
    /// </summary>
    string Goods => target switch
    {
        ShopUI.PageTarget.Sales => "store_sale",
        ShopUI.PageTarget.Coins => "store_coins",
        ShopUI.PageTarget.Animals => "store_epic_animals",
        ShopUI.PageTarget.UnlockMap => "store_map",
        ShopUI.PageTarget.Energy => "store_energy",
        ShopUI.PageTarget.Badge => "store_badge",
        _ => "",
    };

    public override void RefreshState(bool enable)
    {
        base.RefreshState(enable);
        if (!enable) return;
        // The gifts have no name in Goods; instead each pack on show is reported by its own id.
        if (target == ShopUI.PageTarget.Gifts)
            foreach (var gift in GiftManager.Instance.GetShowList()) GiftManager.Tell(gift.GiftId, GiftAnalyticConstants.SHOW);
        Report.Event(ThinkingDataIapConstants.IAP_TABS, (ThinkingDataIapConstants.TAB_DISPLAY, Goods));
        Report.Event(ShopEventConstants.EVENT_SHOP_TAB_SHOW, ($"{target}", 1));
        Report.Event(ShopEventConstants.SWRVE_EVENT_SHOP_TAB_UI_DISPLAY, (SwrvePreloadKey.SHOP_TAB_UI_SECOND_EVENTS, $"{target}"));
    }
}
