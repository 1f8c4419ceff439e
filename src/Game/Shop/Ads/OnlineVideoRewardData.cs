using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>Films that multiply by more for players who have declined some of them.</summary>
public sealed class OnlineVideoRewardData : OnlineDataBase
{
    [JsonPropertyName("data")] public List<OnlineItemData> itemDatas = [];

    OnlineItemData? ItemOf(AdvertLogicType type) => IsEnable() ? itemDatas.Find(item => item.AdType == type && item.IsEnable()) : null;

    public bool IsCanAddMultiples(AdvertLogicType type) => ItemOf(type)?.IsCanAddMultiples() == true;
    public int GetAddMultiples(AdvertLogicType type) => ItemOf(type)?.addMultiples ?? 0;
    public void AddNoPlayTime(AdvertLogicType type) => ItemOf(type)?.UpdateNoPlayVideoTimes();
    public void ClearNoPlayTime(AdvertLogicType type) => ItemOf(type)?.ClearNoPlayVideoTimes();

    /// <summary>Visitors are offered on the sky, and coins on a white card, where bright gold could not be read.</summary>
    public string GetTextColor(AdvertLogicType type) => type switch
    {
        AdvertLogicType.open_business when IsEnable() => "#FFC125",
        AdvertLogicType.double_coins when IsEnable() => "#D26900",
        _ => "#FFFFFF",
    };
}
