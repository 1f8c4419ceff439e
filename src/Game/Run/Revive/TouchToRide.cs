namespace Trovano;

/// <summary>A saved rider waits, out of sight, until somebody presses: then he is steered from the first moment on.</summary>
public sealed class TouchToRide : Component, IPointerDown
{
    public void OnPointerDown(PointerEvent e) => Player.Instance.RevivePlayer();
}
