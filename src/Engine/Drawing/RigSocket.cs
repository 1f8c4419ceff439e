namespace Engine;

/// <summary>Keeps its object at a joint of the rig above it, as a hat on a head or a rope in a hand.</summary>
[Order(60)]
public sealed class RigSocket : Component
{
    public Joint Joint;

    /// <summary>The distance from the joint's resting place, in the rig's space.</summary>
    public Vector3 Offset;

    /// <summary>A different joint whose turns the object follows. Null follows the same joint.</summary>
    public Joint? TurnsWith;

    Rig? rig;

    public override void OnEnable() => rig = Object.GetInParents<Rig>(hidden: true);

    public override void OnAfterUpdate() => Follow();

    internal void Follow()
    {
        if (!rig.Alive) return;
        ref readonly var joint = ref rig.Joints[(int)Joint];
        var place = Vector3.Transform(rig.Skeleton.Pivots[(int)Joint] + Offset, joint);
        Object.Position = rig.Object.ToWorld(place);
        Object.Rotation = rig.Object.Rotation * Quaternion.Normalize(Quaternion.CreateFromRotationMatrix(rig.Joints[(int)(TurnsWith ?? Joint)]));
    }
}
