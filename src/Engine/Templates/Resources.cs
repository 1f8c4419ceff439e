using System.Reflection;

namespace Engine;

/// <summary>Templates, pictures, texts and data by their path. A miss gives none and never stops the game.</summary>
public static class Resources
{
    static readonly Lazy<TemplateBook> book = new(TemplateBook.OfProgram);
    static readonly PerGame<Dictionary<Type, Dictionary<string, object?>>> loaded = new(static () => []);
    static readonly List<(Type Type, Func<string, object?> Load)> loaders =
        [(typeof(GameObject), Build), (typeof(string), Content.Text), (typeof(Sprite), SpritePaths.Find), (typeof(Texture), Texture.FromContent)];

    /// <summary>For who keeps what is soon made anew. Also told, on any thread, while the player stays long in one place.</summary>
    public static event Action? Tidying;

    /// <summary>For who keeps things at hand that can be had again.</summary>
    public static event Action? CleaningUp;

    /// <summary>One shared object: a value written into it shows in every later copy.</summary>
    public static GameObject? Template(string path) => Load<GameObject>(path);

    /// <summary>Tells how things of a type are found by path. The later told is asked first.</summary>
    public static void Register<T>(Func<string, T?> load) where T : class => loaders.Insert(0, (typeof(T), load));

    public static T? Load<T>(string path) where T : class
    {
        string key = Clean(path);
        if (!loaded.Value.TryGetValue(typeof(T), out var all)) loaded.Value[typeof(T)] = all = new(StringComparer.OrdinalIgnoreCase);
        if (all.TryGetValue(key, out var known)) return (T?)known;
        T? found = Find<T>(key);
        all[key] = found;
        return found;
    }

    /// <summary>For who puts something away: what was never asked for need not be made for that.</summary>
    public static bool IsLoaded<T>(string path) => loaded.Value.GetValueOrDefault(typeof(T))?.ContainsKey(Clean(path)) == true;

    static T? Find<T>(string path) where T : class
    {
        foreach (var (type, load) in loaders)
        {
            if (!typeof(T).IsAssignableFrom(type)) continue;
            try
            {
                if (load(path) is T found) return found;
            }
            catch (Exception error)
            {
                Log.Error($"{path} cannot be made", (error as TargetInvocationException)?.InnerException ?? error);
            }
        }
        return null;
    }

    /// <summary>Answers on a later frame.</summary>
    public static Operation<T> LoadInBackground<T>(string path) where T : class
    {
        var operation = new Operation<T>();
        int due = Time.Frame + 2;
        void Arrive()
        {
            if (Time.Frame < due) return;
            Loop.Arriving -= Arrive;
            operation.Finish(Load<T>(path));
        }
        Loop.Arriving += Arrive;
        return operation;
    }

    /// <summary>
    /// Makes a fresh object that nobody shares: for scenes and managers, whose saved values must not be copied.
    /// </summary>
    public static GameObject? Build(string path) => book.Value.Build(Clean(path));

    /// <summary>Frees what nothing refers to any more; meant for the time behind a loading screen, which goes on moving meanwhile.</summary>
    public static Operation CleanUp()
    {
        var operation = new Operation();
        var work = new Queue<Action>([.. Delegate.EnumerateInvocationList(Tidying), .. Delegate.EnumerateInvocationList(CleaningUp), Collect]);
        if (Screen.IsSeen) Loop.Arriving += GoOn;
        else while (!operation.Done) GoOn();
        return operation;

        // Collecting takes as long as a frame may, so it gets one to itself.
        void GoOn()
        {
            do work.Dequeue()();
            while (work.Count > 1 && !Loop.IsLate);
            if (work.Count > 0) return;
            Loop.Arriving -= GoOn;
            operation.Finish();
        }
    }

    /// <summary>A little of the same behind the game, for the time in which somebody plays. Without a picture there is too little to be worth it.</summary>
    public static void Tidy()
    {
        if (!Screen.IsSeen) return;
        Task.Run(static () =>
        {
            Tidying?.Invoke();
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        });
    }

    // Also the room between what is left goes back to the system. Without a picture there is too little to be worth the time.
    static void Collect()
    {
        if (Screen.IsSeen) GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        else GC.Collect();
    }

    internal static void FindBuilders() => _ = book.Value;

    static string Clean(string path) => path.Replace('\\', '/').Trim('/');
}
