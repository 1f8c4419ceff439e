using Names = Trovano.ThinkingDataIapConstants;

namespace Trovano;

// How a sale begins and ends, and how long the pause after it is.
public sealed partial class MapDiscountManager
{
    /// <summary>Whether a sale could begin now, if the player has seen the film of a world.</summary>
    internal bool CanBegin => !npsManager.Instance.IsActive && onlineMapDiscountData.IsEnable() && !onlineMapDiscountData.IsMapDiscountDisable
        && DiscountState == DiscountStateEnum.CanTrigger && UIPopupManager.KnowsTheGame
        && Array.Exists(mapDiscountItemDatas, static map => !WorldManager.Instance.IsOwned(map.mapType));

    /// <summary>Called when the player leaves the shop. True if this opens a window.</summary>
    /// <param name="mayOpen">If false, the sale begins without a window, and waits behind the "More" button.</param>
    public bool StartDicount(bool mayOpen)
    {
        if (!IsPlayKTVideo || !CanBegin) return false;
        UpdateMapDiscountData();
        if (availableItemDatas.Length == 0) return false;
        (DiscountState, isPlayKTVideo, isSeen.Value) = (DiscountStateEnum.Discounting, false, false);
        EventTimer.Instance.StartEventTimer(DiscountTimer);
        HomeButtons.Refresh();
        bool opens = mayOpen && GM.Instance.gameState == GameState.Zoo && PushedPopups.TakeTurnToSell();
        if (opens) ShowMapDiscountMainUI();
        Report.Event(Names.EVENT_IAP_MAP_SALE, (Names.MAP_PUSH, WantMapName));
        return opens;
    }

    /// <summary>Called once a second.</summary>
    void Keep()
    {
        switch (DiscountState)
        {
            case DiscountStateEnum.WaitTrigger when HasPassed(noPayNextTriggerDurHour):
            case DiscountStateEnum.WaitPayTrigger when HasPassed(payNextPushDurHour):
                DiscountState = DiscountStateEnum.CanTrigger;
                Cloud.Provider.Storage.Save();
                break;
            case DiscountStateEnum.Discounting:
                if (Array.Exists(availableItemDatas, static map => WorldManager.Instance.IsOwned(map.mapType))) UpdateMapDiscountData();
                if (GetRemainingTime() < 1) End(DiscountStateEnum.WaitTrigger);
                break;
        }
    }

    static bool HasPassed(float hours) => EventTimer.Instance.TimeSinceEvent(PauseTimer) >= hours * SecondsIn.Hour;

    void End(DiscountStateEnum pause)
    {
        (DiscountState, wantMapName.Value) = (pause, "");
        EventTimer.Instance.StartEventTimer(PauseTimer);
        HomeButtons.Refresh();
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.MAP_DISCOUNT_REFRESH);
    }

    /// <summary>
    /// Called for any product that was handed out. Only a world at the lower price ends the sale: after buying one at its full
    /// price, the player may still want another.
    /// </summary>
    public void DiscountPaySuccess(string purchaseId)
    {
        if (!Array.Exists(mapDiscountItemDatas, map => map.purchaseId == purchaseId)) return;
        End(DiscountStateEnum.WaitPayTrigger);
        UpdateMapDiscountData();
        Report.Event(Names.EVENT_IAP_MAP_SALE, (Names.MAP_BUY, purchaseId.Replace("iap_unlock_area_", "").Replace("_discount", "")));
    }
}
