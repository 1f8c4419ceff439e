namespace Engine;

/// <summary>The keys that the game reads. Letters that are typed arrive as text instead.</summary>
public enum Key : byte
{
    /// <summary>Goes back, like the back button of a phone.</summary>
    Escape,
    Enter, Space, Tab, Backspace, Delete,
    Left, Right, Up, Down, Home, End,
    Shift, Control,

    /// <summary>With Control: select all, copy, paste and cut. A also steers to the left.</summary>
    A, C, V, X,

    /// <summary>Steers to the right.</summary>
    D,

    /// <summary>Opens the console for developers.</summary>
    F1,
}
