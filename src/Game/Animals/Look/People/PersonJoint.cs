namespace Trovano;

/// <summary>People use the joints that only animals need for their faces and hats.</summary>
static class PersonJoint
{
    /// <summary>Joints for the dark and the white of the eyes. When the eyes close, the dark becomes a line, and the white disappears.</summary>
    public const Joint Eyes = Joint.EarLeft, EyeWhites = Joint.EarRight;

    /// <summary>Is stretched when the person laughs.</summary>
    public const Joint Mouth = Joint.Jaw;

    public const Joint LeftBrow = Joint.MidLeft, RightBrow = Joint.MidRight;

    /// <summary>Lets the hat bounce on the hair.</summary>
    public const Joint Hat = Joint.Spare3;
}
