/*
 * Checks the lucky wheel from the dice to the saved game. A test loads a record with Open, draws
 * with SetLuckdrawResult, and then either watches the wheel turn or looks at what the prize
 * changed. The prize is settled at the draw, and the turning only shows it, which is why tests can
 * read it at once or close the windows early. Luck that is running, the turns of the day and the
 * steps towards gifts are kept by the shared manager, so the order of draws within a test matters.
 */
namespace Game.Tests.Minigames;

public class WheelTests : WheelGame
{
    public WheelTests() => EnterTheZoo();

    [Theory]
    [InlineData(false, false), InlineData(true, false), InlineData(false, true), InlineData(true, true)]
    public void The_dice_keep_what_the_list_of_prizes_promises(bool isFree, bool luckyEvent)
    {
        const int turns = 100_000;
        Open(luckyEvent: luckyEvent);
        // Each row starts at 0, so a prize that is never drawn is compared with its chance as
        // well.
        var drawn = Luck.LuckyDrawList.ToDictionary(static row => row, static _ => 0);
        for (int i = 0; i < turns; i++) drawn[Luck.Draw(isFree)!]++;
        // With 100,000 draws the standard deviation of a share is at most about 0.0016, so 0.005
        // leaves room for more than three of them.
        foreach (var (row, times) in drawn) Assert.InRange((float)times / turns, Luck.ChanceOf(row, isFree) - 0.005f, Luck.ChanceOf(row, isFree) + 0.005f);
        // The prize of type Reward never comes from a free turn, and things come only during the
        // lucky event.
        Assert.Equal(isFree, drawn.Single(static row => row.Key.buffType == LuckyDrawBuffType.Reward).Value == 0);
        Assert.Equal(luckyEvent, drawn.Where(static row => row.Key.IsThing).Sum(static row => row.Value) > 0);
    }

    /// <summary>
    /// "100/500/50" allows (500 - 100) / 50 + 1 = 9 values, and 500 rolls are plenty to meet them
    /// all, both ends included. A step of 0 yields nothing but 0, which the last case writes as 0,
    /// 0 and a step of 1.
    /// </summary>
    [Theory]
    [InlineData("100/500/50", 100, 500, 50), InlineData("1/1/1", 1, 1, 1), InlineData("10/20/0", 0, 0, 1)]
    public void Luck_decides_in_steps_and_reaches_both_ends(string written, int least, int most, int step)
    {
        var effect = BuffEffectData.Create(written, BuffEffectType.Continued)!;
        var rolled = Enumerable.Range(0, 500).Select(_ => effect.GetEffectValue()).ToHashSet();
        Assert.Equal(Enumerable.Range(0, (most - least) / step + 1).Select(i => least + i * step), rolled.Order());
    }

    /// <summary>If the wheel moved by more than half a field between two frames, it would seem to turn backwards.</summary>
    [Theory, InlineData(30), InlineData(60)]
    public void The_wheel_runs_forward_and_rests_well_inside_the_field_that_was_drawn(int pictures)
    {
        const float halfAField = 30;
        Open();
        for (int turn = 0; turn < 4; turn++)
        {
            Luck.OpenLuckyDraw();
            Frames(3);
            Luck.GameData.EndBuff();
            Assert.True(Luck.SetLuckdrawResult(false, LuckyDrawAdType.ObtainVideo));
            var face = Scene.First<WheelFace>()!;
            float at = face.Object.LocalEuler.Z, first = at;
            while (Luck.IsTurning)
            {
                Loop.Frame(1f / pictures);
                // The face can disappear during the frame that ends the turn, and its angle must
                // not be read after that.
                if (!face.Alive) break;
                // Measures the way forward across the zero mark: from 350 to 10 degrees is (10 -
                // 350 + 720) % 360 = 20. A step back by 5 would come out as 355 and fail.
                float step = (face.Object.LocalEuler.Z - at + 720) % 360;
                Assert.InRange(step, 0, halfAField);
                at = face.Object.LocalEuler.Z;
            }
            // The fields lie one after another, so the sum of the shares up to the won one is
            // where its field ends. If six fields were equal and the third had won, it would end
            // at 0.5, and the wheel would have to rest between about 0.373 and 0.46.
            float share = (at + 360) % 360 / 360, end = face.Shares[..(face.Won + 1)].Sum(), width = face.Shares[face.Won];
            Assert.InRange(share, end - width * 0.76f, end - width * 0.24f);
            WindowScreen.CloseAll();
            Scene.First<RewardUI>()?.Object.DestroyNow();
            Frames(30);
        }
        NothingWentWrong();
    }

