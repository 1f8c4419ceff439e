namespace Trovano;

public sealed class NotificationBar : Singleton<NotificationBar>
{
    [Template("HUD/NotificationBar")]
    static GameObject Build() => Kit.Box("NotificationBar").Fill().And<NotificationBar>();

    public void AddNotification(string text, float currentProgress, float totalProgress, bool showCheckmark) { }
}
