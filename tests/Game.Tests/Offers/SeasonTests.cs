/*
 * Plays through the event of four seasons, numbered 0 to 3, each with its own tokens, price,
 * animal and map. Open clears the way for the event and loads it, OpenPage shows its page and
 * selects a season, and ActivateMap sends the player on a ride in that season's world. The
 * selected season is state of the event, so the page has to be opened before tokens are earned or
 * a ride is started.
 */
using Game.Tests.Road;

namespace Game.Tests.Offers;

/// <summary>The four seasons for new players, and the pack that is sold below them.</summary>
public class SeasonTests : RoadGame
{
    /// <summary>
    /// Looked up at each use, because Load makes the manager load its events again.
    /// </summary>
    static NewUserSaleSpecialEvent_SeasonEvent Seasons => SpecialEventManager.Instance.GetEvent<NewUserSaleSpecialEvent_SeasonEvent>()!;

    public SeasonTests()
    {
        OpenTheZoo();
        KnowBadges();
    }

    /// <param name="end">The day on which the publisher closes the event.</param>
    static void Open(string end = "20990101")
    {
        // The seasons stay locked until the first pass is finished and while a chessboard is out,
        // so both are settled before loading.
        NewPlayerBPOnlineData.CreateLocal().Finish();
        TellOfTheBoard(isOut: false);
        Load(end);
    }

