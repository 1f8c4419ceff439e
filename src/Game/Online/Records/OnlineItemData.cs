using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>A gift that grows for those who have not watched a video for some runs.</summary>
public sealed class OnlineItemData : OnlineDataBase
{
    CloudInt? runsWithoutVideo;

    [JsonConverter(typeof(CustomEnumJsonConverter<AdvertLogicType>))] public AdvertLogicType AdType;

    /// <summary>So many runs without a video make the gift grow, by this factor.</summary>
    [JsonPropertyName("max_times")] public int noPlayVideoMaxTimes;
    [JsonPropertyName("add_multiples")] public int addMultiples;

    public CloudInt noPlayVideoTimes => runsWithoutVideo ??= new("OnlineItemData_" + AdType, 0, PersistenceType.HighestAndLatest);

    public bool IsCanAddMultiples() => IsEnable() && noPlayVideoTimes.Value >= noPlayVideoMaxTimes;
    public void UpdateNoPlayVideoTimes() => noPlayVideoTimes.Value++;
    public void ClearNoPlayVideoTimes() => noPlayVideoTimes.Value = 0;
}
