/*
 * Plays through the chessboard event: 16 tasks in four rows and four columns, which pay for
 * finished lines and for two full rounds. The constructor enters the zoo and opens an edition, and
 * Open with another start date begins a new one. Finish completes tasks through the same call that
 * the game's events use, SeeThePage lets the page pay out, and ComeBack restarts the game from
 * saved data. Most tests compare coins, ThingsToTake and finishCount before and after. The
 * remaining ones cover the counters in a run, days, popups and reminders.
 */
namespace Game.Tests.Minigames;

public class BoardTests : Run.RunGame
{
    static readonly int[] all = [.. Enumerable.Range(ChessboardMissionCtr.FirstCell, ChessboardMissionCtr.Cells)];

    static ChessboardCtr Board => ChessboardManager.Instance.chessboardCtr!;
    static ChessboardMissionCtr Tasks => Board.missionCtr;
    static int Coins => EconomyManager.Instance.CurrentMoney;

    public BoardTests()
    {
        EnterTheZoo();
        Open();
    }

    /// <summary>
    /// What is in more goes in before the closing brace, so it has to begin with a comma. It may
    /// name a key again, such as open, and the later value then counts.
    /// </summary>
    static OnlineChessboardData Record(string from, string to, string more = "") =>
        Json.Fill<OnlineChessboardData>($$"""{ "open": "on", "start_time": "{{from}}", "end_time": "{{to}}", "event_name_key": "boardName", "event_animal_name_key": "elephant10Name"{{more}} }""");

    /// <summary>
    /// The first eight digits of from are part of the saved keys, as in
    /// Chessboard20251230_currentRound. The same start finds the old progress again, and another
    /// start is another edition.
    /// </summary>
    static void Open(string from = "2025123000", string to = "2026011000")
    {
        ChessboardManager.Instance.Load(Record(from, to));
        Frames(2);
    }

    /// <summary>
    /// Progress is reported by type and limit and not by cell, so it also counts for other tasks of
    /// the same kind. Those that are finished by then are skipped.
    /// </summary>
    static void Finish(params int[] cells)
    {
        foreach (int cell in cells)
            if (Tasks.GetItemData(cell) is { IsFinish: false } task) Tasks.UpdateMissionData(task.Total, task.Row.limit, task.Row.type);
    }

    /// <summary>Opens the page and waits until everything on it was shown.</summary>
    static void SeeThePage()
    {
        Board.screens.ShowMenuUI();
        // Counts the frames since the last reward window and begins again after each one closed.
        // The page is taken to be done after 400 frames without any. A window that is leaving is
        // not closed a second time.
        for (int quiet = 0; quiet < 400; quiet++)
        {
            Loop.Frame();
            if (Scene.First<RewardUI>() is not { IsLeaving: false } stage) continue;
            stage.ButtonClose();
            quiet = 0;
        }
        Scene.First<ChessboardMenuUI>()!.Close();
        Frames(30);
    }

    [Fact]
    public void A_row_and_a_column_that_were_finished_together_pay_two_lines_at_once_and_only_once()
    {
        int line = RewardManager.Instance.GetReward("rewardcoinx3")!.RewardCount, before = Coins;
        // 1001 to 1004 are the first row, and 1001, 1005, 1009 and 1013 the first column. The
        // corner counts for both.
        Finish(1001, 1002, 1003, 1004, 1005, 1009, 1013);
        Assert.Equal((2, 2), (Board.ThingsToTake, HomeButtons.All.Single(static button => button.Name == "Chessboard").ToTake()));
        Board.screens.ShowMenuUI();
        // The lines count as taken as soon as the page opens, but the coins come only with the
        // reward window.
        Assert.Equal((0, before), (Board.ThingsToTake, Coins));
        PlayUntil(static () => Scene.First<RewardUI>() is not null, atMost: 5);
        Assert.Equal((before + 2 * line, 2), (Coins, Scene.First<RewardUI>()!.Object.All<RewardItemUI>().Count()));
        // Sees the page to its end and compares the coins again, so a line paid twice would show.
        SeeThePage();
        Assert.Equal((before + 2 * line, 2), (Coins, Tasks.Lines.Count(static one => one.Prize.IsTaken)));
        NothingWentWrong();
    }

    /// <summary>
    /// The page is laid out for upright and for wide screens, and the first press of a key has to
    /// land on the same square in both.
    /// </summary>
    [Theory]
    [InlineData(720, 1280), InlineData(1280, 720)]
    public void Keys_begin_at_the_first_square(int width, int height)
    {
        Screen.Resize(width, height);
        Board.screens.ShowMenuUI();
        Frames(60);
        Input.Feed(Key.Right, down: true);
        Frames(2);
        Input.Feed(Key.Right, down: false);
        Frames(2);
        Assert.Equal("Cell1001", Scene.First<ChessboardMenuUI>()!.Object.FindDescendant("KeyFrame")?.Parent!.Name);
    }

