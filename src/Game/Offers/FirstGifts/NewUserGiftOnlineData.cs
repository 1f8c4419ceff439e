using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>The publisher opens the first gifts, and may give each another time or close it.</summary>
public sealed class NewUserGiftOnlineData : OnlineDataBase
{
    /// <summary>From this level on every upgrade brings back all gifts that were missed.</summary>
    [JsonPropertyName("level")] public int Level = 11;
    [JsonPropertyName("push_count")] public int PushCount = 1;
    [JsonPropertyName("data")] public IapTimeData[] Data = [];

    public sealed class IapTimeData
    {
        public string productId = "";

        /// <summary>Minutes; 0 leaves the gift's own.</summary>
        public int time;

        [JsonConverter(typeof(CustomBooleanJsonConverter))] public bool isClosed;
    }
}
