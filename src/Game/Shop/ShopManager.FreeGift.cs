/*
 * Limits how often the gift window opens, by two counters for the day and the minutes since the
 * last offer. ShowFreeGift resets, tests and raises them; GotFreeGift counts a gift that was
 * taken.
 */
namespace Trovano;

// The coins for a film that are now and then offered when the player leaves the shop.
public sealed partial class ShopManager
{
    const string Daily = "FreeGiftDaily", Shown = "FreeGiftShow";
    const int Animals = 10;

    readonly CloudInt freeGiftShowTimes = new("ShopManager_freeGiftShowTimes", 0, PersistenceType.HighestAndLatest);
    readonly CloudInt freeGiftGotTimes = new("ShopManager_freeGiftGotTimes", 0, PersistenceType.HighestAndLatest);
    readonly GameWindow freeGift = new("FreeGift");

    public bool IsGiftOpen => freeGift.IsOpen;

    public void ShowFreeGift()
    {
        // Stands before the daily check, so a call that ends here leaves counters and timer as
        // they were.
        if (ZooManager.Instance.AnimalCountTotal_AlreadyGet() < Animals || !AdManager.Instance.IsVideoAdReady() || !FreeGift.IsWorthIt) return;
        var rule = onlineData.freeGift;
        if (EventTimer.Instance.DailyCheck(Daily))
        {
            freeGiftShowTimes.Value = freeGiftGotTimes.Value = 0;
            EventTimer.Instance.StartEventTimer(Shown, rule.interval * SecondsIn.Minute);
        }
        // Either limit is enough to stop. With the defaults 3 and 1, one gift taken ends the
        // offers although two showings are left.
        if (freeGiftShowTimes.Value >= rule.showTimesPerDay || freeGiftGotTimes.Value >= rule.gotTimesPerDay
            || EventTimer.Instance.TimeSinceEvent(Shown) / SecondsIn.Minute < rule.interval) return;
        freeGift.Open();
        freeGiftShowTimes.Value++;
        EventTimer.Instance.StartEventTimer(Shown);
    }

    public void GotFreeGift()
    {
        freeGiftGotTimes.Value++;
        Cloud.Provider.Storage.Save();
    }
}
