namespace Trovano;

/// <summary>The area between the zoo's buttons. Taps and drags there go to the airship.</summary>
public sealed class ZooTouchArea : Component, IPointerClick, IPointerDown, IPointerUp, IDrag, IEndDrag, IWheel
{
    static ZooAirshipManager Ship => ZooAirshipManager.Instance;

    public void OnPointerClick(PointerEvent e) => Ship.UIResponse_WorldClick(e);
    public void OnPointerDown(PointerEvent e) => Ship.UIResponse_OnTouchDown(e);
    public void OnPointerUp(PointerEvent e) => Ship.UIResponse_OnTouchUp(e);
    public void OnDrag(PointerEvent e) => Ship.UIResponse_OnDrag(e);
    public void OnEndDrag(PointerEvent e) => Ship.UIResponse_OnEndDrag(e);
    public void OnWheel(float notches) => CameraTargetZoo.Instance.OnWheel(notches);
}
