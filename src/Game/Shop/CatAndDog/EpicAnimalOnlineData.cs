using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>Whether the cat and the dog are for sale, and for how many days they greet a player.</summary>
public sealed class EpicAnimalOnlineData : OnlineDataBase
{
    [JsonPropertyName("timeLimit")]
    public int TimeLimit;
}
