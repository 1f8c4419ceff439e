namespace Trovano;

/// <summary>For stores with three kinds of accounts, each with its own zoo. The player is told this once before he first signs in.</summary>
sealed class TXLoginController(LoginControllerModel model) : LoginControllerBase(model)
{
    const string WarnedKey = "IsShowedWaringTips";

    /// <summary>True if the store has a page with the player's achievements. It has none for guests.</summary>
    public static bool HasAchievementHome =>
        OstrixLocalization.IsTXWXChannel() && LoginManager.UserId is { Length: > 0 } player && player != Application.DeviceId;

    public void TXLogin(OstrixPackage.LoginType type)
    {
        if (Preferences.GetInt(WarnedKey) <= 0)
        {
            Preferences.SetInt(WarnedKey, 1);
            Preferences.Save();
            OstrixEventManager.Instance.PostNotify(OstrixEventKey.SHOW_MESSAGE_DIALOGTIPS,
                new OstrixAny<string>(OstrixLocalization.GetStringWithKey("WECHAT_DATA_WARING")));
        }
        else if (!OstrixSDKManager.HasNetwork()) OstrixEventManager.Instance.PostNotify(OstrixEventKey.SHOW_NETWORK_ERROR_DIALOG);
        else Ask(type);
    }
}
