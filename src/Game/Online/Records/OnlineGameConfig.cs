using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>Numbers that shape the whole game.</summary>
public sealed class OnlineGameConfig
{
    /// <summary>Seconds until a new mission comes.</summary>
    [JsonPropertyName("mission_refresh_time")]
    public int refreshMissionTime;

    [JsonPropertyName("open_business_rate")]
    public float openBusinessRate;

    public static OnlineGameConfig Create(string text)
    {
        if (Json.Read<OnlineGameConfig>(text) is { } config) return config;
        // Without a text the game's own numbers hold, which is nothing to worry about.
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
