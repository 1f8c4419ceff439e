/*
 * Checks what happens to earnings when an event ends while the player is away, when the clock
 * jumps or when the power fails. Earn collects tokens, mission progress and rungs of a pass and
 * saves them, Return restarts the game some days later, and AwaitTheGoodbye plays until the window
 * that pays out is open. Coins and badges are compared before and after, so each test can tell a
 * payment from a second one.
 */
namespace Game.Tests.Events;

/// <summary>A Christmas festival that ends at midnight, and a pass with a reward that was not taken.</summary>
public class EndTests : FestivalGame
{
    static int Coins => EconomyManager.Instance.CurrentMoney;

    static void Earn()
    {
        EnterTheZoo("late");
        Assert.StartsWith("Christmas", Festival.eventId);
        Festival.EarnTokens(430);
        Festival.UpdateMissionData(300, save: true, "", EventMissionType.CollectProps);
        var pass = Events.GetEvent<SpecialEventNewPlayerBP>()!;
        ((NewPlayerBPOnlineData)pass.onlineData).Activate();
        // Enough for two rungs. Just the first is taken below, so one reward is left for the end
        // of the pass.
        pass.data.EarnTokenExp(2 * 2, useLimit: false);
        pass.data.Take(golden: false, rung: 1);
        // Return restarts from what was stored, so without this the earnings could be missing.
        Cloud.Provider.Storage.Save();
    }

    static bool HasSantasHat => RewardManager.Instance.GetReward("hat_santahat")!.IsOwn();

    /// <summary>Comes back after some days. The publisher still knows the player.</summary>
    static void Return(int daysLater, byte[]? disk = null)
    {
        Frames(2);
        Restart(daysLater, disk);
        PublisherLink.PlayersDay = 40;
        BeginAnew();
    }

    static void AwaitTheGoodbye()
    {
        TouchToStart();
        PlayUntil(static () => Scene.First<EventEndsScreen>() is not null, atMost: 20);
    }

    /// <param name="badges">After a year the pass has ended too, which pays badges.</param>
    [Theory, InlineData(2, 0), InlineData(366, 5)]
    public void Nothing_that_was_earned_is_lost_and_all_of_it_is_paid_once(int daysLater, int badges)
    {
        Earn();
        int before = BadgeManager.Instance.Badges;
        Return(daysLater);
        // Read after the return but before the window opens, so the difference is what the goodbye
        // pays.
        int coins = Coins;
        AwaitTheGoodbye();
        int paid = Coins - coins;
        Assert.True(paid > 0 && HasSantasHat);
        Assert.Equal(badges, BadgeManager.Instance.Badges - before);
        coins = Coins;

        // A power cut while the window is open.
        Frames(2);
        // Disk is read before Return runs its own frames, so the game comes back with just what
        // was stored when the power went.
        Return(daysLater: 0, Disk);
        TouchToStart();
        Frames(300);
        // The window must not open twice: the payment was already stored while it was first open.
        Assert.Null(Scene.First<EventEndsScreen>());
        Assert.Equal(badges, BadgeManager.Instance.Badges - before);
        // The player's usual daily income is much smaller.
        Assert.InRange(Coins, coins, coins + paid / 2);
    }

    /// <summary>The reward is the first hat that the player lacks, or badges if he has them all.</summary>
    [Theory, InlineData(false, 60), InlineData(true, 80)]
    public void A_golden_pass_that_nobody_has_emptied_is_paid_out_after_its_month(bool hasItsHats, int badges)
    {
        EnterTheZoo("late");
        CheatOptions.Current.ForceCommonBP = true;
        Load(Pass("CommonBP202512"));
        foreach (string hat in (string[])["neonhelmet", "phoenix", "starsaucer"])
            HatManager.Instance.hatsUnlocked[HatManager.Instance.GetHatIndexByName(hat)].Value = hasItsHats;
        var pass = Events.GetEvent<SpecialEventBattlePass>()!.data;
        // Ten rungs at 2 and ten at 3, 50 in all. Nothing is taken, so all of it is left to be
        // paid out.
        pass.EarnTokenExp(10 * 2 + 10 * 3, useLimit: false);
        pass.progress.IsPurchased = true;
        Cloud.Provider.Storage.Save();
        int before = BadgeManager.Instance.Badges;
        Return(daysLater: 20);
        AwaitTheGoodbye();
        // The hat is owned in both cases. Whoever had all three gets 20 badges more in its place,
        // 80 instead of 60.
        Assert.Equal((true, badges), (RewardManager.Instance.GetReward("hat_neonhelmet")!.IsOwn(), BadgeManager.Instance.Badges - before));
    }

    [Fact]
    public void A_clock_that_is_set_back_takes_nothing()
    {
        Earn();
        Return(-25);
        // 25 days earlier the festival hasn't begun. It must be absent without its savings being
        // thrown away, which the way back proves.
        Assert.Null(Events.Festival);
        Return(25);
        Assert.Equal(430, Festival.tokensCollected.Value);
        Assert.Contains(Festival.MissionCtr!.Missions, static mission => mission is { CanBeTaken: true, missionData.rewards: [{ Type: RewardType.Hat }] });
    }

    [Fact]
    public void A_clock_that_was_ahead_pays_nothing_twice()
    {
        Earn();
        Return(10);
        AwaitTheGoodbye();
        Return(-10);
        // Back in the middle of the festival the tokens are gone, because they were paid out at
        // the goodbye that came too early.
        Assert.Equal(0, Festival.tokensCollected.Value);
        Assert.False(Festival.MissionCtr!.HasMissionCanGet());
        int coins = Coins;
        Return(10);
        TouchToStart();
        Frames(300);
        Assert.Equal(coins, Coins);
    }

    /// <summary>Los Angeles, Greenwich and Tokyo.</summary>
    [Theory, InlineData(-8), InlineData(0), InlineData(9)]
    public void The_last_evening_lasts_until_the_players_midnight(int hoursAhead)
    {
        // Ten minutes before the player's midnight, turned into UTC: 14:50 the same day for +9,
        // 07:50 the next morning for -8.
        var evening = new DateTime(2027, 11, 3, 23, 50, 0, DateTimeKind.Utc).AddHours(-hoursAhead);
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 1, Calendar = evening, LocalOffset = TimeSpan.FromHours(hoursAhead), Start = "late" });
        GoOnBoard();
        Assert.True(Festival.IsLastDay);
        // At most the 600 seconds to midnight, less what going on board has used up.
        Assert.InRange(Festival.remindSeconds, 500, 600);
        Festival.ShowMenuUI("", Festival.remindSeconds);
        Frames(60);
        Assert.NotNull(Scene.First<SpecialEventMenuUI_Generic>());
        // Kept now, because Events.Festival is null once the festival is over and its missions
        // couldn't be reached through it.
        var missions = Festival.MissionCtr!;
        // One minute more than was left, so midnight passes while the page is open.
        Pass(TimeSpan.FromMinutes(11));
        Assert.Null(Events.Festival);
        // The festival's page must not sell anything for tokens that are no longer valid.
        Frames(60);
        Assert.Null(Scene.First<SpecialEventMenuUI_Generic>());
        Assert.False(missions.HasMissionCanGet());
    }
}
