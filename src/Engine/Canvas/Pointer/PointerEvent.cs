namespace Engine;

/// <summary>What the one finger that reaches the interface is doing.</summary>
public sealed class PointerEvent
{
    /// <summary>In pixels from the window's lower left corner.</summary>
    public Vector2 Position { get; internal set; }
    public Vector2 PressPosition { get; internal set; }

    /// <summary>Since the frame before.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>The topmost object that takes touches there.</summary>
    public GameObject? Over { get; internal set; }

    /// <summary>The objects that were told of the press and of the drag.</summary>
    public GameObject? Pressed { get; internal set; }
    public GameObject? Dragged { get; internal set; }

    public bool Dragging { get; internal set; }

    /// <summary>False once a drag has taken the touch over: then no click follows.</summary>
    public bool MayClick { get; internal set; }

    /// <summary>Two taps on one control within 0.3 s count 1 and 2.</summary>
    public int ClickCount { get; internal set; }

    /// <summary>May be cleared while the drag is being prepared, so that it begins with the first pixel.</summary>
    public bool UsesDragThreshold { get; set; }
}
