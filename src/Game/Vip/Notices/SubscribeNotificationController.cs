using Iap = Trovano.ThinkingDataIapConstants;

namespace Trovano;

/// <summary>Speaks of a subscription below the results of a ride, when the player has just missed what it gives.</summary>
public sealed class SubscribeNotificationController
{
    readonly SubscribeNotificationEndGame? rule = OnlineParameter.Record<SubscribeNotificationData>(OnlineParameConstants.SUBSCRIBE_NOTIFICATTION_DATA).end_game;

    /// <summary>Those whose notice the player has tapped, the last one at the end.</summary>
    readonly List<SubscribeModel> _notificationData = [];

    OfferBarProposal? notice;
    bool isCounted;

    /// <summary>The game begins: nobody is spoken to at once.</summary>
    public void StartEventTimer() => rule?.StartEventTimer();

    public void UpdateEndGameCount(int metre) => rule?.UpdateEndGameCount(metre);

    /// <summary>The ride is over. Whether there is room for the notice, only the list of bars knows.</summary>
    public void Notification(SubscribeNotificationType type)
    {
        notice = type == SubscribeNotificationType.EndGame && rule?.IsCanNotification() == true
            && !SpecialBossManager.Instance.bossMissionActivated && !BoostedRunManager.Instance.IsBoostActive
            && SubscribeManager.Instance.GetSubscribeModel(rule._subscribeId) is { } card && MaySpeakOf(card) ? Bar(card) : null;
        isCounted = false;
    }

    /// <summary>Only of a card that can be bought here and that the player does not have.</summary>
    static bool MaySpeakOf(SubscribeModel card) =>
        SubscribeManager.Instance.subscribeFunctionSwitch.IsOpenSubscribeNewUI() && SubscribeManager.IsSubscribeUIButtonEnabled()
        && !SubscribeManager.Instance.HasActiveSubscribe(card);

    /// <summary>The list below the results is full but for so many places: here is what comes into one of them, if anything does.</summary>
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

    /// <summary>The player wants to know more: his zoo greets him with its page.</summary>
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

    /// <summary>Its place in the catalogue; -1 if none was tapped since the last time.</summary>
    public int GetPopupQueueIndex()
    {
        if (_notificationData.Count == 0) return -1;
        var last = _notificationData[^1];
        _notificationData.Clear();
        return SubscribeManager.Instance.GetSubscribeList().Index().First(card => card.Item == last).Index;
    }
}
