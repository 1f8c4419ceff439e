namespace Trovano;

public static partial class OstrixPackage
{
    public enum SNSType
    {
        None = -1, TencentQQ = 1, WeixinMoments = 2, WeixinContacts = 4, SinaWeibo = 8, Facebook = 16, Twitter = 32, Instagram = 64, All = 128
    }

    /// <param name="callback">Called with true if the player has really shared it.</param>
    public static void Share(string title, string des, Action<bool>? callback) => OstrixPackageImplement.Share(title, des, callback);

    public static bool IsAppInstalled(OstrixDravSocialType type) => OstrixDravSocial.IsAppInstalled(type);

    /// <param name="callback">Called with 0 if the account follows the game, 1 if it does not, 2 if the player refused, 3 if the app is not
    /// installed, and 4 for any other error.</param>
    public static void SetAuthorizeCallBack(Action<int>? callback) => OstrixPackageImplement.SetAuthorizeCallBack(callback);

    public static void AuthorizeSocialMedia(OstrixDravSocialType socialType) => OstrixDravSocial.Authorize(socialType);

    /// <summary>The link to the game's page in its store; empty if there is none.</summary>
    public static string GetStoreLink() => Links.StoreHost == "" ? "" : $"{Links.StoreHost}/store/apps/details?id={Links.Package}";

    public static bool IsCaptureSupported() => OstrixDravReplay.IsSupport();
    public static void BeginRecordVideo() => OstrixDravReplay.StartRecord();
    public static void StopRecordVideo() => OstrixDravReplay.StopRecord();
    public static void ShowRecordVideo() => OstrixDravReplay.ShowRecorder();
}
