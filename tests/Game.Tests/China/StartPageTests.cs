/*
 * Tests the page that the game shows before the zoo: which parts each store's edition has, and
 * what a player passes on the way in. Most tests open a channel with the prepared save "zoo", act
 * on StartPage and play frames until the result can be seen. GoIn walks through the doors and
 * returns the names of those that asked something, so an empty list means that a single touch was
 * enough. The last test starts the game itself, because it needs a new player with the lesson on.
 */
namespace Game.Tests.China;

public class StartPageTests : ChinaGame
{
    /// <summary>
    /// Joins the names of the visible parts in the order of this array, not of their places on the
    /// screen. An expected string has to keep that order, as in "MoreGames Ages StartGame".
    /// </summary>
    static string Shown => string.Join(' ', new[]
    {
        StartPage.mregameObj, StartPage.ageTipsObj, StartPage.disclaimerObj, StartPage.propertiesObj, StartPage.channelLogin, StartPage.startGameButton
    }
        .Where(static part => part.Shown).Select(static part => part.Name));

    [Theory]
    [InlineData("XIAOMI", "MoreGames Ages StartGame", "本地测试版，无备案号")]
    [InlineData("CT", "MoreGames Ages Disclaimer StartGame", "本地测试版，无备案号")]
    [InlineData("CU", "Ages Properties StartGame", "本地测试版，无备案号")]
    [InlineData("brindelldy", "MoreGames Ages StartGame", "短视频渠道测试版，无备案号")]
    [InlineData("TXWX", "MoreGames Ages ChannelLogin", "本地测试版，无备案号")]
    public void Each_store_has_its_own_start_page(string channel, string parts, string filing)
    {
        Open(channel, "zoo");
        Assert.Equal((parts, filing), (Shown, StartPage.Object.Find("Filing/Words")!.Get<Text>()!.Value));
        NothingWentWrong();
    }

    /// <summary>Consent, account and age are asked for only once. Later the player needs a single touch.</summary>
    [Fact]
    public void Its_doors_open_once()
    {
        Open("XIAOMI", "zoo");
        Assert.Equal(["consent", "account", "age"], GoIn());
        Assert.Equal("UI_zooOpen", HudState());

        ChinaUIManager.Instance.backMainMenu();
        AwaitTheStartPage();
        Assert.Empty(GoIn());
        Assert.Equal("UI_zooOpen", HudState());
        NothingWentWrong();
    }

    [Fact]
    public void An_impatient_finger_is_asked_for_consent_once()
    {
        Open("XIAOMI", "zoo");
        // No frame is played between the two touches, so the second comes while the first is still
        // being answered.
        StartPage.StartGame();
        StartPage.StartGame();
        var asked = new List<PrivacyPolicyView>();
        Scene.GetAll(asked);
        Assert.Single(asked);
    }

    [Fact]
    public void Who_does_not_sign_in_stays_and_may_try_again()
    {
        Open("XIAOMI", "zoo");
        // Consent is given beforehand, so the first window to appear is the one about the account.
        // For the same reason GoIn names only "account" and "age" at the end.
        PrivacyPolicyManager.Instance.HasAgreePrivacyPolicy = true;
        StartPage.StartGame();
        Frames(5);
        Window<Publisher.AlertWindow>().Press(1);
        Frames(20);
        Assert.True(StartPage.Object.Shown);
        Assert.False(OstrixLoading.IsLoading || LoginManager.Instance.IsLogin());
        Assert.Equal(["account", "age"], GoIn());
    }

    [Fact]
    public void Settings_open_over_it_and_lead_back()
    {
        Open("OPPO", "zoo");
        StartPage.ShowSittingMenu();
        Frames(5);
        var settings = Scene.Root.All<SettingsScreen>().Single(static s => s.Object.Shown);
        settings.ShowLanguages();
        // German is chosen so that the label "Spielen" can show at the end that the page behind
        // the settings has changed its language too.
        settings.Choose("de");
        Assert.True(settings.Object.Shown);
        settings.BackButtonPressed();
        Frames(2);
        Assert.True(StartPage.Object.Shown);
        Assert.Equal("Spielen", StartPage.startGameButton.Label.Value);
    }

    [Fact]
    public void A_new_player_comes_to_the_farm_and_chooses_his_rider()
    {
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 1, Channel = "XIAOMI", Lesson = true, Calendar = Monday });
        AwaitTheStartPage();
        StartPage.EnterGame();
        PlayUntil(static () => HudState() == HudStates.CharacterSelect2, atMost: 20);
        // The state was reached once already. Sixty more frames show that nothing moves the player
        // on from the choice.
        Frames(60);
        Assert.Equal(HudStates.CharacterSelect2, HudState());
        Assert.Null(Scene.First<OstrixGameTouchStart>());
        NothingWentWrong();
    }
}
