namespace Trovano;

/// <summary>The regions for which a feature can be switched on. The player's language decides where he belongs.</summary>
public static class OnlineDataConstants
{
    public const string REGION_CHINA = "china", REGION_GLOBAL = "global", REGION_CHINA2 = "china2",
        REGION_NO_CHINA = "no_china", REGION_NO_CHINA2 = "no_china2";
}
