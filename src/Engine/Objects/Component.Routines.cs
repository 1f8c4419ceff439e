namespace Engine;

public abstract partial class Component
{
    /// <summary>
    /// Starts a routine (coroutine). Its first step runs at once, so what it sets there is set when this method returns. The routine ends when the component is
    /// switched off, hidden or destroyed.
    /// </summary>
    public Routine Run(Steps steps)
    {
        var routine = new Routine(this, steps);
        routine.Start();
        return routine;
    }

    public void StopRoutine(string methodName) => RoutineList.StopOf(this, methodName);
    public void StopRoutines() => RoutineList.StopOf(this);

    /// <summary>Calls a method after a delay and then again and again, in seconds of game time.</summary>
    public Repeating Repeat(Action method, float delay, float interval) => new(this, method, delay, interval);

    public Repeating Later(float seconds, Action method) => new(this, method, seconds, 0);

    protected static Wait NextFrame => default;
    protected static Wait FrameEnd => Waits.FrameEnd;
    protected static Wait Seconds(float seconds) => Waits.Seconds(seconds);
    protected static Wait RealSeconds(float seconds) => Waits.RealSeconds(seconds);
    protected static Wait Until(Func<bool> ready) => Waits.Until(ready);
    protected static Wait All(Steps inner) => Waits.All(inner);
}
