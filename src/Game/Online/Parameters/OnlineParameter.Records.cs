namespace Trovano;

// Records that are no plain list of fields, as JSON.
public static partial class OnlineParameter
{
    public static string GetABTestData() => Text(OnlineParameConstants.AB_TEST_DATA);
    public static string GetActivityCollectionData() => Text(OnlineParameConstants.ACITVITY_COLLECT_DATA);
    public static string GetShopEpicAnimalOrder() => Text(OnlineParameConstants.SHOP_EPIC_ANIMAL_ORDER_DATA);
    public static string GetShopMapOrder() => Text(OnlineParameConstants.SHOP_MAP_ORDER_DATA);
    public static string GetVideoData() => Text(OnlineParameConstants.VIDEO_DATA);
    public static string GetAdvertLogicData() => Text(OnlineParameConstants.ADVERT_LOGIC_DATA);
    public static string GetAdVideoOptData() => Text(OnlineParameConstants.ADVIDEO_OPT_DATA);
    public static string GetInterstitialData() => Text(OnlineParameConstants.INTERSTITIAL_DATA);
    public static string GetNativeAdData() => Text(OnlineParameConstants.NATIVE_AD_DATA);
    public static string GetShopConfig() => Text(OnlineParameConstants.SHOP_CONFIG);
    public static string GetThemeConfig() => Text(OnlineParameConstants.THEME_CONFIG);
    public static string GetPvpData() => Text(OnlineParameConstants.PVP_DATA);
    public static string GetSpecialEventData() => Text(OnlineParameConstants.SPECIAL_EVENT_DATA);
    public static string GetUIPushData() => Text(OnlineParameConstants.UIPushData);
}
