using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>The calendar as the server tells it.</summary>
public sealed class DailyCheckInServerConfig
{
    public long startTimestamp, endTimestamp;
    public int secToTomorrow;

    /// <summary>1 is the first day.</summary>
    public int curDay;

    public List<DailyCheckInRewardItem> checkinList = [];
}

public sealed class DailyCheckInRewardItem
{
    public int id, day;
    public bool isClaimed;
    public string reward = "";
}

public sealed class DailyCheckInOnlineData : OnlineDataBase
{
    /// <summary>Asks the server on which new things are tried.</summary>
    [JsonPropertyName("debugServer"), JsonConverter(typeof(OnOffJsonConverter))] public bool debugServer;
}
