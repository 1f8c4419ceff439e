namespace Engine;

/// <summary>Everything that is in the game at the moment, and loading the next scene.</summary>
public static class Scene
{
    /// <summary>Loading takes at least this many frames, so that a progress bar can move.</summary>
    const int LoadingFrames = 10;

    static Operation? loading;
    static string coming = "";
    static GameObject? made;
    static IEnumerator<GameObject?>? rest;

    /// <summary>The root of the scene. Everything that is in the scene lies below it.</summary>
    public static GameObject Root { get; private set; } = NewRoot();

    public static string Active { get; private set; } = "";

    public static T Add<T>(string name, Action<T>? setup = null) where T : Component, new()
    {
        var o = new GameObject(name);
        var component = o.Add(setup);
        Root.Add(o);
        return component;
    }

    public static GameObject Add(GameObject o) => Root.Add(o);

    /// <summary>
    /// Loads a scene in the background while the current one runs. With "hold" it waits at a progress of 0.9 until activation is allowed.
    /// </summary>
    /// <param name="parts">The objects of the scene. A large one makes one in each frame, so that nothing stutters. Nulls are steps in between.</param>
    public static Operation Load(string name, bool hold = false, IEnumerable<GameObject?>? parts = null)
    {
        loading = new() { AllowActivation = !hold };
        (coming, made, rest) = (name, parts is null ? null : new(name), parts?.GetEnumerator());
        return loading;
    }

    internal static void SwitchIfReady()
    {
        if (loading is not { } operation) return;
        if (operation.Progress < 0.9f)
        {
            operation.Progress = MathF.Min(0.9f, operation.Progress + 0.9f / LoadingFrames);
            return;
        }
        // Objects of the new scene sleep until it is opened, so there is time to build them one by one.
        while (rest?.MoveNext() == true)
        {
            if (rest.Current is { } part) made!.Add(part);
            // Once activation is allowed the player is waiting, so the rest is built at once, as far as the frame has time.
            if (!operation.AllowActivation || Loop.IsLate) return;
        }
        made ??= Resources.Build("Scenes/" + coming);
        if (made is not null && !operation.AllowActivation) return;

        loading = null;
        if (made is null) Log.Error($"There is no scene \"{coming}\"");
        else Open(coming, made);
        (made, rest) = (null, null);
        operation.Finish();
    }

    /// <summary>Opens a scene at once. Objects that survive loads stay, and all others are destroyed.</summary>
    public static void Open(string name, GameObject scene)
    {
        Active = name;
        foreach (var o in Root.Children)
            if (!o.SurvivesLoads) o.DestroyNow();
        scene.Name = name;
        Root.Add(scene);
    }

    public static void Clear()
    {
        (loading, made, rest, Active) = (null, null, null, "");
        Root.DestroyNow();
        Root = NewRoot();
    }

    static GameObject NewRoot()
    {
        var root = new GameObject("scene") { IsRoot = true, InScene = true };
        root.Appear();
        return root;
    }

    /// <summary>The oldest running component of a type. Hidden ones are searched only if asked for.</summary>
    public static T? First<T>(bool hidden = false) where T : class
    {
        foreach (var kind in Lookup<T>.Kinds)
            foreach (var component in kind.Running)
                if (component is T found) return found;
        return hidden ? Root.GetInChildren<T>(hidden: true) : null;
    }

    public static void GetAll<T>(List<T> into) where T : class
    {
        foreach (var kind in Lookup<T>.Kinds)
            foreach (var component in kind.Running)
                if (component is T found) into.Add(found);
    }

    /// <summary>The running components of exactly this type. Entries are null where one has just gone. Allocates nothing.</summary>
    public static ReadOnlySpan<Component?> Running<T>() where T : Component => Kind.Of(typeof(T)).Running;

    static class Lookup<T>
    {
        static Kind[] kinds = [];
        static int version = -1;

        public static Kind[] Kinds
        {
            get
            {
                if (version != Kind.Version) (version, kinds) = (Kind.Version, Kind.Assignable(typeof(T)));
                return kinds;
            }
        }
    }
}
