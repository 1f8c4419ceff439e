using System.Globalization;

namespace Trovano;

/// <summary>
/// What the publisher can change without a new version of the game. Each method has its own default, so a missing or broken value never reaches a
/// feature.
/// </summary>
public static partial class OnlineParameter
{
    const int DefaultRevives = 4;
    const int HomeButtonOff = 0, HomeButtonOn = 2;

    static readonly PerGame<OnlineGameConfig?> gameConfig = new(static () => null);
    static readonly PerGame<int?> homeScreenStatus = new(static () => null);

    /// <summary>Read only once, because a change in the middle of a game would move the player's goals.</summary>
    public static OnlineGameConfig GetGameConfig() =>
        gameConfig.Value ??= OnlineGameConfig.Create(Text(OnlineParameConstants.GAME_CONFIG));

    /// <summary>The durations of the six cruises in seconds. An invalid entry and all after it keep their defaults.</summary>
    public static int[] GetCruiseDurationArray()
    {
        int[] durations = [0, 180, 600, 1800, 10800, 21600];
        string[] parts = Text(OnlineParameConstants.CruiseDurationArray).Split(',');
        for (int i = 0; i < Math.Min(parts.Length, durations.Length); i++)
        {
            if (!int.TryParse(parts[i], NumberStyles.Integer, CultureInfo.InvariantCulture, out int seconds)) break;
            durations[i] = seconds;
        }
        return durations;
    }

    /// <summary>How many times a video can save the player in one run; at least once.</summary>
    public static int GetReviveTimes() =>
        Number(OnlineParameConstants.REVIVE_TIMES, DefaultRevives) is var times and not 0 ? times : 1;

    public static int GetHomescreenButtonStutas() =>
        homeScreenStatus.Value ??= Flag(OnlineParameConstants.HOMESCREEN_BUTTON_ACTIVE) ? HomeButtonOn : HomeButtonOff;

    // The next ones come from the advert manager's own record.
    public static bool IsNewMission() => AdManager.Instance.videoData.IsEnableType(OnlineVideoType.new_mission);
    public static bool IsReplaceMission() => AdManager.Instance.videoData.IsEnableType(OnlineVideoType.replace_mission);
    public static bool IsDoubleCoins() => AdManager.Instance.videoData.IsEnableType(OnlineVideoType.double_coins);
    public static bool IsDoublePresents() => AdManager.Instance.videoData.IsEnableType(OnlineVideoType.double_presents);
    public static int GetNewMissionIntervalTime() => AdManager.Instance.videoData.GetNewMissionIntervalTime();

    /// <summary>Reads the publisher's record of a feature.</summary>
    public static T Record<T>(string key) where T : OnlineDataBase, new() => Json.Fill<T>(Text(key));

    static string Text(string key, string otherwise = "") => OstrixPackage.StringParams(key, otherwise);
    static bool Flag(string key, bool otherwise = false) => OstrixPackage.BoolParams(key, otherwise);
    static int Number(string key, int otherwise) => OstrixPackage.IntParams(key, otherwise);
}
