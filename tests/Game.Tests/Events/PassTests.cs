/*
 * Checks the passes with a free and a golden side: stars that climb a ladder of rungs, gifts,
 * purchases, the introduction and the missions that ask for stars. OpenThePass sets up a month's
 * pass beside a festival, while the tests for newcomers use the first pass that is there after
 * EnterTheZoo. Buy answers in the place of the store. MonthsPass and Data look the pass up at each
 * use, so after Load they lead to the new one.
 */
namespace Game.Tests.Events;

public class PassTests : FestivalGame
{
    static SpecialEventBattlePass MonthsPass => Events.GetEvent<SpecialEventBattlePass>()!;
    static BattlePassDataController Data => MonthsPass.data;

    /// <summary>Opens a pass beside a festival, as in most months.</summary>
    static void OpenThePass()
    {
        EnterTheZoo();
        KnowBadges();
        // Has to be on before Load, which creates the events at once and would otherwise give a
        // new player the first pass instead of the month's.
        CheatOptions.Current.ForceCommonBP = true;
        Load(Pass("CommonBP202601"), Record("Halloween2026", EventType.Halloween, """ "WorldTheme": "Halloween/HalloweenWorldThemeConfig" """));
    }

    static bool Buy(string product) => PaymentManager.Instance.PurchaseSuccess(product, OfferPackType.None, "Purchase", "");

    [Fact]
    public void Whoever_buys_the_golden_side_late_takes_all_of_it_by_one_touch()
    {
        OpenThePass();
        // Ten rungs cost 2 stars each and the next two cost 3, so 26 stars reach rung 12.
        Data.EarnTokenExp(10 * 2 + 2 * 3, useLimit: false);
        Data.Take(golden: false, 11);
        // The golden side is not bought yet, so this takes nothing and its count stays 0.
        Data.Take(golden: true, 12);
        Assert.Equal((12, 11, 0), (Data.progress.Reached, Data.progress.Taken(false), Data.progress.Taken(true)));
        int diamonds = EvolutionManager.Instance.Diamond;
        Assert.True(Buy(Data.Product));
        // Twelve golden gifts are open now, and of the free ones only the twelfth: 12 + 1 = 13.
        Assert.Equal(13, Data.ThingsToTake);
        MonthsPass.ShowMenuUI("", 0);
        Frames(5);
        Scene.First<BattlePassPage>()!.Object.Find("Footer/TakeAll")!.Get<Button>()!.Click.Invoke();
        Assert.Equal((12, 12, 0), (Data.progress.Taken(false), Data.progress.Taken(true), Data.ThingsToTake));
        Assert.Equal(90, EvolutionManager.Instance.Diamond - diamonds);
    }

    [Fact]
    public void The_ladder_shows_the_next_gift_also_after_the_window_has_changed()
    {
        OpenThePass();
        // useLimit is off because 200 stars are far more than the 40 that one day allows.
        Data.EarnTokenExp(200, useLimit: false);
        Data.Take(golden: false, 12);
        MonthsPass.ShowMenuUI("", 0);
        // Turning the window there and back makes the page fit three shapes in a row, and each
        // time rung 13, the one after the last taken, must be in view.
        foreach (var (width, height) in ((int, int)[])[(720, 1280), (1280, 720), (720, 1280)])
        {
            Screen.Resize(width, height);
            Frames(5);
            var rungs = Scene.First<BattlePassPage>()!.Object.All<ScrollView>().Single(static view => view.Object is { Name: "Rungs", Shown: true });
            var next = rungs.Content.Object.Find("Rung13")!;
            var at = rungs.Viewport.Object.ToLocal(next.ToWorld(new(next.Rect.Rect.Centre, 0)));
            Assert.True(rungs.Viewport.Rect.Contains(new(at.X, at.Y)), $"{width}x{height}: {at} is not in {rungs.Viewport.Rect}");
        }
    }

