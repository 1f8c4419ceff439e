using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>How much must have been played before the game asks for a rating: the publisher's record.</summary>
public sealed class OnlineRateConfig : OnlineTimeDataBase
{
    /// <summary>Finished cruises, runs, rewarded missions, catches, and minutes of play.</summary>
    public int openZoo, rounds, missions, capture, duration;

    /// <summary>Whoever catches one of these is in the right mood.</summary>
    [JsonPropertyName("animals")] public string[] animals = [];
}
