using Iap = Trovano.ThinkingDataIapConstants;

namespace Trovano;

// The ways to the page on which subscriptions are shown and bought.
public sealed partial class SubscribeManager
{
    readonly GameWindow page = new("Subscribe/SubscribeNewView");
    internal readonly GameWindow details = new("Subscribe/Reward/DescribePanel");

    void AddHomeButton() => HomeButtons.Add(new("Membership", HomePlace.HubYou, 2, "card")
    {
        Shown = () => IsSubscribeUIButtonEnabled() && subscribeFunctionSwitch.IsOpenSubscribeNewUI(), Version = static () => "1", Click = ShowSubscribeUI,
    });

    /// <summary>Nothing is offered to those who have bought the game free of adverts.</summary>
    public static bool IsSubscribeUIButtonEnabled() => !EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds);

    void ShowSubscribeUI()
    {
        SetSubscribeViewVisiable(true, 0);
        Report.Event(ShopEventConstants.EVENT_IAP_SUBSCRIBE, (SwrvePreloadKey.SECOND_EVENTS, SwrvePreloadKey.SUBSCRIBE_CLICK));
        Report.Event(Iap.EVENT_IAP_SUBSCRIPTION, (Iap.SUBSCRIBE_HOME_BTN_CLICK, 1));
    }

    /// <param name="index">By their place in the catalogue.</param>
    public void SetSubscribeViewVisiable(bool isDisplay, int index)
    {
        if (isDisplay) page.Open<SubscribeNewView>()?.ScrollToIndex(index);
        else if (page.Screen is not null) page.Close();
    }

    /// <summary>All that one gives, a sentence for each thing.</summary>
    public void ShowDetails(SubscribeModel card)
    {
        details.Open<SubsribeRewardDescribe>()?.Refresh(card);
        CustomAnalyticUtils.Instance.UpdateAnalyticNum(Iap.DESC_CLICK + card.Id, 1);
        if (SubscribeAnalyticUtils.Of(card.Id).Details is { Length: > 0 } words) Report.Event(Iap.EVENT_IAP_SUBSCRIPTION, (words, 1));
    }

    /// <summary>For the queue that greets the player: the page of the one whose notice he tapped after his ride.</summary>
    public Steps PopupQueue()
    {
        const float afterArrival = 1;
        if (GM.Instance.gameState != GameState.Zoo || !subscribeFunctionSwitch.IsOpenSubscribeNewUI() || notificationController.GetPopupQueueIndex() is not (>= 0 and var index)) yield break;
        yield return Waits.RealSeconds(afterArrival);
        SetSubscribeViewVisiable(true, index);
        while (page.IsOpen) yield return Waits.NextFrame;
    }
}
