using System.Globalization;

namespace Trovano;

/// <summary>
/// From which store this copy of the game came, and so which edition it is: for GooglePlay the global one, for all other stores the one for China.
/// </summary>
public static partial class OstrixLocalization
{
    const string Chinese = "zh-CN";

    static readonly PerGame<string> channel = new(static () => "");
    static readonly PerGame<HashSet<string>> ownTexts = new(static () => []);

    /// <summary>The code of the store. Empty until InitLocalization was called.</summary>
    public static string channelCode => channel.Value;

    public static void InitLocalization()
    {
        string code = OstrixPackage.GetPublishChannelCode();
        if (code.Length == 0) code = CHANNEL_OPPO;
        if (code == channelCode) return;
        channel.Value = code;
        if (IsChinaChannel())
        {
            if (!Texts.IsChosen) Texts.Language = Chinese;
            ownTexts.Value = ChinaTexts.Read(Chinese);
        }
        NotchAdapterSDK.InitNotchAdapterSDK();
    }

    public static bool IsChinaChannel()
    {
        if (channelCode.Length == 0) InitLocalization();
        return !IsGoogleChannel();
    }

    public static string ChannelCode() => channelCode;
    public static void SetChannelCode(string code) => channel.Value = code;

    public static bool IsChineseSimplified() => Texts.Language == Chinese;
    public static bool IsChineseLanguage() => Texts.Language is Chinese or "zh-TW";

    /// <summary>A text that exists only in the edition for China; empty in the other edition.</summary>
    public static string GetStringWithKey(string key) => ownTexts.Value.Contains(key) ? Texts.Get(ChinaTexts.Term + key) : "";

    /// <summary>Like <see cref="GetStringWithKey"/>, with values in place of {0}, {1} and so on.</summary>
    public static string Format(string key, params ReadOnlySpan<object?> values) => string.Format(CultureInfo.InvariantCulture, GetStringWithKey(key), values);
}
