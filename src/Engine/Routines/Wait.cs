namespace Engine;

enum WaitFor : byte { NextFrame, FrameEnd, Seconds, RealSeconds, Until, Inner, Routine, Operation }

/// <summary>What a routine yields to wait. A struct, so that waiting allocates nothing.</summary>
public readonly struct Wait
{
    internal readonly WaitFor For;
    internal readonly float Time;
    internal readonly object? What;

    internal Wait(WaitFor what, float time = 0, object? on = null) => (For, Time, What) = (what, time, on);

    public static implicit operator Wait(Routine routine) => new(WaitFor.Routine, 0, routine);
    public static implicit operator Wait(Operation operation) => new(WaitFor.Operation, 0, operation);
}

/// <summary>Everything that a routine can wait for. Components inherit these names; other classes write `using static Engine.Waits`.</summary>
public static class Waits
{
    public static Wait NextFrame => default;

    /// <summary>Waits until this frame has been drawn.</summary>
    public static Wait FrameEnd => new(WaitFor.FrameEnd);

    /// <summary>Waits in game time, which stands still while the game is paused. Even 0 seconds take one frame.</summary>
    public static Wait Seconds(float seconds) => new(WaitFor.Seconds, seconds);

    public static Wait RealSeconds(float seconds) => new(WaitFor.RealSeconds, seconds);

    /// <summary>Waits until the condition is true. It is asked once a frame, from the next frame on.</summary>
    public static Wait Until(Func<bool> ready) => new(WaitFor.Until, 0, ready);

    /// <summary>Runs another routine to its end. It stops together with this one.</summary>
    public static Wait All(Steps inner) => new(WaitFor.Inner, 0, inner);
}
