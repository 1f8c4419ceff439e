namespace Trovano;

/// <summary>Saved games to begin from, written as what the player has: content/Starts holds one file each.</summary>
static class PreparedSaves
{
    /// <summary>Saved values by their keys. Each stands under the kind that its feature declares it with; another kind would be dropped.</summary>
    sealed record PreparedSave
    {
        /// <summary>Of the player's life in the game. Festivals and sales are for those who know it.</summary>
        [Between(1, 1000)] public int Day { get; init; } = 1;

        [Large] public Dictionary<string, int> Numbers { get; init; } = [];
        public Dictionary<string, bool> Flags { get; init; } = [];
        public Dictionary<string, string> Texts { get; init; } = [];

        /// <summary>Coins and whatever else is earned and spent.</summary>
        [Large] public Dictionary<string, int> Currencies { get; init; } = [];

        /// <summary>Settings of the device.</summary>
        public Dictionary<string, int> Preferences { get; init; } = [];
    }

    public static void Begin(string name)
    {
        var save = Content.Read<PreparedSave>("Starts/" + name);
        // First: saved values ask the publisher whose they are, and he writes down the day when he is first spoken to.
        PublisherLink.PlayersDay = save.Day;
        foreach (var (key, value) in save.Preferences) Preferences.SetInt(key, value);
        foreach (var (key, value) in save.Numbers) new CloudInt(key, PreparedKeys.PolicyOf(key)).Value = value;
        foreach (var (key, value) in save.Flags) new CloudBool(key, PreparedKeys.PolicyOf(key)).Value = value;
        foreach (var (key, value) in save.Texts) new CloudString(key, PersistenceType.Latest).Value = value;
        foreach (var (key, value) in save.Currencies) new CloudCurrencyInt(key).Value = value;
        _ = new CloudInt(EventTimer.FirstDay, (int)(Time.Calendar - DateTime.UnixEpoch).TotalDays + 1 - save.Day, PersistenceType.Lowest);
        // Now, and not after the frame: the first scene already reads them.
        DataManager.SaveToDisk();
    }

    [ContentCheck("Starts/*.json")]
    static void Check(string path)
    {
        var save = Content.Read<PreparedSave>(path);
        var most = PreparedKeys.Numbers();
        RequireKeys("saved number", save.Numbers, most.Keys);
        RequireKeys("saved flag", save.Flags, PreparedKeys.Flags);
        RequireKeys("saved text", save.Texts, PreparedKeys.Texts);
        RequireKeys("currency", save.Currencies, PreparedKeys.Currencies);
        RequireKeys("setting", save.Preferences, CodeWords.Of(typeof(PreparedSaves).Assembly));
        foreach (var (key, number) in save.Numbers) Content.RequireBetween(key, number, 0, most[key], save.Numbers);
    }

    static void RequireKeys<T>(string kind, Dictionary<string, T> values, IEnumerable<string> known)
    {
        foreach (string key in values.Keys) Content.Require(kind, key, known, values);
    }
}