    [Fact]
    public void A_new_pass_is_introduced_until_the_player_has_closed_its_window()
    {
        OpenThePass();
        // The order matters: a pass whose window was merely interrupted must be introduced again
        // in the second round, and only Close sets IsIntroduced.
        foreach (bool reads in (bool[])[false, true])
        {
            UIPopupManager.Instance.Run(BattlePassSeasonIntroService.PopupQueue());
            Frames(60);
            if (reads) Scene.First<BattlePassIntroScreen>()!.Close();
            // Whoever sets out on a ride meanwhile closes it as well, but has looked elsewhere.
            else UIPopupManager.Instance.StopPopup();
            Frames(60);
            Assert.Equal(reads, Data.IsIntroduced);
        }
    }

    /// <summary>The introduction of a golden pass says that it makes up for an earlier one. Goods that come late may arrive before it.</summary>
    [Fact]
    public void A_pass_that_was_paid_for_is_not_introduced_as_a_present()
    {
        OpenThePass();
        Assert.True(Buy(Data.Product));
        UIPopupManager.Instance.Run(BattlePassSeasonIntroService.PopupQueue());
        Frames(60);
        Assert.Null(Scene.First<BattlePassIntroScreen>());
    }

    [Fact]
    public void The_report_of_a_bought_pass_tells_which_one_it_was()
    {
        OpenThePass();
        PurchaseReports.Sold(PaymentManager.Instance.GetProductData(Data.Product)!);
        PurchaseReports.Sold(PaymentManager.Instance.GetProductData("iap_few_coins")!);
        // The lines stand in the order of the sales, so the pass must give true and the coins,
        // which belong to no event, false.
        string[] sold = [.. PublisherLink.Publisher.Disk.Read(Publisher.Analytics.File)!.Split('\n').Where(static line => line.Contains("iap_purchase"))];
        Assert.Equal([true, false], sold.Select(static line => line.Contains("event_id") && line.Contains("CommonBP202601")));
    }

    [Fact]
    public void A_day_full_of_stars_leaves_the_festivals_things_on_the_track()
    {
        OpenThePass();
        MonthsPass.EarnTokens(38);
        Assert.Equal((true, true), (Stands(MonthsPass), Stands(Festival)));
        // The day allows 40 stars, so after 38 only 2 of these 5 count. From then on the pass puts
        // nothing on the track, while the festival has no part in this limit.
        MonthsPass.EarnTokens(5);
        Assert.Equal((40, 40), (Data.StarsToday, Data.progress.Stars));
        Assert.Equal((false, true), (Stands(MonthsPass), Stands(Festival)));

        static bool Stands(SpecialEventBase whose)
        {
            var template = whose.zoneGameobjectConfig!.AllObstacles().SelectMany(static set => set.objects).OfType<ObstacleEvent>().First();
            // The find is laid like one on the track, and OnSpawn switches it off again if its
            // event has no use for it.
            var laid = Pools.Take(template.Object, new(0, 0, 50));
            laid.Get<ObstacleEvent>()!.OnSpawn();
            return laid.On;
        }
    }

    [Fact]
    public void Missions_ask_for_stars_only_while_some_lie_on_the_way()
    {
        OpenThePass();
        MissionManager.Instance.Initialise();
        var missions = MissionManager.Instance.GetActiveMissionController()!;
        var easy = missions.GetMissionPool()!.All.First(static mission => mission is { task: MissionTask.eggsCollectBasic_event, difficulty: 0 });
        Assert.True(MissionRules.AreStarsThere(easy));
        missions.trackedMissions.Clear();
        var mission = missions.TrackMission(easy.id, verifyMission: false)!.missionInstance!;
        SetOut();
        MonthsPass.EarnTokens(3);
        Assert.Equal((3, MissionStatus.active), (mission.progress, mission.status));
        // Of these 40 stars 37 count, which fills the day. The mission is complete, and the same
        // mission may not be given again today.
        MonthsPass.EarnTokens(40);
        Assert.Equal(MissionStatus.complete, mission.status);
        Assert.False(MissionRules.AreStarsThere(easy));
    }

    /// <summary>The last six stars of the day used to be followed by a mission for ten, and then there were none until the next day.</summary>
    [Fact]
    public void No_mission_asks_for_more_stars_than_the_day_has_left()
    {
        OpenThePass();
        MissionManager.Instance.Initialise();
        var ten = MissionManager.Instance.GetActiveMissionController()!.GetMissionPool()!.All
            .First(static mission => mission is { task: MissionTask.eggsCollectBasic_event, taskTarget: 10 });
        // Exactly ten stars are left, which is just enough for a mission for ten. One more star
        // leaves nine and rules it out.
        MonthsPass.EarnTokens(Data.DailyLimit - 10);
        Assert.True(MissionRules.AreStarsThere(ten));
        MonthsPass.EarnTokens(1);
        Assert.False(MissionRules.AreStarsThere(ten));
    }

