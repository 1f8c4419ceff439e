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
    public string GetTextColor(AdvertLogicType type) =>
        IsEnable() && type is AdvertLogicType.open_business or AdvertLogicType.double_coins ? "#FFC125" : "#FFFFFF";
}
