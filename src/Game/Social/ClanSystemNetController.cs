/*
 * Takes a language code in ChangeLang and does nothing with it.
 */
namespace Trovano;

public sealed class ClanSystemNetController
{
    public static void ChangeLang(string langCode) { }
}
