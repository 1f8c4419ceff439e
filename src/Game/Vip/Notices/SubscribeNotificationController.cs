using Iap = Trovano.ThinkingDataIapConstants;

namespace Trovano;

/// <summary>Suggests a membership below the results of a ride, when the player has just missed what it gives.</summary>
public sealed class SubscribeNotificationController
{
    readonly SubscribeNotificationEndGame? rule =
        OnlineParameter.Record<SubscribeNotificationData>(OnlineParameConstants.SUBSCRIBE_NOTIFICATTION_DATA).end_game;

    /// <summary>The memberships whose notices the player has tapped, the last one at the end.</summary>
    readonly List<SubscribeModel> _notificationData = [];

    OfferBarProposal? notice;
    bool isCounted;

    /// <summary>Called when the game begins, so that the first notice does not come at once.</summary>
    public void StartEventTimer() => rule?.StartEventTimer();

    public void UpdateEndGameCount(int metre) => rule?.UpdateEndGameCount(metre);

    /// <summary>Decides at the end of a ride whether there is a notice. It is only shown if the list below the results has room.</summary>
    public void Notification(SubscribeNotificationType type)
    {
        notice = type == SubscribeNotificationType.EndGame && rule?.IsCanNotification() == true
            && !SpecialBossManager.Instance.bossMissionActivated && !BoostedRunManager.Instance.IsBoostActive
            && SubscribeManager.Instance.GetSubscribeModel(rule._subscribeId) is { } card && MaySpeakOf(card) ? Bar(card) : null;
        isCounted = false;
    }

    /// <summary>False for a membership that is not for sale here or that the player already has.</summary>
    static bool MaySpeakOf(SubscribeModel card) =>
        SubscribeManager.Instance.subscribeFunctionSwitch.IsOpenSubscribeNewUI() && SubscribeManager.IsSubscribeUIButtonEnabled()
        && !SubscribeManager.Instance.HasActiveSubscribe(card);

    /// <summary>
    /// The notice for the list below the results; null if there is none or the list has no room. <c>barCount</c> is the number of free places.
    /// </summary>
    public OfferBarProposal? UpdateBarCount(int barCount)
    {
        if (barCount < 1 || notice is null) return null;
        if (!isCounted)
        {
            isCounted = true;
            rule?.UpdateShowCount();
            Report.Event(Iap.EVENT_IAP_SUBSCRIPTION, (Iap.LION_PUSH, Iap.DISPLAY));
        }
        return notice;
    }

    OfferBarProposal Bar(SubscribeModel card) => new()
    {
        type = OfferBarType.custom, offerText = Texts.Get(card.NotifyDesc), picture = "card", buttonIcon = "home", OfferBarAction = _ => OnHandler(card),
    };

    /// <summary>Leads a player who has tapped the notice to the membership's page in the zoo.</summary>
    void OnHandler(SubscribeModel card)
    {
        AddNotificationMedel(card);
        UIPopupManager.Instance.EnqueuePopupExecuteQueue(SubscribeManager.Instance.PopupQueue(), isOwed: true);
        GM.Instance.TransitionGameToZoo();
        Report.Event(Iap.EVENT_IAP_SUBSCRIPTION, (Iap.LION_PUSH, Iap.CLICK));
    }

    public void AddNotificationMedel(SubscribeModel card)
    {
        if (!_notificationData.Contains(card)) _notificationData.Add(card);
    }

    /// <summary>The index in the catalogue of the last tapped membership; -1 if none was tapped since the last call.</summary>
    public int GetPopupQueueIndex()
    {
        if (_notificationData.Count == 0) return -1;
        var last = _notificationData[^1];
        _notificationData.Clear();
        return SubscribeManager.Instance.GetSubscribeList().Index().First(card => card.Item == last).Index;
    }
}
