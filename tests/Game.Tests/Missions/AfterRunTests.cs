/*
 * Checks what a player meets once a ride is over: which offers win the free places, how completed
 * missions are paid and saved, when a film or a swap is offered, and when he is asked about
 * reminders. The tests drive the singletons of the game directly and share their state, so the
 * mission count, timers and tracked missions have to be set before a page or an offer list is
 * built. Time moves only through calls such as Pass, Frames and PlayUntil, which lets countdowns
 * be checked to the second. Where money is compared, the purse is read just before the step that
 * should pay.
 */
namespace Game.Tests.Missions;

public sealed class AfterRunTests : MissionGame
{
    /// <summary>
    /// Looked up anew at each use, so no test holds on to an instance from before a restart.
    /// </summary>
    static MissionOfferBars Offers => MissionOfferBars.Instance;

    /// <summary>
    /// The list may fill four places less those taken: 4 - 2 leaves room for "8 8", and with none
    /// taken only the proposal of priority 1 falls out. Equal priorities do not displace each
    /// other, so both eights stay.
    /// </summary>
    [Theory]
    [InlineData(2, "8 8"), InlineData(1, "8 8 3"), InlineData(0, "8 8 3 2")]
    public void The_free_places_go_to_what_matters_most(int taken, string shown)
    {
        // Lifts the player out of the beginner's stage. The next test leaves the count alone, and
        // there only the proposal of priority 10 comes through.
        Tracker.missionCount.Value = 9;
        // Proposed out of order on purpose, so that the ranking must come from the list and not
        // from the order of the calls.
        foreach (int priority in (int[])[1, 8, 3, 8, 2]) Offers.ProposeOfferBar(new() { priority = priority, type = OfferBarType.hint });
        Assert.Equal(shown, string.Join(' ', Offers.GetOfferProposals(taken, 4).Select(static offer => offer.priority)));
    }

    [Fact]
    public void A_beginner_hears_only_the_advice_of_his_lesson()
    {
        foreach (int priority in (int[])[10, 8]) Offers.ProposeOfferBar(new() { priority = priority, type = OfferBarType.hint });
        // Assert.Single also fails when the 8 is handed out, although three more places would be
        // free for it.
        Assert.Equal(10, Assert.Single(Offers.GetOfferProposals(0, 4)).priority);
    }

    /// <summary>When all but the last of them are paid, the next one is about a giant.</summary>
    [Theory]
    [InlineData(2, "3 more missions, the last with a boss"), InlineData(1, "2 more missions, the last with a boss")]
    public void The_results_tell_how_many_missions_are_left_until_a_giant_appears(int left, string told)
    {
        Grow(10);
        Tracker.missionCount.Value = 40;
        // Moves the count to exactly "left" missions before the giant. If 7 were still to go from
        // 40 and left is 2, the count becomes 45.
        Tracker.missionCount.Value += BossMissionManager.Instance.MissionsTillNextBossMission() - left;
        Offers.OnEndGame();
        // Nine places are asked for so that the bar is not cut off by offers of higher priority.
        // The text counts the boss mission too, hence 3 when 2 have to be paid first.
        Assert.Equal(told, Offers.GetOfferProposals(0, 9).Single(static offer => offer.type == OfferBarType.missionsTillBoss).offerText);
        // Paying the missions that were left must lead to the boss, which ties the number in the
        // text to the mission that really comes.
        Tracker.missionCount.Value += left;
        Assert.True(Tracker.GetNextBossMission()!.isBossMission);
    }

    /// <summary>The player may look at his results until the visitors are due.</summary>
    [Fact]
    public void The_wait_for_visitors_runs_out_before_his_eyes()
    {
        Tracker.missionCount.Value = 9;
        ZooManager.Instance.cruiseCount.Value = 2;
        // The second argument is the time that has already run, so 18 seconds of the cruise wait
        // remain.
        EventTimer.Instance.StartEventTimer("cruiseStarted", ZooManager.Instance.GetCruiseLength() - 18);
        EventTimer.Instance.StartEventTimer("barmissionsTillBoss");
        Offers.OnEndGame();
        var list = Scene.Add(new GameObject("list"));
        // Only the offers are enabled, so no mission page takes part in this list.
        list.Add<UIMissionView>(v => (v.pageLayout, v.enabledPages) = (list, UIMissionView.EnabledPages.OFFERS)).RefreshUI();
        // The bar is fetched once and kept. The later checks therefore prove that it updates
        // itself, without another RefreshUI.
        var bar = list.All<OfferBar>().Single(static b => b.offerText!.Value == "Visitors come again in 18s");
        Pass(TimeSpan.FromSeconds(5));
        Assert.Equal(("Visitors come again in 13s", false), (bar.offerText!.Value, bar.button!.Object.On));
        // 5 + 14 = 19 seconds have now passed, one more than the 18 that were left, so the text
        // changes and the button appears.
        Pass(TimeSpan.FromSeconds(14));
        Assert.Equal((Texts.Get("barReadyForNextCruiseBar"), true), (bar.offerText.Value, bar.button.Object.On));
    }

