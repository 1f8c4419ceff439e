using System.Text.Json;
using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>Other games that are shown on the zoo's screen: whatever else stands in the record is the switch of one of them.</summary>
sealed class OnlineAppPromptData : OnlineTimeDataBase
{
    [JsonExtensionData] public Dictionary<string, JsonElement> switches = [];

    public OnlineAppPromptData() => useLocalTime = true;

    /// <summary>Anything but a no is a yes.</summary>
    public bool Wants(string key) =>
        switches.TryGetValue(key, out var written) && written.ToString().Trim().ToLowerInvariant() is not ("no" or "0" or "off" or "false");
}
