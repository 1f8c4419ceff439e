/*
 * Offers two methods with empty bodies, so calling them changes nothing.
 */
namespace Trovano;

public sealed class ClanSystemNotification
{
    public static void RegisterNotifi() { }
    public static void BeginInvokeNotiRepeat() { }
}
