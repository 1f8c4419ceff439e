namespace Trovano;

/// <summary>Saved games to begin from, written as what the player has: content/Starts holds one file each.</summary>
static class PreparedSaves
{
    /// <summary>Saved values by their keys. Each stands under the kind that its feature declares it with; another kind would be dropped.</summary>
    sealed record PreparedSave
    {
        public Dictionary<string, int> Numbers { get; init; } = [];
        public Dictionary<string, bool> Flags { get; init; } = [];
        public Dictionary<string, string> Texts { get; init; } = [];

        /// <summary>Coins and whatever else is earned and spent.</summary>
        [Between(0)] public Dictionary<string, int> Currencies { get; init; } = [];

        /// <summary>Settings of the device.</summary>
        public Dictionary<string, int> Preferences { get; init; } = [];
    }

    public static void Begin(string name)
    {
        var save = Content.Read<PreparedSave>("Starts/" + name);
        foreach (var (key, value) in save.Preferences) Preferences.SetInt(key, value);
        foreach (var (key, value) in save.Numbers) new CloudInt(key, PersistenceType.Latest).Value = value;
        foreach (var (key, value) in save.Flags) new CloudBool(key, PersistenceType.Latest).Value = value;
        foreach (var (key, value) in save.Texts) new CloudString(key, PersistenceType.Latest).Value = value;
        foreach (var (key, value) in save.Currencies) new CloudCurrencyInt(key).Value = value;
        // Now, and not after the frame: the first scene already reads them.
        DataManager.SaveToDisk();
    }

    [ContentCheck("Starts/*.json")]
    static void Check(string path) => Content.Read<PreparedSave>(path);
}