    /// <summary>Coins and revives have their own tests.</summary>
    [Fact]
    public void Luck_shows_in_the_next_ride()
    {
        SetOut();
        float tame = Rider.steed!.captureLengthFromArray;
        int rare = AnimalSpawner.Luck();
        // Arguments are evaluated from left to right, so Win has already drawn when the steed's
        // length is read. A win of 20 turns a length of 10 into 8.
        Assert.Equal(tame * (100 - Win("luckTame")) / 100, Rider.steed.captureLengthFromArray, 0.001f);
        // The division is between whole numbers, so a win of 200 adds 2. This draw also replaces
        // the luck before it, which is why the length is back at its old value below.
        Assert.Equal(rare + Win("luckRare") / 100, AnimalSpawner.Luck());
        Assert.Equal(tame, Rider.steed.captureLengthFromArray);

        static int Win(string luck)
        {
            Open([luck]);
            Assert.True(Luck.SetLuckdrawResult(false, LuckyDrawAdType.ObtainVideo));
            return Luck.GetLuckydrawBuffValue();
        }
    }

    [Fact]
    public void Luck_waits_for_its_end_and_survives_a_restart()
    {
        Open(["luckRevive"]);
        int birds = EconomyManager.Instance.economyData.MaxUseReviveBirdCount;
        Luck.OpenLuckyDraw();
        Frames(3);
        Assert.True(Luck.IsCanFreeObtain());
        Assert.True(Luck.SetLuckdrawResult(true, LuckyDrawAdType.FreeObtain));
        // The wheel is still turning, so another draw is refused and the first prize stands.
        Assert.False(Luck.SetLuckdrawResult(false, LuckyDrawAdType.ObtainVideo));
        TurnToTheEnd();
        Assert.NotNull(Scene.First<LuckyDrawResultsUI>());
        // The free turn counts as one of the day's five, and the revive it won raises the limit by
        // one.
        Assert.Equal((birds + 1, 4, false), (EconomyManager.Instance.economyData.MaxUseReviveBirdCount, Luck.GetRemainCount(), Luck.IsCanDraw()));
        ComeBack(daysLater: 0);
        // The record has to be loaded again after the restart, while the luck and the turns
        // already used come from the saved game.
        Open(["luckRevive"]);
        Assert.True(Luck.IsSetBuffValue(LuckyDrawBuffType.FreeResurrection));
        Assert.Equal((1, 4), (Luck.GetLuckydrawBuffValue(), Luck.GetRemainCount()));
        // Another turn for a film, which replaces the last prize, does not count for the day.
        Assert.True(Luck.SetLuckdrawResult(false, LuckyDrawAdType.RetrieveVideo));
        Assert.Equal(4, Luck.GetRemainCount());
        // After 16 minutes the luck is over and the limit drops back, but the free turn stays used
        // until the next day.
        Pass(TimeSpan.FromMinutes(16));
        Assert.Equal((birds, true, false), (EconomyManager.Instance.economyData.MaxUseReviveBirdCount, Luck.IsCanDraw(), Luck.IsCanFreeObtain()));
        Pass(TimeSpan.FromHours(12));
        Assert.Equal((5, true), (Luck.GetRemainCount(), Luck.IsCanFreeObtain()));
        NothingWentWrong();
    }

    [Fact]
    public void Whoever_closes_the_game_in_the_middle_of_a_turn_has_lost_nothing_and_won_nothing_twice()
    {
        Open(["luckCruise"]);
        Luck.AddDrawTicketNumber(1);
        Luck.AddDrawTicketNumber(1);
        // Uses up the day's free turn, so that the draw below is paid for with a ticket.
        Luck.GameData.EveryDayFreeObtainNumber = 1;
        PlayUntil(static () => Scene.First<LuckyDrawTicketUI>() is not null, atMost: 5);
        WindowScreen.CloseAll();
        // He has been told of both at once.
        Frames(180);
        Assert.Null(Scene.First<LuckyDrawTicketUI>());
        Luck.OpenLuckyDraw();
        Frames(5);
        int coins = EconomyManager.Instance.CurrentMoney;
        Assert.True(Luck.SetLuckdrawResult(false, LuckyDrawAdType.TicketObtain));
        int prize = Luck.activeLuckyDrawData!.buffEffect[0];
        // Collects each new state of the saved game during the turn, so that the game can be
        // closed at each of these moments.
        var disks = new List<byte[]>();
        for (int frame = 0; frame < 600; frame++)
        {
            Loop.Frame();
            if (disks.Count == 0 || !Disk.SequenceEqual(disks[^1])) disks.Add(Disk);
        }
        Assert.Equal(coins + prize, EconomyManager.Instance.CurrentMoney);
        // With a single state there would have been no moment in the middle of the turn to come
        // back to.
        Assert.True(disks.Count >= 2);
        foreach (byte[] disk in disks)
        {
            ComeBack(daysLater: 0, disk);
            Scene.First<OstrixGameTouchStart>()?.OnGameTouchStart();
            // Waits until the money differs from what it was before the draw, whether the prize
            // was already saved as paid or is paid only after the restart.
            PlayUntil(() => EconomyManager.Instance.CurrentMoney != coins, atMost: 20);
            // Whatever the moment, the prize is there once, one of the two tickets is left, and
            // the turn counts once for the day and once towards the gifts.
            Assert.Equal((coins + prize, 1, 1, 1),
                (EconomyManager.Instance.CurrentMoney, Luck.GetDrawTicketNumber(), Luck.GameData.EveryDayLuckyDrawNumber, Luck.giftCtr.GetCurrentArriveNnm()));
        }
    }

