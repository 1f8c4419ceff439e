namespace Trovano;

/// <summary>The menu of the zoo: settings, the player's progress, the credits, and links to the publisher's pages.</summary>
public sealed partial class MenuScreen : Component
{
    readonly List<HomeUI> features = [];
    bool progressSeen;

    public GameObject title = null!, mainRoot = null!, creditsRoot = null!, progressRoot = null!;
    public GameObject moreGameButton = null!, chatButton = null!;

    /// <summary>In China a game must show here which third-party components it contains. In other editions this button is hidden.</summary>
    public GameObject sdkContentGO = null!;
    public Text versionText = null!;

    public override void OnCreate()
    {
        versionText.Value = AssetBundleManager.GetVersion();
        moreGameButton.On = OnlineParameter.IsMoreGameEnable() && !OstrixLocalization.IsChinaChannel();
        chatButton.On = OnlineParameter.GetDiscordActive();
        sdkContentGO.On = OstrixLocalization.IsChinaChannel();
        OstrixUIMenuController.AddButtons();
        FanbookHomeUI.AddButton();
    }

    public override void OnEnable()
    {
        ShowFeatures();
        Turn(to: mainRoot);
    }

    /// <summary>Some tiles are grey until the player has signed in, which he can do from here.</summary>
    public override void OnUpdate()
    {
        foreach (var tile in features) tile.Refresh();
    }

    void Turn(GameObject to)
    {
        foreach (var page in (ReadOnlySpan<GameObject>)[mainRoot, creditsRoot, progressRoot]) page.On = page == to;
        title.Parent!.On = to != progressRoot;
        title.Term(to == creditsRoot ? "menuCredits" : "menu");
    }

    public void ShowSettings() => UIController.Instance.ShowSettingsScreen();

    public void ShowCredits()
    {
        if (FeatureDifferencesManager.Instance.IsChina) ChinaUIManager.Instance.ShowCredits();
        else Turn(to: creditsRoot);
    }

    public void ShowProgress()
    {
        Report.Event(UserHabitsAnalyticConstants.SCHEDULE_UI);
        Turn(to: progressRoot);
        progressRoot.Get<ProgressScreen>()!.UpdateProgress();
        if (progressSeen) return;
        progressSeen = true;
        // The list moves once by itself, to show that there is more below.
        progressRoot.GetInChildren<ScrollView>()?.Velocity = new(0, -1500);
    }

    public void MenuBackPressed()
    {
        if (mainRoot.On) UIController.Instance.HideMenu();
        else Turn(to: mainRoot);
    }

    public void MoreGamesOstrix() => OstrixPackage.ShowMoreGame();

    public void DiscordPressed()
    {
        OstrixDravUtils.openWebPage(OnlineParameter.GetDiscordLink());
        Report.Event(ThinkingDataSocialMediaConstants.EVENTID,
            (ThinkingDataSocialMediaConstants.EVENTKEY_CLICK, ThinkingDataSocialMediaConstants.EVENTVALUE_DISCORD));
    }

    public void RightsAgreementsPressed() => OstrixDravUtils.openWebPage(OstrixPackage.GetPolicyLink());

    /// <summary>Shows who else gets data about the player.</summary>
    public void ShowPersonInfo() => OstrixDravUtils.ShowPersonalInfoList();

    public void ShowSDKContent() => OstrixDravUtils.ShowPersonalInfoList();

    /// <summary>Adds the tiles of other features after the permanent ones, and fits the panel to them.</summary>
    void ShowFeatures()
    {
        foreach (var old in features) old.Object.DestroyNow();
        features.Clear();
        foreach (var button in HomeButtons.All.Where(static b => b.Place == HomePlace.Menu).OrderBy(static b => b.Order))
        {
            var tile = mainRoot.Add(HomeFaces.Tile(button)).Get<HomeUI>()!;
            features.Add(tile);
            tile.Refresh();
        }
        int tiles = 0;
        foreach (var tile in mainRoot.Children) tiles += tile.On ? 1 : 0;
        int rows = (tiles + 1) / 2;
        float height = MathF.Min(TileHeight, (Tallest - Around + TileGap) / rows - TileGap);
        mainRoot.Get<Grid>()!.Cell = new(0, height);
        mainRoot.Parent!.Rect.SetSize(height: Around + rows * (height + TileGap) - TileGap);
    }
}
