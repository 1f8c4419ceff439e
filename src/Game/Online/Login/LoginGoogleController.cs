namespace Trovano;

/// <summary>Shows a button to sign in, or one to sign out in the same place.</summary>
public sealed class LoginGoogleController : Component
{
    const float LongestWait = 240;

    public GameObject? loginBtn, logoutBtn;

    /// <summary>A text that tells what an account is good for. Many players have one without having asked for it.</summary>
    public Text? note;

    /// <summary>If true, the buttons disappear once the first lesson is completed.</summary>
    public bool showInTutorial;

    public override void OnCreate() => RefreshLoginStatus();
    public override void OnEnable() => RefreshLoginStatus();

    public void RefreshLoginStatus()
    {
        if (showInTutorial && TutorialController.Instance.IsComplete)
        {
            Object.Destroy();
            return;
        }
        // Stores in China sign the player in before the game begins, and only some of them let him sign out.
        bool signedIn = OstrixPackage.IsLogin(), isGlobal = OstrixLocalization.IsGoogleChannel();
        note.Live?.Term = signedIn ? "settingsAccountSignedIn" : "settingsAccountNote";
        loginBtn.Live?.On = isGlobal && !signedIn;
        logoutBtn.Live?.On = signedIn && (isGlobal || ChannelLoginManager.Existing?.IsEnableLoginUI() == true);
    }

    public void OnLoginClick()
    {
        OstrixLoading.ShowLoading(LongestWait);
        LoginManager.Instance.Login((result, _) =>
        {
            Answered();
            if (result != OstrixPackage.ResultCode.Success) OstrixDialogUI.ShowDialog(Texts.Get("loginErrorTitle"), Texts.Get("loginErrorMessage"), null);
        });
    }

    public void OnLogoutClick()
    {
        if (!OstrixLocalization.IsGoogleChannel())
        {
            ChannelLoginManager.Instance.AskToLogout();
            return;
        }
        OstrixLoading.ShowLoading(LongestWait);
        LoginManager.Instance.Logout(_ => Answered());
    }

    /// <summary>The player may have left the screen before the answer came.</summary>
    void Answered()
    {
        OstrixLoading.HideLoading();
        if (Object.Alive) RefreshLoginStatus();
    }
}
