/*
 * Forwards clicks, touches, drags and button presses of the zoo's screen. Clicks and commands for
 * pens and animals go to the airship, touches and drags to the camera. Both depend on GetAirship,
 * which returns null outside the Zoo and Transitioning states or when no ship is alive, so input
 * during a run has no effect here, even if the old ship still exists.
 */
namespace Trovano;

// Passes the touches and buttons of the zoo's screen on to the airship and the camera.
public sealed partial class ZooAirshipManager
{
    public void UIResponse_WorldClick(PointerEvent e) => GetAirship()?.WorldClick(e);

    public void UIResponse_OnTouchDown(PointerEvent e)
    {
        if (GetAirship() is not null) CameraTargetZoo.Instance.OnTouchDown(e);
    }

    public void UIResponse_OnTouchUp(PointerEvent e)
    {
        if (GetAirship() is not null) CameraTargetZoo.Instance.OnTouchUp(e);
    }

    public void UIResponse_OnDrag(PointerEvent e)
    {
        if (GetAirship() is not null) CameraTargetZoo.Instance.OnDrag(e);
    }

    public void UIResponse_OnEndDrag(PointerEvent e)
    {
        if (GetAirship() is not null) CameraTargetZoo.Instance.OnEndDrag(e);
    }

    public void UIResponse_CycleEnclosure(bool forward) => GetAirship()?.CycleEnclosures(forward);
    public void UIResponse_DeselectAll() => GetAirship()?.DeselectAll();
    public void UIResponse_RideAdultAnimal() => GetAirship()?.RideAdultAnimal();
    public void UIResponse_RideBabyAnimal() => GetAirship()?.RideBabyAnimal();
    public void UIResponse_UpgradeSelected() => GetAirship()?.UpgradeEnclosure(prepaidUpgrade: false);
}