    [Fact]
    public void What_a_ride_has_completed_is_paid_before_the_player_goes_on()
    {
        var screen = UIController.Instance.missionRewardScreen!;
        screen.Object.On = true;
        // With nothing completed, the screen has to close by itself within two frames instead of
        // waiting for a press.
        UIController.Instance.Run(screen.ShowMissions());
        Frames(2);
        Assert.False(screen.Object.On);

        var slot = Track("7,7,100,0,1");
        slot.OnComplete();
        // Read after the mission is complete and before the screen runs, so the difference is what
        // ShowMissions itself pays.
        int purse = EconomyManager.Instance.CurrentMoney, pay = slot.missionInstance!.missionValue;
        screen.Object.On = true;
        UIController.Instance.Run(screen.ShowMissions());
        // The money has to be there as soon as the button to go on is shown, before Continue is
        // called. A player who leaves at this point has lost nothing.
        PlayUntil(() => screen.continueButton.Shown, atMost: 5);
        Assert.Equal(purse + pay, EconomyManager.Instance.CurrentMoney);
        screen.Continue();
        PlayUntil(() => !screen.Object.On, atMost: 2);
        NothingWentWrong();
    }

    /// <summary>The player has closed the game in the middle of the ride.</summary>
    [Fact]
    public void The_way_to_the_missions_tells_that_one_waits_to_be_paid()
    {
        Track("7,7,100,0,1");
        var way = HomeButtons.All.Single(static button => button.Name == "Missions");
        // Only the difference is checked, so it does not matter what else the button counts.
        int before = way.ToTake();
        Tracker.GetMissionProgress(0)!.OnComplete();
        Assert.Equal(before + 1, way.ToTake());
    }

    /// <summary>The power may fail after any frame. If a mission counts as paid, its coins have to be saved too.</summary>
    [Fact]
    public void The_pay_of_a_mission_is_on_the_disk_when_the_mission_is_gone()
    {
        Track("7,7,100,0,1").OnComplete();
        // Puts the completed but unpaid mission on the disk. The test does not call Save again, so
        // the pay reaches the disk only if rewarding the mission brings that about.
        Cloud.Provider.Storage.Save();
        Frames(2);
        var (purse, paid) = (EconomyManager.Instance.CurrentMoney, Tracker.missionCount.Value);
        Missions.RewardMission(0, resolveRewards: true);
        Frames(2);
        int pay = EconomyManager.Instance.CurrentMoney - purse;
        // Without this, a mission that pays nothing would pass the comparison below and prove
        // nothing.
        Assert.True(pay > 0);
        // Starts again from what the disk holds. Coins and mission count are compared as a pair,
        // because one without the other would mean a lost or a doubled reward.
        ComeBack(daysLater: 0, Disk);
        Assert.Equal((purse + pay, paid + 1), (EconomyManager.Instance.CurrentMoney, Tracker.missionCount.Value));
    }

    /// <summary>If the player does not skip anything, each tick comes after a moment.</summary>
    [Fact]
    public void Ticks_and_the_way_on_come_in_their_time()
    {
        Track("7,7,100,0,1").OnComplete();
        var screen = UIController.Instance.missionRewardScreen!;
        screen.Object.On = true;
        // Taken before the coroutine starts, so both times below are measured from the opening of
        // the screen.
        double start = Time.Real;
        UIController.Instance.Run(screen.ShowMissions());
        // No bar may exist in the first frames. The null then compares as not true and the wait
        // goes on.
        PlayUntil(() => screen.Object.GetInChildren<MissionBar>()?.tick.On == true, atMost: 1);
        Assert.Equal(0.35, Time.Real - start, 0.05);
        PlayUntil(() => screen.continueButton.On, atMost: 3);
        // The way on comes 2.05 seconds after the start, not after the tick. The tolerance of 0.05
        // leaves room for the length of a frame.
        Assert.Equal(0.45 + 1.6, Time.Real - start, 0.05);
    }