    /// <summary>Each star used to save the whole game in the middle of the ride.</summary>
    [Fact]
    public void A_star_on_the_way_is_not_saved_before_the_ride_is_over()
    {
        OpenThePass();
        int saves = 0;
        // Counts from here on, when the pass is already open. The stars are in the progress at
        // once, though nothing has been saved.
        Cloud.Provider.Storage.Saving += () => saves++;
        MonthsPass.EarnTokens(3);
        Assert.Equal((3, 0), (Data.progress.Stars, saves));
    }

    /// <summary>
    /// The player has reached no rung, so its golden side gives him nothing. If the month ends while the game is open, the old pass is still there.
    /// </summary>
    [Theory, InlineData(true), InlineData(false)]
    public void A_pass_that_is_bought_too_late_makes_the_next_one_golden(bool isOver)
    {
        EnterTheZoo();
        CheatOptions.Current.ForceCommonBP = true;
        Load("""{ "open": "on", "start_time": "20251231", "end_time": "20260102", "eventId": "CommonBP202601" }""");
        // Bought before the end or after it, the golden side gives nothing here because no rung
        // was reached, so the purchase must pass on to the next month.
        if (!isOver) Assert.True(Buy(Data.Product));
        MonthsPass.ShowMenuUI("", 0);
        Frames(60);
        // Carries the clock over the end of the pass. Its open page has to close by itself.
        Pass(TimeSpan.FromHours(40));
        Frames(60);
        Assert.Null(Scene.First<BattlePassPage>());
        if (isOver) Assert.True(Buy(Data.Product));
        Load("""{ "open": "on", "start_time": "20260102", "end_time": "20260130", "eventId": "CommonBP202602" }""");
        // Data belongs to the new pass now, which is golden without a purchase of its own.
        Assert.True(Data.IsPurchased);
        UIPopupManager.Instance.Run(BattlePassSeasonIntroService.PopupQueue());
        Frames(60);
        Assert.Contains("golden already", Scene.First<BattlePassIntroScreen>()!.Object.Find("Panel/About")!.Get<Text>()!.Value);
    }

    /// <summary>The store may answer after the pass has ended.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void What_was_paid_for_is_given_even_after_the_end(bool inTime)
    {
        OpenThePass();
        Data.EarnTokenExp(5 * 2, useLimit: false);
        Frames(2);
        // Load without records removes the festival and the pass, as if both had ended before the
        // store answered.
        if (!inTime) Load();
        int badges = BadgeManager.Instance.Badges, coins = EconomyManager.Instance.CurrentMoney, diamonds = EvolutionManager.Instance.Diamond;
        Assert.True(Buy("iap_spevent_small"));
        Assert.Equal(5, BadgeManager.Instance.Badges - badges);
        // The pack brings 100 tokens while the festival is there and coins when it is gone; the
        // five badges come in either case.
        if (inTime) Assert.Equal(100, Festival.tokensCollected.Value);
        else Assert.True(EconomyManager.Instance.CurrentMoney > coins);
        Assert.True(Buy("iap_spevent_medium") && Buy("iap_spevent_large"));

        diamonds = EvolutionManager.Instance.Diamond;
        // With the pass gone, both purchases together bring the 30 diamonds of the golden side,
        // for which the 10 stars earned above had climbed far enough.
        Assert.True(Buy(BattlePassDataController.MonthsPassProduct) && Buy(BattlePassDataController.FirstPassProduct));
        if (inTime) Assert.True(Data.IsPurchased);
        // The first golden reward was reached.
        else Assert.Equal(30, EvolutionManager.Instance.Diamond - diamonds);
    }

