namespace Trovano;

/// <summary>The player's whole progress as one document of items with keys, and all the saved values that read and write it.</summary>
public static partial class DataManager
{
    public const string DevStringKey = "QuillmossDevString";

    static readonly PerGame<Dictionary<string, IPersistent>> cloudPrefs = new(static () => new(StringComparer.Ordinal));
    static readonly PerGame<GameData> local = new(static () => new());
    static readonly PerGame<bool> initialised = new(static () => false);

    /// <summary>The saved values that are in use, by their keys. If several share a key, the newest.</summary>
    public static Dictionary<string, IPersistent> CloudPrefs => cloudPrefs.Value;

    /// <summary>The document that all saved values belong to. It is replaced when another player logs in.</summary>
    internal static GameData Document => local.Value;

    public static bool IsLocalDataDirty
    {
        get => local.Value.IsDirty;
        set => local.Value.IsDirty = value;
    }

    /// <summary>Loads the device's save. Called when the first saved value of a game is made.</summary>
    public static void InitDataManager()
    {
        if (initialised.Value) return;
        initialised.Value = true;
        LoadFromDisk();
    }

    /// <summary>
    /// Merges in whatever is better or newer in another copy of the document, and returns the keys that changed. Only the saved values with these
    /// keys are loaded again, because the others may have been changed since the last save.
    /// </summary>
    public static string[] MergeLocalDataWith(string otherData)
    {
        var changed = local.Value.MergeWith(GameData.Parse(otherData));
        foreach (string key in changed)
            if (CloudPrefs.TryGetValue(key, out var value)) value.Load(true);
        return changed;
    }

    /// <summary>
    /// Ends this player's progress because another one logs in. What waits to be saved is written, and every saved value turns to the new document
    /// when it is next used. Load the game scene after calling this.
    /// </summary>
    public static void DeleteData()
    {
        CloudSaveWrapper.WriteWaiting();
        initialised.Value = false;
        local.Value = new();
        CloudPrefs.Clear();
    }

    /// <summary>Deletes the saved values of something that will never come back, such as a past event.</summary>
    public static void Forget(Predicate<string> isOver)
    {
        foreach (string key in local.Value.SyncableItems.Keys.Where(key => isOver(key)).ToArray())
        {
            CloudPrefs.Remove(key);
            local.Value.SyncableItems.Remove(key);
        }
    }

    /// <summary>All saved keys that begin like this.</summary>
    public static string[] KeysOf(string beginning) => [.. local.Value.SyncableItems.Keys.Where(key => key.StartsWith(beginning, StringComparison.Ordinal))];

    public static bool HasKey(string key) => local.Value.SyncableItems.ContainsKey(key);
    public static string SerializeLocalData() => local.Value.Serialize();
}
