namespace Trovano;

/// <summary>Saved games to begin with. Each is a file in content/Starts that lists what the player has.</summary>
static class PreparedSaves
{
    /// <summary>Saved values by their keys. Each has to be listed under the type that its feature uses, or it would be dropped.</summary>
    sealed record PreparedSave
    {
        /// <summary>On which day since his first start the player is. Festivals and sales are not for beginners.</summary>
        [Between(1, 1000)] public int Day { get; init; } = 1;

        [Large] public Dictionary<string, int> Numbers { get; init; } = [];
        public Dictionary<string, bool> Flags { get; init; } = [];
        public Dictionary<string, string> Texts { get; init; } = [];

        /// <summary>Coins and other things that are earned and spent.</summary>
        [Large] public Dictionary<string, int> Currencies { get; init; } = [];

        /// <summary>Settings of the device.</summary>
        public Dictionary<string, int> Preferences { get; init; } = [];
    }

    public static void Begin(string name)
    {
        var save = Content.Read<PreparedSave>("Starts/" + name);
        // Set first, because saved values ask the publisher who the player is, and the publisher remembers the day at its first use.
        PublisherLink.PlayersDay = save.Day;
        foreach (var (key, value) in save.Preferences) Preferences.SetInt(key, value);
        foreach (var (key, value) in save.Numbers) new CloudInt(key, PreparedKeys.PolicyOf(key)).Value = value;
        foreach (var (key, value) in save.Flags) new CloudBool(key, PreparedKeys.PolicyOf(key)).Value = value;
        foreach (var (key, value) in save.Texts) new CloudString(key, PersistenceType.Latest).Value = value;
        foreach (var (key, value) in save.Currencies) new CloudCurrencyInt(key).Value = value;
        _ = new CloudInt(EventTimer.FirstDay, (int)(Time.Calendar - DateTime.UnixEpoch).TotalDays + 1 - save.Day, PersistenceType.Lowest);
        // Written at once and not after the frame, because the first scene reads it.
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
