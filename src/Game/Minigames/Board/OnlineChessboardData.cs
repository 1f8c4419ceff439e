using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>When a board lies open. It begins and ends at the player's own midnight.</summary>
sealed class OnlineChessboardData : OnlineTimeDataBase
{
    /// <summary>What its reminders call it, and the animal that can be won there.</summary>
    [JsonPropertyName("event_name_key")] public string event_name_key = "";
    [JsonPropertyName("event_animal_name_key")] public string event_animal_name_key = "";

    public OnlineChessboardData() => useLocalTime = true;
}
