using Names = Trovano.NewUserDailyOfferConstants;

namespace Trovano;

// What was bought once is paid day by day.
public sealed partial class NewUserDailyOfferManager
{
    const string REWARD_SOURCE = "NEWUSERDAILYOFFER";

    /// <summary>The player's own day.</summary>
    readonly CloudInt PurchaseTime = new("OfferPurchaseTime_iap_newbie_offer", -1, PersistenceType.HighestAndLatest);

    static int Today => EventTimer.Instance.GetCurrentLocalDays();

    /// <summary>False for a product that is none of the deals. It is looked for among all: the publisher may sell another one by now.</summary>
    public bool HandlePurchase(string purchaseId)
    {
        int index = Array.FindIndex(deals, deal => deal.ProductId == purchaseId);
        if (index < 0) return false;
        // Paid for on two devices: the second order has no days of its own left, so it brings all of them at once.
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

    /// <summary>Days that have come since the last visit. They are the player's before anything else greets him.</summary>
    public Steps PayDueDays()
    {
        if (TakeDueDays() is { Count: > 0 } due) yield return All(RewardManager.Instance.ProcessHandleRewards(REWARD_SOURCE, due, useRewardUI: true, showAni: false, null));
    }

    /// <summary>Whoever calls gives them in the same frame.</summary>
    List<RewardInfo> TakeDueDays()
    {
        if (!offerPurchased.Value) return [];
        // It was bought while the clock was ahead: nobody waits until the calendar has caught up.
        if (PurchaseTime.Value > Today + 1) PurchaseTime.Value = Today;
        var due = Array.FindAll(Deal.OfferData, day => !day.RewardRedeemed && PurchaseTime.Value + day.DaySincePurchaseRequirement <= Today);
        foreach (var day in due) day.RewardRedeemed = true;
        return PackGoods.Named(due.SelectMany(static day => day.All));
    }
}
