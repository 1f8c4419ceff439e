namespace Trovano;

public static partial class DataManager
{
    /// <summary>Where a save that nobody can read is kept, so that it can still be mended by hand.</summary>
    const string UnreadableKey = DevStringKey + "_unreadable";

    static readonly PerGame<string> lastWritten = new(static () => "");

    /// <summary>The document as it was last written to the device; this is what goes to the cloud.</summary>
    public static string GetSerializeBase64Str() => lastWritten.Value;

    /// <summary>Takes the device's save into the document. Gives the keys that changed.</summary>
    public static string[] LoadFromDisk(string? dataKey = null)
    {
        string saved = OstrixPrefs.GetString(KeyOf(dataKey));
        DataStatus.InitDataType();
        try
        {
            return MergeLocalDataWith(VellicoreUtils.IsJson(saved) ? saved : VellicoreUtils.FromBase64StringToString(saved));
        }
        catch (Exception error)
        {
            // The next save replaces the text. The cloud's copy may bring the progress back; if not, this one is all there is.
            Log.Error("The saved game cannot be read; a copy of it is kept", error);
            OstrixPrefs.SetString(UnreadableKey, saved);
            OstrixPrefs.Save();
            return [];
        }
    }

    /// <summary>What the player has at this moment. Who gives him something can see whether it came to anything.</summary>
    internal static string Contents()
    {
        foreach (var (key, value) in CloudPrefs) Flush(key, value);
        return local.Value.Contents;
    }

    /// <summary>Writes every living value into the document, and the document to the device.</summary>
    public static void SaveToDisk(string? dataKey = null)
    {
        // A document that has not met the saved game yet must not take its place.
        InitDataManager();
        foreach (var (key, value) in CloudPrefs) Flush(key, value);
        if (IsLocalDataDirty) WriteToDisk(KeyOf(dataKey));
    }

    // One value that fails must not keep all others from being saved.
    static void Flush(string key, IPersistent value)
    {
        try { value.Flush(); }
        catch (Exception error) { Log.Error($"\"{key}\" cannot be saved", error); }
    }

    static void WriteToDisk(string key)
    {
        OstrixPrefs.SetString(key, Convert.ToBase64String(local.Value.Write()));
        // Where nothing has changed the old text stays there, and there need not be two of them.
        lastWritten.Value = OstrixPrefs.GetString(key);
        OstrixPrefs.Save();
    }

    static string KeyOf(string? dataKey) => string.IsNullOrEmpty(dataKey) ? DevStringKey : dataKey;
}
