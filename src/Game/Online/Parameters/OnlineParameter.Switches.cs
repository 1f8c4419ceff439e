/*
 * Each method pairs a key with its fallback and asks OstrixPackage through Text, Flag or Number,
 * without keeping the answer. Where an edition matters, OstrixLocalization is asked first and can
 * settle the result before the publisher's value is read. A Flag without a second argument falls
 * back to false, so such a feature stays off until it is sent.
 */
namespace Trovano;

// Single switches, numbers and links. Some exist in one edition only, whatever the publisher sends.
public static partial class OnlineParameter
{
    /// <summary>
    /// The channel only decides the fallback here: with nothing sent, sharing is on outside the
    /// China channel and off inside it. A value that is sent counts in both.
    /// </summary>
    public static bool ShareEnable() => Flag(OnlineParameConstants.SHARE_ENABLE, !OstrixLocalization.IsChinaChannel());
    public static string GetShareUrl() => Text(OnlineParameConstants.SHARE_URL);

    /// <summary>The ids of the test devices, on which the game reports more.</summary>
    public static string GetTestDeviceData() => Text(OnlineParameConstants.TEST_DEVICE);
    public static string GetTestSPUserData() => Text(OnlineParameConstants.TEST_SPUSER);

    public static bool IsMapIapPreviewEnable() => Flag(OnlineParameConstants.MAP_IAP_PREVIEW_ENABLE);
    public static bool IsReviveAdMoreEffect() => Flag(OnlineParameConstants.REVIVE_AD_MORE_EFFECT);
    public static bool GetREVIVE_AUTO_PA() => Flag(OnlineParameConstants.REVIVE_AUTO_PA);
    /// <summary>
    /// Outside the China channel this is true without a lookup, so the publisher can't switch
    /// videos off there. On the China channel the fallback is true as well, and only a false that
    /// is sent turns them off.
    /// </summary>
    public static bool IsVideoEnabled() => !OstrixLocalization.IsChinaChannel() || Flag(OnlineParameConstants.IS_VIDEO_ENABLED, true);
    public static int GetRewardInterstitialCount() => Number(OnlineParameConstants.REWARDED_INTERSTITIAL_COUNT, 5);
    public static bool GetAppOpenAd_Active() => Flag(OnlineParameConstants.APPOPENAD_ACTIVE);
    /// <summary>
    /// The publisher's value counts only outside the China channel; on it the result is false
    /// whatever is sent.
    /// </summary>
    public static bool GetNoStartScreen() => !OstrixLocalization.IsChinaChannel() && Flag(OnlineParameConstants.NOSTARTSCREEN);
    public static bool GetAutoGeneration() => !OstrixLocalization.IsChinaChannel() && Flag(OnlineParameConstants.AUTOGeneration);
    public static bool GetBoostEventSwitch() => Flag(OnlineParameConstants.BoosterEventSwitch);
    public static bool GetCustomerServiceActive() => Flag(OnlineParameConstants.CustomerServiceActive);

    public static bool GetDiscordActive() => Flag(OnlineParameConstants.DiscordActive);
    /// <summary>
    /// The link does not depend on GetDiscordActive, and the fallback is a full address. A caller
    /// must ask the switch first, or it shows a link for a feature that is off. The same holds for
    /// GetFanbookLink and GetFanbookActive.
    /// </summary>
    public static string GetDiscordLink() => Text(OnlineParameConstants.DiscordLink, "https://chat.trovano.example/invite");
    public static bool GetFanbookActive() => OstrixLocalization.IsChinaChannel() && Flag(OnlineParameConstants.FanbookActive);
    public static string GetFanbookLink() => Text(OnlineParameConstants.FanbookLink, "https://group.trovano.example");
    public static bool GetSocialMediaButtonActive() => OstrixLocalization.IsChinaChannel() && Flag(OnlineParameConstants.SocialMediaActive);

    public static bool GetArcadeButtonActive() => Flag(OnlineParameConstants.ArcadeLinkActive);

    public static string GetQXLinkUrl() => Text(OnlineParameConstants.PushLinkUrl);
    public static string GetDYLinkUrl() => Text(OnlineParameConstants.DouYinLinkUrl);
    public static string GetDYHash() => Text(OnlineParameConstants.DouYinHashLinkUrl, "#荒野骑行");
    public static bool GetIsDouYinShare() => Flag(OnlineParameConstants.IsDouYinShare);

    /// <summary>
    /// The 500 is only a fallback. A 0 that is sent comes back as 0, unlike in GetReviveTimes,
    /// which turns 0 into 1.
    /// </summary>
    public static int GetShareRewardCoin() => Number(OnlineParameConstants.SHARE_REWARD_COIN, 500);
    public static bool ThirdPayEnable() => !OstrixLocalization.IsOperators() && Flag(OnlineParameConstants.THIRD_PAY_ENABLE);
    public static bool IsWelfareEnable() => OstrixLocalization.IsXiaoMiChannel() && Flag(OnlineParameConstants.WELFARE_ENABLE);
    /// <summary>
    /// Both conditions must hold, but Get4399ExchangeConfig tests neither, so ask this method
    /// before using that text.
    /// </summary>
    public static bool Is4399Exchange() => OstrixLocalization.Is4399Channel() && Flag(OnlineParameConstants.EXCHANGE4399_ENABLE);
    public static string Get4399ExchangeConfig() => Text(OnlineParameConstants.EXCHANGE4399_CONFIG);
    /// <summary>
    /// For operators the result is 0 and the key is not read. Elsewhere a missing value gives 30,
    /// so 0 and "not sent" are different cases.
    /// </summary>
    public static int GetBonusGifeValue() => OstrixLocalization.IsOperators() ? 0 : Number(OnlineParameConstants.BONUS_GIFT_VALUE, 30);
    public static bool IsMoreGameEnable() => Flag(OnlineParameConstants.MORE_GAME);
    public static bool IsContantEnable() => Flag(OnlineParameConstants.CONTACT_ENABLE);
}
