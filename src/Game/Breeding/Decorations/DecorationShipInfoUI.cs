/*
 * Hide does nothing, so it may be called in any state.
 */
namespace Trovano;

public sealed class DecorationShipInfoUI
{
    public void Hide() { }
}