    [Fact]
    public void A_full_board_makes_room_for_the_second_even_if_the_game_is_closed_while_it_pays()
    {
        Finish(all);
        int before = Coins, hats = HatManager.Instance.numberOfUnlockedHats;
        var disks = new List<byte[]>();
        Board.screens.ShowMenuUI();
        for (int frame = 0; frame < 600; frame++)
        {
            Loop.Frame();
            // Keeps each state of the disk that differs from the one before, so every moment at
            // which the game could have been closed while paying is there.
            if (disks.Count == 0 || !Disk.SequenceEqual(disks[^1])) disks.Add(Disk);
        }
        int paid = Coins;
        Assert.True(paid > before && disks.Count >= 2);
        foreach (byte[] disk in disks)
        {
            ComeBack(daysLater: 0, disk);
            Open();
            Scene.First<OstrixGameTouchStart>()?.OnGameTouchStart();
            // From whichever state the game starts again, the sum has to end at the same amount:
            // what was not yet paid follows, and what was paid does not come twice.
            PlayUntil(() => Coins == paid, atMost: 20);
            // One round of two is done, hence 0.5, and the new board is empty.
            Assert.Equal((hats + 1, 1, 0, 0.5f),
                (HatManager.Instance.numberOfUnlockedHats, Board.roundRewardCtr.GetRound(), Tasks.finishCount, Board.roundRewardCtr.GetProgessBarScale()));
            Assert.All(Tasks.GetMissionDataList(), static task => Assert.Equal((0, false), (task.Progress, task.IsFinish)));
            Assert.Equal([2101, 2102, 2103], Board.roundRewardCtr.LineRewards.Select(static reward => reward.id));
            // The player has to take the badges for the first round himself.
            Assert.Equal(1, Board.ThingsToTake);
        }
    }

    [Fact]
    public void After_the_second_board_it_stays_full_and_the_next_edition_begins_empty()
    {
        Finish(all);
        SeeThePage();
        Finish(all);
        SeeThePage();
        // The second claim meets a round that was already taken. Afterwards nothing is left to
        // take.
        foreach (var round in Board.roundRewardCtr.chessboardRoundRewardItemDataList)
            for (int twice = 0; twice < 2; twice++) Board.Claim(round);
        Assert.True(ZooManager.Instance.HasAnimalById("elephant10"));
        Assert.Equal((true, 16, 0, 1f),
            (Board.roundRewardCtr.IsFinishFullRound(), Tasks.finishCount, Board.ThingsToTake, Board.roundRewardCtr.GetProgessBarScale()));
        int coins = Coins;
        SeeThePage();
        Assert.Equal(coins, Coins);

        // A new start date gives an empty board, although the edition before it was full.
        Open("2025123100");
        Assert.Equal((0, 0, 0), (Board.roundRewardCtr.GetRound(), Tasks.finishCount, Board.ThingsToTake));
        Finish(all);
        // The full board of this edition is still waiting for its show when the third one opens,
        // which must not go wrong.
        Assert.True(Tasks.fullScreenFinish.IsWaiting);
        // The values of the first edition are deleted when the third one begins.
        Open("2026010100");
        Assert.Equal((false, true), (DataManager.HasKey("Chessboard20251230_currentRound"), DataManager.HasKey("Chessboard20251231_currentRound")));
        NothingWentWrong();
    }

    [Fact]
    public void A_clock_that_is_wrong_for_a_day_costs_nothing_of_the_board()
    {
        // Three squares on a slant finish no line, so no payment disturbs the count. Only one
        // other edition is opened in between, and the values of the first are kept until a third
        // begins.
        Finish(1001, 1006, 1011);
        Cloud.Provider.Storage.Save();
        Frames(2);
        Open("2025123100");
        Assert.Equal(0, Tasks.finishCount);
        Cloud.Provider.Storage.Save();
        ComeBack(daysLater: 0);
        Open();
        Assert.Equal(3, Tasks.finishCount);
    }

