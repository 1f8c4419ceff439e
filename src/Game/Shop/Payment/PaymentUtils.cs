/*
 * Sorts products into kinds by looking for a fixed piece of text in the id, without asking the
 * store or the product table. Nearly all tests go through Has, which ignores position but not
 * case. The tests are independent, so one id can pass several, and a caller that branches on them
 * must ask for the narrower kind first. PaymentManager, for instance, uses IsSubscribe to keep
 * subscriptions out of VIP experience.
 */
namespace Trovano;

/// <summary>Tells from a product's id alone what kind of thing it is.</summary>
public static class PaymentUtils
{
    public static bool IsSmallTour(string? id) => Has(id, "few_coins");
    public static bool IsMediumTour(string? id) => Has(id, "pile_coins");
    public static bool IsLargeTour(string? id) => Has(id, "mountain_coins");
    public static bool IsSmallDiamond(string? id) => Has(id, "few_diamond");
    public static bool IsMediumDiamond(string? id) => Has(id, "pile_diamond");
    public static bool IsLargeDiamond(string? id) => Has(id, "mountain_diamond");
    public static bool IsRewadeCoinBaseInOpenBusiness(string? id) => Has(id, "coin_baseIn_openBuiness");

    /// <summary>
    /// Unlike its neighbours this looks only at the start, so "iap_lasso" further inside an id does
    /// not count.
    /// </summary>
    public static bool IsLasso(string? id) => id?.StartsWith("iap_lasso", StringComparison.Ordinal) == true;
    public static bool IsAnimal(string? id) => Has(id, "animal");
    public static bool IsCashCow(string? id) => Has(id, "cash_cow");
    public static bool IsMissionMule(string? id) => Has(id, "mission_mule");
    public static bool IsReviveBird(string? id) => Has(id, "revive_bird");
    public static bool IsLuckyLamb(string? id) => Has(id, "lucky_lamb");
    public static bool IsGoldFish(string? id) => Has(id, "goldfish");
    public static bool IsRemoveAdCat(string? id) => Has(id, "_cat_");
    public static bool IsRemoveAdDog(string? id) => Has(id, "_dog_");
    /// <summary>
    /// An id with "_dogcat_" passes only this test of the three: "_cat_" and "_dog_" need an
    /// underscore on both sides.
    /// </summary>
    public static bool IsRemoveAdCatAndDog(string? id) => Has(id, "dogcat");
    public static bool IsEpicBundle(string? id) => Has(id, "epic_bundle");
    public static bool IsCombinationEpic(string? id) => Has(id, "_combination");

    public static bool IsEnergy(string? id) => Has(id, "energy");

    // These are sold only in the edition for China.
    public static bool IsGift(string? id) => Has(id, GiftManager.Prefix);
    public static bool IsOpenDoor(string? id) => Has(id, "open_door");
    public static bool IsRefreshMission(string? id) => Has(id, "refresh_mission");
    public static bool IsReplaceMission(string? id) => Has(id, "replace_mission");
    /// <summary>
    /// Also true for every id that IsReviveBird accepts, since "revive_bird" contains "revive".
    /// </summary>
    public static bool IsRevive(string? id) => Has(id, "revive");
    public static bool IsDoubleCoin(string? id) => Has(id, "double_coin");
    public static bool IsUnlockMapPoint(string? id) => Has(id, "unlock_map");

    public static bool IsUnlockArea(string? id) => Has(id, "unlock_area_");
    /// <summary>
    /// Such an id passes IsUnlockArea and IsCombinationEpic too, because it contains both
    /// "unlock_area_" and "_combination".
    /// </summary>
    public static bool IsUnlockAreaCombination(string? id) => Has(id, "unlock_area_combination");

    public static bool IsVip(string? id) => Has(id, "vip");
    public static bool IsSubscribe(string? id) => Has(id, "subscribe");
    public static bool IsPVP(string? id) => Has(id, "pvp");
    public static bool IsGrowthFund(string? id) => Has(id, "growthfund");
    public static bool IsCustomPackage(string? id) => Has(id, "custom_package");

    public static bool IsSpecialEventGift(string? id) => Has(id, "iap_spevent");
    public static bool IsAnniversaryEventGift(string? id) => Has(id, "annive_small") || Has(id, "annive_medium") || Has(id, "annive_large");
    /// <summary>
    /// Case matters: "BP" matches only in capitals.
    /// </summary>
    public static bool IsBattlePass(string? id) => Has(id, "BP") || Has(id, "battlepass");

    /// <summary>
    /// The second id counts only in the China channel, as &amp;&amp; binds tighter than ||.
    /// </summary>
    public static bool IsSaleNewUser(string? id) => Has(id, "sale_newuser") || OstrixLocalization.IsChinaChannel() && Has(id, "iap_newuser_6");
    public static bool IsSaleNewUserExpansionGift(string? id) => Has(id, "iap_expansion_pack1");
    public static bool IsSaleNewUserExpansionGift_2(string? id) => Has(id, "iap_expansion_pack2");
    public static bool IsBoostSmallExpansionGift(string? id) => Has(id, "iap_boost_smallpack");
    public static bool IsBoostMediumExpansionGift(string? id) => Has(id, "iap_boost_mediumpack");
    public static bool IsForNewKeepers(string? id) =>
        IsSaleNewUser(id) || IsSaleNewUserExpansionGift(id) || IsSaleNewUserExpansionGift_2(id)
        || IsBoostSmallExpansionGift(id) || IsBoostMediumExpansionGift(id);
    public static bool IsNewUserDailyOfferPurchase(string? id) => Has(id, NewUserDailyOfferManager.IAP_NEWBIE_OFFER_ID);

    /// <summary>
    /// A null id gives null, which is not true, so the answer is false.
    /// </summary>
    static bool Has(string? id, string part) => id?.Contains(part, StringComparison.Ordinal) == true;
}
