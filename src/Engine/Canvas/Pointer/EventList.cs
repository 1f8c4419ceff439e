namespace Engine;

/// <summary>
/// The listeners of an event. Each is a node and a method, kept apart: so a template can have listeners too, and in each copy of it they
/// call the copied screen.
/// </summary>
public abstract class EventList<TValue> : ICopied
{
    private protected readonly record struct Listener(Node? On, Delegate Call, Action<Node?, Delegate, TValue> Invoke);

    List<Listener> listeners = [];

    // The list is replaced, not changed: a listener may add or remove others while all are being told.
    private protected void Keep(Listener listener) => listeners = [.. listeners, listener];

    private protected void Drop(Node? on, Delegate call) =>
        listeners = [.. listeners.Where(l => l.On != on || !l.Call.Equals(call))];

    private protected void InvokeAll(TValue value)
    {
        var told = listeners;
        for (int i = 0; i < told.Count; i++)
        {
            var (on, call, invoke) = told[i];
            if (on is { Gone: true } || call.Target is Node { Gone: true }) continue;
            try { invoke(on, call, value); }
            catch (Exception error) { Log.Error($"{call.Method.Name} of {call.Method.DeclaringType?.Name}", error); }
        }
    }

    object ICopied.CopyFor(Func<Node, Node> led)
    {
        var copy = (EventList<TValue>)MemberwiseClone();
        copy.listeners = [.. listeners.Select(l => l with { On = l.On is null ? null : led(l.On), Call = Led(l.Call, led) })];
        return copy;
    }

    static Delegate Led(Delegate call, Func<Node, Node> led)
    {
        if (call.Target is Node node) return call.Method.CreateDelegate(call.GetType(), led(node));
        if (call.Target is null || Copier.IsStateless(call.Target)) return call;
        throw new InvalidOperationException(
            $"a lambda in {call.Method.DeclaringType?.DeclaringType?.Name} captures variables of the template: its copies would share them. Add the node and a static lambda that takes it");
    }
}
