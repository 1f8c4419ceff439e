namespace Trovano;

public sealed class NotificationBar : Singleton<NotificationBar>
{
    public void AddNotification(string text, float currentProgress, float totalProgress, bool showCheckmark) { }
}
