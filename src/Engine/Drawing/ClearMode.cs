namespace Engine;

/// <summary>What a camera does with the picture before it draws.</summary>
public enum ClearMode
{
    /// <summary>The sky of the place.</summary>
    Sky,

    /// <summary>One colour, which may be see-through.</summary>
    Colour,

    /// <summary>Keeps the picture and draws in front of all of it.</summary>
    Depth,

    Nothing,
}
