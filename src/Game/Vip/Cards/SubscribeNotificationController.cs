/*
 * Takes timer, score, count and notification calls and does nothing with them.
 */
namespace Trovano;

public sealed class SubscribeNotificationController
{
    public void StartEventTimer() { }
    public void UpdateEndGameCount(int score) { }
    public void UpdateBarCount(int count) { }
    public void Notification(SubscribeNotificationType type) { }
}
