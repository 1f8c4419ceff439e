namespace Trovano;

/// <summary>
/// Counts the weeks that were paid for. The price of a week becomes VIP experience at the first start more than three days after the purchase was
/// first seen. Later weeks count at the next start.
/// </summary>
public sealed class SubscribeAnalytic
{
    const int ThreeDays = 3 * SecondsIn.Day, NotTheSame = 30;

    sealed record Counted(CloudInt Times, CloudDouble End);

    readonly Dictionary<string, Counted> known = [];

    static string TimerOf(string id) => id + "_analytic_timer";

    /// <summary>Called at each start for every membership that runs, with the time of its end.</summary>
    /// <param name="expiresTime">In milliseconds.</param>
    public void AnalyticSubscrbeById(string subscribeId, double expiresTime)
    {
        if (subscribeId == "") return;
        if (!known.TryGetValue(subscribeId, out var counted))
            known[subscribeId] = counted =
                new(new(subscribeId + "_SubscribeAnalytic", 0, PersistenceType.Highest), new(subscribeId + "_SubscribeExpiress", 0, PersistenceType.Highest));
        int times = counted.Times.Value;
        bool isDue = times switch
        {
            0 => true,
            1 => EventTimer.Instance.TimeSinceEvent(TimerOf(subscribeId)) > ThreeDays,
            _ => Math.Floor(expiresTime / 1000) - Math.Floor(counted.End.Value / 1000) > NotTheSame,
        };
        if (isDue)
        {
            (counted.End.Value, counted.Times.Value) = (expiresTime, times + 1);
            if (times == 0) EventTimer.Instance.StartEventTimer(TimerOf(subscribeId));
            else Credit(subscribeId);
            AnalyticSubscribeNumber(subscribeId, times);
        }
        Cloud.Provider.Storage.SaveToDisk();
    }

    static void Credit(string subscribeId)
    {
        if (PaymentManager.Instance.GetProductData(subscribeId) is not { } product) return;
        VipManager.Instance.vipUserData.AddVipExp(product);
        RechargeGiftManager.Instance.UpdateRechargeData(product);
        SubscribeAnalyticUtils.PurchaseAnalytic(subscribeId, isPaySuccess: true);
    }

    static void AnalyticSubscribeNumber(string subscribeId, int count)
    {
        foreach (string label in (string[])[subscribeId + "_count", SwrvePreloadKey.SUBSCRIBE_KEY, SubscribeAnalyticUtils.Of(subscribeId).Counted])
            if (label != "") Report.Event(ShopEventConstants.EVENT_IAP_SUBSCRIBE, (label, count));
    }
}
