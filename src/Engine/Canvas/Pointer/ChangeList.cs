namespace Engine;

/// <summary>Calls its listeners with the new value when a slider, a switch, a text field or a scrolling list changes.</summary>
public sealed class ChangeList<TValue> : EventList<TValue>
{
    public void Add(Action<TValue> call) => Keep(new(null, call, static (_, call, value) => ((Action<TValue>)call)(value)));

    /// <summary>Adds a method of a node: `slider.Changed.Add(screen, static (s, volume) => s.SetVolume(volume))`.</summary>
    public void Add<T>(T on, Action<T, TValue> call) where T : Node =>
        Keep(new(on, call, static (on, call, value) => ((Action<T, TValue>)call)((T)on!, value)));

    public void Remove<T>(T on, Action<T, TValue> call) where T : Node => Drop(on, call);

    public void Invoke(TValue value) => InvokeAll(value);
}