    [Fact]
    public void The_coins_of_a_line_count_as_earned_and_may_complete_the_next()
    {
        int line = RewardManager.Instance.GetReward("rewardcoinx3")!.RewardCount, before = Coins;
        Finish(1001, 1002, 1003, 1004, 1005, 1006, 1007);
        // Leaves the coin task 1008 short by exactly what one line pays. The coins of the first
        // row then complete it, and with it the second row, so two lines are paid though only one
        // was ready when the page opened.
        Tasks.UpdateMissionData(Tasks.GetItemData(1008)!.Total - line, "", EventMissionType.CoinCollect);
        Assert.Equal(1, Board.ThingsToTake);
        SeeThePage();
        Assert.Equal((before + 2 * line, 0, 2), (Coins, Board.ThingsToTake, Tasks.Lines.Count(static one => one.Prize.IsTaken)));
        NothingWentWrong();
    }

    [Fact]
    public void Whoever_has_every_hat_and_animal_wins_coins()
    {
        // With all hats unlocked and the animals owned, neither can be won, and the reward of the
        // second round turns into coins.
        foreach (var hat in HatManager.Instance.hatsUnlocked) hat.Value = true;
        foreach (string animal in (string[])["elephant10", .. ZooManager.Instance.GetRandomList()]) ZooManager.Instance.AddAnimalByAnimalId(animal);
        Assert.Equal(RewardType.Coin, Board.roundRewardCtr.chessboardRoundRewardItemDataList[1].About.rewardInfo!.Type);
        int line = RewardManager.Instance.GetReward("rewardcoinx3")!.RewardCount,
            inPlaceOfAHat = RewardManager.Instance.GetReward("rewardcoinx20")!.RewardCount, before = Coins;
        Finish(all);
        SeeThePage();
        // Four rows and four columns make 8 lines, and the coins in place of the hat come on top.
        Assert.Equal(before + 8 * line + inPlaceOfAHat, Coins);
    }

    [Fact]
    public void A_new_board_shows_itself_once()
    {
        // The popup does not come during the tutorial, so that is skipped first.
        BadgeManager.Instance.Debug_SkipTutorial();
        UIPopupManager.Instance.CheckPushUI();
        PlayUntil(static () => Scene.First<ChessboardMenuUI>() is not null, atMost: 5);
        Scene.First<ChessboardMenuUI>()!.Close();
        // The board has been seen, so there is nothing more to introduce until an edition with
        // another start is opened.
        Assert.Null(ChessboardManager.Instance.Introduce());
        Open("2025123100");
        Assert.NotNull(ChessboardManager.Instance.Introduce());
    }

    [Fact]
    public void A_smashed_knight_counts_for_knights_only()
    {
        var knight = Resources.Load<WorldThemeConfig>("Ostrix/Prefabs/Theme/BoardWorldThemeConfig")!;
        ThemeTokens.PayTo("Chessboard", knight);
        foreach (var set in knight.AllObstacles())
        {
            int before = Tasks.GetItemData(1006)!.Progress;
            // A copy is smashed, so the knight in the loaded theme stays whole.
            var piece = set.objects.OfType<ObstacleEvent>().Single(static one => one.Object.Name == "knight").Object.Copy();
            Scene.Add(piece);
            piece.Get<ObstacleEvent>()!.DestroyObstacle();
            Assert.Equal(before + 1, Tasks.GetItemData(1006)!.Progress);
        }
        // The theme has three sets of obstacles with one knight each. All three count for the
        // second kind of find and none for the others.
        Assert.Equal((0, 3, 0), (Tasks.GetProposCount(1), Tasks.GetProposCount(2), Tasks.GetProposCount(3)));
        Assert.Equal((0, 0, 0), (Tasks.GetItemData(1002)!.Progress, Tasks.GetItemData(1011)!.Progress, Tasks.GetItemData(1014)!.Progress));
    }

    [Fact]
    public void A_find_shows_for_a_moment_how_many_there_are()
    {
        // A counter that has faded out is still in the scene, so its alpha has to be looked at as
        // well.
        static string[] Shown()
        {
            var counters = new List<SpecialEventCounterUI>();
            Scene.GetAll(counters);
            return [.. counters.Where(static one => one.Object.Shown && one.group!.Alpha > 0).Select(static one => one.text!.Value)];
        }

        SetOut();
        Board.screens.ShowGameUI();
        Frames(5);
        Assert.Empty(Shown());
        Tasks.UpdateGameSavePropsCount(2, 3);
        Play(1);
        Assert.Equal(["3"], Shown());
        Play(4);
        Assert.Empty(Shown());
        NothingWentWrong();
    }

