/*
 * Calls the purchase callbacks of the shop's managers directly, so that their effect can be seen
 * without a purchase. Each manager is reached through Existing, so a button does nothing while its
 * manager is missing.
 */
namespace Trovano;

/// <summary>What only the edition for China sells. "IsCloseAd" replaces its films by purchases.</summary>
[Option("China shop")]
static class ChinaShop
{
    static GiftManager? Gifts => GiftManager.Existing;

    public static int StoredRevives
    {
        get => AdToIAP_Revive.Existing?.ReviveResidualCount.Value ?? 0;
        // Without a manager the number is dropped and no error is raised, so the console answers
        // with the 0 that the getter returns.
        set => AdToIAP_Revive.Existing?.ReviveResidualCount.Value = value;
    }

    public static void AnHourOfDoubleCoins() => AdToIAP_DoubleCoins.Existing?.OnIapCallBack();
    public static void ThreeMissionsWithoutAWait() => AdToIAP_RefreshMission.Existing?.OnIapCallBack();
    public static void UseOneOfThem() => AdToIAP_RefreshMission.Existing?.OnRefreshCallBack();
    public static void TheNextMissionForCoins() => AdToIAP_RefreshMission.Existing?.OnCoinCallBack();
    public static void ThreeOtherMissions() => AdToIAP_ReplaceMission.Existing?.OnIapCallBack();
    public static void NextDayOfTheWeeksGift() => Gifts?.Debug_NextDay();
    public static void AllGiftsAreNew() => Gifts?.Debug_Reset();
}
