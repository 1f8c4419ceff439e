namespace Trovano;

/// <summary>The player chooses among three kinds of accounts, each with a zoo of its own. He is told so once, before he signs in for the first time.</summary>
sealed class TXLoginController(LoginControllerModel model) : LoginControllerBase(model)
{
    const string WarnedKey = "IsShowedWaringTips";

    /// <summary>The store shows what its own players have achieved. Guests have no page.</summary>
    public static bool HasAchievementHome => OstrixLocalization.IsTXWXChannel() && LoginManager.UserId is { Length: > 0 } player && player != Application.DeviceId;

    public void TXLogin(OstrixPackage.LoginType type)
    {
        if (Preferences.GetInt(WarnedKey) <= 0)
        {
            Preferences.SetInt(WarnedKey, 1);
            Preferences.Save();
            OstrixEventManager.Instance.PostNotify(OstrixEventKey.SHOW_MESSAGE_DIALOGTIPS, new OstrixAny<string>(OstrixLocalization.GetStringWithKey("WECHAT_DATA_WARING")));
        }
        else if (!OstrixSDKManager.HasNetwork()) OstrixEventManager.Instance.PostNotify(OstrixEventKey.SHOW_NETWORK_ERROR_DIALOG);
        else Ask(type);
    }
}