    /// <summary>The game's birthday can have its own packs, which only the store knows by name.</summary>
    [Fact]
    public void A_birthdays_own_pack_is_given_by_the_festival_that_sells_it()
    {
        const string pack = "iap_annive_small";
        OpenThePass();
        ((SpecialEventExchangeGiftCtr)Festival.GiftCtr!).InjectSpecialEventGiftData(
            [SpecialEventGiftData.Create($"birthday,,{pack},false,2,0,festival_small,false,", Festival.eventId)!]);
        // The store has to name the pack before it can be bought. The festival then finds it among
        // the gifts injected above and gives its 100 tokens.
        PaymentManager.Instance.RequestProductsCallback([new() { productId = pack }]);
        Assert.True(Buy(pack));
        Assert.Equal(100, Festival.tokensCollected.Value);
    }

    [Fact]
    public void The_shop_sells_the_first_pass_as_long_as_it_runs()
    {
        EnterTheZoo();
        Assert.False(NewBPShopOfferUI.IsAvailable());
        var pass = Events.GetEvent<SpecialEventNewPlayerBP>()!;
        ((NewPlayerBPOnlineData)pass.onlineData).Activate();
        // Eight days are 8 × 86,400 = 691,200 seconds, and up to ten may have gone by since
        // Activate.
        Assert.InRange(NewBPShopOfferUI.GetRemainSeconds(), 691_190, 691_200);
        UIController.Instance.ShowShop();
        Frames(5);
        Assert.True(Scene.First<OfferPanel>() is { Object: var page } && page.Find(pass.data.Product) is not null);
        Assert.True(Buy(pass.data.Product));
        Frames(30);
        Assert.False(NewBPShopOfferUI.IsAvailable());
        Assert.True(pass.data.IsPurchased && Scene.First<BattlePassPage>() is not null);
    }

    /// <summary>The unicorn was promised as if she stayed, and went home after three days.</summary>
    [Fact]
    public void The_first_pass_says_for_how_long_it_lends_the_unicorn()
    {
        const string threeDays = "3d";
        EnterTheZoo();
        var pass = Events.GetEvent<SpecialEventNewPlayerBP>()!;
        ((NewPlayerBPOnlineData)pass.onlineData).Activate();
        UIPopupManager.Instance.Run(BattlePassSeasonIntroService.PopupQueue());
        PlayUntil(static () => Scene.First<BattlePassIntroScreen>() is not null, atMost: 5);
        Assert.Contains(Scene.First<BattlePassIntroScreen>()!.Object.All<Text>(), static text => text.Value == threeDays);
        pass.ShowMenuUI("", 0);
        Frames(5);
        Assert.Contains(Scene.First<BattlePassPage>()!.Object.All<Text>(), static text => text.Object.Shown && text.Value == threeDays);
    }

    /// <summary>The page of the pass used to cover the pen at which the guide was pointing, and nothing else could be touched.</summary>
    [Theory, InlineData(0, false), InlineData(1, true)]
    public void The_first_pass_waits_until_the_newcomer_has_been_shown_round(int cruises, bool comes)
    {
        EnterTheZoo(start: "zoo");
        ZooManager.Instance.cruiseCount.Value = cruises;
        Pass(TimeSpan.FromDays(1));
        var pass = Events.GetEvent<SpecialEventNewPlayerBP>()!;
        // These two calls stand for the end of a ride and the way home. They unlock the pass after
        // one cruise, and without any they leave it locked.
        pass.OnGameEnd();
        pass.OnZooTransition();
        Assert.Equal(comes, pass.IsEventUnlocked());
    }

    /// <summary>He closes the game when he has read the results. As the first pass never opened, no other pass came for him either.</summary>
    [Fact]
    public void Whoever_never_comes_home_from_a_ride_gets_his_first_pass_when_the_game_starts()
    {
        EnterTheZoo(start: "zoo");
        ZooManager.Instance.cruiseCount.Value = 1;
        Pass(TimeSpan.FromDays(1));
        GM.Instance.TransitionToGame();
        PlayUntil(static () => GM.Instance.gameState == GameState.Game && Player.Instance.IsUnderWay, atMost: 20);
        // The ride ends but the player does not return to the zoo, so the pass cannot open on the
        // way home. It has to be unlocked when ComeBack starts the game again.
        GM.Instance.EndRun();
        ComeBack();
        Assert.True(Events.GetEvent<SpecialEventNewPlayerBP>()!.IsEventUnlocked());
    }
}