    [Fact]
    public void Two_finds_stand_below_each_other_in_whichever_order_they_are_made()
    {
        SetOut();
        SendHerdAway();
        Board.screens.ShowGameUI();
        Frames(5);
        // Both counters are shown once in the order 1, 2 and fade during the five seconds. Then
        // they are called in the order 2, 1, one second apart, so that both are visible together
        // when they are measured.
        foreach (int find in (int[])[1, 2]) Tasks.UpdateGameSavePropsCount(find, 1);
        RideOn(5);
        foreach (int find in (int[])[2, 1])
        {
            Tasks.UpdateGameSavePropsCount(find, 1);
            RideOn(1);
        }
        var counters = new List<SpecialEventCounterUI>();
        Scene.GetAll(counters);
        float[] places = [.. counters.Where(static one => one.group!.Alpha > 0).Select(static one => one.Object.Rect.AnchoredPosition.Y).Order()];
        Assert.Equal((2, 68), (places.Length, places[^1] - places[0]));

        // Goes by game time and not by a number of frames. Place and angerTimer are set anew in
        // each frame, so that the ride lasts while the counters are watched.
        static void RideOn(float seconds)
        {
            double end = Time.Now + seconds;
            while (Time.Now < end)
            {
                KeepToTheMiddle(Rider.steed!);
                Rider.steed!.angerTimer = 100;
                Loop.Frame();
            }
        }
    }

    [Fact]
    public void A_new_day_takes_back_what_counts_by_the_day_and_no_more()
    {
        static ChessboardMissionRow Row(int id, EventMissionType type, EventMissionCalculationType counts, int total) =>
            new(id, type, (int)counts, $"{total}", "", "evRides");
        var tasks = new ChessboardMissionCtr("test",
        [
            Row(1001, EventMissionType.RunTimes, EventMissionCalculationType.Today, 3),
            Row(1002, EventMissionType.RunTimes, EventMissionCalculationType.Cumulative, 3),
            Row(1003, EventMissionType.RunTimes, EventMissionCalculationType.Today, 2),
            Row(1004, EventMissionType.Login, EventMissionCalculationType.Cumulative, 3),
        ], new("test"));
        tasks.UpdateMissionData(2, "", EventMissionType.RunTimes);
        tasks.SetNewDay();
        // Two runs were made. The first task counts by the day and falls from 2 to 0, and the
        // second adds up and keeps its 2. The third also counts by the day but was finished with
        // 2, so it stays. The new day itself is the first login of the fourth.
        Assert.Equal([0, 2, 2, 1], tasks.GetMissionDataList().Select(static task => task.Progress));
    }

    [Fact]
    public void A_day_counts_once_however_often_the_game_is_started()
    {
        Assert.Equal(1, Tasks.GetItemData(1009)!.Progress);
        // The same day again must not count as another login. Only the restart a day later raises
        // the task to 2.
        ComeBack(daysLater: 0);
        Open();
        Assert.Equal(1, Tasks.GetItemData(1009)!.Progress);
        ComeBack(daysLater: 1);
        Open();
        Assert.Equal((2, 2), (Tasks.GetItemData(1009)!.Progress, Board.currentOpenDays.Value));
    }

    [Fact]
    public void What_was_not_fetched_is_paid_after_the_end()
    {
        int line = RewardManager.Instance.GetReward("rewardcoinx3")!.RewardCount, before = Coins;
        // The second row is finished, but the page is never opened, so its coins are still owed
        // when the event ends.
        Finish(1005, 1006, 1007, 1008);
        int earned = Coins;
        Cloud.Provider.Storage.Save();
        // Twenty days later the edition has ended and is not opened again, so the debt has to be
        // paid from what was saved.
        ComeBack(daysLater: 20);
        Scene.First<OstrixGameTouchStart>()?.OnGameTouchStart();
        PlayUntil(() => Coins >= earned + line, atMost: 20);
        Assert.False(ChessboardManager.Instance.IsOpen);
        Assert.Equal(before + line, Coins);
    }

    [Theory]
    [InlineData("", true), InlineData(""", "region": "china" """, false), InlineData(""", "open": "off" """, false)]
    public void Only_a_board_that_will_open_for_the_player_is_announced(string more, bool isTold)
    {
        // Clears ids 0 to 29, so that no reminder left from the start of the game is shown in
        // place of this one.
        for (int id = 0; id < 30; id++) Reminders.Cancel(id);
        var record = Record("2026012000", "2026013000", more);
        PushMessageManager.Instance.TellOfEvent(record, record.event_name_key, record.event_animal_name_key);
        // The day after the start the reminder is due. If none was set, LastShown remains null.
        Reminders.ShowDue(new(2026, 1, 21, 0, 0, 0));
        Assert.Equal(isTold ? PushMessageManager.messagePush_Event_Start_ID : null, Reminders.LastShown);
    }
}
