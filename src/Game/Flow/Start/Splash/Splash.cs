/*
 * Leads the player from the logo to the game's scene. OnCreate starts the services, reads the
 * sound setting and triggers the logo's animation; OnStart then runs StartUp, a chain of waits for
 * the network, the package, the cloud and the logo. After these the cached save is read and
 * LoadGame moves the bar. The steps share loadOp, which LoadGameSceneAsync sets and LoadGame polls
 * and finally releases, so their order matters.
 */
namespace Trovano;

/// <summary>The splash screen. While the logo plays, the publisher's services start; then a bar shows how far the game is loaded.</summary>
public sealed partial class Splash : Component
{
    const string GameSceneName = "GameScene", FirstInstallKey = "FirstInstallStart", SoundKey = "settingsSfx";
    /// <summary>
    /// The cloud wait is in seconds. LastPart is the progress at which LoadGame stops polling the
    /// held scene; the rest of the bar is filled by time.
    /// </summary>
    const float LongestCloudWait = 15, LastPart = 0.9f;
    /// <summary>
    /// In percent. The bar counts up to here, one percent a frame, before the scene begins to load.
    /// </summary>
    const int FirstSteps = 20;

    Operation? loadOp;

    /// <summary>
    /// SplashScene fills in these parts. They are reached through Live, so a step whose part is
    /// gone is skipped and the start goes on.
    /// </summary>
    public Animator? anim;
    public Bar? loadingBar;
    public Text? loadingText, loadingTip, versionText, versionNotice;

    /// <summary>The names of the sounds that the logo's animation plays.</summary>
    public string sfxLaser = "", sfxBell = "", sfxWhoosh = "";

    /// <summary>In seconds. The bar takes at least this long, so that it can be read.</summary>
    public float minLoadTime = 3.5f;

    public bool audioActive = true;

    public override void OnCreate()
    {
        GamePrefabsLoader.LoadNativeSDKManagerPrefabs();
        EventTimer.SyncNetworkTime();
        ReportFirstSteps(ThinkingDataTutorialConstants.STEP_SPLASH_SCREEN);
        versionText.Live?.Value = AssetBundleManager.GetVersion();
        ShowVersionNotice();
        // Sound counts as on until the setting has been stored with another value.
        audioActive = OstrixPrefs.GetInt(SoundKey, 1) == 1;
        // Also mutes the buttons of a question that is asked during the splash screen.
        AudioGlobal.MuteSFX(!audioActive);
        // The animator's controller must know both triggers, or StartUp would wait for a logo that
        // doesn't play. SplashScene leads both to the same clip.
        anim.Live?.SetTrigger(Texts.Language == "zh-CN" ? "china" : "global");
        ReportFirstSteps(ThinkingDataTutorialConstants.STEP_DEV_LOGOS);
    }

    void ShowVersionNotice()
    {
        bool ownNotice = OstrixLocalization.IsBaiduLyChannel() || OstrixLocalization.IsHWChannel()
            || OstrixLocalization.IsTXChannel() || OstrixLocalization.IsHonorChannel()
            || OstrixLocalization.IsDouyinChannel() || OstrixLocalization.IsWechatChannel() || OstrixLocalization.IsOppoChannel();
        string notice = OstrixLocalization.GetStringWithKey(ownNotice ? ChinaTexts.OwnNotice : ChinaTexts.Notice);
        if (notice != "" && versionNotice.Alive) versionNotice.Value = notice;
    }

    public static bool IsFirstInstall => Preferences.GetInt(FirstInstallKey) < 1;

    /// <summary>Reports how far new players get. Ends with their first run.</summary>
    public static void ReportFirstSteps(string step)
    {
        if (IsFirstInstall)
            Report.Step(step);
    }

    // Called by the logo's animation.
    void playAudioLaser() => Play(sfxLaser);
    /// <summary>
    /// The clip in SplashScene calls these methods by their names as strings, so a rename must be
    /// made there too.
    /// </summary>
    void playAudioBell() => Play(sfxBell);
    void playAudioWhoosh() => Play(sfxWhoosh);

