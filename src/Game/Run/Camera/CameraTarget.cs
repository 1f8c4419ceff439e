namespace Trovano;

/// <summary>The point that the camera of a run looks after.</summary>
[Order(60)]
public sealed class CameraTarget : Singleton<CameraTarget>
{
    public CameraTargetState state;
    public float transitionToFrontFireDelay = 1;

    public void SnapCameraToTarget() { }
    public void SnapToState(CameraTargetState to) => state = to;
    public Steps CameraFireTransition() { yield break; }
    public Steps TransitionToPosition(Vector3 position, float duration, Easing ease = default)
    {
        Position = position;
        yield break;
    }
    public void Crashed() { }
}
