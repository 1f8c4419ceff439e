/*
 * Names the stores' codes and tests the current one against them. The tests only read channelCode,
 * which is empty until InitLocalization has run, so before that they all return false.
 * IsChinaChannel, in contrast, starts the initialisation itself.
 */
namespace Trovano;

public static partial class OstrixLocalization
{
    /// <summary>
    /// A new code must also enter the list in Channels, or Require refuses it. The codes are
    /// compared with their case, and all but Google's name the folder of a saved game, so a changed
    /// value would lead to another folder.
    /// </summary>
    public const string CHANNEL_APP_STORE = "AppStore", CHANNEL_GOOGLE = "GooglePlay", CHANNEL_CMCC = "CMCC", CHANNEL_CT = "CT",
        CHANNEL_CU = "CU", CHANNEL_TXWX = "TXWX", CHANNEL_TXWXYXDT = "TXWXYXDT", CHANNEL_XIAOMI = "XIAOMI", CHANNEL_CMMM = "CMMM",
        CHANNEL_4399 = "4399", CHANNEL_Ostrix = "Ostrix", CHANNEL_OPPO = "OPPO", CHANNEL_TXYYB = "TXYYB", CHANNEL_HW = "HW",
        CHANNEL_TXQQLLQ = "TXQQLLQ", CHANNEL_TXQQGJ = "TXQQGJ", CHANNEL_VIVO = "vivo", CHANNEL_BaiduLy = "BaiduLy",
        CHANNEL_DOUYIN = "brindelldy", CHANNEL_Honor = "Honor", CHANNEL_BlBl = "bilibili", CHANNEL_LENOVO = "LENOVO";

    /// <summary>
    /// A missing list counts as one without this channel.
    /// </summary>
    public static bool IsChannel(IReadOnlyList<string>? codes) => codes?.Contains(channelCode) == true;

    /// <summary>True for the stores of phone companies, which have their own way to pay.</summary>
    public static bool IsOperators() => channelCode is CHANNEL_CMCC or CHANNEL_CT or CHANNEL_CU;

    public static bool IsWechatChannel() => channelCode is CHANNEL_TXWX or CHANNEL_TXWXYXDT;
    /// <summary>
    /// Does not include the two codes of IsWechatChannel: for TXWX that one is true and this one
    /// false.
    /// </summary>
    public static bool IsTXChannel() => channelCode is CHANNEL_TXYYB or CHANNEL_TXQQGJ or CHANNEL_TXQQLLQ;

    /// <summary>
    /// Decides the edition, because IsChinaChannel is its opposite. An empty code would therefore
    /// count as China.
    /// </summary>
    public static bool IsGoogleChannel() => channelCode == CHANNEL_GOOGLE;
    public static bool IsTXWXChannel() => channelCode == CHANNEL_TXWX;
    public static bool IsXiaoMiChannel() => channelCode == CHANNEL_XIAOMI;
    public static bool IsTXWXYXDTChannel() => channelCode == CHANNEL_TXWXYXDT;
    public static bool IsCMMMChannnel() => channelCode == CHANNEL_CMMM;
    public static bool Is4399Channel() => channelCode == CHANNEL_4399;
    public static bool IsUnicomChannel() => channelCode == CHANNEL_CU;
    public static bool IsOppoChannel() => channelCode == CHANNEL_OPPO;
    public static bool IsTXYYBChannel() => channelCode == CHANNEL_TXYYB;
    public static bool IsHWChannel() => channelCode == CHANNEL_HW;
    public static bool IsTXQQGJChannel() => channelCode == CHANNEL_TXQQGJ;
    public static bool IsVIVOChannel() => channelCode == CHANNEL_VIVO;
    public static bool IsBaiduLyChannel() => channelCode == CHANNEL_BaiduLy;
    public static bool IsDouyinChannel() => channelCode == CHANNEL_DOUYIN;
    public static bool IsHonorChannel() => channelCode == CHANNEL_Honor;
}
