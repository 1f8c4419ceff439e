namespace Trovano;

/// <summary>
/// The save store: the player's whole progress as one document of keyed items, and every living value that reads and
/// writes it.
/// </summary>
public static partial class DataManager
{
    public const string DevStringKey = "QuillmossDevString";

    static readonly PerGame<Dictionary<string, IPersistent>> cloudPrefs = new(static () => new(StringComparer.Ordinal));
    static readonly PerGame<GameData> local = new(static () => new());
    static readonly PerGame<bool> initialised = new(static () => false);

    /// <summary>The living values by their keys; of several that share one, the newest.</summary>
    public static Dictionary<string, IPersistent> CloudPrefs => cloudPrefs.Value;

    /// <summary>All saved values belong to one document. It is another one as soon as another player plays.</summary>
    internal static GameData Document => local.Value;

    public static bool IsLocalDataDirty
    {
        get => local.Value.IsDirty;
        set => local.Value.IsDirty = value;
    }

    /// <summary>Loads the device's save when the first value of a run is made.</summary>
    public static void InitDataManager()
    {
        if (initialised.Value) return;
        initialised.Value = true;
        LoadFromDisk();
    }

    /// <summary>
    /// Takes what is better or newer in another copy of the document. Only living values whose keys changed hear of it:
    /// what the others were given since the last save is still theirs. Gives those keys.
    /// </summary>
    public static string[] MergeLocalDataWith(string otherData)
    {
        var changed = local.Value.MergeWith(GameData.Parse(otherData));
        foreach (string key in changed)
            if (CloudPrefs.TryGetValue(key, out var value)) value.Load(true);
        return changed;
    }

    /// <summary>
    /// Ends with this player's progress, because another one logs in: what waits to be saved is saved, and every value
    /// turns to the next document when it is used again. Load the game scene afterwards.
    /// </summary>
    public static void DeleteData()
    {
        CloudSaveWrapper.WriteWaiting();
        initialised.Value = false;
        local.Value = new();
        CloudPrefs.Clear();
    }

    /// <summary>For values of something that is over for good.</summary>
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
