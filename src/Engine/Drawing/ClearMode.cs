namespace Engine;

/// <summary>What a camera does with the existing picture before it draws.</summary>
public enum ClearMode
{
    /// <summary>Draws the sky of the place over it.</summary>
    Sky,

    /// <summary>Fills it with one colour, which may be transparent.</summary>
    Colour,

    /// <summary>Keeps it, and draws in front of everything in it.</summary>
    Depth,

    Nothing,
}
