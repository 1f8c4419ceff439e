using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>The calendar as the server sends it.</summary>
public sealed class DailyCheckInServerConfig
{
    public long startTimestamp, endTimestamp;
    public int secToTomorrow;

    /// <summary>The first day is 1.</summary>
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
    /// <summary>Whether to ask the server for trying out new things.</summary>
    [JsonPropertyName("debugServer"), JsonConverter(typeof(OnOffJsonConverter))] public bool debugServer;
}