    void Play(string sound)
    {
        if (audioActive) Sounds.Post(sound);
    }

    public override void OnStart()
    {
        // Sent before the waits of StartUp, so that it can prepare animals and scenery while they
        // last.
        Forerunner.Send();
        Run(StartUp());
    }

    Steps StartUp()
    {
        yield return FrameEnd;
        yield return All(WaitNetwork());
        while (OstrixPackage.Status != OstrixPackage.InitStatus.Inited) yield return NextFrame;
        yield return All(WaitForCloud());
        while (anim.Live is { } logo && logo.State().NormalizedTime < 1) yield return FrameEnd;

        // The bar lies in a box that is built hidden, so the box is switched on and not the bar.
        loadingBar.Live?.Object.Parent!.On = true;
        loadingTip.Live?.Object.On = CloudManager.Instance.IsFirstLoadCloudData;
        yield return Seconds(1);
        // Must come before LoadGame, because ZooAhead asks the save which animals live in the zoo.
        Cloud.Provider.Storage.LoadCache();
        yield return FrameEnd;
        yield return All(LoadGame());
    }

    /// <summary>A player on a new device gets his old zoo back, if the cloud answers in time.</summary>
    static Steps WaitForCloud()
    {
        if (!OstrixPackage.IsLogin()) yield break;
        // Begun even without a connection; only the wait below is left out then.
        Cloud.Provider.Storage.Load();
        if (!Application.NetworkReachable) yield break;
        // Ends when the answer is there or after 15 seconds. Either way the start goes on.
        for (double asked = Time.Real; Cloud.Provider.Storage.IsLoading && Time.Real - asked <= LongestCloudWait;) yield return NextFrame;
    }

    Steps LoadGame()
    {
        ReportFirstSteps(ThinkingDataTutorialConstants.STEP_LOADING_SCREEN_1);
        for (int percent = 0; percent < FirstSteps; percent++)
        {
            SetLoadingPercentage(percent);
            yield return FrameEnd;
        }
        // Taken after the first twenty frames, so these don't count towards minLoadTime.
        double began = Time.Real;
        LoadGameSceneAsync();
        ZooAhead.Build();
        while (loadOp!.Progress < LastPart)
        {
            // Keeps the bar from falling back after the count: a progress of 0.05 still shows 20,
            // and 0.5 shows 50.
            SetLoadingPercentage(Math.Max(FirstSteps, (int)(loadOp.Progress * 100)));
            yield return FrameEnd;
        }
        ReportFirstSteps(ThinkingDataTutorialConstants.STEP_LOADING_SCREEN_2);
        // Only what is left of minLoadTime is waited for. With a minimum of 1 second and a load of
        // 0.4, the bar stands at 90 until 0.9 seconds have passed and shows 97 at 0.97. After a
        // load of 2 seconds the loop is skipped.
        for (float elapsed = (float)(Time.Real - began); elapsed < minLoadTime; elapsed += Time.RealStep)
        {
            SetLoadingPercentage((int)MathF.Max(LastPart * 100, elapsed / minLoadTime * 100));
            yield return FrameEnd;
        }
        SetLoadingPercentage(100);
        yield return FrameEnd;
        ReportFirstSteps(ThinkingDataTutorialConstants.STEP_BLANK_SCREEN);
        // The scene was loaded on hold and takes over only now, after a frame with the full bar.
        loadOp.AllowActivation = true;
    }

    public void LoadGameSceneAsync() => loadOp = Scene.Load(GameSceneName, hold: true, GameScene.Parts());

    public void SetLoadingPercentage(int percent)
    {
        percent = Math.Min(percent, 100);
        // Part is a share of the bar's section, not of the whole bar: SplashScene gives it the
        // section from 0 to 0.5, so 100 percent fills half.
        loadingBar.Live?.Part = percent / 100f;
        loadingText.Live?.Write($"{percent}%");
    }
}
