/*
 * Receives the calls that the home button and the shop badge make when tapped.
 */
namespace Trovano;

public sealed class VipUIController
{
    public void ShowMainUI() { }
}
