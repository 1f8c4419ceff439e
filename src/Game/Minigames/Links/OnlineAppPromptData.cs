using System.Text.Json;
using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>Which other games are shown on the zoo's screen. All unknown fields of the record are switches, one for each game.</summary>
sealed class OnlineAppPromptData : OnlineTimeDataBase
{
    [JsonExtensionData] public Dictionary<string, JsonElement> switches = [];

    public OnlineAppPromptData() => useLocalTime = true;

    /// <summary>True if the record has this switch and does not set it to a no.</summary>
    public bool Wants(string key) =>
        switches.TryGetValue(key, out var written) && written.ToString().Trim().ToLowerInvariant() is not ("no" or "0" or "off" or "false");
}
