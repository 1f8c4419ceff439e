using Names = Trovano.ThinkingDataIapConstants;

namespace Trovano;

/// <summary>The names of the memberships in reports.</summary>
static class SubscribeAnalyticUtils
{
    /// <param name="Counted">The name that is reported with the number of paid weeks.</param>
    public sealed record Words(string Counted = "", string Animal = "", string Tab = "", string Display = "", string Details = "", string Video = "") : IShared;

    static readonly Words unknown = new();

    static readonly (string Id, Words Words)[] all =
    [
        ("iap_subscribe_unicorn", new(Names.LION, Names.LION, Names.SUBSCRIPTIOM_LEGENDARY_LION,
            Names.SUBSCRIBE_LION_DISPLAY, Names.LION_DETAIL_BTN_CLICK, Names.LION_VIDEO_BTN_CLICK)),
        ("iap_subscribe_weeklycard", new(Names.LAMB, Names.LUCKY_LAMB, Names.SUBSCRIPTIOM_LUCKY_LAMB,
            Names.SUBSCRIBE_LUCKULAMB_DISPLAY, Names.LUCKULAMB_DETAIL_BTN_CLICK, Names.LUCKULAMB_VIDEO_BTN_CLICK)),
    ];

    public static Words Of(string subscribeId) => Array.Find(all, row => row.Id == subscribeId).Words ?? unknown;

    /// <summary>Reports whether a buyer had seen the film and read the details, and how often.</summary>
    public static void PurchaseAnalytic(string productId, bool isPaySuccess)
    {
        if (!isPaySuccess) return;
        Tell(Names.VIDEO_CLICK, Names.VIDEO_BUY_SUCCESS, Names.VIDEO_3TIMES_BUY_SUCCESS);
        Tell(Names.DESC_CLICK, Names.DETAILS_BUY_SUCCESS, Names.DETAILS_3TIMES_BUY_SUCCESS);

        void Tell(string counter, string once, string often)
        {
            int times = CustomAnalyticUtils.Instance.GetAnalyticNum(counter + productId);
            if (times > 0) Report.Event(Names.EVENT_IAP_SUBSCRIPTION, (once, Of(productId).Animal));
            if (times > 2) Report.Event(Names.EVENT_IAP_SUBSCRIPTION, (often, Of(productId).Animal));
        }
    }
}
