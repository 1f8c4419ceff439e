using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>A record without times is open for as long as the publisher says so.</summary>
public sealed class StarterPackRecord : OnlineTimeDataBase
{
    [JsonPropertyName("level")] public int Level = 11;
    [JsonPropertyName("push_count")] public int PushCount = 1;

    bool HasTimes => endTimeStr != "";

    public override bool IsEnable() => HasTimes ? base.IsEnable() : IsOpen && IsRegionAvailable(Region);
    public override int GetRemindSeconds() => HasTimes ? base.GetRemindSeconds() : int.MaxValue;
}
