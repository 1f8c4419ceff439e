namespace Trovano;

/// <summary>Signs the player in as his store requires. In the global edition this does nothing.</summary>
public sealed class ChannelLoginManager : Singleton<ChannelLoginManager>
{
    internal LoginControllerBase? loginController;

    public override void OnCreate()
    {
        if (OstrixLocalization.IsChinaChannel()) loginController = LoginControllerModel.Of(OstrixLocalization.channelCode).MakeController();
    }

    /// <summary>True if the player signs in on the start page, and out in the settings.</summary>
    public bool IsEnableLoginUI() => loginController?.model.isEnableLoginUI == true;

    public void StartScreen() => loginController?.StartScreen();
    public void Login(LoginManager.LoginDelegate? callback) => loginController?.Login(callback);

    /// <summary>
    /// Handles the back key on the start page while the player has to sign in: it asks whether to leave the game. Returns false if the key was not
    /// meant for this.
    /// </summary>
    public bool BackHandle()
    {
        if (loginController?.IsLoginUIActive() != true) return false;
        UIControllerManager.Instance.QuitGame();
        return true;
    }

    public void AskToLogout() => OstrixDialogUI.ShowDialog("", Texts.Get("signOutAsk"), answer =>
    {
        if (answer == 0) loginController?.Logout();
    }, Texts.Get("signOutYes"), Texts.Get("signOutNo"));
}
