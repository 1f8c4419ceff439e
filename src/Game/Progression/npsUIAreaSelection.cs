/*
 * Offers two lifecycle calls, Initialise and Cleanup, that have empty bodies.
 */
namespace Trovano;

public sealed class npsUIAreaSelection : Component
{
    public void Initialise() { }
    public void Cleanup() { }
}
