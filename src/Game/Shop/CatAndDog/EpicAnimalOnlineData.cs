using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>Whether the cat and the dog are for sale, and for how many days a new player is shown their window.</summary>
public sealed class EpicAnimalOnlineData : OnlineDataBase
{
    [JsonPropertyName("timeLimit")]
    public int TimeLimit;
}
