using Iap = Trovano.ThinkingDataIapConstants;

namespace Trovano;

// How the player gets to the page on which memberships are shown and bought.
public sealed partial class SubscribeManager
{
    readonly GameWindow page = new("Subscribe/SubscribeNewView");
    internal readonly GameWindow details = new("Subscribe/Reward/DescribePanel");

    void AddHomeButton() => HomeButtons.Add(new("Membership", HomePlace.HubYou, 2, "card")
    {
        Shown = () => IsSubscribeUIButtonEnabled() && subscribeFunctionSwitch.IsOpenSubscribeNewUI(), Version = static () => "1", Click = ShowSubscribeUI,
    });

    /// <summary>False for players who have bought the game without adverts: they are offered nothing.</summary>
    public static bool IsSubscribeUIButtonEnabled() => !EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds);

    void ShowSubscribeUI()
    {
        SetSubscribeViewVisiable(true, 0);
        Report.Event(ShopEventConstants.EVENT_IAP_SUBSCRIBE, (SwrvePreloadKey.SECOND_EVENTS, SwrvePreloadKey.SUBSCRIBE_CLICK));
        Report.Event(Iap.EVENT_IAP_SUBSCRIPTION, (Iap.SUBSCRIBE_HOME_BTN_CLICK, 1));
    }

    /// <param name="index">The membership's index in the catalogue.</param>
    public void SetSubscribeViewVisiable(bool isDisplay, int index)
    {
        if (isDisplay) page.Open<SubscribeNewView>()?.ScrollToIndex(index);
        else if (page.Screen is not null) page.Close();
    }

    /// <summary>Opens the list of everything that a membership gives, with a sentence for each thing.</summary>
    public void ShowDetails(SubscribeModel card)
    {
        details.Open<SubsribeRewardDescribe>()?.Refresh(card);
        CustomAnalyticUtils.Instance.UpdateAnalyticNum(Iap.DESC_CLICK + card.Id, 1);
        if (SubscribeAnalyticUtils.Of(card.Id).Details is { Length: > 0 } words) Report.Event(Iap.EVENT_IAP_SUBSCRIPTION, (words, 1));
    }

    /// <summary>
    /// Opens the page of the membership whose notice the player has tapped after his ride. It is one of the windows that greet him in the zoo.
    /// </summary>
    public Steps PopupQueue()
    {
        const float afterArrival = 1;
        if (GM.Instance.gameState != GameState.Zoo || !subscribeFunctionSwitch.IsOpenSubscribeNewUI()
            || notificationController.GetPopupQueueIndex() is not (>= 0 and var index))
            yield break;
        yield return Waits.RealSeconds(afterArrival);
        SetSubscribeViewVisiable(true, index);
        while (page.IsOpen) yield return Waits.NextFrame;
    }
}
