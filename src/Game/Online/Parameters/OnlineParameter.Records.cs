/*
 * Each getter passes one constant of OnlineParameConstants to the private Text helper, which asks
 * OstrixPackage.StringParams with "" as the fallback. Nothing is parsed, cached or checked on the
 * way, so a caller receives the raw text and has to cope with an empty one. Each call asks again,
 * unlike GetGameConfig, which keeps its first answer so that it can't change in the middle of a
 * game. A caller that needs a stable value must therefore hold on to its own copy.
 */
namespace Trovano;

// The publisher's records as text. Simple records are read with Record&lt;T&gt; instead.
public static partial class OnlineParameter
{
    public static string GetABTestData() => Text(OnlineParameConstants.AB_TEST_DATA);
    public static string GetVideoData() => Text(OnlineParameConstants.VIDEO_DATA);
    /// <summary>
    /// This is a different source from Interstitial_Pro_Data, whose limits come from the second
    /// service. Changing one does not change the other.
    /// </summary>
    public static string GetInterstitialData() => Text(OnlineParameConstants.INTERSTITIAL_DATA);
    public static string GetSubscribeData() => Text(OnlineParameConstants.SUBSCRIBE_DATA);
    public static string GetSpecialEventData() => Text(OnlineParameConstants.SPECIAL_EVENT_DATA);
    public static string GetChessboardData() => Text(OnlineParameConstants.CHESSBOARD_DATA);
    public static string GetWeeklyEventData() => Text(OnlineParameConstants.WEEKLY_DATA);
    public static string GetShopConfig() => Text(OnlineParameConstants.SHOP_CONFIG);
    public static string GetShopEpicAnimalOrderData() => Text(OnlineParameConstants.SHOP_EPIC_ANIMAL_ORDER_DATA);
    public static string GetShopMapOrderData() => Text(OnlineParameConstants.SHOP_MAP_ORDER_DATA);
    public static string GetOfferFreeRewardData() => Text(OnlineParameConstants.OFFER_FREE_REWARD_DATA);
    /// <summary>
    /// The key that is looked up is the constant's value, not its name. A constant can be renamed
    /// without touching what the publisher sends, but a changed value would make the old key
    /// unknown to ParameterChecks.
    /// </summary>
    public static string GetSubscribeNotificationData() => Text(OnlineParameConstants.SUBSCRIBE_NOTIFICATTION_DATA);
    public static string GetAdvertLogicData() => Text(OnlineParameConstants.ADVERT_LOGIC_DATA);
    public static string GetLuckyDrawData() => Text(OnlineParameConstants.LUCKYDRAW_DATA);
    public static string GetShopPushData() => Text(OnlineParameConstants.SHOP_PUSH_DATA);
    public static string GetMapDiscountData() => Text(OnlineParameConstants.MAP_DISCOUNT_DATA);
    public static string GetVipData() => Text(OnlineParameConstants.VIP_DATA);
    public static string GetVideoRewardData() => Text(OnlineParameConstants.VIDEO_REWAED_DATA);
    public static string GetSpecialBossData() => Text(OnlineParameConstants.SPECIAL_BOSS_DATA);
    public static string GetDailyBossData() => Text(OnlineParameConstants.Daily_BOSS_DATA);
    public static string GetAdVideoOptData() => Text(OnlineParameConstants.ADVIDEO_OPT_DATA);
    public static string GetNpsData() => Text(OnlineParameConstants.NPS_DATA);
    public static string GetEpicAnimalData() => Text(OnlineParameConstants.EPIC_ANIMAL_DATA);
    public static string GetNewUserGiftData() => Text(OnlineParameConstants.NEW_USER_GIFT);
    public static string GetNewUserExpansionGiftData() => Text(OnlineParameConstants.NEW_USER_EXPANSION_GIFT);
    public static string GetDailyGiftData() => Text(OnlineParameConstants.Daily_GIFT);
    public static string GetNewUserDailyOfferData() => Text(OnlineParameConstants.NEW_USER_DAILY_OFFER);
    /// <summary>
    /// The small and the medium gift have separate keys, so either may be sent alone and the other
    /// then comes back as "".
    /// </summary>
    public static string GetBoostSmallExpansionGiftData() => Text(OnlineParameConstants.BOOST_SMALL_EXPANSION_GIFT);
    public static string GetBoostMediumExpansionGiftData() => Text(OnlineParameConstants.BOOST_MEDIUM_EXPANSION_GIFT);
    public static string GetSpecialSaleData() => Text(OnlineParameConstants.SPECIAL_SALE_DATA);
    public static string GetSpecialNoticeData() => Text(OnlineParameConstants.SPECIAL_NOTICE_DATA);
    public static string GetRechargeData() => Text(OnlineParameConstants.RECHARGE_DATA);
    public static string GetRedeemCodeData() => Text(OnlineParameConstants.REDEEM_CODE_DATA);
    /// <summary>
    /// The result is text and not a switch, despite the neighbouring Flag methods for adverts. A
    /// caller must interpret it itself, and "" is what it gets when nothing is sent.
    /// </summary>
    public static string GetAdOpenZoo() => Text(OnlineParameConstants.AD_OPEN_ZOO);
    public static string GetCustomPackageData() => Text(OnlineParameConstants.CUSTOM_PACKAGE_DATA);
    public static string GetMediumEventsData() => Text(OnlineParameConstants.MEDIUM_EVENTS_DATA);
    public static string GetBadgeStoreRefresh() => Text(OnlineParameConstants.BADGE_STORE_REFRESH);
    public static string GetRateData() => Text(OnlineParameConstants.RATE_DATA);
    public static string GetAppPromptData() => Text(OnlineParameConstants.APP_PROMPT);
    public static string GetActivityCollectionData() => Text(OnlineParameConstants.ACITVITY_COLLECT_DATA);
    public static string GetTournamentData() => Text(OnlineParameConstants.TOURNAMENT_DATA);
    public static string GetPvpData() => Text(OnlineParameConstants.PVP_DATA);
    public static string GetDailyCheckInData() => Text(OnlineParameConstants.DAILY_CHECK_IN_DATA);
    public static string GetThemeConfig() => Text(OnlineParameConstants.THEME_CONFIG);
    public static string GetUIPushData() => Text(OnlineParameConstants.UIPushData);
    /// <summary>
    /// No channel is tested here, whereas Is4399Exchange returns false outside the 4399 channel.
    /// Whoever uses this text elsewhere has to test the channel first.
    /// </summary>
    public static string GetGameHandOut4399Data() => Text(OnlineParameConstants.GAME_HANDOUT_4399_DATA);
    /// <summary>
    /// Native_AD does not guard this text: that switch comes from the second service, so the two
    /// can disagree.
    /// </summary>
    public static string GetNativeAdData() => Text(OnlineParameConstants.NATIVE_AD_DATA);
    public static string GetLassoData() => Text(OnlineParameConstants.LASSO_DATA);
}
