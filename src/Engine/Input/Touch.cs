namespace Engine;

public enum TouchPhase : byte { Began, Moved, Stationary, Ended, Cancelled }

/// <summary>A finger on the screen, in pixels from the bottom left, with its way and its time since the last frame.</summary>
public readonly record struct Touch(int Id, TouchPhase Phase, Vector2 Position, Vector2 Step, float StepTime)
{
    /// <summary>The finger is on the glass; in the frame in which it leaves, it no longer is.</summary>
    public bool IsDown => Phase <= TouchPhase.Stationary;
}
