namespace Trovano;

/// <summary>Reminders for the time when the game is closed.</summary>
public sealed class PushMessageManager : Singleton<PushMessageManager>
{
    public const int messagePush_Day_ID = 0, messagePush_UnlockTask_ID = 4, messagePush_CanVisit_ID = 3;

    [Template("Ostrix/Prefabs/Manager/PushMessage")]
    static GameObject Build() => new GameObject("PushMessage").And<PushMessageManager>();

    /// <summary>True would hold up the way home.</summary>
    public bool CheckIsShowTaskPushDialog(Action? action) => false;

    public void PushMessage(int id, int seconds, string title, string body) { }
}
