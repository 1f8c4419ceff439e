using System.Globalization;

namespace Trovano;

/// <summary>Parameters that differ from one channel to another. A channel is a store in which the game is sold.</summary>
public static class OnlineParameterUtils
{
    /// <summary>True if the value is "all" or names this channel: "OPPO_vivo_HW".</summary>
    public static bool GetEnableParam(string key)
    {
        string text = OstrixPackage.StringParams(key, "");
        return text == "all" || StringToAnyTypeArray<string>(text, '_')?.Contains(OstrixLocalization.channelCode) == true;
    }

    /// <summary>The number for this channel in a text like "OPPO=3_vivo=5"; 0 if the channel is not named.</summary>
    public static int GetEnableParamValue(string key)
    {
        foreach (string entry in StringToAnyTypeArray<string>(OstrixPackage.StringParams(key, ""), '_') ?? [])
        {
            string[] pair = entry.Split('=');
            if (pair.Length < 2 || pair[0] != OstrixLocalization.channelCode) continue;
            return int.TryParse(pair[1], NumberStyles.Integer, CultureInfo.InvariantCulture, out int value) ? value : 0;
        }
        return 0;
    }

    /// <summary>The value under "key_channel" if there is one, else the one under "key". If the latter is "null" both are switched off.</summary>
    public static string GetParamWithChannel(string key, string channel)
    {
        string common = OstrixPackage.StringParams(key, ""), own = OstrixPackage.StringParams(key + "_" + channel, "");
        if (common == "null") return "";
        return own.Length > 0 ? own : common;
    }

    /// <summary>Null for an empty text.</summary>
    public static T[]? StringToAnyTypeArray<T>(string text, char separator) => text.Length == 0
        ? null
        : [.. text.Split(separator).Select(static part => (T)Convert.ChangeType(part, typeof(T), CultureInfo.InvariantCulture))];
}
