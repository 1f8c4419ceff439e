namespace Trovano;

/// <summary>The short pass of a new player. It opens when he comes home from a ride on his second day.</summary>
public sealed class SpecialEventNewPlayerBP : SpecialEventBattlePass
{
    const int FirstDay = 1;

    NewPlayerBPOnlineData Own => (NewPlayerBPOnlineData)onlineData;

    protected override long EndsAt => EventTimer.Instance.GetCurrTimeLocal() + Own.GetRemindSeconds();

    public override bool IsEventUnlocked() => Own.IsActivated && base.IsEventUnlocked();
    public override bool IsEventStarted() => IsEventUnlocked();

    /// <summary>True once a ride has ended after the first day. It is saved because some never come home from one: they close the game at its results.</summary>
    readonly CloudBool hasRidden = new("NewPlayerBP_hasRidden", false, PersistenceType.Latest);

    static bool IsPastFirstDay => EventTimer.Instance.GetDaysSinceFirstAppStart() >= FirstDay;

    public override void OnGameEnd()
    {
        if (IsPastFirstDay) hasRidden.Value = true;
        base.OnGameEnd();
    }

    public override void OnZooTransition()
    {
        base.OnZooTransition();
        // A player who went to bed in the middle of the lesson is still being shown round the ship. A page that covers the pen
        // he is to touch would stop him there.
        bool knowsTheShip = ZooManager.Instance.cruiseCount.Value > 0;
        if (hasRidden.Value && knowsTheShip && !Own.IsActivated)
        {
            Own.Activate();
            AddHomeButton();
            UIPopupManager.Instance.EnqueuePopupExecuteQueue(BattlePassSeasonIntroService.PopupQueue());
        }
        RemindOfIt();
    }

    /// <summary>Sends a notification a day after the last visit, if the pass still runs then.</summary>
    void RemindOfIt()
    {
        if (IsEventUnlocked() && remindSeconds > SecondsIn.Day)
            PushMessageManager.Instance.PushMessage(PushMessageManager.messagePush_NewPlayerBP_ID, SecondsIn.Day, "", "");
        else GameNotificationManager.Instance.RemoveNoti(PushMessageManager.messagePush_NewPlayerBP_ID);
    }

    public override void OnHomeButtonClick() => Report.Event(ThinkingDataNewPlayerBPConstants.EVENT_BUTTON);
}
