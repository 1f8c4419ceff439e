using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>For which purposes the publisher allows films. While it names none, no film is offered anywhere.</summary>
public sealed class OnlineVideoData
{
    const int MissionPause = 300;

    public readonly List<OnlineVideoItemData> videoDataList = [];

    public static OnlineVideoData Create()
    {
        var data = new OnlineVideoData();
        foreach (var (key, value) in Json.Object(OnlineParameter.GetVideoData()) ?? [])
            if (value is JsonArray { Count: > 0 } options) data.videoDataList.Add(OnlineVideoItemData.Create(GetType(key), options));
        return data;
    }

    public static OnlineVideoType GetType(string key) => Array.Find(Enum.GetValues<OnlineVideoType>(), type => type.ToString() == key);

    public OnlineVideoItemData? GetOnlineVideoData(OnlineVideoType type) => videoDataList.Find(item => item.type == type);
    public bool IsEnableType(OnlineVideoType type) => GetOnlineVideoData(type) is { enable: true };

    /// <summary>The pause between two films for a new mission, in seconds.</summary>
    public int GetNewMissionIntervalTime() => GetOnlineVideoData(OnlineVideoType.new_mission)?.intervalTime ?? MissionPause;

    /// <summary>How many films for a new mission a player may watch in a day. Below 0 there is no limit.</summary>
    public int GetNewMissionLimitCount() => GetOnlineVideoData(OnlineVideoType.new_mission)?.limitCount ?? -1;
}

public sealed class OnlineVideoItemData
{
    public OnlineVideoType type;
    public bool enable;

    /// <summary>The pause between two films in seconds, and how many there may be in a day. Below 0 there is no limit.</summary>
    public int intervalTime = -1, limitCount = -1;

    public static OnlineVideoItemData Create(OnlineVideoType type, JsonArray options)
    {
        var item = new OnlineVideoItemData { type = type };
        foreach (var option in options.OfType<JsonObject>())
        {
            if (option.ContainsKey("enable")) item.enable = option.IsOn("enable");
            item.intervalTime = option.Whole("interval_time", item.intervalTime);
            item.limitCount = option.Whole("limit_count", item.limitCount);
        }
        return item;
    }
}
