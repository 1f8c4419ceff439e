namespace Engine;

/// <summary>The keys that mean something by themselves; letters arrive as text.</summary>
public enum Key : byte
{
    /// <summary>Goes back, as the phone's own button does.</summary>
    Escape,
    Enter, Space, Tab, Backspace, Delete,
    Left, Right, Up, Down, Home, End,
    Shift, Control,

    /// <summary>Together with Control: select all, copy, paste, cut.</summary>
    A, C, V, X,

    /// <summary>With A it steers.</summary>
    D,

    /// <summary>For developers.</summary>
    F1,
}
