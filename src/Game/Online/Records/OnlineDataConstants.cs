namespace Trovano;

/// <summary>Where a feature is on, told by the player's language.</summary>
public static class OnlineDataConstants
{
    public const string REGION_CHINA = "china", REGION_GLOBAL = "global", REGION_CHINA2 = "china2",
        REGION_NO_CHINA = "no_china", REGION_NO_CHINA2 = "no_china2";
}
