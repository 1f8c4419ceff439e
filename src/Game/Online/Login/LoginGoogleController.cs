namespace Trovano;

/// <summary>Two buttons in one place: one signs in, the other out.</summary>
public sealed class LoginGoogleController : Component
{
    const float LongestWait = 240;

    public GameObject? loginBtn, logoutBtn;

    /// <summary>Says what an account is good for. Many have one without having asked for it.</summary>
    public Text? note;

    /// <summary>Only while the first lesson is not done.</summary>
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
        // Stores of China sign their players in before the game begins, and some let them out again.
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

    /// <summary>The player may have left the screen with the buttons meanwhile.</summary>
    void Answered()
    {
        OstrixLoading.HideLoading();
        if (Object.Alive) RefreshLoginStatus();
    }
}
