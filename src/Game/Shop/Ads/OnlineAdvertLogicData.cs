using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>
/// From how many coins or presents on a film is offered, and by how much it multiplies them. Where the publisher says nothing the caller's own value
/// is used.
/// </summary>
public sealed class OnlineAdvertLogicData
{
    const string LastVideo = "video_inter_interval_time";
    const int CratesWorthAFilm = 12;

    readonly Dictionary<AdvertLogicType, OnlineAdvertLogicItemData> _itemsDict = [];

    public static OnlineAdvertLogicData Create()
    {
        var data = new OnlineAdvertLogicData();
        foreach (var (key, value) in Json.Object(OnlineParameter.GetAdvertLogicData()) ?? [])
            if (value is JsonObject item && GetAdvertLogicType(key) is var type and not (AdvertLogicType.Unknown or AdvertLogicType.breeding))
                data._itemsDict.TryAdd(type, OnlineAdvertLogicItemData.Create(type, item));
        return data;
    }

    public static AdvertLogicType GetAdvertLogicType(string key) => Array.Find(Enum.GetValues<AdvertLogicType>(), type => type.ToString() == key);

    public bool IsEnableType(AdvertLogicType type) => _itemsDict.GetValueOrDefault(type)?.IsEnable() == true;
    public int GetFirstIntValue(AdvertLogicType type, int def) => IsEnableType(type) ? _itemsDict[type].firstIntValue : def;
    public int GetSecondIntValue(AdvertLogicType type, int def) => IsEnableType(type) ? _itemsDict[type].secondIntValue : def;

    public int GetReviveScore(int def) => GetFirstIntValue(AdvertLogicType.revive, def);
    public int GetMaxOpenBusinessValue(int def) => GetFirstIntValue(AdvertLogicType.open_business, def);

    /// <summary>
    /// True if this run has brought enough coins to offer a film that multiplies them. The publisher's amount suits the first worlds; in later ones a
    /// few crates hold as much, and a film would follow every ride.
    /// </summary>
    public bool IsTriggerDoubleCoins() => GetFirstIntValue(AdvertLogicType.double_coins, 0) is >= 1 and var least
        && AdManager.Instance.EachRunMoney >= Math.Max(least, CratesWorthAFilm * EconomyManager.Instance.GetCrateValue(Pickup.NewestWorld));
    public bool IsTriggerDoublePresents(int count) => GetFirstIntValue(AdvertLogicType.double_presents, 0) is > 0 and var least && count >= least;

    public int GetDefaultCoinTimes() => 2;
    public int GetCoinTimes() => GetSecondIntValue(AdvertLogicType.double_coins, 2) + AdManager.Instance.MoreTimes(AdvertLogicType.double_coins);
    public int GetPresentsTimes() => GetSecondIntValue(AdvertLogicType.double_presents, 2);
    public int GetOpenBusinessTimes() => 2 + AdManager.Instance.MoreTimes(AdvertLogicType.open_business);

    /// <summary>Starts the pause in which a player who has just seen a film gets no other.</summary>
    public void StartVideoInterInterval() => EventTimer.Instance.StartEventTimer(LastVideo);
    public bool CheckVideoInterInterval() => EventTimer.Instance.TimeSinceEvent(LastVideo) >= GetVideoInterInterval();
    public int GetVideoInterInterval() => GetFirstIntValue(AdvertLogicType.video_inter_interval, 60);
}

public sealed class OnlineAdvertLogicItemData
{
    public bool isOpen;
    public string region = "";
    public int firstIntValue, secondIntValue, thirdIntValue;

    public bool IsEnable() => isOpen && (region == "global" || region == "china" && Texts.Language == "zh-CN");

    public static OnlineAdvertLogicItemData Create(AdvertLogicType type, JsonObject record)
    {
        (string first, string second, string third) = type switch
        {
            AdvertLogicType.open_business => ("max_time", "times", ""),
            AdvertLogicType.revive => ("score", "", ""),
            AdvertLogicType.new_user => ("game_count", "game_duration", "play_duration"),
            AdvertLogicType.video_inter_interval => ("interval_time", "", ""),
            _ => (record.ContainsKey("base_coins") ? "base_coins" : "base_presents", "times", ""),
        };
        return new()
        {
            isOpen = record.IsOn("open"), region = record.Text("region"),
            firstIntValue = record.Whole(first), secondIntValue = record.Whole(second), thirdIntValue = record.Whole(third),
        };
    }
}
