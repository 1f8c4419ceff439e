/*
 * Adds a line to one static list for each hook that is called, so the order can be compared across
 * several objects. The list outlives a test, so a test empties it before it begins to listen.
 */
namespace Engine.Tests.Objects;

/// <summary>A component that writes down its calls in their order.</summary>
sealed class Diary : Component
{
    public static readonly List<string> Lines = [];

    /// <summary>
    /// Stands directly before the text, so it must bring its own space, as "made " does.
    /// </summary>
    public string Who = "";
    public bool Throws;

    public override void OnCreate() => Note("created");
    public override void OnEnable() => Note("enabled");
    public override void OnStart() => Note("started");
    public override void OnPhysicsStep() => Note("physics");
    public override void OnUpdate()
    {
        // Noted before the throw, so the call is recorded even when it fails.
        Note("update");
        if (Throws) throw new InvalidOperationException("on purpose");
    }
    public override void OnAfterUpdate() => Note("after update");
    public override void OnDisable() => Note("disabled");
    public override void OnDestroy() => Note("destroyed");

    public void Note(string what) => Lines.Add(Who + what);

    public static string Take()
    {
        string all = string.Join(", ", Lines);
        Lines.Clear();
        return all;
    }
}
