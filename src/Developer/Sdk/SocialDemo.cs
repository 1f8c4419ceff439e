/*
 * Lets the player authorize a social account and share a link or a picture, and shows whether he
 * follows the game's account. The SDK answers through static events, which Build subscribes to and
 * OnDestroy leaves. The result of an authorization is kept in Preferences, not in the panel.
 * HandleAuthorizeEvent writes it there, and OnUpdate reads it back in each frame to refresh the
 * text and the button.
 */
using static Trovano.OstrixDravSocialBaseResult;

namespace Trovano;

/// <summary>Following the game's account on a social network, and sharing a picture there.</summary>
public sealed class SocialDemo : SdkPanel
{
    const string FollowKey = "auth_follow", UserKey = "auth_uid", Screenshot = "Screenshots/screenshot.png";

    readonly Text info = Kit.Text("infoText", "", Theme.Body, wraps: true).Get<Text>()!;
    GameObject authorize = null!;

    protected override string? Home => null;

    /// <summary>
    /// Stored as 1 or 0. Any other number reads as false.
    /// </summary>
    static bool Follows { get => Preferences.GetInt(FollowKey) == 1; set => Preferences.SetInt(FollowKey, value ? 1 : 0); }

    [Template("Scenes/SocialDemo")]
    static GameObject BuildScene() => SceneOf<SocialDemo>();

    protected override void Build()
    {
        OstrixDravSocial.SetDebugLog(true);
        OstrixDravSocial.Initialize();
        OstrixDravSocialSDK.OnAuthorizeResultEvent += HandleAuthorizeEvent;
        OstrixDravSocialSDK.OnShareResultEvent += HandleShareEvent;
        Show(info.Object, 100);
        authorize = Button("AuthorizeButton", Authorize);
        Button("ShareLink", () => Share(isPicture: false));
        Button("ShareImage", () => Share(isPicture: true));
        Button("CaptureScreenshot", CaptureScreenshot);
    }

    /// <summary>
    /// The events are static and outlive the panel. Without this, a closed panel would still
    /// receive answers and write to Preferences, since only SayPlainly checks whether it is alive.
    /// </summary>
    public override void OnDestroy()
    {
        OstrixDravSocialSDK.OnAuthorizeResultEvent -= HandleAuthorizeEvent;
        OstrixDravSocialSDK.OnShareResultEvent -= HandleShareEvent;
    }

    /// <summary>
    /// Replaces the base method without calling it. Nothing is lost, as that one only handles the
    /// back key, and only when Home is set.
    /// </summary>
    public override void OnUpdate()
    {
        info.Value = $"\nFollow: {Follows}\nUser ID: {Preferences.GetText(UserKey)}";
        authorize.Label.Value = Follows ? "Auth and Follow" : "Go Authorize";
        authorize.Get<Button>()!.Interactable = !Follows;
    }

    void Authorize()
    {
        // The button is disabled only at the next OnUpdate, so a press before that is caught here.
        if (Follows) return;
        SayPlainly($"weibo app installed? {OstrixDravSocial.IsAppInstalled(OstrixDravSocialType.OstrixSocialTypeSinaWeibo)}");
        OstrixDravSocial.Authorize(OstrixDravSocialType.OstrixSocialTypeSinaWeibo);
    }

    /// <summary>
    /// Both kinds of sharing send the same texts and image path. isPicture changes only contentType
    /// and composite: 0 and false for a link, 1 and true for a picture.
    /// </summary>
    static void Share(bool isPicture) => OstrixDravSocial.Share(new()
    {
        shareType = (int)OstrixDravShareType.OstrixShareTypeAll, contentType = isPicture ? 1 : 0, contentTitle = "Test", contentText = "Test text content",
        contentImage = Screenshot, contentUrl = $"https://{PublisherLink.Publisher.Rules.StoreHost}/details?id={PublisherLink.Publisher.Rules.Package}",
        gameLogo = "gameLogo.png", qrLogo = "qrLogo.png", qrText = "长按识别二维码\ndeveduv", qrImageX = 20, composite = isPicture,
    });

    void CaptureScreenshot()
    {
        Files.Write(Screenshot, Photos.TakeScreen().ToPng());
        SayPlainly(Screenshot);
    }

    void HandleAuthorizeEvent(OstrixDravSocialAuthorizeResult result)
    {
        SayPlainly($"HandleAuthorizeEvent Status: {result.Status}");
        // Stored before the status is looked at, so an answer with Follow false also takes back an
        // earlier follow and frees the button again.
        Preferences.SetText(UserKey, result.UserID);
        Follows = result.Follow;
        Preferences.Save();
        // The order of the cases matters: the missing app must come before the general failure,
        // and Follow counts only once failure and cancelling are ruled out. A failure without an
        // Error falls to the second case and prints "error(,)".
        SayPlainly("HandleAuthorizeEvent " + result switch
        {
            { Status: SocialStatus.Failed, Error.code: AppNotInstalled } =>
                "authorize failure, the app is not installed, please re-authorize and follow the official account after installing the App",
            { Status: SocialStatus.Failed } => $"authorize failure with error({result.Error?.code},{result.Error?.message})",
            { Status: SocialStatus.Cancel } => "authorize cancelled by the player",
            { Follow: true } => $"ExpiresTime: {result.ExpiresTime}, authorize success, the rewards should be give to the player.",
            _ => $"ExpiresTime: {result.ExpiresTime}, authorize success, but have not follow the official account yet, so unable to receive rewards.",
        });
    }

    void HandleShareEvent(OstrixDravSocialShareReslut result) => SayPlainly($"HandleShareEvent Status: {result.Status}");
}
