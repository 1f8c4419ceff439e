namespace Engine;

public abstract partial class Component
{
    /// <summary>
    /// Takes the first step at once, so a flag set there is set on the caller's next line. The routine ends when the
    /// component is switched off, hidden or destroyed.
    /// </summary>
    public Routine Run(Steps steps)
    {
        var routine = new Routine(this, steps);
        routine.Start();
        return routine;
    }

    public void StopRoutine(string methodName) => RoutineList.StopOf(this, methodName);
    public void StopRoutines() => RoutineList.StopOf(this);

    /// <summary>Calls a method after the delay and then at every interval, in game time.</summary>
    public Repeating Repeat(Action method, float delay, float interval) => new(this, method, delay, interval);

    public Repeating Later(float seconds, Action method) => new(this, method, seconds, 0);

    protected static Wait NextFrame => default;
    protected static Wait FrameEnd => Waits.FrameEnd;
    protected static Wait Seconds(float seconds) => Waits.Seconds(seconds);
    protected static Wait RealSeconds(float seconds) => Waits.RealSeconds(seconds);
    protected static Wait Until(Func<bool> ready) => Waits.Until(ready);
    protected static Wait All(Steps inner) => Waits.All(inner);
}
