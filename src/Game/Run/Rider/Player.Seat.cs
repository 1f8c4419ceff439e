namespace Trovano;

public sealed partial class Player
{
    public override void OnAfterUpdate()
    {
        if (state != PlayerState.UI && steed is { Alive: true } mount
            && (state is PlayerState.riding or PlayerState.waitingForStart || WaitsToRideOn || IsFalling))
            Sit(mount);
        else Object.Euler = Object.Euler with { Z = 0 };
        PlaceShadow();
        ignoreInputThisFrame = false;
        // What the finger does before the start, in a pause or in the air is no drag.
        TakeOverTouch();
    }

    /// <summary>Puts the rider onto the steed's back. He leans half as far to the side as the back does.</summary>
    void Sit(Animal mount)
    {
        var seat = mount.playerJoint ?? mount.Object;
        var turned = mount.model.Live?.Rotation ?? mount.Object.Rotation;
        Position = seat.Position + Vector3.Transform(mount.playerJointOffset, turned);
        float roll = seat.Euler.Z;
        Object.Euler = new(0, mount.currentAngle, roll + Angles.Difference(roll, 0) / 2);
    }

    void PlaceShadow()
    {
        if (blobShadow is not { } shadow || shadowTarget is not { } below) return;
        bool aloft = state is PlayerState.flying or PlayerState.landing || state == PlayerState.crashed && !WaitsToRideOn
            || TutorialController.Instance.activeState == eTutorialState.CharacterSelect;
        shadow.On = aloft && IsGroundAtLocation(below.Position);
        // The shadow is below the body, because a lying rider is not where he stood.
        if (shadow.On) shadow.Position = below.Position with { Y = Position.Y };
    }
}
