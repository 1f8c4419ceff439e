/*
 * Finds a joint's parent, limb or counterpart mostly by arithmetic on the values of Joint, so
 * reordering that enum breaks it.
 */
namespace Trovano;

/// <summary>The parent of each joint, the same for all animals.</summary>
static class JointTree
{
    /// <summary>
    /// Joints that use joint - 1 must directly follow their parent in the enum. Root falls through
    /// to itself, so a walk upwards has to stop there.
    /// </summary>
    public static Joint ParentOf(Joint joint) => joint switch
    {
        Joint.Neck or Joint.Seat => Joint.Chest,
        Joint.Neck2 => Joint.Neck,
        Joint.Head => Joint.Neck2,
        Joint.Jaw or Joint.EarLeft or Joint.EarRight or Joint.Spare1 => Joint.Head,
        Joint.Tail1 or Joint.HindLeft or Joint.HindRight => Joint.Hips,
        Joint.ForeLeft or Joint.ForeRight or Joint.WingLeft or Joint.WingRight => Joint.Chest,
        Joint.Tail2 or Joint.Tail3 or Joint.Spare2 or Joint.Spare3
            or Joint.HindLeftKnee or Joint.HindRightKnee or Joint.MidLeftKnee or Joint.MidRightKnee
            or Joint.ForeLeftKnee or Joint.ForeRightKnee or Joint.WingLeftTip or Joint.WingRightTip => joint - 1,
        _ => Joint.Root,
    };

    /// <summary>
    /// Each pair takes four values, the left side first: pair 1 on the right gives HindLeft + 4 +
    /// 2.
    /// </summary>
    public static Joint Upper(LegPair leg, bool left) => (Joint)((int)Joint.HindLeft + (int)leg * 4 + (left ? 0 : 2));

    /// <summary>The same joint on the other side.</summary>
    public static Joint Mirrored(Joint joint) => joint switch
    {
        Joint.EarRight => Joint.EarLeft,
        Joint.EarLeft => Joint.EarRight,
        >= Joint.HindLeft and <= Joint.WingRightTip => ((joint - Joint.HindLeft) & 2) == 0 ? joint + 2 : joint - 2,
        _ => joint,
    };
}
