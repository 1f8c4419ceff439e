using System.Globalization;

namespace Trovano;

/// <summary>
/// What the publisher can change without a new version of the game. Every question names its own default, so a missing or
/// broken value never reaches a feature.
/// </summary>
public static partial class OnlineParameter
{
    const int DefaultRevives = 4;
    const int HomeButtonOff = 0, HomeButtonOn = 2;

    static readonly PerGame<OnlineGameConfig?> gameConfig = new(static () => null);
    static readonly PerGame<int?> homeScreenStatus = new(static () => null);

    /// <summary>Read once: a value that changes in the middle of a game would move its goals.</summary>
    public static OnlineGameConfig GetGameConfig() =>
        gameConfig.Value ??= OnlineGameConfig.Create(Text(OnlineParameConstants.GAME_CONFIG));

    /// <summary>Seconds of the six cruises. From the first entry that is no number on, the usual ones hold.</summary>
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

    /// <summary>How often a run can be saved by a video; never 0.</summary>
    public static int GetReviveTimes() =>
        Number(OnlineParameConstants.REVIVE_TIMES, DefaultRevives) is var times and not 0 ? times : 1;

    public static int GetHomescreenButtonStutas() =>
        homeScreenStatus.Value ??= Flag(OnlineParameConstants.HOMESCREEN_BUTTON_ACTIVE) ? HomeButtonOn : HomeButtonOff;

    // What videos are good for is told by the advert manager's own record.
    public static bool IsNewMission() => AdManager.Instance.videoData.IsEnableType(OnlineVideoType.new_mission);
    public static bool IsReplaceMission() => AdManager.Instance.videoData.IsEnableType(OnlineVideoType.replace_mission);
    public static bool IsDoubleCoins() => AdManager.Instance.videoData.IsEnableType(OnlineVideoType.double_coins);
    public static bool IsDoublePresents() => AdManager.Instance.videoData.IsEnableType(OnlineVideoType.double_presents);
    public static int GetNewMissionIntervalTime() => AdManager.Instance.videoData.GetNewMissionIntervalTime();

    /// <summary>What the publisher says about one feature.</summary>
    public static T Record<T>(string key) where T : OnlineDataBase, new() => Json.Fill<T>(Text(key));

    static string Text(string key, string otherwise = "") => OstrixPackage.StringParams(key, otherwise);
    static bool Flag(string key, bool otherwise = false) => OstrixPackage.BoolParams(key, otherwise);
    static int Number(string key, int otherwise) => OstrixPackage.IntParams(key, otherwise);
}
