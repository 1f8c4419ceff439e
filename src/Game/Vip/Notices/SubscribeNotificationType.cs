/*
 * EndGame is the value for which SubscribeNotificationController can prepare a notice.
 */
namespace Trovano;

public enum SubscribeNotificationType { EndGame }
