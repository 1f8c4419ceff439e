namespace Engine;

enum WaitFor : byte { NextFrame, FrameEnd, Seconds, RealSeconds, Until, Inner, Routine, Operation }

/// <summary>What a routine yields. A struct, so that waiting costs no memory.</summary>
public readonly struct Wait
{
    internal readonly WaitFor For;
    internal readonly float Time;
    internal readonly object? What;

    internal Wait(WaitFor what, float time = 0, object? on = null) => (For, Time, What) = (what, time, on);

    public static implicit operator Wait(Routine routine) => new(WaitFor.Routine, 0, routine);
    public static implicit operator Wait(Operation operation) => new(WaitFor.Operation, 0, operation);
}

/// <summary>The things a routine can wait for. Components have them at hand; others say `using static Engine.Waits`.</summary>
public static class Waits
{
    public static Wait NextFrame => default;

    /// <summary>After everything was drawn.</summary>
    public static Wait FrameEnd => new(WaitFor.FrameEnd);

    /// <summary>Game time: stands still while the game is paused. No time at all still takes one frame.</summary>
    public static Wait Seconds(float seconds) => new(WaitFor.Seconds, seconds);

    public static Wait RealSeconds(float seconds) => new(WaitFor.RealSeconds, seconds);

    /// <summary>Asked once a frame, from the next frame on.</summary>
    public static Wait Until(Func<bool> ready) => new(WaitFor.Until, 0, ready);

    /// <summary>Another routine, to its end; it stops together with this one.</summary>
    public static Wait All(Steps inner) => new(WaitFor.Inner, 0, inner);
}