    /// <summary>
    /// With two dollar signs only doubled braces insert a value, so the single braces of the JSON
    /// can stand as they are.
    /// </summary>
    static void TellOfTheBoard(bool isOut) => PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.CHESSBOARD_DATA,
        $$"""{ "open": "{{(isOut ? "on" : "off")}}", "start_time": "20200101", "end_time": "20990101" }""");

    static void Load(string end = "20990101")
    {
        // The parameter is changed first, because the manager reads it while loading. The end date
        // is swapped in the text of the record.
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.SPECIAL_EVENT_DATA, SeasonScenes.Record.Replace("20990101", end));
        SpecialEventManager.Instance.OnCreate();
        SpecialEventManager.Instance.LoadSpecialEvent();
        Frames(2);
    }

    static NewUserSaleInterstitialNew OpenPage(int season)
    {
        var page = (NewUserSaleInterstitialNew)Seasons.ShowMenuUI("", 0)!;
        Frames(2);
        // The tab also selects the season that tokensCollected and EarnTokens refer to.
        page.tabView!.SwitchTo(season);
        return page;
    }

    [Fact]
    public void Each_season_has_its_own_tokens_and_price()
    {
        Open();
        var page = OpenPage(1);
        // The second season asks for 15 tokens. With 14 the button does nothing; three more make
        // 17, and after the exchange 2 are left.
        Seasons.EarnTokens(14);
        Press(page, 1);
        Assert.False(ZooManager.Instance.HasAnimalById("zebraSeason"));
        page.tabView!.SwitchTo(0);
        Assert.Equal(0, Seasons.tokensCollected.Value);
        page.tabView!.SwitchTo(1);
        Assert.Equal(14, Seasons.tokensCollected.Value);
        Seasons.EarnTokens(3);
        Assert.Equal(1, Seasons.ThingsToTake);
        // Asking how many things can be taken must not allocate memory.
        Assert.Equal(0, GarbageOfAsking(static () => _ = Seasons.ThingsToTake));
        Press(page, 1);
        Assert.Equal((true, 2, 0), (ZooManager.Instance.HasAnimalById("zebraSeason"), Seasons.tokensCollected.Value, Seasons.ThingsToTake));
        Assert.Equal(["10", "15", "20", "30"], Enumerable.Range(0, 4).Select(season => Exchange(page, season).Label.Value));
        // The seasons do not count as a festival.
        Assert.Null(SpecialEventManager.Instance.Festival);
        NothingWentWrong();

        static void Press(NewUserSaleInterstitialNew page, int season) => Exchange(page, season).Get<Button>()!.Click.Invoke();
        static GameObject Exchange(NewUserSaleInterstitialNew page, int season) => page.Object.Find($"Panel/Pages/Sheets/Season{season}/Spread/ToThePrize/Exchange")!;
    }

    [Fact]
    public void Whoever_rides_there_finds_tokens_and_no_festival()
    {
        Open();
        // Registers an ordinary world first, so that there is something for the season's world to
        // replace.
        ThemeManager.Instance.RegistTheme(Resources.Load<WorldThemeConfig>("Ostrix/Prefabs/Theme/SnowWorldThemeConfig")!, -1);
        Assert.Equal(["Snow"], Dress());
        OpenPage(3);
        Seasons.ActivateMap();
        ArriveOnTheTrack();
        Assert.Equal(("SeasonWinter", true), (ThemeManager.Instance.ZoneConfig?.name, ThemeManager.Instance.isNewUserSaleEvent));
        Assert.Equal(["SeasonWinter"], Dress());
        // While the season is being ridden, a festival must not add its own theme. The same call
        // works again once the player is back in the zoo.
        var festival = Scene.Add(new GameObject("festival")).Add<SpecialEventBase>();
        festival.zoneGameobjectConfig = new();
        festival.SetupTheme();
        Assert.DoesNotContain(festival.zoneGameobjectConfig, ThemeManager.Instance.activeWorldThemes);
        CheatOptions.Current.IsInvincible = true;
        // Some herds include an alligator, which could eat the steed.
        Rider.steed!.edible = false;
        // Reports the mount directly, so the token does not depend on which animal happens to be
        // caught.
        Seasons.OnRide(Rider.steed!, startingAnimal: false);
        PlayUntil(static () => Seasons.TokensOf(3).Value == 1, atMost: 7);
        // The token belongs to winter, the season of the page that was opened, and not to the
        // first season.
        Assert.Equal((0, 1), (Seasons.TokensOf(0).Value, Seasons.tokensCollectedThisGame));
        // The player rides on after his fall.
        Seasons.OnGameRetry();
        // Riding on starts the count of this ride anew.
        Assert.Equal(0, Seasons.tokensCollectedThisGame);
        Seasons.OnZooTransition();
        festival.SetupTheme();
        Assert.Contains(festival.zoneGameobjectConfig, ThemeManager.Instance.activeWorldThemes);

        static IEnumerable<string> Dress() => ((List<WorldThemeConfig>)ByName.Read(ThemeManager.Instance, "Worn")!).Select(static theme => theme.name);
    }

    /// <summary>Nobody can be caught during a season's ride, so a boss could not be either.</summary>
    [Fact]
    public void Whoever_goes_hunting_from_there_leaves_the_season()
    {
        Open();
        OpenPage(2);
        Seasons.ActivateMap();
        ArriveOnTheTrack();
        // Takes the way of a player who pauses during the ride, starts the boss mission from the
        // pause page and confirms the question.
        MissionManager.Instance.GetActiveMissionController()!.TrackMission(BossMissionManager.FirstId, verifyMission: false);
        State.Pause();
        Frames(40);
        UIMissionViewBossPage.UICallback_OnStartBossMission();
        Scene.First<OstrixDialogUI>()!.OnConfirmClick();
        // The wait ends only when a new ride is under way with the player on an animal, so the
        // checks do not see the old one.
        PlayUntil(static () => State is { gameState: GameState.Game, Ride.IsOver: false } && Rider.state == PlayerState.riding, atMost: 20);
        Assert.True(BossMissionManager.Instance.bossMissionActivated);
        Assert.Equal((false, null), (Seasons.IsRunning, ThemeManager.Instance.ZoneConfig));
    }

    [Fact]
    public void An_ordinary_ride_tells_nothing_of_the_seasons()
    {
        Open();
        Ride();
        // These calls also arrive when the ride has nothing to do with the seasons, and then they
        // must not build the event's display.
        Seasons.OnGameRetry();
        Seasons.OnGamePaused();
        Seasons.OnGameResumed();
        Assert.Null(Seasons.eventUI!.Object.GetInChildren<SpecialEventGameUI>());
    }

    /// <summary>A window can still be touched for a moment while it closes.</summary>
    [Fact]
    public void Whoever_presses_twice_sets_out_once()
    {
        Open();
        var page = OpenPage(2);
        Frames(40);
        var start = page.Object.Find("Footer/Start")!;
        for (int press = 0; press < 2; press++) Tap(MiddleOf(start));
        ArriveOnTheTrack();
        Assert.Equal("SeasonAutumn", ThemeManager.Instance.ZoneConfig?.name);
        Seasons.OnZooTransition();
        // Setting out puts the event's id into this queue, and coming home takes one out. A second
        // start would leave an id behind.
        Assert.Null(((Queue<string>)ByName.Read(SpecialEventManager.Instance, "currentIds")!).FirstOrDefault());
        NothingWentWrong();
    }

    [Fact]
    public void A_map_that_is_missing_mutes_no_festival()
    {
        Open();
        ((StandaloneZoneConfig?[])ByName.Read(Seasons, "zoneConfigs")!)[0] = new();
        // The first season now has an empty map, so the start must be given up: the player stays
        // in the zoo, and the flag that keeps festivals silent is not set.
        Seasons.ActivateMap();
        Assert.Equal((false, GameState.Zoo), (ThemeManager.Instance.isNewUserSaleEvent, State.gameState));
    }

    [Fact]
    public void A_new_player_meets_his_first_pass_and_the_chessboard_before_the_seasons()
    {
        // The two obstacles are tested one after the other: first the unfinished pass with no
        // chessboard out, then a chessboard with the pass finished.
        TellOfTheBoard(isOut: false);
        Load();
        Assert.False(Seasons.IsEventUnlocked());
        NewPlayerBPOnlineData.CreateLocal().Finish();
        TellOfTheBoard(isOut: true);
        Load();
        Assert.False(Seasons.IsEventUnlocked());
        Assert.DoesNotContain(HomeButtons.All, static button => button.Name.Contains(NewUserSaleSpecialEvent_SeasonEvent.Id));
        TellOfTheBoard(isOut: false);
        Load();
        Assert.True(Seasons.IsEventUnlocked());
        Assert.Contains(HomeButtons.All, static button => button.Name.Contains(NewUserSaleSpecialEvent_SeasonEvent.Id));
        // The next chessboard takes nothing away.
        TellOfTheBoard(isOut: true);
        // Once unlocked, the seasons stay unlocked, although the same chessboard kept them closed
        // before.
        Load();
        Assert.True(Seasons.IsEventUnlocked());
    }

    /// <summary>The publisher closes the event before the player comes back. Of his 13 blossoms ten pay for a buffalo, and three are left.</summary>
    [Fact]
    public void What_was_found_is_paid_when_the_seasons_are_over()
    {
        // The 29 winter tokens are one short of the price of 30, so the ostrich must not arrive.
        Open(end: "20260103");
        (Seasons.TokensOf(0).Value, Seasons.TokensOf(3).Value) = (13, 29);
        Cloud.Provider.Storage.Save();
        // The first visit pays and shows the closing screen. The second must do neither, since the
        // tokens are already settled.
        foreach (int visit in (int[])[0, 1])
        {
            ComeBack(daysLater: 3);
            // Noted after the return but before the first touch, because the coins are paid only
            // after that.
            int coins = EconomyManager.Instance.CurrentMoney;
            TouchToStart();
            PlayUntil(static () => ZooManager.Instance.HasAnimalById("buffaloSeason"), atMost: 20);
            // On the second visit the buffalo is already there and the wait above ends at once, so
            // these frames give a wrong second screen time to appear.
            Frames(60);
            Assert.Equal(visit == 0, Scene.First<EventEndsScreen>() is not null);
            if (visit == 0) Assert.True(EconomyManager.Instance.CurrentMoney > coins);
            Assert.False(ZooManager.Instance.HasAnimalById("ostrichSeason"));
        }
    }

    /// <summary>While the seasons are closed, the next offer greets the player instead.</summary>
    [Fact]
    public void The_page_greets_a_player_once()
    {
        Pass(TimeSpan.FromDays(7));
        var push = new OpenUIPushData { uiType = UIType.NewUserSalePush };
        // The event is not loaded yet, so nothing opens, and the day's chance to sell must not be
        // used up.
        Assert.Null(PushedPopups.Open(push));
        Assert.True(PushedPopups.CanSell);
        Open();
        State.Run(PushedPopups.Open(push)!);
        Frames(3);
        Assert.NotNull(Scene.First<NewUserSaleInterstitialNew>());
        Pass(TimeSpan.FromDays(1));
        // The page has been shown, so even a new day does not bring it back.
        Assert.False(NewUserManager.Instance.IsCanPush());
    }

    [Fact]
    public void What_the_player_has_already_stands_as_badges_in_the_welcome_pack()
    {
        ZooManager.Instance.AddDatabaseAnimal("buffalo7");
        // The buffalo the player owns is replaced by 240 badges, while the zebra he lacks is still
        // listed.
        Assert.Equal(["coin 3000", "badge 240", "zebra5 1"], Goods());
        int badges = BadgeManager.Instance.Badges, coins = EconomyManager.Instance.CurrentMoney;
        PaymentManager.Instance.PurchaseSuccess("iap_sale_newuser_new", OfferPackType.None, PaymentManager.SOURCE_PURCHASE, "one");
        Assert.Equal((coins + 3000, true), (EconomyManager.Instance.CurrentMoney, ZooManager.Instance.HasAnimalById("zebra5")));
        Assert.True(BadgeManager.Instance.Badges >= badges + 240);
        // He owns the zebra now as well, but it must not turn into badges after the purchase.
        Assert.Equal(["coin 3000", "badge 240", "zebra5 1"], Goods());

        static IEnumerable<string> Goods() =>
            NewUserManager.Instance.GetNewUserGiftData().Goods.Select(static reward => $"{reward.GoodsId.ToLowerInvariant()} {reward.RewardCount}");
    }
}
