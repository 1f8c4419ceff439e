using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>The publisher's record of how much a player must have played before the game asks for a rating.</summary>
public sealed class OnlineRateConfig : OnlineTimeDataBase
{
    /// <summary>The least numbers of finished cruises, runs, rewarded missions and catches, and of minutes played.</summary>
    public int openZoo, rounds, missions, capture, duration;

    /// <summary>The game asks after one of these animals was caught.</summary>
    [JsonPropertyName("animals")] public string[] animals = [];
}
