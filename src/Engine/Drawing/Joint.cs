namespace Engine;

/// <summary>The joints that animals, riders and visitors have in common. Most use about half of them.</summary>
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
