namespace Trovano;

/// <summary>The short pass of a new player. It opens when he comes home from a ride on his second day.</summary>
public sealed class SpecialEventNewPlayerBP : SpecialEventBattlePass
{
    const int FirstDay = 1;

    NewPlayerBPOnlineData Own => (NewPlayerBPOnlineData)onlineData;

    protected override long EndsAt => EventTimer.Instance.GetCurrTimeLocal() + Own.GetRemindSeconds();

    public override bool IsEventUnlocked() => Own.IsActivated && base.IsEventUnlocked();
    public override bool IsEventStarted() => IsEventUnlocked();

    /// <summary>Told when a ride has ended.</summary>
    bool hasRidden;

    public override void OnGameEnd()
    {
        hasRidden = true;
        base.OnGameEnd();
    }

    public override void OnZooTransition()
    {
        base.OnZooTransition();
        // Whoever took a night's rest in the lesson is still shown round the ship: a page over the pen that the crew points at would hold him there.
        bool knowsTheShip = ZooManager.Instance.cruiseCount.Value > 0;
        if (hasRidden && knowsTheShip && !Own.IsActivated && EventTimer.Instance.GetDaysSinceFirstAppStart() >= FirstDay)
        {
            Own.Activate();
            AddHomeButton();
            UIPopupManager.Instance.EnqueuePopupExecuteQueue(BattlePassSeasonIntroService.PopupQueue());
        }
        RemindOfIt();
    }

    /// <summary>A day after the last visit, as long as there will be something to fetch then.</summary>
    void RemindOfIt()
    {
        if (IsEventUnlocked() && remindSeconds > SecondsIn.Day) PushMessageManager.Instance.PushMessage(PushMessageManager.messagePush_NewPlayerBP_ID, SecondsIn.Day, "", "");
        else GameNotificationManager.Instance.RemoveNoti(PushMessageManager.messagePush_NewPlayerBP_ID);
    }

    public override void OnHomeButtonClick() => Report.Event(ThinkingDataNewPlayerBPConstants.EVENT_BUTTON);
}
