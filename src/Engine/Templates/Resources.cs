using System.Reflection;

namespace Engine;

/// <summary>Finds templates, pictures, texts and data by their path. If there is nothing, the result is null, and the game goes on.</summary>
public static class Resources
{
    static readonly Lazy<TemplateBook> book = new(TemplateBook.OfProgram);
    static readonly PerGame<Dictionary<Type, Dictionary<string, object?>>> loaded = new(static () => []);
    static readonly List<(Type Type, Func<string, object?> Load)> loaders =
        [(typeof(GameObject), Build), (typeof(string), Content.Text), (typeof(Sprite), SpritePaths.Find), (typeof(Texture), Texture.FromContent)];

    /// <summary>
    /// Called when memory is freed: listeners drop what they can quickly make again. Also called, on any thread, when the player stays in one
    /// place for long.
    /// </summary>
    public static event Action? Tidying;

    /// <summary>Called behind loading screens: listeners drop everything that can be made or read again.</summary>
    public static event Action? CleaningUp;

    /// <summary>The template at this path. It is shared, so a value that is changed in it appears in every later copy.</summary>
    public static GameObject? Template(string path) => Load<GameObject>(path);

    /// <summary>Says how things of a type are found by their path. The loader that was registered last is asked first.</summary>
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

    /// <summary>Whether this was ever loaded. Code that only wants to put something away can ask first, instead of loading it for that.</summary>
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

    /// <summary>Like <see cref="Load"/>, but the result comes on a later frame.</summary>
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
    /// Builds a new object that is not shared. For scenes and managers, whose saved values must not be copied.
    /// </summary>
    public static GameObject? Build(string path) => book.Value.Build(Clean(path));

    /// <summary>Frees everything that is not used any more. Call it behind a loading screen, whose picture goes on moving meanwhile.</summary>
    public static Operation CleanUp()
    {
        var operation = new Operation();
        var work = new Queue<Action>([.. Delegate.EnumerateInvocationList(Tidying), .. Delegate.EnumerateInvocationList(CleaningUp), Collect]);
        if (Screen.IsSeen) Loop.Arriving += GoOn;
        else while (!operation.Done) GoOn();
        return operation;

        // Collecting garbage takes as long as a whole frame, so it has a frame of its own.
        void GoOn()
        {
            do work.Dequeue()();
            while (work.Count > 1 && !Loop.IsLate);
            if (work.Count > 0) return;
            Loop.Arriving -= GoOn;
            operation.Finish();
        }
    }

    /// <summary>Frees a little memory in the background while the player plays. Without a window there is too little to be worth it.</summary>
    public static void Tidy()
    {
        if (!Screen.IsSeen) return;
        Task.Run(static () =>
        {
            Tidying?.Invoke();
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        });
    }

    // This also returns the gaps between the remaining objects to the system. Without a window there is too little to be worth the time.
    static void Collect()
    {
        if (Screen.IsSeen) GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        else GC.Collect();
    }

    internal static void FindBuilders() => _ = book.Value;

    static string Clean(string path) => path.Replace('\\', '/').Trim('/');
}