    /// <summary>
    /// The border is five minutes: 299 seconds left are counted down, 300 are not.
    /// </summary>
    [Theory]
    [InlineData(299, UIMissionViewNextPage.ViewState.COOLDOWN), InlineData(300, UIMissionViewNextPage.ViewState.WAITING)]
    public void A_film_that_comes_soon_is_worth_counting_down(int seconds, UIMissionViewNextPage.ViewState state)
    {
        Missions.missionAdCooldown = seconds;
        // Started with no time elapsed, so the whole cooldown set above remains.
        EventTimer.Instance.StartEventTimer("missionAdTimer");
        Assert.Equal(state, UIMissionViewNextPage.StateOfFilm());
        Grow(5);
        Tracker.missionCount.Value = 9;
        EventTimer.Instance.StartEventTimer("missionTimer_REGULAR");
        Assert.Equal(UIMissionViewNextPage.ViewState.WAITING, UIMissionViewNextPage.StateFor(UIMissionView.MissionViewLocations.settingsMenuView));
    }

    /// <summary>Also if he has had the missions for so long that the next one would be due.</summary>
    [Fact]
    public void Whoever_is_stuck_with_three_missions_swaps_one_for_a_film()
    {
        Grow(5);
        Tracker.missionCount.Value = 9;
        // Fills all three places, so that no new mission can come although the rides and the hour
        // below would make one due.
        foreach (int id in (int[])[2010, 2040, 2120]) Tracker.TrackMission(id, false);
        Tracker.runsSinceLastNewMission.Value = 4;
        Pass(TimeSpan.FromHours(1));
        OfferVideos();
        var list = Scene.Add(new GameObject("list"));
        list.Add<UIMissionView>(v => (v.pageLayout, v.enabledPages, v.viewLocation) =
            (list, UIMissionView.EnabledPages.GENERIC_PROGRESS | UIMissionView.EnabledPages.GENERIC_TIMER, UIMissionView.MissionViewLocations.gameEndView))
            .RefreshUI();
        // The film is chosen first and then the mission to give up. Mission1 is the place with
        // index 1, which holds 2040.
        Press("Next", "Film");
        Press("Mission1", "Select");
        PlayUntil(static () => Tracker.GetMissionProgress(1)?.missionInstance?.id != 2040, atMost: 20);
        // The two neighbours must keep both their missions and their places.
        Assert.Equal([2010, 2120], new[] { 0, 2 }.Select(static slot => Tracker.GetMissionProgress(slot)!.missionInstance!.id));
        NothingWentWrong();

        void Press(string line, string name)
        {
            // First throws if the line has no button of that name, so a renamed button shows up
            // here and not as a silent pass.
            var button = list.Find(line)!.All<Button>().First(b => b.Object.Name == name);
            Assert.True(button.Object.Shown);
            button.Click.Invoke();
        }
    }

    /// <summary>While other missions came and went, the one that the player could not do used to stay for ever.</summary>
    [Theory]
    [InlineData(8, UIMissionViewNextPage.ViewState.WAITING), InlineData(9, UIMissionViewNextPage.ViewState.REPLACE)]
    public void A_mission_that_was_tried_in_vain_can_be_given_away_while_others_come(int rides, UIMissionViewNextPage.ViewState state)
    {
        Grow(5);
        Tracker.missionCount.Value = 9;
        Tracker.TrackMission(2010, false)!.missionInstance!.numberOfAttempts = rides;
        OfferVideos();
        Assert.Equal(state, UIMissionViewNextPage.StateFor(UIMissionView.MissionViewLocations.gameEndView));
    }

