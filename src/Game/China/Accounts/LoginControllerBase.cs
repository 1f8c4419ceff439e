namespace Trovano;

/// <summary>Signs the player in and out with his store, and opens his zoo.</summary>
class LoginControllerBase
{
    const float LongestWait = 240;

    LoginManager.LoginDelegate? loginCallback;

    public readonly LoginControllerModel model;

    /// <summary>The part of the start page on which the player chooses how to sign in.</summary>
    public GameObject? channelLoginScreen;

    /// <summary>The same player is back in the same zoo, and the start page still asks who he is.</summary>
    public Action? SignedIn;

    public LoginControllerBase(LoginControllerModel model)
    {
        this.model = model;
        // The store's own pages can sign him out as well.
        OstrixPackage.SetLogoutDelegate(LogoutCallback);
    }

    public bool IsLoginUIActive() => channelLoginScreen is { Alive: true, Shown: true };

    public void StartScreen()
    {
        ChinaUIManager.Instance.AddStartScreen();
        if (LoginManager.Instance.IsLogin()) EnterStartScreen();
    }

    /// <summary>The player is known, and may be asked about an older zoo.</summary>
    void EnterStartScreen()
    {
        var storage = Cloud.Provider.Storage;
        if (!AccountZoo.AreApart || !storage.IsNeedMergeOldData())
        {
            AntiAddictionManager.Instance.PopupAntiAddictionUI(false);
            return;
        }
        OstrixDialogUI.ShowDialog(Say("Reminder"), Say("MergeData"), answer =>
        {
            if (answer != 0) DataStatus.UpdateDataType(DataStatusType.olderLeft);
            if (answer != 0 || !storage.LoadCloudDefaultData(isUpdetaDataStatus: true, isRemoveDefaultData: false))
            {
                AntiAddictionManager.Instance.PopupAntiAddictionUI(false);
                return;
            }
            DataManager.SaveToDisk();
            AccountZoo.Reopen();
        }, Say("Cancel"), Say("Enter"));
    }

    public void Login(LoginManager.LoginDelegate? callback)
    {
        loginCallback = callback;
        Ask(model.loginType);
    }

    protected void Ask(OstrixPackage.LoginType type)
    {
        OstrixLoading.ShowLoading(LongestWait, Say("LOGGING"));
        LoginManager.Instance.Login(LoginCallback, loginType: type);
    }

    void LoginCallback(OstrixPackage.ResultCode result, string playerId)
    {
        OstrixLoading.HideLoading();
        var asked = loginCallback;
        loginCallback = null;
        if (result == OstrixPackage.ResultCode.Success && playerId != "")
        {
            // In another zoo the start page stands anew, and nothing that was begun here goes on.
            if (AccountZoo.AreApart && AccountZoo.Open(playerId)) return;
            SignedIn?.Invoke();
            EnterStartScreen();
        }
        asked?.Invoke(result, playerId);
    }

    public void Logout()
    {
        OstrixLoading.ShowLoading(LongestWait, Say("EXIT_LOGIN"));
        LoginManager.Instance.Logout(LogoutCallback);
    }

    void LogoutCallback(OstrixPackage.ResultCode result)
    {
        OstrixLoading.HideLoading();
        if (result == OstrixPackage.ResultCode.Success) ChinaUIManager.Instance.backMainMenu();
    }

    static string Say(string key) => OstrixLocalization.GetStringWithKey(key);
}
