/*
 * Offers calls for the zoo's layers and selection, with empty bodies, through UIController.zoo,
 * which may be null.
 */
namespace Trovano;

/// <summary>The screen over the zoo.</summary>
public sealed class UIZoo : Component
{
    public void LayerPassengerReady(bool show) { }
    public void LayerAnimalInfo(bool show) { }
    public void LayerBarTop(bool show) { }
    public void LayerBarBottom(bool show) { }
    public void HideAllLayers() { }
    public void DeselectAll() { }
}
