namespace Engine;

/// <summary>What a row, column or grid should know about one of its children.</summary>
public sealed class LayoutElement : Component
{
    /// <summary>The child stays where it is, and the others are placed as if it were not there.</summary>
    public bool Ignored;

    /// <summary>How much of the space left over this child gets, in proportion to the shares of the others.</summary>
    public float Share;
}
