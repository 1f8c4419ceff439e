namespace Trovano;

/// <summary>
/// Gives the back key another meaning while its object is shown: it calls a method of a component, or hides that component's object. No
/// window uses it so far.
/// </summary>
public sealed class SceneBack : Component
{
    public const string DefaultMethodName = "DefaultMethodName";

    static readonly PerGame<List<SceneBack>> handlers = new(static () => []);

    public Component? obExecution;
    public string szMethodName = DefaultMethodName;

    public override void OnEnable()
    {
        if (obExecution.Alive) handlers.Value.Add(this);
    }

    public override void OnDisable() => handlers.Value.Remove(this);

    public void BackPressed() => obExecution.Live?.Object.On = false;

    /// <summary>Calls the handler that was shown last. False if there is none, or if its component has no such method.</summary>
    internal static bool CallLatest()
    {
        if (handlers.Value.LastOrDefault() is not { obExecution: { } on } latest) return false;
        if (latest.szMethodName != DefaultMethodName) return ByName.CallOn(on, latest.szMethodName);
        latest.BackPressed();
        return true;
    }
}
