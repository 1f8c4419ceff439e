namespace Trovano;

/// <summary>
/// The player's account with the publisher. Outside of China the game signs him in by itself at the start, which makes saving to the cloud possible.
/// A player who has refused several times is not asked any more.
/// </summary>
public sealed class LoginManager : Singleton<LoginManager>
{
    const string HasLoginedKey = "LoginManager_HasLogined", RefuseLoginKey = "LoginManager_RefuseLoginNum",
        UserIdKey = "LoginManager_UserId", SignedOutKey = "LoginManager_SignedOut";
    const int MostRefusals = 4;

    public delegate void LoginDelegate(OstrixPackage.ResultCode result, string playerId);
    public delegate void LogoutDelegate(OstrixPackage.ResultCode result);

    LoginDelegate? loginDelegate;
    LogoutDelegate? logoutDelegate;

    /// <summary>The id of the player who is signed in, else an empty text. It is kept over a restart, also without a network.</summary>
    public static string UserId
    {
        get => Preferences.GetText(UserIdKey);
        private set => Preferences.SetText(UserIdKey, value);
    }

    /// <summary>Updates the id from the publisher's service, because the game may have ended before it was told of a sign-in.</summary>
    public static void Recall() => UserId = OstrixPackage.IsLogin() ? OstrixPackage.GetUserId() : "";

    /// <summary>True if somebody has ever signed in on this device.</summary>
    public static bool HasLogined
    {
        get => Preferences.GetInt(HasLoginedKey) > 0;
        private set => Preferences.SetInt(HasLoginedKey, value ? 1 : 0);
    }

    /// <summary>How many times a player who never signed in has refused to.</summary>
    public static int RefuseLoginNum
    {
        get => Preferences.GetInt(RefuseLoginKey);
        private set => Preferences.SetInt(RefuseLoginKey, value);
    }

    public override void OnStart()
    {
        if (!OstrixLocalization.IsChinaChannel()) Run(LoginAtStart());
    }

    /// <summary>Signs in as soon as the publisher's service is ready.</summary>
    Steps LoginAtStart()
    {
        while (OstrixPackage.Status == OstrixPackage.InitStatus.None) yield return NextFrame;
        // A player who has signed out is not signed in again by the game.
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

    /// <summary>Tells the publisher which level the player has reached.</summary>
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
