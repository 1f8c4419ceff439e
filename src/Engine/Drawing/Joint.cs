namespace Engine;

/// <summary>The one tree of joints for every animal, rider and visitor; most use half of them.</summary>
public enum Joint : byte
{
    Root,
    Hips, Chest, Neck, Neck2, Head, Jaw, EarLeft, EarRight,
    Tail1, Tail2, Tail3,
    HindLeft, HindLeftKnee, HindRight, HindRightKnee,
    MidLeft, MidLeftKnee, MidRight, MidRightKnee,
    ForeLeft, ForeLeftKnee, ForeRight, ForeRightKnee,
    WingLeft, WingLeftTip, WingRight, WingRightTip,
    Spare1, Spare2, Spare3,
    Seat,
}
