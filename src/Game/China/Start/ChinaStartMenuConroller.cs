using static Trovano.OstrixPackage;

namespace Trovano;

/// <summary>
/// The start page of the edition for China. Its large button leads through the player's consent, his account and the register into the game. A player
/// who has done all of this before needs only one touch.
/// </summary>
public sealed partial class ChinaStartMenuConroller : Component
{
    /// <summary>Longer than the register needs to report that it can't be reached.</summary>
    const float LongestWait = 15;

    public GameObject startGameButton = null!, channelLogin = null!, mregameObj = null!, ageTipsObj = null!, disclaimerObj = null!, propertiesObj = null!;
    public GameObject wechat = null!, guest = null!;

    SettingsScreen? settingsScreen;

    static TXLoginController? Accounts => ChannelLoginManager.Instance.loginController as TXLoginController;

    public override void OnCreate()
    {
        mregameObj.On = IsSupportMoreGame();
        ageTipsObj.On = OnlineParameter.IsContantEnable();
        disclaimerObj.On = OstrixLocalization.channelCode == OstrixLocalization.CHANNEL_CT;
        propertiesObj.On = OstrixLocalization.IsUnicomChannel();
        // This store has only one kind of account.
        wechat.On = guest.On = !OstrixLocalization.IsTXWXYXDTChannel();
        var accounts = ChannelLoginManager.Instance.loginController!;
        (accounts.channelLoginScreen, accounts.SignedIn) = (channelLogin, ShowTheWayIn);
    }

    public override void OnStart()
    {
        StartScreenManager.Instance.LiftTitle();
        StartScreenManager.Instance.LiftTheEvening();
        // If the page comes because a new day has begun, the player was in the game already, so it starts by itself.
        if (NewDay.OpensByItself() && LoginManager.Instance.IsLogin()) StartGame();
    }

    public override void OnEnable() => ShowTheWayIn();

    /// <summary>Shows the start button, or the choice of an account where there are several kinds.</summary>
    void ShowTheWayIn()
    {
        if (!Object.Alive) return;
        channelLogin.On = Accounts is not null && !LoginManager.Instance.IsLogin();
        startGameButton.On = !channelLogin.On;
    }

    public static bool IsSupportMoreGame() => !OstrixLocalization.IsUnicomChannel() && SwitchMoreGame() && OnlineParameter.IsMoreGameEnable();

    public void StartGame()
    {
        if (!PrivacyPolicyManager.Instance.HasAgreePrivacyPolicy) PrivacyPolicyManager.Instance.ShowPrivacyPolicyUI()?.callback = StartGame;
        else if (LoginManager.Instance.IsLogin() || !OstrixSDKManager.HasNetwork()) IndentifyUser();
        else ChannelLoginManager.Instance.Login((result, _) =>
        {
            if (result == ResultCode.Success) IndentifyUser();
        });
    }

    void ChooseAccount(LoginType type)
    {
        if (!PrivacyPolicyManager.Instance.HasAgreePrivacyPolicy) PrivacyPolicyManager.Instance.ShowPrivacyPolicyUI()?.callback = () => ChooseAccount(type);
        else Accounts?.TXLogin(type);
    }

    void IndentifyUser()
    {
        OstrixLoading.ShowLoading(LongestWait, OstrixLocalization.GetStringWithKey("PLEASE_WAIT"));
        AntiAddictionManager.Instance.IndentifyUser(LoginManager.UserId, allowed =>
        {
            OstrixLoading.HideLoading();
            if (allowed && Object.Alive) EnterGame();
        }, isOfflineLogin: false);
    }

    internal void EnterGame()
    {
        Object.On = false;
        StartScreenManager.Instance.HideTitle();
        if (TutorialController.Instance.IsComplete) StartScreenManager.Instance.StartGame();
        else GM.Instance.TransitionToGame();
        Report.Event(ChinaHomeAnalyticConstants.Start);
    }

    public void ShowSittingMenu()
    {
        settingsScreen ??= GamePrefabsLoader.LoadUiPrefabs("China/SittingScreen", Object.Parent)!.Get<SettingsScreen>()!;
        settingsScreen.previousScreen = Object;
        (settingsScreen.Object.On, Object.On) = (true, false);
    }

    public void ShowMoreGames()
    {
        ShowMoreGame();
        Report.Event(ChinaHomeAnalyticConstants.MoreGame);
    }

    public void ShowAbout()
    {
        OpenWebPage("page:About");
        Report.Event(ChinaHomeAnalyticConstants.About);
    }

    public void ShowHelp()
    {
        OpenWebPage("page:Help");
        Report.Event(ChinaHomeAnalyticConstants.Help);
    }

    public void QuitGame()
    {
        UIControllerManager.Instance.QuitGame();
        Report.Event(ChinaHomeAnalyticConstants.QuitGame);
    }
}
