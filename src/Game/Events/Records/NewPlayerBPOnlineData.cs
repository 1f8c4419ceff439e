namespace Trovano;

/// <summary>The short pass of a new player. It needs no publisher: it runs for eight days from the moment that he meets it.</summary>
public sealed class NewPlayerBPOnlineData : OnlineSpecialEventData
{
    public const string Id = "NewUserBP_450";
    const int Lasts = 8 * SecondsIn.Day;

    readonly CloudInt activateTime = new("NewPlayerBP_activateTime", 0, PersistenceType.Latest);
    readonly CloudBool finished = new("NewPlayerBP_finished", false, PersistenceType.Latest);

    public static NewPlayerBPOnlineData CreateLocal() => new() { eventId = Id, IsOpen = true, event_name_key = "newPass" };

    static int Now => EventTimer.Instance.GetCurrTimeLocal();

    public bool IsActivated => activateTime.Value > 0;
    public bool IsFinishedForPlayer => finished.Value;
    public bool IsExpiredForPlayer => IsActivated && Now >= activateTime.Value + Lasts;

    public override bool IsEnable() => !IsFinishedForPlayer && !IsExpiredForPlayer;
    public bool IsBlockingCommonBP() => IsEnable();
    public override int GetRemindSeconds() => IsActivated ? activateTime.Value + Lasts - Now : Lasts;

    public void Activate()
    {
        if (IsActivated) return;
        activateTime.Value = Now;
        Cloud.Provider.Storage.Save();
    }

    public void Finish() => finished.Value = true;

    public void Reset()
    {
        (activateTime.Value, finished.Value) = (0, false);
        Cloud.Provider.Storage.Save();
    }
}
