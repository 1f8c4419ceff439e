using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>When a board is open. It begins and ends at midnight of the player's local time.</summary>
sealed class OnlineChessboardData : OnlineTimeDataBase
{
    /// <summary>The board's name in reminders, and the animal that can be won.</summary>
    [JsonPropertyName("event_name_key")] public string event_name_key = "";
    [JsonPropertyName("event_animal_name_key")] public string event_animal_name_key = "";

    public OnlineChessboardData() => useLocalTime = true;
}
