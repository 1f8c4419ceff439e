namespace Trovano;

/// <summary>The player's settings on this device. They are saved for each player and applied at once.</summary>
public sealed class SettingsManager : Singleton<SettingsManager>
{
    const string SETTING_SFX = "settingsSfx", SETTING_MUSIC = "settingsMusic", SETTING_SHADOW = "shadowsActive",
        SETTING_BATTERY = "batterySaverActive", SETTING_PERSONALIZED = "isPersonalized";

    const int FullRate = 60, SavingRate = 30;

    public bool sfx, music, shadows, battery, isPersonalized = true;

    public event Action? OnLanguageChanged;

    /// <summary>For screens that could leave room at their edges.</summary>
    public bool RequiresPadding => false;

    public override void OnCreate() => OstrixEventManager.Instance.Register(AutoTuneManager.SettingsEvent, this, _ => InitAutoTuneSettings());

    public override void OnStart() => InitAutoTuneSettings();

    /// <summary>Called again when the publisher sends new defaults for this device. What the player has chosen himself stays.</summary>
    void InitAutoTuneSettings()
    {
        SetSFX(Read(SETTING_SFX, true));
        SetMusic(Read(SETTING_MUSIC, true));
        ChangeShadows(shadows = Read(SETTING_SHADOW, AutoTuneManager.Instance.ShadowsEnabled()));
        ChangeBatteryStatus(battery = Read(SETTING_BATTERY, AutoTuneManager.Instance.SaveBattery()));
        SetCustomAD(Read(SETTING_PERSONALIZED, true));
    }

    static bool Read(string key, bool otherwise) => OstrixPrefs.GetInt(key, otherwise ? 1 : 0) == 1;

    static bool Write(string key, bool on)
    {
        OstrixPrefs.SetInt(key, on ? 1 : 0);
        OstrixPrefs.Save();
        return on;
    }

    public void SetSFX(bool on) => AudioGlobal.MuteSFX(!(sfx = Write(SETTING_SFX, on)));
    public void SetMusic(bool on) => AudioGlobal.MuteMusic(!(music = Write(SETTING_MUSIC, on)), temporary: false);
    /// <summary>
    /// The players' community has sounds of its own, so the game is silent meanwhile. This isn't saved: after a restart the game can be
    /// heard again.
    /// </summary>
    public static void OpenKTPlay()
    {
        AudioGlobal.MuteSFX(true);
        AudioGlobal.MuteMusic(true, temporary: true);
    }

    public void CloseKTPlay()
    {
        AudioGlobal.MuteSFX(!sfx);
        AudioGlobal.MuteMusic(!music, temporary: true);
    }

    public void SetShadows(bool on) => ChangeShadows(shadows = Write(SETTING_SHADOW, on));
    public void SetBattery(bool on) => ChangeBatteryStatus(battery = Write(SETTING_BATTERY, on));
    public void SetCustomAD(bool on) => OstrixDravQor.SetPersonalizedAdState(isPersonalized = Write(SETTING_PERSONALIZED, on));

    public static void ChangeShadows(bool active) => Quality.Shadows = active;

    public static void ChangeBatteryStatus(bool batterySaverOn)
    {
        Time.TargetRate = batterySaverOn ? SavingRate : FullRate;
        if (batterySaverOn) TextureQualityManager.Instance.SetLowQuality();
        else TextureQualityManager.Instance.SetHighQuality();
    }

    public void SetLanguageCode(string languageCode)
    {
        Texts.Language = languageCode;
        AnimalCaptureController.Instance.nameGen.Init();
        PVPManager.Existing?.clanNetController.ChangeLang(languageCode);
        OnLanguageChanged?.Invoke();
    }
}
