namespace Engine;

/// <summary>What the finger that controls the interface is doing. Only one finger does.</summary>
public sealed class PointerEvent
{
    /// <summary>The position in pixels from the window's lower left corner.</summary>
    public Vector2 Position { get; internal set; }
    public Vector2 PressPosition { get; internal set; }

    /// <summary>How far it has moved since the frame before, in pixels.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>The topmost object that takes touches at this position.</summary>
    public GameObject? Over { get; internal set; }

    /// <summary>The object that got the press, and the one that gets the drag.</summary>
    public GameObject? Pressed { get; internal set; }
    public GameObject? Dragged { get; internal set; }

    public bool Dragging { get; internal set; }

    /// <summary>Whether a click follows when the finger is lifted. False once a drag has begun.</summary>
    public bool MayClick { get; internal set; }

    /// <summary>1 for a single tap, 2 for the second of two taps on one control within 0.3 seconds.</summary>
    public int ClickCount { get; internal set; }

    /// <summary>Tells whether the player has had time to read what he presses.</summary>
    public QuickPresses QuickPresses { get; internal set; } = new();

    /// <summary>
    /// Whether the finger must move a little before the drag begins. OnInitialiseDrag may clear it, so that the drag begins with the first
    /// pixel.
    /// </summary>
    public bool UsesDragThreshold { get; set; }
}
