using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>A gift that grows for those who have not watched a video for some runs.</summary>
public sealed class OnlineItemData : OnlineDataBase
{
    CloudInt? runsWithoutVideo;

    public AdvertLogicType AdType;

    /// <summary>So many runs without a video make the gift grow, by this factor.</summary>
    public int noPlayVideoMaxTimes, addMultiples;

    public CloudInt noPlayVideoTimes => runsWithoutVideo ??= new("OnlineItemData_" + AdType, 0, PersistenceType.HighestAndLatest);

    public static new OnlineItemData Create(JsonObject? dict) => Fill(new OnlineItemData(), dict);

    public override void UpdateParamByDict(JsonObject? record)
    {
        if (record is null) return;
        base.UpdateParamByDict(record);
        if (Enum.TryParse(record.Text("AdType"), out AdvertLogicType type)) AdType = type;
        noPlayVideoMaxTimes = record.Whole("max_times", noPlayVideoMaxTimes);
        addMultiples = record.Whole("add_multiples", addMultiples);
    }

    public bool IsCanAddMultiples() => IsEnable() && noPlayVideoTimes.Value >= noPlayVideoMaxTimes;
    public void UpdateNoPlayVideoTimes() => noPlayVideoTimes.Value++;
    public void ClearNoPlayVideoTimes() => noPlayVideoTimes.Value = 0;
}
