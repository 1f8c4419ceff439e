using Names = Trovano.ThinkingDataIapConstants;

namespace Trovano;

/// <summary>By which words reports tell the subscriptions apart.</summary>
static class SubscribeAnalyticUtils
{
    /// <param name="Counted">Beside the number of its weeks.</param>
    public sealed record Words(string Counted = "", string Animal = "", string Tab = "", string Display = "", string Details = "") : IShared;

    static readonly Words unknown = new();

    static readonly (string Id, Words Words)[] all =
    [
        ("iap_subscribe_unicorn", new(Names.LION, Names.LION, Names.SUBSCRIPTIOM_LEGENDARY_LION, Names.SUBSCRIBE_LION_DISPLAY, Names.LION_DETAIL_BTN_CLICK)),
        ("iap_subscribe_weeklycard", new(Names.LAMB, Names.LUCKY_LAMB, Names.SUBSCRIPTIOM_LUCKY_LAMB, Names.SUBSCRIBE_LUCKULAMB_DISPLAY, Names.LUCKULAMB_DETAIL_BTN_CLICK)),
    ];

    public static Words Of(string subscribeId) => Array.Find(all, row => row.Id == subscribeId).Words ?? unknown;

    /// <summary>Whether buyers had read the details, and how often.</summary>
    public static void PurchaseAnalytic(string productId, bool isPaySuccess)
    {
        if (!isPaySuccess) return;
        int read = CustomAnalyticUtils.Instance.GetAnalyticNum(Names.DESC_CLICK + productId);
        if (read > 0) Report.Event(Names.EVENT_IAP_SUBSCRIPTION, (Names.DETAILS_BUY_SUCCESS, Of(productId).Animal));
        if (read > 2) Report.Event(Names.EVENT_IAP_SUBSCRIPTION, (Names.DETAILS_3TIMES_BUY_SUCCESS, Of(productId).Animal));
    }
}
