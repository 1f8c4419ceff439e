namespace Trovano;

/// <summary>Identifies this game to the publisher's SDK: a key and a region for each edition.</summary>
public static class OstrixConstants
{
    public const string OSTRIX_APP_KEY_APPSTORE = "Tq7rLk4Xa", REGION_CODE_APPSTORE = "a41c09d7";
    public const string OSTRIX_APP_KEY_GOOGLE = "5vRm2hGtLq", REGION_CODE_GOOGLE = "5be20f16";
    public const string OSTRIX_APP_KEY_CHINA = "7hWk3nVbRt", REGION_CODE_CHINA = "c8d3712e";

    public const string REGION_CHINA = "china", REGION_GLOBAL = "global";

    public static string APP_KEY => OstrixLocalization.IsChinaChannel() ? OSTRIX_APP_KEY_CHINA : OSTRIX_APP_KEY_GOOGLE;
    public static string REGION_CODE => OstrixLocalization.IsChinaChannel() ? REGION_CODE_CHINA : REGION_CODE_GOOGLE;
}
