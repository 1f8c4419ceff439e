using System.Globalization;

namespace Trovano;

/// <summary>
/// Which store this copy of the game came from, and so which edition it is: the one for China everywhere but on GooglePlay.
/// </summary>
public static partial class OstrixLocalization
{
    const string Chinese = "zh-CN";

    static readonly PerGame<string> channel = new(static () => "");
    static readonly PerGame<HashSet<string>> ownTexts = new(static () => []);

    /// <summary>Empty until the first question about the edition.</summary>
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

    /// <summary>A text that only the edition for China has; empty in the other.</summary>
    public static string GetStringWithKey(string key) => ownTexts.Value.Contains(key) ? Texts.Get(ChinaTexts.Term + key) : "";

    /// <summary>The same with its values.</summary>
    public static string Format(string key, params ReadOnlySpan<object?> values) => string.Format(CultureInfo.InvariantCulture, GetStringWithKey(key), values);
}
