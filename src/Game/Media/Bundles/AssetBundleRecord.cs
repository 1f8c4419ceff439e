/*
 * Remembers which version of each package was downloaded, in a dictionary that is read from
 * Preferences once and written back on each change. It does not look at the files themselves, so
 * IsBundleCached also checks that the file exists.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>The versions of the packages on the disk.</summary>
public sealed class AssetBundleRecord
{
    const string _recordKey = "Ostrix_AB_Record";

    readonly Dictionary<string, int> _AssetBundleRercordDict = [];

    public AssetBundleRecord()
    {
        // Without a readable record it starts empty. A value that is no whole number becomes
        // version 0, which leads to a new download unless version 0 is wanted.
        foreach (var (path, value) in Json.Object(Preferences.GetText(_recordKey)) ?? [])
            _AssetBundleRercordDict[path] = int.TryParse(Json.TextOf(value), NumberStyles.Integer, CultureInfo.InvariantCulture, out int version) ? version : 0;
    }

    /// <summary>
    /// Only the same version counts: with 3 on record, both 2 and 4 are false.
    /// </summary>
    public bool IsVersionCached(string bundlePath, int version) => _AssetBundleRercordDict.TryGetValue(bundlePath, out int kept) && kept == version;

    public void RecordVersionCache(string bundlePath, int version)
    {
        _AssetBundleRercordDict[bundlePath] = version;
        SaveRecord();
    }

    /// <summary>Called if the package is damaged.</summary>
    public void Forget(string bundlePath)
    {
        if (_AssetBundleRercordDict.Remove(bundlePath)) SaveRecord();
    }

    void SaveRecord()
    {
        var record = new JsonObject();
        foreach (var (path, version) in _AssetBundleRercordDict) record[path] = version;
        Preferences.SetText(_recordKey, record.ToJsonString());
        Preferences.Save();
    }
}
