namespace Trovano;

/// <summary>
/// The short pass of a new player. It needs no record from the publisher, and runs for eight days from the
/// moment when the player is shown it.
/// </summary>
public sealed class NewPlayerBPOnlineData : OnlineSpecialEventData
{
    public const string Id = "NewUserBP_450";
    const int Lasts = 8 * SecondsIn.Day;

    readonly Beginning activateTime = new("NewPlayerBP_activateTime");
    readonly CloudBool finished = new("NewPlayerBP_finished", false, PersistenceType.Latest);

    public static NewPlayerBPOnlineData CreateLocal() => new() { eventId = Id, IsOpen = true, event_name_key = "newPass" };

    int SecondsPassed => EventTimer.Used(activateTime.Since(EventTimer.Instance.GetCurrTimeLocal()), Lasts);

    public bool IsActivated => activateTime.Moment > 0;
    public bool IsFinishedForPlayer => finished.Value;
    public bool IsExpiredForPlayer => IsActivated && SecondsPassed >= Lasts;

    public override bool IsEnable() => !IsFinishedForPlayer && !IsExpiredForPlayer;
    public bool IsBlockingCommonBP() => IsEnable();
    public override int GetRemindSeconds() => IsActivated ? Lasts - SecondsPassed : Lasts;

    public void Activate()
    {
        if (IsActivated) return;
        activateTime.Set(EventTimer.Instance.GetCurrTimeLocal());
        Cloud.Provider.Storage.Save();
    }

    public void Finish() => finished.Value = true;

    public void Reset()
    {
        activateTime.Set(0);
        finished.Value = false;
        Cloud.Provider.Storage.Save();
    }
}
