namespace Trovano;

/// <summary>Saved games to begin from, written as what the player has: content/Starts holds one file each.</summary>
static class PreparedSaves
{
    sealed record PreparedSave
    {
        /// <summary>Saved values by their keys: numbers, texts, true and false.</summary>
        public Dictionary<string, int> Values { get; init; } = [];

        /// <summary>Settings of the device.</summary>
        public Dictionary<string, int> Preferences { get; init; } = [];
    }

    public static void Begin(string name)
    {
        var save = Content.Read<PreparedSave>("Starts/" + name);
        foreach (var (key, value) in save.Preferences) Preferences.SetInt(key, value);
        foreach (var (key, value) in save.Values) new CloudInt(key, 0, PersistenceType.Latest).Value = value;
        Cloud.Provider.Storage.SaveToDisk();
    }
}
