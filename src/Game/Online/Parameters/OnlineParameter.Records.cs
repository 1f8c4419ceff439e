namespace Trovano;

// Records that are no plain list of fields, as JSON.
public static partial class OnlineParameter
{
    public static string GetActivityCollectionData() => Text(OnlineParameConstants.ACITVITY_COLLECT_DATA);
    public static string GetShopConfig() => Text(OnlineParameConstants.SHOP_CONFIG);
    public static string GetThemeConfig() => Text(OnlineParameConstants.THEME_CONFIG);
    public static string GetUIPushData() => Text(OnlineParameConstants.UIPushData);
}
