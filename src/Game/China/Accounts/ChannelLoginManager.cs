namespace Trovano;

/// <summary>Signs the player in as the store does that this copy came from. In the other edition it has nothing to do.</summary>
public sealed class ChannelLoginManager : Singleton<ChannelLoginManager>
{
    internal LoginControllerBase? loginController;

    public override void OnCreate()
    {
        if (OstrixLocalization.IsChinaChannel()) loginController = LoginControllerModel.Of(OstrixLocalization.channelCode).MakeController();
    }

    /// <summary>The player signs in from the start page, and out in the settings.</summary>
    public bool IsEnableLoginUI() => loginController?.model.isEnableLoginUI == true;

    public void StartScreen() => loginController?.StartScreen();
    public void Login(LoginManager.LoginDelegate? callback) => loginController?.Login(callback);

    /// <summary>Where the player has to sign in, there is nothing to go back to. True if the back key was meant by that.</summary>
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
