namespace Engine;

/// <summary>
/// What one finger does. Reports come whenever they like; a frame sees at most one change between up and down, so that a
/// tap shorter than a frame still has a frame in which it began and one in which it ended.
/// </summary>
sealed class Finger(int id)
{
    readonly Queue<(Vector2 At, bool Down)> reports = [];
    bool cancelled;

    public Touch Touch { get; private set; } = new(id, TouchPhase.Ended, default, default, 0);

    /// <summary>On the glass, or just lifted in this frame.</summary>
    public bool Counts { get; private set; }

    /// <summary>It was on the glass when last heard of, though a frame may not have seen it yet.</summary>
    public bool IsHeld { get; private set; }

    /// <summary>Where it was then.</summary>
    public Vector2 LastAt { get; private set; }

    public void Report(Vector2 at, bool down)
    {
        reports.Enqueue((at, down));
        (LastAt, IsHeld) = (at, down);
    }

    /// <summary>Gone without a trace: nobody is told that it was lifted.</summary>
    public void Vanish()
    {
        reports.Clear();
        Counts = IsHeld = false;
    }

    /// <summary>The finger is taken back: what it pressed is let go without a click.</summary>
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
