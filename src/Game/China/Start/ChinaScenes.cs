/*
 * Shows the start page by itself, or passes it to show something in the zoo behind it. Open sets
 * the channel, the language and the save, and then builds GameScene. OpenZoo adds a ChinaVisit,
 * which waits for the page, calls its EnterGame, waits until the zoo's HUD is open and only then
 * runs the scene's action. Windows and menus of the zoo are therefore opened inside that action,
 * not directly in the scene's method.
 */
namespace Trovano;

/// <summary>The start page of the edition for China, in languages with long words or special letters, and in single stores.</summary>
sealed class ChinaScenes : Scenes
{
    static IEnumerable<string> InLanguages => ["en", "de", "ar", "zh-CN"];

    void Open(string channel, string language, string? start = "zoo")
    {
        Camera.Enabled = false;
        // Has to be set before GameScene is built, because the start page chooses its buttons,
        // notes and registration text by the channel when it is created.
        PublisherLink.Channel = channel;
        Texts.Language = language;
        if (start is not null) PreparedSaves.Begin(start);
        else TutorialController.Teach();
        Show(Resources.Build("Scenes/GameScene")!);
        Seconds = 4;
    }

    [Scene(ForEach = nameof(InLanguages))] void StartPage(string language) => Open("XIAOMI", language);

    [Scene] void StartPageOfTheNew() => Open("XIAOMI", "zh-CN", start: null);
    [Scene] void StartPageWithDisclaimer() => Open("CT", "zh-CN");
    [Scene] void StartPageWithAccounts() => Open("TXWX", "zh-CN");

    void OpenZoo(string channel, Action then, string language = "zh-CN")
    {
        Open(channel, language);
        PrivacyPolicyManager.Instance.HasAgreePrivacyPolicy = true;
        Show(new GameObject("visit").And<ChinaVisit>(v => v.then = then));
        // Replaces the 4 seconds that Open has set, because the action starts only after the page
        // has been passed and the zoo is open.
        Seconds = 7;
    }

    [Scene(ForEach = nameof(InLanguages))]
    void SignIns(string language) => OpenZoo("4399", static () => HomeButtons.All.First(static b => b.Name == "SignIns").Click(), language);
    [Scene(ForEach = nameof(InLanguages))]
    void Privilege(string language) => OpenZoo("vivo", static () => VIVOPrivilegeManager.Instance.Window.Open(), language);

    /// <summary>One channel was visited, and the present of another was taken.</summary>
    [Scene(ForEach = nameof(InLanguages))]
    void Channels(string language) => OpenZoo("XIAOMI", static () =>
    {
        var channels = SocialMediaManager.Instance;
        channels.IsNewMonth();
        channels.SetRewardState(0, SocialMediaManager.Rewarded);
        channels.SetRewardState(1, SocialMediaManager.Visited);
        channels.ShowUI();
    }, language);
    [Scene(ForEach = nameof(InLanguages))]
    void ChannelPage(string language) => OpenZoo("XIAOMI", static () =>
    {
        SocialMediaManager.Instance.ShowUI();
        OstrixDravUtils.openWebPage(SocialMediaManager.LinkOf(0));
    }, language);

    [Scene(ForEach = nameof(InLanguages))]
    void CatAndDogBehindMore(string language) => OpenZoo("XIAOMI", static () =>
    {
        CatAndDogScenes.OpenTheSale();
        Scene.First<CollectionHomeUI>(hidden: true)!.OnButtonClick();
    }, language);

    [Scene] void Menu() => OpenZoo("XIAOMI", static () => UIController.Instance.ShowMenu());
    [Scene] void Settings() => OpenZoo("XIAOMI", static () => UIController.Instance.ShowSettingsScreen());

    [Scene]
    void FirstShare()
    {
        var run = new GameObject("end").Add<RunJustEnded>(static e => (e.metres, e.best, e.fallen, e.then) = (742, 1_204, true, static () =>
        {
            // Comes before the results are shown, so that the hint about the reward is already on
            // their share button. It adds nothing if sharing is off, if the player has three
            // animals or fewer, or if the reward was taken before.
            ChinaShareUIManager.Instance.checkShow();
            GM.Instance.EndRun();
            GM.Instance.ShowGameOverUI();
        }));
        OpenZoo("XIAOMI", run.Ride);
        Show(run.Object);
        // Has to follow OpenZoo, which sets 7.
        Seconds = 14;
    }

    [Scene]
    void StartPageWide()
    {
        Size = (1600, 900);
        Open("XIAOMI", "zh-CN");
    }
}
