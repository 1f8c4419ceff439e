namespace Trovano;

/// <summary>The point that the camera follows: ahead of the rider in a run, at the airship in the zoo.</summary>
[Order(60)]
public sealed partial class CameraTarget : Singleton<CameraTarget>
{
    public CameraTargetState state = CameraTargetState.zoo;

    public float zooToGameTransitionDuration = 1, transitionDuration = 0.8f;
    public EaseType transitionEasing = EaseType.CubeInOut, transitionToFrontEasing = EaseType.CubeInOut;
    public float transitionToFrontDuration, transitionToFrontFireDelay = 1.2f;

    /// <summary>Where this point was when the rider crashed. It stays there, so that the rider can be seen falling behind.</summary>
    public Vector3 crashPosition;

    public override void OnAfterUpdate()
    {
        if (state != CameraTargetState.transitioning) Position = GetPosition(state);
    }

    public Vector3 GetPosition(CameraTargetState state) => state switch
    {
        CameraTargetState.leadPlayer => LeadPosition(),
        CameraTargetState.selfie => Player.Instance.Position with { Y = 0 },
        CameraTargetState.zoo => ZooAirshipManager.Instance.GetAirship()?.zooTarget?.Position ?? Vector3.Zero,
        CameraTargetState.customize => Player.Instance.Position,
        CameraTargetState.reviving => Player.Instance.safeRevivePoint,
        _ => Vector3.Zero,
    };

    public void SnapToState(CameraTargetState state)
    {
        Position = GetPosition(state);
        CameraController.Instance.SnapCameraToTarget();
        // A rider sees the world from close behind, a zoo is seen from afar.
        if (state == CameraTargetState.zoo) CameraController.Instance.anim.Live?.Play("zoo");
        this.state = state;
    }

    public void SnapCameraToTarget()
    {
        ResetPathMiddleTarget();
        Position = GetPosition(state);
        CameraController.Instance.SnapCameraToTarget();
    }

    public void Crashed() => crashPosition = Position;

    public void TransitionToState(CameraTargetState state)
    {
        this.state = CameraTargetState.transitioning;
        Run(MoveToState(state));
    }

    Steps MoveToState(CameraTargetState to)
    {
        float duration = to == CameraTargetState.leadPlayer ? zooToGameTransitionDuration : transitionDuration;
        yield return All(Auto.MoveTo(Object, GetPosition(to), duration, transitionEasing, unscaled: true));
        state = to;
    }

    /// <summary>Moves this point to any position. The caller sets the state afterwards, and with it what the camera follows next.</summary>
    public Steps TransitionToPosition(Vector3 position, float duration, Easing ease = default)
    {
        state = CameraTargetState.transitioning;
        return Auto.MoveTo(Object, position, duration, ease);
    }

    /// <summary>Moves the zoo's camera along the deck to the cannon at the bow.</summary>
    public Steps CameraFireTransition()
    {
        const float start = -70, beforeTheCannon = 25;
        if (ZooAirshipManager.Instance.GetAirship() is not { cannonInstance.cannonLaunchParent: { } cannon }) yield break;
        transitionToFrontDuration = OnlineParameter.Native_AD ? 2.25f : 0.25f;
        float end = cannon.Position.Z - beforeTheCannon;
        var ease = Ease.FromType(transitionToFrontEasing);
        var eye = CameraTargetZoo.Instance.Object;
        for (float elapsed = 0; elapsed < transitionToFrontDuration; )
        {
            elapsed = MathF.Min(elapsed + Time.RealStep, transitionToFrontDuration);
            float share = Math.Clamp(ease(elapsed / transitionToFrontDuration), 0, 1);
            eye.Position = eye.Position with { Z = start + (end - start) * share };
            yield return NextFrame;
        }
        eye.Position = eye.Position with { Z = end };
    }
}
