using Names = Trovano.NewUserDailyOfferConstants;

namespace Trovano;

// The deal is bought once and then pays on several days.
public sealed partial class NewUserDailyOfferManager
{
    const string REWARD_SOURCE = "NEWUSERDAILYOFFER";

    /// <summary>The day of the purchase, in the player's local time.</summary>
    readonly CloudInt PurchaseTime = new("OfferPurchaseTime_iap_newbie_offer", -1, PersistenceType.HighestAndLatest);

    static int Today => EventTimer.Instance.GetCurrentLocalDays();

    /// <summary>False if this product is none of the deals. All deals are searched, because the publisher may sell another one by now.</summary>
    public bool HandlePurchase(string purchaseId)
    {
        int index = Array.FindIndex(deals, deal => deal.ProductId == purchaseId);
        if (index < 0) return false;
        // The player has paid for it on two devices. The second purchase has no days of its own, so it gives everything at once.
        if (offerPurchased.Value)
        {
            RewardManager.Instance.HandleRewards(REWARD_SOURCE, PackGoods.Named(deals[index].OfferData.SelectMany(static day => day.All)), null);
            return true;
        }
        (offerPurchased.Value, PurchaseTime.Value) = (true, Today);
        (ABTestForceOffer.Value, ABTestForceOfferValue.Value) = (true, index);
        if (TakeDueDays() is { Count: > 0 } due) RewardManager.Instance.HandleRewards(REWARD_SOURCE, due, useRewardUI: true, showAni: false, null);
        CustomEvent(Names.NEW_USER_DAILY_OFFER_BUY_SUCCESS);
        return true;
    }

    /// <summary>Pays the days that have come since the last visit, before anything else greets the player.</summary>
    public Steps PayDueDays()
    {
        if (TakeDueDays() is { Count: > 0 } due)
            yield return All(RewardManager.Instance.ProcessHandleRewards(REWARD_SOURCE, due, useRewardUI: true, showAni: false, null));
    }

    /// <summary>Marks the days that are due as paid. The caller has to give their rewards in the same frame.</summary>
    List<RewardInfo> TakeDueDays()
    {
        if (!offerPurchased.Value) return [];
        // The deal was bought while the clock was ahead. Nobody has to wait until the calendar has caught up.
        if (PurchaseTime.Value > Today + 1) PurchaseTime.Value = Today;
        var due = Array.FindAll(Deal.OfferData, day => !day.RewardRedeemed && PurchaseTime.Value + day.DaySincePurchaseRequirement <= Today);
        foreach (var day in due) day.RewardRedeemed = true;
        return PackGoods.Named(due.SelectMany(static day => day.All));
    }
}