    [Fact]
    public void Pages_stand_in_the_order_of_what_can_be_done_now()
    {
        Grow(5);
        Tracker.missionCount.Value = 9;
        Tracker.TrackMission(3, false);
        Tracker.TrackMission(1000, false);
        BossMissionManager.Instance.DeactivateBossMission();
        Offers.ProposeOfferBar(new() { type = OfferBarType.doubleCoins, priority = 6 });
        Offers.ProposeOfferBar(new() { type = OfferBarType.doubleCoins, priority = 9 });
        GM.Instance.SetGameState(GameState.Game);
        GM.Instance.activeWorldState = ActiveWorldState.Special_Boss;
        var root = Scene.Add(new GameObject("list"));
        // 0x1FF sets the nine lowest flags, which switches on many kinds of page at once.
        var view = root.Add<UIMissionView>(v => (v.pageLayout, v.enabledPages) = (root, (UIMissionView.EnabledPages)0x1FF));
        view.RefreshUI();
        // This mission is in no place of the tracker, so its index stays -1 and the page reads
        // "Boss-1" below.
        var boss = new MissionProgress(null) { missionInstance = Tracker.GetMissionPool()!.GetById(BossMissionManager.FirstId) };
        view.AddMissionPage(boss);
        // The boss page is added after the list was built, so the order is settled by sorting once
        // more.
        view.SortPages();
        // Each page becomes a short label: its type name without the common parts, then the
        // priority for an offer or the place for anything else. UIMissionViewOfferPage with
        // priority 9 reads "Offer9".
        Assert.Equal(["Daily2", "Daily1", "Daily0", "Return-1", "Generic1", "Generic0", "Boss-1", "Next-1", "Offer9", "Offer6"],
            view.Pages.Select(static page =>
                page.GetType().Name.Replace("UIMissionView", "").Replace("UIDailyChallengeMissionView", "Daily").Replace("Page", "")
                    + (page is UIMissionViewOfferPage offer ? offer.Priority : page.slotIdx)));
    }

    /// <summary>The player is asked once, when a mission is on its way, and then goes on to where he was going.</summary>
    [Theory]
    [InlineData(true), InlineData(false)]
    public void The_player_says_whether_he_wants_to_be_reminded(bool wantsIt)
    {
        Grow(5);
        Tracker.missionCount.Value = 9;
        EventTimer.Instance.StartEventTimer("missionTimer_REGULAR");
        var (asking, wentOn) = (PushMessageManager.Instance, 0);
        // True means that the question is on the screen and the callback has to wait. False means
        // nothing was asked, and the callback is not run either, as the count of 1 below shows.
        Assert.False(asking.CheckIsShowTaskPushDialog(() => wentOn++));
        // The waiting page has to be shown first, and only then does the same call ask. A player
        // who rides on is still not asked.
        Scene.Add(MissionPages.Next()).Get<UIMissionViewNextPage>()!.SetViewState(UIMissionViewNextPage.ViewState.WAITING);
        Assert.False(asking.CheckIsShowTaskPushDialog(() => wentOn++, ridesOn: true));
        Assert.True(asking.CheckIsShowTaskPushDialog(() => wentOn++));
        var question = Scene.First<OstrixDialogUI>()!;
        if (wantsIt) question.OnConfirmClick();
        else question.OnCancelClick();
        // Both answers lead on, exactly once.
        Assert.Equal(1, wentOn);
        asking.setTimeUnlockTask(true);
        Assert.False(asking.CheckIsShowTaskPushDialog(() => wentOn++));

        asking.PushMessage(PushMessageManager.messagePush_UnlockTask_ID, 60, "", "");
        // The message was set for 60 seconds ahead, so a day later it is due. After a refusal
        // nothing may have been shown.
        Reminders.ShowDue(Time.Calendar.AddDays(1));
        Assert.Equal(wantsIt ? PushMessageManager.messagePush_UnlockTask_ID : null, Reminders.LastShown);
        NothingWentWrong();
    }

    /// <summary>Night by the player's local clock.</summary>
    [Theory]
    [InlineData(23, 2, 8), InlineData(12, 2, 2), InlineData(3, 0, 4)]
    public void Nobody_is_reminded_at_night(int hour, int hoursLater, int comesIn)
    {
        // Moves the clock to the full hour. At 10:25:40 with hour 3 it passes (3 - 10 + 24) % 24 =
        // 17 hours less 25 minutes and 40 seconds, which ends at 03:00:00.
        Pass(TimeSpan.FromHours((hour - Time.Calendar.Hour + 24) % 24)
            - TimeSpan.FromMinutes(Time.Calendar.Minute) - TimeSpan.FromSeconds(Time.Calendar.Second));
        // What would fall into the night moves to seven: 23 + 2 is one o'clock, so it comes after
        // 8 hours, and 3 + 0 comes after 4. Two in the afternoon stays as it is.
        Assert.Equal(comesIn * 3600, PushMessageManager.Instance.FixTime(hoursLater * 3600), 5f);
    }
}
