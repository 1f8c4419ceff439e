using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>The publisher's settings for the wheel.</summary>
sealed class OnlineLuckyDrawData : OnlineDataBase
{
    [JsonPropertyName("nps_open"), JsonConverter(typeof(OnOffJsonConverter))] public bool npsEnable;
    [JsonPropertyName("free_data")] public OnlineLuckyFreeData? onlineLuckyFreeData;
    [JsonPropertyName("event_data")] public OnlineLuckyEventData? onlineLuckyEventData;

    /// <summary>How many turns there are in a day; below 1 there is no limit.</summary>
    [JsonPropertyName("every_day_count"), JsonConverter(typeof(LenientNumberJsonConverter))] public int everyDayCount;

    /// <summary>After how many rides a new player gets the wheel, and after how many the game opens it by itself for others.</summary>
    [JsonPropertyName("new_game_count"), JsonConverter(typeof(LenientNumberJsonConverter))] public int newGameCount = 2;
    [JsonPropertyName("old_game_count"), JsonConverter(typeof(LenientNumberJsonConverter))] public int oldGameCount = 2;
    [JsonPropertyName("game_to_zoo_count"), JsonConverter(typeof(LenientNumberJsonConverter))] public int gameToZooCount = 3;

    [JsonPropertyName("buff_data")] public List<OnlineLuckyItemData> luckyItemDict = [];

    public override bool IsEnable() => (!npsManager.Instance.IsActive || npsEnable) && base.IsEnable();

    public int GetLuckyFreeCount() => onlineLuckyFreeData?.freeCount ?? 0;
    public bool IsLuckyFreeEnable() => onlineLuckyFreeData?.IsEnable() == true;

    /// <summary>The publisher's numbers for a prize: the first record for the player's region, else the last one for all regions.</summary>
    public OnlineLuckyItemData? GetItemData(string id)
    {
        OnlineLuckyItemData? found = null;
        foreach (var item in luckyItemDict)
            if (item.id == id && OnlineDataBase.IsRegionAvailable(item.region) && found?.region is null) found = item;
        return found;
    }
}

sealed class OnlineLuckyFreeData : OnlineDataBase
{
    [JsonPropertyName("free_count"), JsonConverter(typeof(LenientNumberJsonConverter))] public int freeCount;
}

/// <summary>A lucky event: for some days the wheel has two more prizes, an animal or a hat on each.</summary>
sealed class OnlineLuckyEventData : OnlineTimeDataBase
{
    public OnlineLuckyEventData() => useLocalTime = true;
}

/// <summary>The publisher's numbers for one prize.</summary>
sealed class OnlineLuckyItemData
{
    public string id = "", duration = "";
    public string? region;
    [JsonConverter(typeof(LenientNumberJsonConverter))] public int chance, low, high;
    public Contents data = new();

    public sealed class Contents
    {
        public Coins coin = new();
        public Range energy = new(), ticket = new();
        [JsonConverter(typeof(LenientNumberJsonConverter))] public int lucky_point;
        public string rewardId = "";
    }

    public sealed class Coins
    {
        [JsonConverter(typeof(LenientNumberJsonConverter))] public int percent, base_value;
    }

    public sealed class Range
    {
        [JsonConverter(typeof(LenientNumberJsonConverter))] public int low, high;
    }
}
