namespace Trovano;

/// <summary>
/// Gives the back key another meaning while its object is shown: a method of a component, or to hide that component's object.
/// Nobody wears it yet; the window in which a way to pay is chosen will.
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

    /// <summary>The last one shown answers. False if there is none, or if its component has no such method.</summary>
    internal static bool CallLatest()
    {
        if (handlers.Value.LastOrDefault() is not { obExecution: { } on } latest) return false;
        if (latest.szMethodName != DefaultMethodName) return ByName.CallOn(on, latest.szMethodName);
        latest.BackPressed();
        return true;
    }
}
