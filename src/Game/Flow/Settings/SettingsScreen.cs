namespace Trovano;

/// <summary>The page with the player's settings, and a page with the languages.</summary>
public sealed partial class SettingsScreen : Component
{
    public GameObject settingsRoot = null!, languagesRoot = null!;
    public Toggle sfxToggle = null!, musicToggle = null!, shadowsToggle = null!,
        batteryToggle = null!, customAdToggle = null!, remindersToggle = null!, flickToggle = null!;
    public Slider steeringSlider = null!;

    /// <summary>The screen from which the settings were opened, if not from the menu or a ride.</summary>
    public GameObject? previousScreen;

    GameObject choices = null!;
    LoginGoogleController account = null!;

    static SettingsManager Settings => SettingsManager.Instance;

    public override void OnEnable()
    {
        sfxToggle.SetSilently(Settings.sfx);
        musicToggle.SetSilently(Settings.music);
        ShowShadows();
        batteryToggle.SetSilently(Settings.battery);
        customAdToggle.SetSilently(Settings.isPersonalized);
        remindersToggle.SetSilently(PushMessageManager.Instance.MayRemind);
        steeringSlider.SetSilently(Player.Instance.steeringSensitivity);
        flickToggle.SetSilently(Player.Instance.JumpsByFlick);
        ShowAccount();
        (settingsRoot.On, languagesRoot.On) = (true, false);
    }

    /// <summary>The plainest picture has no shadows, so nothing can be switched there. The battery saver leads to it and back.</summary>
    void ShowShadows()
    {
        shadowsToggle.Interactable = Quality.KnowsShadows;
        shadowsToggle.SetSilently(Quality.DrawsShadows);
    }

    /// <summary>Some stores in China sign their players in themselves and never out. The row is hidden there, because it has no button.</summary>
    void ShowAccount()
    {
        account.RefreshLoginStatus();
        var (row, isOfUse) = (account.Object.Parent!, account.loginBtn is { On: true } || account.logoutBtn is { On: true });
        if (row.On == isOfUse) return;
        row.On = isOfUse;
        var (card, height) = (row.Parent!.Rect, row.Rect.SizeDelta.Y);
        card.SetSize(height: card.SizeDelta.Y + (isOfUse ? height : -height));
    }

    public void ShowLanguages()
    {
        if (choices.ChildCount == 0) AddLanguages();
        foreach (var choice in choices.Children) choice.Get<ButtonLook>()!.Hue = choice.Name == Texts.Language ? Hue.Green : Hue.Blue;
        (settingsRoot.On, languagesRoot.On) = (false, true);
    }

    public void Choose(string language)
    {
        Settings.SetLanguageCode(language);
        BackButtonPressed();
    }

    public void BackButtonPressed()
    {
        if (languagesRoot.On) (settingsRoot.On, languagesRoot.On) = (true, false);
        else if (previousScreen.Live is { } before) (Object.On, before.On) = (false, true);
        else UIController.Instance.HideSettingsScreen();
    }
}
