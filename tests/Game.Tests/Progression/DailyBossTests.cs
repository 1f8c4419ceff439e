/*
 * Tests the boss that can be hunted on certain days with a limited number of tries, and the
 * trophies and hats it brings. The constructor makes a zoo, moves on to a day on which the event
 * is on and waits for the open zoo, so a test starts where Hunt can be called. SpecialBossManager
 * holds the state they share: tries used, trophies in localData.presents, and whether a hunt is
 * active. Later catches are made by CatchAgain, without riding one down.
 */
namespace Game.Tests.Progression;

public sealed class DailyBossTests : Run.RunGame
{
    const int MondayAfterTheFirstDay = 4;

    static SpecialBossManager Bosses => SpecialBossManager.Instance;

    /// <summary>
    /// Runs before each test. On the first day the event must be off even at level 12; four days
    /// later it is on.
    /// </summary>
    public DailyBossTests()
    {
        EnterTheZoo();
        PracticeZoo.GrowTo(12);
        Assert.False(Bosses.IsEnable());
        ComeBack(MondayAfterTheFirstDay);
        Scene.First<OstrixGameTouchStart>()?.OnGameTouchStart();
        PlayUntil(static () => HudState() == "UI_zooOpen", atMost: 20);
        PracticeZoo.GrowTo(12);
        foreach (string animal in (string[])["buffalo0", "zebra0", "ostrich0"]) ZooManager.Instance.AddDatabaseAnimal(animal);
    }

    static void Hunt()
    {
        // A hunt can be started only from the zoo with the ship ready, and after an earlier catch
        // the way home takes a while.
        PlayUntil(
            static () => GM.Instance.gameState == GameState.Zoo && ZooAirshipManager.Instance.GetAirship() is { currentState: ZooAirshipState.INTERACTABLE },
            atMost: 60);
        Bosses.Hunt();
        PlayUntil(static () => GM.Instance.gameState == GameState.Game && Rider.state == PlayerState.riding, atMost: 30);
    }

    [Fact]
    public void The_first_catch_brings_it_home_and_the_next_ones_bring_trophies_while_there_are_tries()
    {
        const int tenMinutes = 600;
        Assert.Equal("ostrichsp0", Bosses.Present!.Id);
        int tries = Bosses.TriesLeft;
        Hunt();
        // Starting the hunt costs one try. The steed is an ordinary ostrich, because the boss
        // isn't in the zoo yet.
        Assert.Equal((tries - 1, "ostrich0"), (Bosses.TriesLeft, Rider.steed!.animalVariantMeta!.id));
        Bot.Start(3);
        bool coversTheCatch = false;
        PlayUntil(() =>
        {
            // The word or belongs to the pattern, so the HUD must show the end of the run for both
            // rider states.
            if (HudState() == "UI_gameOver" && Rider.state is PlayerState.crashed or PlayerState.UI) GM.Instance.Retry();
            // Remembers whether the line about the boss was ever shown over the photo; one check
            // at the end would miss it.
            coversTheCatch |= HudState() == "UI_selfieMode" && UIController.Instance.uiAnim!.Object.FindDescendant("BossLine") is { Shown: true };
            return !Bosses.bossMissionActivated;
        }, tenMinutes);
        Assert.False(coversTheCatch);
        Assert.True(ZooManager.Instance.HasAnimalById("ostrichsp0"));
        // The first catch brings the animal itself, so no trophies, and it must not count among
        // the boss missions of the ordinary kind.
        Assert.Equal((0, 0, ActiveWorldState.Normal), (Bosses.localData.presents, BossMissionManager.Instance.bossMissionCount, GM.Instance.activeWorldState));
        // The bot has to stop here, or it would go on playing during the steps below.
        Scene.First<Bot>()!.Enabled = false;

        Bosses.localData.ResetAllCurentPlayTimes();
        Hunt();
        // Now that it is owned, the rider begins on the boss itself, which CatchAgain makes use
        // of.
        Assert.Equal("ostrichsp0", Rider.steed!.animalVariantMeta!.id);
        CatchAgain();
        Assert.Equal(Bosses.onlineData.Present, Bosses.localData.presents);
        Assert.True(Bosses.IsActiveEndDoublePresent());

        // As many tries used as there were at the start means that none is left. The catch still
        // runs to its photo, but the trophies stay as they were.
        Bosses.localData.curentPlayTimes = tries;
        Bosses.OnGameRetry();
        CatchAgain();
        Assert.Equal(Bosses.onlineData.Present, Bosses.localData.presents);
        NothingWentWrong();
    }

