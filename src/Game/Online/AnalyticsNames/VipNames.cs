/*
 * Names the single analytics event "vip" with its property keys, marked PK, and its property
 * values, marked PV.
 */
namespace Trovano;

public static class ThinkingDataVipConstants
{
    public const string EVENT_VIP = "vip";
    public const string PK_CLICK = "vip_click";
    public const string PK_REWARD = "vip_reward";
    public const string PK_SHOP = "vip_shop";
    public const string PK_FIRST_PURCHASE = "vip_firstpurchase";
    public const string PK_LEVEL_AFTER = "vipnumber_after";
    public const string PK_LEVEL_BEFORE = "vipnumber_before";
    public const string PK_LEVEL_PREVIEW = "reward_preview";
    public const string PK_SKILL = "skill";
    public const string PK_LEVEL_UP = "level_up";
    public const string PV_HOME = "vip_button";
    public const string PV_HABITAT = "vip_Habitat";
    /// <summary>
    /// Same text as the key PK_SHOP, so "vip_shop" can stand on either side of a pair; its position
    /// tells which is meant.
    /// </summary>
    public const string PV_SHOP = "vip_shop";
}
