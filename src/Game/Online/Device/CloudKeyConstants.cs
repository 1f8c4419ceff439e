namespace Trovano;

/// <summary>Names of saved values of the daily challenges and of the hint at new animals.</summary>
public static class CloudKeyConstants
{
    public const string HAS_NEWANIMAL_INTIPS = nameof(HAS_NEWANIMAL_INTIPS);
    public const string HAS_NEWANIMAL_FUTE = nameof(HAS_NEWANIMAL_FUTE);
    public const string DAILY_MISSION_ID = nameof(DAILY_MISSION_ID);
    public const string DAILY_MISSION_ADCOUNT = nameof(DAILY_MISSION_ADCOUNT);
    public const string DAILY_MISSION_EXTRA_CLAIMED = nameof(DAILY_MISSION_EXTRA_CLAIMED);
}
