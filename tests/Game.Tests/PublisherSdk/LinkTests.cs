/*
 * Follows a deep link from the stored text to the screen it opens. The first test reads payloads
 * directly; the others start a whole game with a Link, answer the age question and play until the
 * target screen shows.
 */
namespace Game.Tests.PublisherSdk;

public class LinkTests : FreshGame
{
    /// <summary>
    /// Case, spaces and underscores vary between the accepted names. A number, a doubled key, an
    /// array, bare text and an unknown name all give None.
    /// </summary>
    [Theory]
    [InlineData("""{"deep_link_value":"Select Map"}""", Deeplink.SelectMap)]
    [InlineData("""{"deep_link_value":"christmas_2023"}""", Deeplink.SpecialEvent)]
    [InlineData("""{"deep_link_value":5}""", Deeplink.None), InlineData("""{"deep_link_value":"run","deep_link_value":"sale"}""", Deeplink.None)]
    [InlineData("""["run"]""", Deeplink.None), InlineData("run", Deeplink.None), InlineData("""{"deep_link_value":"moon"}""", Deeplink.None)]
    public void A_link_is_read_once(string payload, Deeplink target)
    {
        OstrixPackage.SaveNativeValue("appsflyer_deeplink", payload);
        Assert.Equal(target != Deeplink.None, OstrixSDKManager.HasDeeplink());
        // The stored value is emptied by the reading, even when the payload was of no use.
        Assert.Equal((target, ""), (OstrixSDKManager.deepLink, OstrixPackage.GetNativeValue("appsflyer_deeplink")));
    }

    [Fact]
    public void Whoever_has_seen_his_zoo_is_led_to_the_screen()
    {
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 1, Calendar = FirstDay, Start = "late", Link = "selectmap" });
        KnowBadges();
        TellAge(30);
        PlayUntil(static () => UIController.Instance.uiAnim is not null && HudState() == "UI_zooLevelSelect", atMost: 30);
        // The link is used up once the player has been led, otherwise it would lead him again.
        Assert.Equal(Deeplink.None, OstrixSDKManager.deepLink);

        // This link arrives while the game is running; it is followed after the zoo is open again
        // and OnFocus reports the player's return.
        OstrixSDKManager.Leave("redemptioncode");
        UIController.Instance.HideLevelSelect();
        PlayUntil(static () => HudState() == "UI_zooOpen", atMost: 5);
        GamePauseManager.Instance.OnFocus(true);
        PlayUntil(static () => HudState() == "UI_menu", atMost: 5);
        NothingWentWrong();
    }

    /// <summary>There are no festivals for beginners, and the prepared player is none.</summary>
    [Fact]
    public void A_link_leads_a_player_of_many_weeks_to_the_festival()
    {
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 1, Calendar = FirstDay, Start = "late", Link = "versionlatestactivitypage" });
        KnowBadges();
        TellAge(30);
        // The page must be shown, since the component alone could exist while hidden.
        PlayUntil(static () => Scene.First<SpecialEventPageUI>() is { Object.Shown: true }, atMost: 30);
        NothingWentWrong();
    }
}
