namespace Engine;

/// <summary>What a row, column or grid should know about one of its children.</summary>
public sealed class LayoutElement : Component
{
    /// <summary>Stays where it is; the others close up.</summary>
    public bool Ignored;

    /// <summary>Of what is left over, in proportion to the others that take a share.</summary>
    public float Share;
}
