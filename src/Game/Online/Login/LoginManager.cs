namespace Trovano;

/// <summary>
/// The player's account with the publisher. Outside China the game signs in by itself at the start, which brings the cloud
/// save to life; whoever never wanted that is not asked for ever.
/// </summary>
public sealed class LoginManager : Singleton<LoginManager>
{
    const string HasLoginedKey = "LoginManager_HasLogined", RefuseLoginKey = "LoginManager_RefuseLoginNum", UserIdKey = "LoginManager_UserId", SignedOutKey = "LoginManager_SignedOut";
    const int MostRefusals = 4;

    public delegate void LoginDelegate(OstrixPackage.ResultCode result, string playerId);
    public delegate void LogoutDelegate(OstrixPackage.ResultCode result);

    LoginDelegate? loginDelegate;
    LogoutDelegate? logoutDelegate;

    /// <summary>Empty while nobody is signed in. Whoever was before a restart still is, also without a network.</summary>
    public static string UserId
    {
        get => Preferences.GetText(UserIdKey);
        private set => Preferences.SetText(UserIdKey, value);
    }

    /// <summary>As the publisher knows it: the game may have ended before it heard of a sign-in.</summary>
    public static void Recall() => UserId = OstrixPackage.IsLogin() ? OstrixPackage.GetUserId() : "";

    /// <summary>Somebody has signed in on this device before.</summary>
    public static bool HasLogined
    {
        get => Preferences.GetInt(HasLoginedKey) > 0;
        private set => Preferences.SetInt(HasLoginedKey, value ? 1 : 0);
    }

    /// <summary>How often a player who never signed in has said no.</summary>
    public static int RefuseLoginNum
    {
        get => Preferences.GetInt(RefuseLoginKey);
        private set => Preferences.SetInt(RefuseLoginKey, value);
    }

    public override void OnStart()
    {
        if (!OstrixLocalization.IsChinaChannel()) Run(LoginAtStart());
    }

    /// <summary>Before the publisher's service runs, there is nobody who could answer.</summary>
    Steps LoginAtStart()
    {
        while (OstrixPackage.Status == OstrixPackage.InitStatus.None) yield return NextFrame;
        // Who has signed out comes back when he wants to.
        if (Preferences.GetInt(SignedOutKey) > 0) yield break;
        Login(null, autoLogin: true);
    }

    public bool IsLogin() => OstrixPackage.IsLogin();
    public bool IsNeedLogin() => RefuseLoginNum < MostRefusals;

    public void Login(LoginDelegate? callback, bool autoLogin = false, OstrixPackage.LoginType loginType = OstrixPackage.LoginType.Channel)
    {
        loginDelegate = callback;
        if (autoLogin && !HasLogined && !IsNeedLogin())
        {
            LoginCallback(OstrixPackage.ResultCode.Fail, "");
            return;
        }
        OstrixPackage.Login(LoginCallback, autoLogin ? OstrixPackage.LoginType.Auto : loginType);
    }

    public void Logout(LogoutDelegate? callback)
    {
        logoutDelegate = callback;
        OstrixPackage.Logout(LogoutCallback);
    }

    public void LoginCallback(OstrixPackage.ResultCode result, string playerId)
    {
        if (result == OstrixPackage.ResultCode.Cancel && !HasLogined) RefuseLoginNum++;
        if (result == OstrixPackage.ResultCode.Success)
        {
            (UserId, HasLogined) = (playerId, true);
            Preferences.Delete(SignedOutKey);
            GM.Instance.updateScore();
            OstrixEventManager.Instance.PostNotify(OstrixEventKey.SUBMIT_UNLOCK_ACHIEVEMENT);
            SubmitUser(playerId);
            LoadCloudForAndroid();
        }
        var asked = loginDelegate;
        loginDelegate = null;
        asked?.Invoke(result, playerId);
        Preferences.Save();
    }

    public void LogoutCallback(OstrixPackage.ResultCode result)
    {
        var asked = logoutDelegate;
        logoutDelegate = null;
        asked?.Invoke(result);
        if (result != OstrixPackage.ResultCode.Success) return;
        (UserId, HasLogined) = ("", false);
        Preferences.SetInt(SignedOutKey, 1);
        Preferences.Save();
    }

    /// <summary>Tells the publisher how far its player has come.</summary>
    public void SubmitUser(string playerId)
    {
        if (ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController() is not { } ship) return;
        int level = ship.GetAirshipUpgradeLevel() + 1;
        if (level <= 0) ship.IsOpenUpgradeTimeAnalytic = true;
        OstrixPackage.SubmitUser(playerId.Length > 0 ? playerId : OstrixPackage.GetDeviceId(), Math.Max(level, 1));
        Report.Event(ThinkingDataOtherConstants.EVENT_INITIALIZATION_NEWUSER, (ThinkingDataOtherConstants.PK_NEWUSER_COUNT_2, 1));
    }

    public void LoadCloudForAndroid()
    {
        if (!OstrixLocalization.IsChinaChannel()) Cloud.Provider.Storage.Load();
    }
}
