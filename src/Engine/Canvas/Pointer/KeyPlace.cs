namespace Engine;

/// <summary>
/// The one place in the world that may be touched, as long as this is shown. A key that stands for a finger presses there, else in the
/// middle of the window.
/// </summary>
public sealed class KeyPlace : Component
{
    /// <summary>In parts of the window.</summary>
    public Vector2 At;
}
