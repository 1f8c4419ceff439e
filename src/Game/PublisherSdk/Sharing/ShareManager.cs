namespace Trovano;

/// <summary>Lets the player share what has happened: a picture, a few words and a link to the game.</summary>
public sealed class ShareManager : Singleton<ShareManager>
{
    public enum ShareType { breeding, Hat, catchAnimal, pvp, progress, newRecord }

    public const string mHighScoreImg = "gameover.jpg", mSelfieShareImg = "selfie_share.jpg";

    /// <summary>How long a second press of the button is ignored, in seconds, so that a double tap shares only once.</summary>
    const float mDelayTime = 0.3f;

    Action<bool>? shareDelegate;
    ShareType shareType;
    bool shareing;
    double mLastTime;

    string mShareImgFile = "";

    public override void OnUpdate()
    {
        if (shareing && Time.Real - mLastTime > mDelayTime) shareing = false;
    }

    public string GetAppName() => Texts.Get("GameTitle") ?? GameInfo.Name;

    /// <summary>A link to the game; empty if it is in no store.</summary>
    public static string GetAppLink() => OstrixLocalization.IsChinaChannel() ? OnlineParameter.GetShareUrl() : OstrixPackage.GetStoreLink();

    /// <summary>Sets the picture that is shared from now on. An empty path stands for the picture of the last fall.</summary>
    public void SetSharePictureFile(string path) => mShareImgFile = path;

    public string GetShareImage()
    {
        if (mShareImgFile != "") return mShareImgFile;
        string record = AnimalCaptureController.SELFIE_PATH + mHighScoreImg;
        return Files.Exists(record) ? record : "";
    }

    public static string GetGameLogo() => OstrixLocalization.IsChineseSimplified() ? "gameLogo.png" : "gameLogo_en.png";

    public static OstrixPackage.SNSType[] GetSNSType() => OstrixLocalization.IsChineseSimplified()
        ? [OstrixPackage.SNSType.TencentQQ, OstrixPackage.SNSType.WeixinContacts]
        : [OstrixPackage.SNSType.Facebook];

    public void Share(string title, string des, ShareType st, Action<bool>? callback)
    {
        if (!OstrixSDKManager.HasNetwork())
        {
            OstrixEventManager.Instance.PostNotify(OstrixEventKey.SHOW_NETWORK_ERROR_DIALOG);
            return;
        }
        if (shareing) return;
        (shareDelegate, shareType, shareing, mLastTime) = (callback, st, true, Time.Real);
        OstrixPackage.Share(title, des, ShareCallback);
        Report.Event(ShareConstants.EVENT_ID, (ShareConstants.SHARE_CLICK, st));
    }

    /// <summary>Shares this picture now. The one that was set before is kept for the next time.</summary>
    public void SharePicture(string file, string des, ShareType st, Action<bool>? callback = null)
    {
        string photo = mShareImgFile;
        mShareImgFile = Path.Combine(Files.Folder, file);
        Share(Texts.Get("Share"), des, st, callback);
        mShareImgFile = photo;
    }

    /// <summary>Takes a picture of the screen without some buttons, and shares it.</summary>
    public Steps ShareScreen(string file, string what, ShareType st, GameObject[] buttons, Action<bool>? callback = null)
    {
        foreach (var part in buttons) part.On = false;
        yield return FrameEnd;
        string path = "Selfies/" + file;
        var picture = Photos.TakeScreen();
        Files.Write(path, () => picture.ToPng());
        SharePicture(path, Texts.Format("shareBasic", what, GetAppName()), st, callback);
        foreach (var part in buttons) part.On = true;
    }

    void ShareCallback(bool shared)
    {
        shareing = false;
        var asked = shareDelegate;
        shareDelegate = null;
        if (!shared) OstrixDialogUI.ShowDialog(Texts.Get("Share"), Texts.Get("shareError"), null);
        asked?.Invoke(shared);
        if (shared) Report.Event(ShareConstants.EVENT_ID, (ShareConstants.SHARE_SUCCESS, shareType));
    }
}