    [Fact]
    public void In_the_lucky_event_the_fifth_turn_brings_the_hat_and_the_tenth_the_friend()
    {
        // A daily count of 0 doesn't stop the ten turns. The hat has 4 lucky points and the friend
        // 9, so they are certain after that many turns, on the fifth and the tenth.
        Open(luckyEvent: true, turns: 0);
        var things = new List<string>();
        for (int turn = 1; turn <= 10; turn++)
        {
            Luck.GameData.EndBuff();
            Assert.Equal(turn is 5 or 10, Luck.Certain is not null);
            // Free and paid turns alternate, because both have to count towards the certain
            // prizes.
            Assert.True(Luck.SetLuckdrawResult(turn % 2 == 0, LuckyDrawAdType.ObtainVideo));
            if (turn is 5 or 10) things.Add(Luck.activeLuckyDrawData!.buffId);
            WindowScreen.CloseAll();
        }
        Assert.Equal(["luckHat", "luckFriend"], things);
        Assert.True(HatManager.Instance.IsHatUnlocked(HatManager.Instance.GetHatIndexByName("rosehat")));

        // If the player has all hats he gets coins, and the text has to say so.
        HatManager.Instance.UnlockHat("chick");
        string hat = Luck.LuckyDrawList.Single(static row => row.buffId == "luckHat").InfoText;
        Assert.Contains(hat, char.IsAsciiDigit);
    }

    /// <summary>
    /// The event's prizes have to appear on a wheel that is already open, because a turn that brings one of them could never end otherwise.
    /// </summary>
    [Fact]
    public void A_lucky_event_may_begin_while_the_player_looks_at_the_wheel()
    {
        // The start is written with its hour, so the event begins while the wheel is open. With 0
        // lucky points the hat is certain from the first turn.
        Luck.Load(Json.Fill<OnlineLuckyDrawData>($$"""
            { "open": "on", "event_data": { "open": "on", "start_time": "{{Time.Calendar.AddHours(1):yyyyMMddHH}}", "end_time": "20270101" },
              "buff_data": [{ "id": "luckHat", "data": { "lucky_point": 0, "rewardId": "hat_rosehat" } }] }
            """));
        Luck.OpenLuckyDraw();
        Frames(3);
        Pass(TimeSpan.FromHours(1));
        Frames(3);
        Assert.True(Luck.SetLuckdrawResult(false, LuckyDrawAdType.ObtainVideo));
        TurnToTheEnd();
        Assert.True(HatManager.Instance.IsHatUnlocked(HatManager.Instance.GetHatIndexByName("rosehat")));
        NothingWentWrong();
    }

    [Fact]
    public void Many_turns_bring_gifts_and_after_the_last_the_ladder_begins_anew()
    {
        Open();
        var gifts = Luck.giftCtr;
        int badges = BadgeManager.Instance.Badges;
        for (int turn = 1; turn <= 25; turn++)
        {
            // Counts a turn towards the gifts without turning the wheel.
            gifts.DoRewardBuff();
            Assert.Equal(turn is 3 or 8 or 15 or 25, gifts.HasGiftReward());
            // Each gift is fetched at once, so HasGiftReward is false again on the next turn. The
            // fourth and last gift, at turn 25, sets the count back to 0 and makes the first gift
            // the current one.
            if (gifts.HasGiftReward()) gifts.DoReward(gifts.GetCurrentGiftData()!);
        }
        Assert.Equal((badges + 40, 0, "lucky3_badge"), (BadgeManager.Instance.Badges, gifts.GetCurrentArriveNnm(), gifts.GetCurrentGiftData()!.id));
    }
}
