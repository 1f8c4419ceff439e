namespace Engine;

/// <summary>
/// The state of one finger. Reports may arrive at any time, but each frame takes at most one change between up and down: so a tap that is
/// shorter than a frame still has one frame in which it begins and another in which it ends.
/// </summary>
sealed class Finger(int id)
{
    readonly Queue<(Vector2 At, bool Down)> reports = [];
    bool cancelled;

    public Touch Touch { get; private set; } = new(id, TouchPhase.Ended, default, default, 0);

    /// <summary>Whether the finger is on the screen or was lifted in this frame.</summary>
    public bool Counts { get; private set; }

    /// <summary>Whether the finger was down at its last report. The current frame may not know of that yet.</summary>
    public bool IsHeld { get; private set; }

    /// <summary>The position of the last report.</summary>
    public Vector2 LastAt { get; private set; }

    public void Report(Vector2 at, bool down)
    {
        reports.Enqueue((at, down));
        (LastAt, IsHeld) = (at, down);
    }

    /// <summary>Removes the finger without telling anybody that it was lifted.</summary>
    public void Vanish()
    {
        reports.Clear();
        Counts = IsHeld = false;
    }

    /// <summary>Takes the finger away. What it pressed is released without a click.</summary>
    public void Cancel()
    {
        reports.Clear();
        IsHeld = false;
        cancelled = Counts && Touch.IsDown;
    }

    public void Advance(float seconds)
    {
        bool wasDown = Counts && Touch.IsDown, isDown = wasDown;
        var at = Touch.Position;
        while (isDown == wasDown && !cancelled && reports.TryDequeue(out var report)) (at, isDown) = report;
        Counts = wasDown || isDown;
        var step = wasDown ? at - Touch.Position : Vector2.Zero;
        var phase = cancelled ? TouchPhase.Cancelled
            : !isDown ? TouchPhase.Ended
            : !wasDown ? TouchPhase.Began
            : step != Vector2.Zero ? TouchPhase.Moved : TouchPhase.Stationary;
        Touch = new(id, phase, at, step, seconds);
        cancelled = false;
    }
}
