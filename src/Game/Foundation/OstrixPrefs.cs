namespace Trovano;

/// <summary>Preferences of the player who is logged in: each has his own values under the same keys.</summary>
public static class OstrixPrefs
{
    static readonly PerGame<string> userId = new(AccountZoo.OfLastPlayer);

    public static string GetKey(string key) => key + userId.Value;

    /// <summary>Empty for a player without an account.</summary>
    public static string UserId => userId.Value;

    /// <summary>Changes that wait to be saved are written for the previous player first, but not uploaded: the cloud is already the next player's.</summary>
    public static void SetUserId(string? user)
    {
        CloudSaveWrapper.WriteWaiting(mayUpload: false);
        userId.Value = user ?? "";
    }

    public static bool HasKey(string key) => Preferences.Has(GetKey(key));
    public static void DeleteKey(string key) => Preferences.Delete(GetKey(key));
    public static int GetInt(string key, int defaultValue = 0) => Preferences.GetInt(GetKey(key), defaultValue);
    public static float GetFloat(string key, float defaultValue = 0) => Preferences.GetFloat(GetKey(key), defaultValue);
    public static string GetString(string key, string defaultValue = "") => Preferences.GetText(GetKey(key), defaultValue);
    public static void SetInt(string key, int value) => Preferences.SetInt(GetKey(key), value);
    public static void SetFloat(string key, float value) => Preferences.SetFloat(GetKey(key), value);
    public static void SetString(string key, string value) => Preferences.SetText(GetKey(key), value);
    public static void Save() => Preferences.Save();

    /// <summary>Deletes the preferences of all players.</summary>
    public static void DeleteAll() => Preferences.DeleteAll();
}
