namespace Engine;

/// <summary>
/// The one place in the world that the player may touch at the moment, for instance in the tutorial. While it is shown, a key that acts as a
/// finger presses there instead of in the middle of the window.
/// </summary>
public sealed class KeyPlace : Component
{
    /// <summary>The place in parts of the window, from 0 to 1.</summary>
    public Vector2 At;
}
