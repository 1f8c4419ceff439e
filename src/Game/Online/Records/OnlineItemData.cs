using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>A gift for watching a video that grows for players who have not watched one for some runs.</summary>
public sealed class OnlineItemData : OnlineDataBase
{
    CloudInt? runsWithoutVideo;

    [JsonConverter(typeof(CustomEnumJsonConverter<AdvertLogicType>))] public AdvertLogicType AdType;

    /// <summary>After how many runs without a video the gift grows, and by how much its factor does.</summary>
    [JsonPropertyName("max_times")] public int noPlayVideoMaxTimes;
    [JsonPropertyName("add_multiples")] public int addMultiples;

    public CloudInt noPlayVideoTimes => runsWithoutVideo ??= new("OnlineItemData_" + AdType, 0, PersistenceType.HighestAndLatest);

    public bool IsCanAddMultiples() => IsEnable() && noPlayVideoTimes.Value >= noPlayVideoMaxTimes;
    public void UpdateNoPlayVideoTimes() => noPlayVideoTimes.Value++;
    public void ClearNoPlayVideoTimes() => noPlayVideoTimes.Value = 0;
}
