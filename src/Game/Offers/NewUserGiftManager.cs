/*
 * Accepts a call to reset the push count, without effect.
 */
namespace Trovano;

public sealed class NewUserGiftManager
{
    public static void ResetPushCount() { }
}
