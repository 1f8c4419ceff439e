using System.Collections.Frozen;
using System.Globalization;

namespace Trovano;

public static partial class OstrixPackage
{
    // The service accepts no event without properties.
    static readonly FrozenDictionary<string, string> noProperties = FrozenDictionary.Create<string, string>(null, new KeyValuePair<string, string>("1", "1"));

    public static void CustomEvent(string eventId, IReadOnlyDictionary<string, string>? dict) =>
        OstrixDravAnalytics.TrackEvent(eventId, dict is { Count: > 0 } ? dict : noProperties, isDefaultThinking: true);

    /// <summary>Reports an event to the service that finds out where players come from.</summary>
    public static void CustomEventUA(string eventId, IReadOnlyDictionary<string, string>? dict) =>
        OstrixDravAnalytics.TrackUAEvent(eventId, dict is { Count: > 0 } ? dict : noProperties);

    public static string StringParams(string key, string defaultValue) => OstrixDravUtils.StringParams(key, defaultValue);
    public static bool BoolParams(string key, bool defaultValue) => OstrixDravUtils.BoolParams(key, defaultValue);

    public static int IntParams(string key, int defaultValue) =>
        int.TryParse(StringParams(key, ""), NumberStyles.Integer, CultureInfo.InvariantCulture, out int value) ? value : defaultValue;

    /// <summary>Called after every change of these values. This edition keeps no profiles of its players, so nothing is sent.</summary>
    public static void UpdatePlayerProfile(int currentLevel, int currentCoins, int currentEnergy, int currentDiamonds, int currentTickets) { }
}
