namespace Publisher;

/// <summary>What the phone would know about itself and about this copy of the game.</summary>
public sealed class Device(LocalPublisher publisher)
{
    readonly Kept<SortedDictionary<string, string>> values = publisher.Keep<SortedDictionary<string, string>>("values.json");

    public string Id => publisher.Settings.DeviceId;
    public string Channel => publisher.Settings.Channel;
    public string Version => publisher.Settings.Version;

    /// <summary>The version as a single number that grows with each version: 1.4.2 is 10402. Empty if Version is not a valid one.</summary>
    public string VersionCode => System.Version.TryParse(Version, out var v) ? $"{v.Major * 10000 + v.Minor * 100 + Math.Max(v.Build, 0)}" : "";

    public string Country => publisher.Rules.Country;

    /// <summary>Values that the game stores on the device.</summary>
    public string Recall(string key) => values.Value.GetValueOrDefault(key, "");

    /// <summary>Remembers what the player agreed to.</summary>
    public void Consent(string what, bool given) => Remember("consent." + what, given ? "yes" : "no");

    public void Remember(string key, string value)
    {
        values.Value[key] = value;
        values.Save();
    }
}
