namespace Engine;

/// <summary>Calls its listeners when a button is clicked.</summary>
public sealed class ClickList : EventList<ClickList.Nothing>
{
    public readonly struct Nothing;

    public void Add(Action call) => Keep(new(null, call, static (_, call, _) => ((Action)call)()));

    /// <summary>Adds a method of a node: `close.Click.Add(screen, static s => s.Close())`.</summary>
    public void Add<T>(T on, Action<T> call) where T : Node =>
        Keep(new(on, call, static (on, call, _) => ((Action<T>)call)((T)on!)));

    public void Invoke() => InvokeAll(default);
}
