/*
 * Takes the check-in calendar through real days, by quitting and starting the game with the same
 * folder, and through invented ones, by giving a config from Days to Calendar.data.Init. IsCanPush
 * tells whether today's present is still to be had. It turns false only some frames after the
 * calendar has opened, so the tests wait for it. Come and Leave have to alternate, since each
 * start reads what the one before has saved.
 */
namespace Game.Tests.Offers;

/// <summary>The daily calendar in the zoo.</summary>
public sealed class CheckInTests : DaysGame
{
    static DailyCheckInManager Calendar => DailyCheckInManager.Instance;

    /// <summary>On the fifth morning the power fails after the server has noted the day, but before the present was saved.</summary>
    [Fact]
    public void Ten_mornings_bring_ten_presents_and_none_twice()
    {
        const int powerCut = 5;
        string saved = Path.Combine(folder, "preferences.json");
        var stamped = new List<int>();
        int diamonds = 0, badges = 0;
        for (int morning = 1; morning <= 10; morning++)
        {
            Come(FirstDay.AddDays(morning));
            // Another greeting may come first on such a day, so the calendar is opened here.
            PlayUntil(Calendar.IsEnable, atMost: 5);
            Calendar.ShowMainUI();
            // The purse is noted after the first start and before the first present, so what the
            // prepared zoo already holds is not counted.
            if (morning == 1) (diamonds, badges) = (EvolutionManager.Instance.Diamond, BadgeManager.Instance.Badges);
            if (morning == powerCut)
            {
                // This key is filled while the check-in is under way, which makes it the sign for
                // the moment of the power cut.
                PlayUntil(static () => DataManager.HasKey("ClanClaims_open") && DataManager.GetString("ClanClaims_open") != "", atMost: 10);
                Frames(2);
                Files.Flush();
                // The file is kept as it is now, the game runs on until the day is taken and
                // quits, and then the old bytes are put back. The next start finds old
                // preferences, while everything else in the folder has moved on.
                byte[] disk = File.ReadAllBytes(saved);
                PlayUntil(static () => !Calendar.IsCanPush(), atMost: 5);
                Loop.Quit();
                File.WriteAllBytes(saved, disk);
                Come(FirstDay.AddDays(morning));
                // There is no waiting here: the day must count as taken as soon as the game is
                // back, or the fifth present could be had twice.
                Assert.False(Calendar.IsCanPush());
            }
            PlayUntil(static () => !Calendar.IsCanPush(), atMost: 10);
            // Up to 200 windows are closed, with three frames between them, so that presents and
            // greetings that follow one another are all gone before the game is left.
            for (int i = 0; i < 200; i++)
            {
                Frames(3);
                CloseOne();
            }
            stamped.Add(Calendar.data.CumulativeDays);
            Assert.Null(Scene.First<DailyCheckInMainUI>());
            Leave();
        }
        // A stamp lost on the fifth morning would give 4 or a later gap, and one given twice would
        // give 6.
        Assert.Equal(Enumerable.Range(1, 10), stamped);
        // The tenth day is entered once more, so nothing new is due and the purse is the one that
        // was saved.
        Come(FirstDay.AddDays(10));
        Assert.Equal((Promised(RewardType.Diamond), Promised(RewardType.Badge)),
            (EvolutionManager.Instance.Diamond - diamonds, BadgeManager.Instance.Badges - badges));

        // The sum is taken from the calendar's own list for days 1 to 10, so the test holds when
        // the presents change. Rewards of other types are left out.
        static int Promised(RewardType type) => Calendar.data.config!.checkinList.Where(static day => day.day <= 10)
            .Select(static day => RewardManager.Instance.GetReward(day.reward)!).Where(reward => reward.Type == type).Sum(static reward => reward.RewardCount);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Whoever_closes_the_calendar_or_the_game_at_once_still_gets_the_present(bool closesTheGame)
    {
        Come(FirstDay);
        AnswerGreetings();
        Leave();
        Come(FirstDay.AddDays(1));
        PlayUntil(static () => Scene.First<DailyCheckInMainUI>() is not null, atMost: 10);
        // The present must still be open at this point, or closing at once would not be tested.
        Assert.True(Calendar.IsCanPush());
        if (closesTheGame)
        {
            Leave();
            Come(FirstDay.AddDays(1));
        }
        else Scene.First<DailyCheckInMainUI>()!.Close();
        PlayUntil(static () => !Calendar.IsCanPush(), atMost: 10);
    }

    /// <summary>
    /// With 0 the ride begins in the moment the calendar closes, with 60 some frames later, when
    /// the present may already be on its way.
    /// </summary>
    [Theory, InlineData(0), InlineData(60)]
    public void Whoever_rides_off_at_once_sees_the_present_when_he_is_home_again(int framesToPlay)
    {
        Come(FirstDay);
        AnswerGreetings();
        Leave();
        Come(FirstDay.AddDays(1));
        PlayUntil(static () => Scene.First<DailyCheckInMainUI>() is not null, atMost: 10);
        Scene.First<DailyCheckInMainUI>()!.Close();
        Frames(framesToPlay);
        GM.Instance.TransitionZooToGame();
        PlayUntil(static () => GM.Instance.gameState == GameState.Game, atMost: 20);
        Frames(120);
        // During the ride the day gets taken, but the window with the present must not appear
        // before the player is home.
        Assert.Equal((false, null), (Calendar.IsCanPush(), Scene.First<RewardUI>()));
        GM.Instance.TransitionGameToZoo();
        PlayUntil(static () => Scene.First<RewardUI>() is not null, atMost: 30);
    }

    /// <summary>Nothing else greets a player who is still led by guides, so he used to come back to a silent deck.</summary>
    [Fact]
    public void A_newcomer_who_comes_back_is_greeted_by_the_calendar()
    {
        Begin(FirstDay);
        Assert.False(UIPopupManager.KnowsTheGame);
        Leave();
        Begin(FirstDay.AddDays(2));
        PlayUntil(static () => Scene.First<DailyCheckInMainUI>() is not null, atMost: 10);
        // He has not missed the day on which there was no calendar yet.
        Assert.Equal(1, Calendar.data.Today);

        // Unlike Come, this skips no tutorial and asks for no prepared zoo, so the player stays a
        // newcomer.
        void Begin(DateTime day)
        {
            Trovano.Game.Start(new GameOptions { Save = folder, Scene = "GameScene", Seed = 1, Calendar = day });
            GoOnBoard();
        }
    }

    /// <summary>A full disk has emptied the file with the device's id.</summary>
    [Fact]
    public void Stamps_outlast_the_name_of_the_device()
    {
        for (int day = 1; day <= 2; day++)
        {
            Come(FirstDay.AddDays(day));
            PlayUntil(Calendar.IsEnable, atMost: 5);
            // This is read before today's stamp: 0 on the first day and 1 on the second, although
            // the device's file was emptied in between.
            Assert.Equal(day - 1, Calendar.data.CumulativeDays);
            Calendar.ShowMainUI();
            PlayUntil(static () => !Calendar.IsCanPush(), atMost: 10);
            Leave();
            File.WriteAllText(Path.Combine(folder, "device.txt"), "");
        }
    }

    [Fact]
    public void Whoever_stays_in_the_zoo_past_midnight_finds_the_new_day()
    {
        Come(FirstDay.AddDays(1));
        PlayUntil(Calendar.IsEnable, atMost: 5);
        Calendar.ShowMainUI();
        PlayUntil(static () => !Calendar.IsCanPush(), atMost: 10);
        Pass(TimeSpan.FromDays(1));
        // GetDay(-1) gives the current day, which is 2 after midnight.
        Assert.Equal((true, 2), (Calendar.IsCanPush(), Calendar.data.GetDay(-1)!.day));
        // Null means that no answer has come yet, which a plain false could not be told from a
        // refusal.
        bool? isTaken = null;
        Calendar.net.CheckInToday(2, yes => isTaken = yes);
        PlayUntil(() => isTaken is not null, atMost: 5);
        Assert.True(isTaken);
    }

    /// <summary>
    /// Makes a calendar that is running now, since its start and end lie 1000 before and after the
    /// current time. The numbers in claimed are the days already taken, and they may lie after
    /// today.
    /// </summary>
    static DailyCheckInServerConfig Days(int count, int today, params int[] claimed)
    {
        long now = EventTimer.Instance.GetCurrTime();
        return new()
        {
            startTimestamp = now - 1000, endTimestamp = now + 1000, curDay = today,
            checkinList = [.. Enumerable.Range(1, count)
                .Select(day => new DailyCheckInRewardItem { id = day, day = day, isClaimed = claimed.Contains(day), reward = "rewardcoinx2" })],
        };
    }

    [Fact]
    public void Days_are_counted_and_their_longest_row()
    {
        Come(FirstDay);
        // Today is day 4, so the claim on day 5 does not count. Days 1, 2 and 4 remain: three in
        // all, and two in the longest row.
        Calendar.data.Init(Days(5, today: 4, 1, 2, 4, 5));
        Assert.Equal((3, 2, false), (Calendar.data.CumulativeDays, Calendar.data.ConsecutiveDays, Calendar.data.GetDay(5)!.isClaimed));
        Calendar.data.Init(Days(30, today: 4, 1, 2, 3, 4));
        Calendar.ShowMainUI();
        Frames(10);
        // Thirty days are filled up to whole weeks, five times seven.
        Assert.Equal(35, Scene.First<DailyCheckInMainUI>()!.Object.Find("Panel/Spread/Weeks/Days")!.ChildCount);
    }

    /// <summary>The player earns the last of the great gifts on the calendar's last day, and forgets to take it.</summary>
    [Fact]
    public void What_was_earned_and_not_taken_comes_when_the_calendar_is_over()
    {
        Come(FirstDay);
        Calendar.data.Init(Days(7, today: 7, 1, 2, 3, 4, 5, 6, 7));
        // The end has to be watched before the game is left, because at the next start the
        // calendar is over.
        EventEnds.Instance.Watch(Calendar.data.AtItsEnd());
        int hats = HatManager.Instance.numberOfUnlockedHats;
        Leave();
        Come(FirstDay.AddDays(2));
        PlayUntil(static () => Scene.First<EventEndsScreen>() is not null, atMost: 10);
        Assert.Equal(hats + 1, HatManager.Instance.numberOfUnlockedHats);
    }

    [Fact]
    public void The_mission_mule_is_lent_to_nobody_who_has_her()
    {
        Come(FirstDay);
        var herDay = new DailyCheckInRewardItem { reward = "buff_missionmule" };
        // The same day is asked twice: it gives the buff at first, and a badge once the mule is
        // bought.
        Assert.Equal(RewardType.Buff, Calendar.data.RewardOf(herDay)!.Type);
        EconomyManager.Instance.PurchaseMissionMule(selectAnimal: false);
        Assert.Equal(RewardType.Badge, Calendar.data.RewardOf(herDay)!.Type);
    }

    /// <summary>Without films a missed day costs coins. They are paid only after the server has agreed, and only if the player has enough.</summary>
    [Fact]
    public void A_missed_day_costs_coins_where_there_are_no_films()
    {
        Come(FirstDay);
        var economy = EconomyManager.Instance;
        // Days 1 and 3 are taken and today is 3, so day 2 is the only one missed.
        Calendar.data.Init(Days(28, today: 3, 1, 3));
        Calendar.ShowMainUI();
        int price = DailyCheckInManager.MissedDayPrice, before = economy.CurrentMoney;
        Assert.Equal(5 * RewardManager.Instance.RewardCoin, price);
        // The server knows only the first day of this calendar, so it refuses.
        Calendar.CheckInMissedDay(Calendar.data.GetDay(2)!, price);
        Frames(60);
        Assert.Equal((before, false), (economy.CurrentMoney, Calendar.data.GetDay(2)!.isClaimed));
    }
}
