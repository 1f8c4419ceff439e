/*
 * Sends shares to the social SDK and passes its answers to whoever asked. Share and
 * SetAuthorizeCallBack leave a callback in the Sharing object of the game, and OnShared and
 * OnAuthorized take it out again. DelegateAll has to attach both handlers before a share starts,
 * or its answer reaches nobody.
 */
using static Trovano.OstrixDravSocialBaseResult;
using static Trovano.OstrixPackage;

namespace Trovano;

public static partial class OstrixPackageImplement
{
    /// <summary>
    /// Printed below the code on pictures that are shared in China: "Hold a finger on the picture to scan the code. Climb onto wild animals and ride
    /// along!"
    /// </summary>
    const string QrWords = "长按图片识别二维码\n骑上野兽，一起出发！";

    const float QrImageX = 20;

    sealed class Sharing
    {
        public Action<bool>? Shared;
        public Action<int>? Authorized;
        /// <summary>
        /// Stays -1 until an authorization is answered, then keeps the last number that
        /// OnAuthorized worked out.
        /// </summary>
        public int Result = -1;
    }

    static readonly PerGame<Sharing> sharing = new(static () => new());

    internal static void Share(string title, string des, Action<bool>? callback)
    {
        // Stored before the SDK is called, so that even an immediate answer finds it. A second
        // share before the answer replaces the first callback.
        sharing.Value.Shared = callback;
        OstrixDravSocial.Share(ShareContentOf(title, des));
    }

    internal static void SetAuthorizeCallBack(Action<int>? callback) => sharing.Value.Authorized = callback;

    /// <summary>
    /// The networks are joined bit by bit: QQ and Weibo together give a value with the flags of
    /// both, and an unknown network adds None, which changes nothing.
    /// </summary>
    internal static OstrixDravShareContent ShareContentOf(string title, string des) => new()
    {
        shareType = (int)ShareManager.GetSNSType().Aggregate(OstrixDravShareType.None, static (all, network) => all | NetworkOf(network)),
        contentTitle = title,
        contentText = des,
        contentImage = ShareManager.Instance.GetShareImage(),
        contentUrl = ShareManager.GetAppLink(),
        gameLogo = ShareManager.GetGameLogo(),
        qrLogo = "qrLogo.png",
        qrText = QrWords,
        qrImageX = QrImageX,
    };

    static OstrixDravShareType NetworkOf(SNSType network) => network switch
    {
        SNSType.TencentQQ => OstrixDravShareType.OstrixShareTypeTencentQQ,
        SNSType.WeixinMoments => OstrixDravShareType.OstrixShareTypeWeChatMoments,
        SNSType.WeixinContacts => OstrixDravShareType.OstrixShareTypeWeChatContacts,
        SNSType.SinaWeibo => OstrixDravShareType.OstrixShareTypeSinaWeibo,
        SNSType.Facebook => OstrixDravShareType.OstrixShareTypeFacebook,
        SNSType.All => OstrixDravShareType.OstrixShareTypeAll,
        _ => OstrixDravShareType.None,
    };

    static void OnShared(OstrixDravSocialShareReslut result)
    {
        var asked = sharing.Value.Shared;
        // Emptied before the call, so that a callback which shares again does not lose the new
        // callback it has just stored.
        sharing.Value.Shared = null;
        asked?.Invoke(result.Status == SocialStatus.Success);
    }

    static void OnAuthorized(OstrixDravSocialAuthorizeResult result)
    {
        var to = sharing.Value;
        // Success gives 0 for a player who follows and 1 for one who does not, cancelling gives 2,
        // a missing app 3 and any other failure 4, also one without error details. An unknown
        // status repeats the previous result.
        to.Result = result.Status switch
        {
            SocialStatus.Success => result.Follow ? 0 : 1,
            SocialStatus.Cancel => 2,
            SocialStatus.Failed => result.Error?.code == AppNotInstalled ? 3 : 4,
            _ => to.Result,
        };
        var asked = to.Authorized;
        to.Authorized = null;
        asked?.Invoke(to.Result);
    }
}
