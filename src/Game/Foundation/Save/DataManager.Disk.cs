namespace Trovano;

public static partial class DataManager
{
    /// <summary>Under this key an unreadable save is kept, so that it can still be repaired by hand.</summary>
    const string UnreadableKey = DevStringKey + "_unreadable";

    static readonly PerGame<string> lastWritten = new(static () => "");

    /// <summary>The document as it was last written to the device. This text is uploaded to the cloud.</summary>
    public static string GetSerializeBase64Str() => lastWritten.Value;

    /// <summary>Merges the device's save into the document. Returns the keys that changed.</summary>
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
            // The next save replaces the unreadable text. If the cloud has no copy either, the one kept here is all that is left of the progress.
            Log.Error("The saved game cannot be read; a copy of it is kept", error);
            OstrixPrefs.SetString(UnreadableKey, saved);
            OstrixPrefs.Save();
            return [];
        }
    }

    /// <summary>
    /// Everything that the player has at this moment, as text. Comparing it before and after a gift shows whether the gift changed anything.
    /// </summary>
    internal static string Contents()
    {
        foreach (var (key, value) in CloudPrefs) Flush(key, value);
        return local.Value.Contents;
    }

    /// <summary>Writes all saved values into the document, and the document to the device.</summary>
    public static void SaveToDisk(string? dataKey = null)
    {
        // The device's save must be read first, or an empty document would replace it.
        InitDataManager();
        foreach (var (key, value) in CloudPrefs) Flush(key, value);
        if (IsLocalDataDirty) WriteToDisk(KeyOf(dataKey));
    }

    // An error in one value must not keep all others from being saved.
    static void Flush(string key, IPersistent value)
    {
        try { value.Flush(); }
        catch (Exception error) { Log.Error($"\"{key}\" cannot be saved", error); }
    }

    static void WriteToDisk(string key)
    {
        OstrixPrefs.SetString(key, Convert.ToBase64String(local.Value.Write()));
        // Reads the text back: if nothing has changed it is the old string object, and memory holds it only once.
        lastWritten.Value = OstrixPrefs.GetString(key);
        OstrixPrefs.Save();
    }

    static string KeyOf(string? dataKey) => string.IsNullOrEmpty(dataKey) ? DevStringKey : dataKey;
}
