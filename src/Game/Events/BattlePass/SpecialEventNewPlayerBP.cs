namespace Trovano;

/// <summary>The short pass of a new player. It opens when he comes home from a ride on his second day.</summary>
public sealed class SpecialEventNewPlayerBP : SpecialEventBattlePass
{
    const int FirstDay = 1;

    NewPlayerBPOnlineData Own => (NewPlayerBPOnlineData)onlineData;

    protected override int EndsAt => EventTimer.Instance.GetCurrTimeLocal() + Own.GetRemindSeconds();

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
        if (!hasRidden || Own.IsActivated || EventTimer.Instance.GetDaysSinceFirstAppStart() < FirstDay) return;
        Own.Activate();
        AddHomeButton();
        UIPopupManager.Instance.EnqueuePopupExecuteQueue(BattlePassSeasonIntroService.PopupQueue());
    }

    public override void OnHomeButtonClick() => Report.Event(ThinkingDataNewPlayerBPConstants.EVENT_BUTTON);
}
