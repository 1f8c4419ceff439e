namespace Trovano;

/// <summary>Waits for a touch after the rider was saved, and then lets him ride on.</summary>
public sealed class TouchToRide : Component, IPointerDown
{
    public void OnPointerDown(PointerEvent e) => Player.Instance.RevivePlayer();
}
