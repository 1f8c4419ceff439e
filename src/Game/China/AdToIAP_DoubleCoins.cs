/*
 * Both methods have empty bodies, so calling them changes nothing.
 */
namespace Trovano;

public sealed class AdToIAP_DoubleCoins
{
    public static void ShowIAPOfferBar() { }
    public static void HideIAPOfferBar(Component offerBar) { }
}
