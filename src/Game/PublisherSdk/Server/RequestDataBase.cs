using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>A request to the game's server. The server expects the fields in this order.</summary>
public sealed class RequestDataBase
{
    public string gameId = "trovano2";
    public string action = "";

    /// <summary>In seconds since 1970; 0 as long as the game has no clock.</summary>
    public long timestamp;

    public string version = "", country = "", platform = "", deviceId = "";

    /// <summary>Only set by features that know the player's id.</summary>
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

    /// <summary>Makes a request with data from alternating keys and values. A key without a value is ignored. Null without an action.</summary>
    public static RequestDataBase? CreateKV(string? action, params object?[] keyValues)
    {
        if (string.IsNullOrEmpty(action)) return null;
        var data = new JsonObject();
        for (int i = 0; i + 1 < keyValues.Length; i += 2)
            data[$"{keyValues[i]}"] = keyValues[i + 1] is { } value ? Json.ToNode(value) : null;
        return Create(action, data);
    }
}
