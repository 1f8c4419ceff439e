/*
 * Hands notifications to the publisher's link and writes the id as culture-independent text in
 * both methods, so that a cancel sends the same id text as the push.
 */
using System.Globalization;

namespace Trovano;

/// <summary>Notifications that the phone shows at a certain time.</summary>
public static class OstrixPushNotification
{
    public static void PushNotification(string key, int id, long alertTime, string title, string msg) =>
        PublisherLink.Publisher.Notifications.Push(key, id.ToString(CultureInfo.InvariantCulture), alertTime, title, msg);

    public static void CancelNotification(string key, int id) =>
        PublisherLink.Publisher.Notifications.Cancel(key, id.ToString(CultureInfo.InvariantCulture));
}
