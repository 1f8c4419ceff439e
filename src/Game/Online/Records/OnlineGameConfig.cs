using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>The publisher's numbers that affect the whole game.</summary>
public sealed class OnlineGameConfig
{
    /// <summary>How many seconds the player waits for a new mission.</summary>
    [JsonPropertyName("mission_refresh_time")]
    public int refreshMissionTime;

    [JsonPropertyName("open_business_rate")]
    public float openBusinessRate;

    public static OnlineGameConfig Create(string text)
    {
        if (Json.Read<OnlineGameConfig>(text) is { } config) return config;
        // An empty text is normal: the game then uses its own numbers.
        if (text.Length == 0) Log.Warning("Error OnlineGameConfig");
        else Log.Error("Error OnlineGameConfig");
        return InitConfig();
    }

    static OnlineGameConfig InitConfig() => new()
    {
        refreshMissionTime = Scene.First<MissionManager>()?.missionCooldown ?? 0,
        openBusinessRate = 1,
    };
}
