namespace Trovano;

/// <summary>Puts the camera where the rig's animator wants it. While one view turns into another, the camera stands between the two.</summary>
[Order(65)]
public sealed class CameraViews : Component
{
    Vector3 from, at;
    float lens, groundDrop, shares;

    public void Add(in CameraView view, float share)
    {
        from += view.From * share;
        at += view.At * share;
        lens += view.FieldOfViewDegrees * share;
        groundDrop += view.GroundDrop * share;
        shares += share;
    }

    public override void OnAfterUpdate()
    {
        if (shares < 0.01f || Object.GetInChildren<Camera>() is not { } camera) return;
        camera.LocalPosition = from / shares;
        camera.Object.LocalRotation = Angles.Looking((at - from) / shares);
        camera.FieldOfViewDegrees = lens / shares;
        camera.GroundDrop = groundDrop / shares;
        from = at = Vector3.Zero;
        lens = groundDrop = shares = 0;
    }
}
