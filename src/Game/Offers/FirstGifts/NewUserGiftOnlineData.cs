using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>The publisher opens the first gifts with this. It may also give each gift another time, or close it.</summary>
public sealed class NewUserGiftOnlineData : OnlineDataBase
{
    /// <summary>From this level on, every upgrade of the ship brings back all gifts that were missed.</summary>
    [JsonPropertyName("level")] public int Level = 11;
    [JsonPropertyName("push_count")] public int PushCount = 1;
    [JsonPropertyName("data")] public IapTimeData[] Data = [];

    public sealed class IapTimeData
    {
        public string productId = "";

        /// <summary>In minutes; 0 keeps the gift's own time.</summary>
        public int time;

        [JsonConverter(typeof(CustomBooleanJsonConverter))] public bool isClosed;
    }
}
