namespace Trovano;

/// <summary>Signs the player in and out through his store, and opens his zoo.</summary>
class LoginControllerBase
{
    const float LongestWait = 240;

    LoginManager.LoginDelegate? loginCallback;

    public readonly LoginControllerModel model;

    /// <summary>The part of the start page on which the player chooses a kind of account.</summary>
    public GameObject? channelLoginScreen;

    /// <summary>Called when the player has signed in and his zoo is the open one, so that the start page can go on.</summary>
    public Action? SignedIn;

    public LoginControllerBase(LoginControllerModel model)
    {
        this.model = model;
        // The player can also sign out on the store's own pages.
        OstrixPackage.SetLogoutDelegate(LogoutCallback);
    }

    public bool IsLoginUIActive() => channelLoginScreen is { Alive: true, Shown: true };

    public void StartScreen()
    {
        ChinaUIManager.Instance.AddStartScreen();
        if (LoginManager.Instance.IsLogin()) EnterStartScreen();
    }

    /// <summary>Goes on after the player has signed in. If he has an older zoo without an account, he is asked about it first.</summary>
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
            AnimalCaptureController.TakeThePhotosAlong();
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
            // If this player has another zoo the game restarts, so nothing that was begun here may go on.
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