    [Fact]
    public void One_meets_one_at_a_time()
    {
        Hunt();
        BossTests.MeetOneAtATime();
    }

    /// <summary>Over the results, the message would hide how far the player has come.</summary>
    [Fact]
    public void Who_is_there_is_told_when_the_player_comes_home()
    {
        RideAndFall();
        // Six seconds over the results, in which no message may appear.
        Frames(60 * 6);
        Assert.False(UIToast.IsShown);
        GM.Instance.TransitionGameToZoo();
        // Closes what lies open before each look, since the message may wait behind it.
        PlayUntil(static () =>
        {
            CloseOne();
            return UIToast.IsShown;
        }, atMost: 60);
        Assert.Contains("is here today", Scene.First<UIToast>()!.toast.Value);
    }

    /// <summary>He may have the boss in his zoo already.</summary>
    [Fact]
    public void Whoever_has_hunted_the_boss_today_is_not_told_that_it_is_there()
    {
        // Uses up a try without a hunt, so the boss stays uncaught and only the used try can keep
        // the message away.
        Bosses.UsePlayTimes();
        RideAndFall();
        GM.Instance.TransitionGameToZoo();
        ArriveAtHome();
        // Watches 20 seconds frame by frame. Other messages may come; only the one about the boss
        // fails the test.
        for (int frame = 0; frame < 60 * 20; frame++)
        {
            CloseOne();
            Loop.Frame();
            Assert.False(UIToast.IsShown && Scene.First<UIToast>()!.toast.Value.Contains("is here today"));
        }
    }

    static void RideAndFall()
    {
        PlayUntil(static () => ZooAirshipManager.Instance.GetAirship() is { currentState: ZooAirshipState.INTERACTABLE }, atMost: 10);
        GM.Instance.StartGame();
        PlayUntil(static () => GM.Instance.gameState == GameState.Game && Rider.state == PlayerState.riding, atMost: 30);
        Rider.FallCrash();
        PlayUntil(static () => HudState() == "UI_gameOver", atMost: 15);
    }

    /// <summary>
    /// Needs a running hunt on the boss. It lands on the steed and reports the capture directly, so
    /// the state must go from capturing to selfieTaken without any riding.
    /// </summary>
    static void CatchAgain()
    {
        AnimalCaptureController.Instance.Land(Rider.steed!);
        Assert.Equal(CaptureState.capturing, AnimalCaptureController.Instance.currentState);
        Bosses.OnCapture(Rider.steed!);
        Assert.Equal(CaptureState.selfieTaken, AnimalCaptureController.Instance.currentState);
    }

    [Fact]
    public void Tries_can_be_had_for_badges_one_after_the_other_and_trophies_buy_hats()
    {
        int tries = Bosses.TriesLeft;
        // Without enough badges it refuses; with the 50 earned below it succeeds.
        Assert.False(Bosses.PayForATry(static () => { }));
        BadgeManager.Instance.EarnBadge(50, "test");
        Assert.True(Bosses.PayForATry(static () => { }));
        Assert.Equal((tries + 1, false), (Bosses.TriesLeft, Bosses.CanPayForATry));
        // A second try can't be bought right after the first; the interval, in seconds, has to
        // pass.
        Pass(TimeSpan.FromSeconds(Bosses.onlineData.Interval));
        Assert.True(Bosses.CanPayForATry);

        Bosses.AddPresent(450, isIap: true);
        Bosses.OpenExchangeUI();
        Frames(5);
        var page = Scene.First<SpecialBossExchangeUI>()!.Object;
        var crown = page.Find("Goods/bossCrown/Buy")!;
        crown.Get<Button>()!.Click.Invoke();
        Frames(5);
        // The crown takes 400 of the 450 trophies.
        Assert.Equal(50, Bosses.localData.presents);
        Assert.True(HatManager.Instance.IsHatUnlocked(HatManager.Instance.GetHatIndexByName("bosscrown")));
        Pass(TimeSpan.FromDays(1));
        Assert.False(Bosses.IsEnable());
    }
}
