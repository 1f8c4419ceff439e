namespace Engine;

/// <summary>What the game consists of at the moment, and the way from one place to the next.</summary>
public static class Scene
{
    /// <summary>Loading is spread over this many frames at least, so that a bar can move.</summary>
    const int LoadingFrames = 10;

    static Operation? loading;
    static string coming = "";
    static GameObject? made;
    static IEnumerator<GameObject?>? rest;

    /// <summary>Everything that is in the scene hangs on it.</summary>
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
    /// Loads the scene of that name behind the running one. It waits at a progress of 0.9 until activation is allowed.
    /// </summary>
    /// <param name="parts">What it consists of. A large scene is made one part a frame, so that the running one does not stumble. None is a step on the way to the next part.</param>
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
        // It sleeps until it is let in, so whoever holds it back has the time for this.
        while (rest?.MoveNext() == true)
        {
            if (rest.Current is { } part) made!.Add(part);
            // Once it is let in, the player waits for the rest of it.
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

    /// <summary>Opens a scene at once. What is marked to survive stays; the rest goes with its hooks.</summary>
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

    /// <summary>The running component of a type, the oldest first; hidden ones on request.</summary>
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

    /// <summary>The running components of exactly one type, with holes where one has just gone. Costs nothing to ask.</summary>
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
