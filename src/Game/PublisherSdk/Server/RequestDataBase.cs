using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>What the game's server is told with every request. It reads the fields in this order.</summary>
public sealed class RequestDataBase
{
    public string gameId = "trovano2";
    public string action = "";

    /// <summary>Seconds since 1970; 0 while there is no game clock.</summary>
    public long timestamp;

    public string version = "", country = "", platform = "", deviceId = "";

    /// <summary>Filled in by those who know their player.</summary>
    public string? gameUserId;

    public string channel = "", notificationChannel = "", lang = "", aliDeviceId = "";
    public JsonNode? data;

    /// <param name="data">Any record, dictionary or JSON.</param>
    public static RequestDataBase Create(string action, object? data)
    {
        bool china = OstrixLocalization.IsChinaChannel();
        string channel = OstrixPackage.GetPublishChannelCode();
        return new()
        {
            action = action,
            timestamp = EventTimer.InstanceExists() ? EventTimer.Instance.GetCurrTime() : 0,
            version = Application.Version,
            country = china ? OstrixLocalization.channelCode : OstrixPackage.GetCountryCode(),
            platform = (china ? StorePlatform.CN : StorePlatform.GooglePlay).ToString(),
            deviceId = OstrixPackage.GetDeviceId(),
            channel = channel,
            notificationChannel = channel.ToLowerInvariant(),
            lang = Texts.Language,
            data = data is null ? new JsonObject() : Json.ToNode(data),
        };
    }

    /// <summary>Data from keys and values in turn; what is left over at the end is ignored. None without an action.</summary>
    public static RequestDataBase? CreateKV(string? action, params object?[] keyValues)
    {
        if (string.IsNullOrEmpty(action)) return null;
        var data = new JsonObject();
        for (int i = 0; i + 1 < keyValues.Length; i += 2)
            data[$"{keyValues[i]}"] = keyValues[i + 1] is { } value ? Json.ToNode(value) : null;
        return Create(action, data);
    }
}
