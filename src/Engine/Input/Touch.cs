namespace Engine;

public enum TouchPhase : byte { Began, Moved, Stationary, Ended, Cancelled }

/// <summary>
/// A finger on the screen. Positions are pixels from the bottom left; Step and StepTime are its movement and the seconds since the last frame.
/// </summary>
public readonly record struct Touch(int Id, TouchPhase Phase, Vector2 Position, Vector2 Step, float StepTime)
{
    /// <summary>Whether the finger is on the screen. In the frame in which it is lifted this is already false.</summary>
    public bool IsDown => Phase <= TouchPhase.Stationary;
}
