/*
 * Checks the challenge, a set of goals that runs for a few days and pays rewards. Announce loads a
 * record, UpdateEventProgress or a finished run moves a goal forward, and DoReward pays it.
 * Progress and payment live in the shared manager and in the saved game, so loading the same
 * record again keeps them, while one with another start date begins from zero. Several tests rely
 * on this and announce twice, before and after something about the player has changed.
 */
namespace Game.Tests.Minigames;

public class ChallengeTests : Run.RunGame
{
    static MediumEventsManager Challenge => MediumEventsManager.Instance;

    static MediumEventsData Goal(MediumEventsType type) => Challenge.Events.Single(goal => goal.EventsType == type);

    /// <summary>Loads goals like those that the publisher sends. They last for three days.</summary>
    static void Announce(string goals, int startsInDays = 0)
    {
        // Dates are written as whole days counted from the game's own calendar, so a test can move
        // past the end by passing time.
        var first = Time.Calendar.AddDays(startsInDays);
        Challenge.Load(Json.Fill<OnlineMediumEventsData>(
            $$"""{ "open": "on", "start_time": "{{first:yyyyMMdd}}", "end_time": "{{first.AddDays(3):yyyyMMdd}}", "events": [{{goals}}] }"""));
    }

    static void OwnEverybody()
    {
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta().Where(static species => species.isRegularAnimal))
            foreach (var skin in species.animalVariantsMeta) ZooManager.Instance.AddDatabaseAnimal(skin.id);
    }

    /// <summary>What the zoo's screen asks for twice a second.</summary>
    static void Ask() => _ = Challenge.IsEnable() && Challenge.IsCanReward() && Challenge.GetRemindSeconds() > 0;

    /// <summary>
    /// In a goal, the number after &amp; is the amount to reach. In rewards, &amp; joins things
    /// that are given together, and | names what replaces the thing before it if the player already
    /// has that.
    /// </summary>
    const string Far = """{ "event": "run&2000", "rewards": "coinx700" }, { "event": "ride&2", "rewards": "badgex5" }""";

    [Theory, InlineData(ActiveWorldState.Normal), InlineData(ActiveWorldState.Special_Event), InlineData(ActiveWorldState.Special_Boss)]
    public void Any_ride_counts_in_whole_metres_and_only_while_the_challenge_runs(ActiveWorldState kind)
    {
        BeginRun();
        Announce(Far, startsInDays: 1);
        // The challenge starts only tomorrow, so these 500 metres must be dropped and not kept for
        // later.
        Challenge.UpdateEventProgress(MediumEventsType.Run, 500, needSave: true);
        Assert.Equal((false, 0), (Challenge.IsEnable(), Goal(MediumEventsType.Run).CurProgress));

        Announce(Far);
        (GM.Instance.finalRunDist, GM.Instance.activeWorldState) = (1234.2f, kind);
        // The end of a run reports its distance rounded up, so 1234.2 counts as 1235, whatever
        // kind of world the run was in.
        GM.Instance.EndRun();
        Assert.Equal(1235, Goal(MediumEventsType.Run).CurProgress);
        // Progress stops at the goal: 1235 + 5000 is cut to 2000.
        Challenge.UpdateEventProgress(MediumEventsType.Run, 5000, needSave: true);
        Assert.Equal((2000, true), (Goal(MediumEventsType.Run).CurProgress, Challenge.IsCanReward()));
        // Ask goes on to GetRemindSeconds only while a reward is waiting, so the goal has to be
        // reached before this. The call here also keeps work that is done only the first time out
        // of the measurement that follows.
        Ask();
        Assert.Equal(0, GarbageOfAsking(Ask));

        // A new start date makes it another challenge, so what was reached and paid before is
        // forgotten.
        Announce(Far, startsInDays: 3);
        Assert.All(Challenge.Events, static goal => Assert.Equal((0, false), (goal.CurProgress, goal.HasRewarded)));
        NothingWentWrong();
    }

    [Fact]
    public void Whoever_closes_the_game_has_his_reward_once()
    {
        EnterTheZoo();
        Announce(Far);
        Challenge.UpdateEventProgress(MediumEventsType.Run, 2000, needSave: true);
        int before = EconomyManager.Instance.CurrentMoney;
        var goal = Goal(MediumEventsType.Run);
        Challenge.DoReward(goal);
        // The second call with the same goal must pay nothing, or a double press would bring 1400
        // coins.
        Challenge.DoReward(goal);
        Frames(1);
        Assert.Equal(before + 700, EconomyManager.Instance.CurrentMoney);
        // Restarts on the same day. The record is announced again afterwards, and the goal must
        // still count as paid.
        ComeBack(0);
        Announce(Far);
        Assert.Equal((before + 700, true), (EconomyManager.Instance.CurrentMoney, Goal(MediumEventsType.Run).HasRewarded));
        Assert.Equal(["coinx700"], Goal(MediumEventsType.Run).Rewards.Select(static reward => reward.RewardId));
    }

    [Fact]
    public void A_partners_word_can_be_looked_up_again_and_the_rest_comes_once()
    {
        EnterTheZoo();
        Announce("""{ "event": "run&10", "rewards": "code_pimbo&coinx700" }""");
        Challenge.UpdateEventProgress(MediumEventsType.Run, 10, needSave: true);
        int before = EconomyManager.Instance.CurrentMoney;
        // Asking twice is allowed here because the partner's code may be shown again, but the 700
        // coins that come with it are paid once.
        for (int i = 0; i < 2; i++) Challenge.DoReward(Goal(MediumEventsType.Run));
        Frames(3);
        Assert.Equal(before + 700, EconomyManager.Instance.CurrentMoney);
        // The code is set only after the reward was taken, so the window has to look it up when it
        // is opened from the goal's row.
        PublisherLink.Publisher.Rules.PartnerCode = "SAFARI7";
        Scene.First<RewardUI>()?.ButtonClose();
        Challenge.Show();
        Frames(3);
        Scene.First<MediumEventsMainUI>()!.Object.Find("Panel/Goals")!.Rows.Find("GoalRun/Right/Code")!.Get<Button>()!.Click.Invoke();
        Frames(3);
        Scene.First<PartnerCodeUI>()!.Object.Find("Panel/Code/Copy")!.Get<Button>()!.Click.Invoke();
        Assert.Equal("SAFARI7", Application.Clipboard);
        NothingWentWrong();
    }

    [Fact]
    public void What_the_player_has_is_replaced_and_what_he_cannot_reach_is_not_set()
    {
        EnterTheZoo();
        const string friends = """{ "event": "tame&3", "rewards": "coinx10" }, { "event": "ride&2", "rewards": "zebra1|badgex5" }, { "event": "buy&1", "rewards": "coinx10" }, { "event": "ride", "rewards": "coinx10" }""";
        Announce(friends);
        // Two of the four goals are left out: the purchase, and the ride that has no number. The
        // others come in the game's order, with Ride before Tame, and not in the order of the
        // record.
        Assert.Equal([MediumEventsType.Ride, MediumEventsType.Tame], Challenge.Events.Select(static goal => goal.EventsType));
        Assert.Equal(["zebra1"], Goal(MediumEventsType.Ride).Rewards.Select(static reward => reward.GoodsId));
        // With no animal left to tame, that goal disappears as well, and the ride's zebra gives
        // way to the badges. Goals are chosen while a record is loaded, hence the second Announce.
        OwnEverybody();
        Announce(friends);
        Assert.Equal(["badge"], Challenge.Events.Single().Rewards.Select(static reward => reward.GoodsId));
    }

    /// <summary>Some badges replace the zebra, and others are a reward of their own.</summary>
    [Fact]
    public void A_goal_that_was_paid_shows_what_was_paid()
    {
        EnterTheZoo();
        // Since zebra1 is owned, the run promises 5 and 2 badges. The ride still promises zebra2
        // and 2 badges, and must go on showing zebra2 after paying it, although it is owned by
        // then.
        ZooManager.Instance.AddDatabaseAnimal("zebra1");
        Announce("""{ "event": "run&10", "rewards": "zebra1|badgex5&badgex2" }, { "event": "ride&1", "rewards": "zebra2|badgex5&badgex2" }""");
        foreach (var type in (MediumEventsType[])[MediumEventsType.Run, MediumEventsType.Ride])
        {
            Challenge.UpdateEventProgress(type, 10, needSave: true);
            // ToArray fixes the promise before it is paid. A lazy query would run only at the
            // comparison and check the paid rewards against themselves.
            var promised = Goal(type).Rewards.Select(static reward => reward.RewardId).Order().ToArray();
            Challenge.DoReward(Goal(type));
            Assert.Equal(promised, Goal(type).Rewards.Select(static reward => reward.RewardId).Order());
        }
    }

    /// <summary>The goal is as many coins as a pack holds, which grows with the zoo.</summary>
    [Fact]
    public void What_was_reached_stays_reached_and_films_are_asked_only_of_who_has_them()
    {
        EnterTheZoo();
        const string market = """{ "event": "spend&few_coins", "rewards": "diamondx5" }, { "event": "video&3", "rewards": "badgex5" }""";
        Announce(market);
        int coins = EconomyManager.Instance.GetCoinPackValue("few_coins");
        Assert.Equal([3, coins], Challenge.Events.Select(static goal => goal.FinalProgress));
        Challenge.UpdateEventProgress(MediumEventsType.Coin, coins, needSave: true);
        Frames(1);
        // More slots and animals raise the value of the pack, but the goal was reached at the old
        // value and must keep it.
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta()) species.hasZooSlot.Value = true;
        OwnEverybody();
        Assert.True(EconomyManager.Instance.GetCoinPackValue("few_coins") > coins);
        // Whoever has bought the ads away can't watch films for a goal, so only the coin goal is
        // left after the next Announce.
        EconomyManager.Instance.TryPurchaseProduct(EconomyProductId.RemoveAllAds);
        Announce(market);
        Assert.Equal((coins, true), (Challenge.Events.Single().FinalProgress, Challenge.IsCanReward()));
    }

    [Fact]
    public void What_was_reached_and_not_fetched_is_paid_after_the_end()
    {
        EnterTheZoo("late");
        Announce("""{ "event": "run&2000", "rewards": "hat_rosehat" }""");
        Challenge.UpdateEventProgress(MediumEventsType.Run, 2000, needSave: true);
        // Five days later the three days of the challenge are over. Nothing is announced again, so
        // the hat has to come from what was saved.
        ComeBack(5);
        TouchToStart();
        PlayUntil(static () => Scene.First<EventEndsScreen>() is not null, atMost: 20);
        Assert.True(RewardManager.Instance.GetReward("hat_rosehat")!.IsOwn());
    }
}
