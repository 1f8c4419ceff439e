using System.Globalization;

namespace Trovano;

/// <summary>Parameters that differ from channel to channel.</summary>
public static class OnlineParameterUtils
{
    /// <summary>"all", or the channels that have it: "OPPO_vivo_HW".</summary>
    public static bool GetEnableParam(string key)
    {
        string text = OstrixPackage.StringParams(key, "");
        return text == "all" || StringToAnyTypeArray<string>(text, '_')?.Contains(OstrixLocalization.channelCode) == true;
    }

    /// <summary>A number for each channel: "OPPO=3_vivo=5". 0 for those that are not named.</summary>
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

    /// <summary>The channel's own value under "key_channel" if there is one. A base value of "null" switches that off too.</summary>
    public static string GetParamWithChannel(string key, string channel)
    {
        string common = OstrixPackage.StringParams(key, ""), own = OstrixPackage.StringParams(key + "_" + channel, "");
        if (common == "null") return "";
        return own.Length > 0 ? own : common;
    }

    /// <summary>None for an empty text.</summary>
    public static T[]? StringToAnyTypeArray<T>(string text, char separator) => text.Length == 0
        ? null
        : [.. text.Split(separator).Select(static part => (T)Convert.ChangeType(part, typeof(T), CultureInfo.CurrentCulture))];
}
