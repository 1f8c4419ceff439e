/*
 * Declares a singleton that adds nothing to what Singleton gives it.
 */
namespace Trovano;

public sealed class GameNotificationManager : Singleton<GameNotificationManager>;
