namespace Trovano;

/// <summary>What people do with the joints that only animals need.</summary>
static class PersonJoint
{
    /// <summary>A blink flattens the dark of the eyes to a line, and their whites to nothing.</summary>
    public const Joint Eyes = Joint.EarLeft, EyeWhites = Joint.EarRight;

    /// <summary>Stretched for a laugh.</summary>
    public const Joint Mouth = Joint.Jaw;

    public const Joint LeftBrow = Joint.MidLeft, RightBrow = Joint.MidRight;

    /// <summary>Lets a hat bounce on the hair.</summary>
    public const Joint Hat = Joint.Spare3;
}
