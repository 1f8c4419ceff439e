/*
 * Gives each saved value a key equal to the constant's own name, because nameof supplies the text.
 * Renaming a constant therefore changes its key too, and a value stored under the old name would
 * no longer be found. Two keys can't collide, since a class can't declare one name twice.
 */
namespace Trovano;

/// <summary>Keys of the saved values of the daily challenges and of the hint at new animals.</summary>
public static class CloudKeyConstants
{
    public const string HAS_NEWANIMAL_INTIPS = nameof(HAS_NEWANIMAL_INTIPS);
    public const string HAS_NEWANIMAL_FUTE = nameof(HAS_NEWANIMAL_FUTE);
    public const string DAILY_MISSION_ITEM_PROGRESS = nameof(DAILY_MISSION_ITEM_PROGRESS);
    public const string DAILY_MISSION_ITEM_REWARDSTATE = nameof(DAILY_MISSION_ITEM_REWARDSTATE);
    public const string DAILY_MISSION_ITEM_ALREADYSELECT = nameof(DAILY_MISSION_ITEM_ALREADYSELECT);
    public const string DAILY_MISSION_CURRENTDAY = nameof(DAILY_MISSION_CURRENTDAY);
    public const string DAILY_MISSION_ITEM_UNABLESELECT = nameof(DAILY_MISSION_ITEM_UNABLESELECT);
    public const string DAILY_MISSION_ID = nameof(DAILY_MISSION_ID);
    public const string DAILY_MISSION_ADCOUNT = nameof(DAILY_MISSION_ADCOUNT);
    public const string DAILY_MISSION_EXTRA_CLAIMED = nameof(DAILY_MISSION_EXTRA_CLAIMED);
}
