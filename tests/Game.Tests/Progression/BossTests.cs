/*
 * Drives hunts for the six huge animals and the rules that decide when such a mission is offered,
 * paid or dropped. Tests of the ride call Hunt, which grows a zoo and returns inside a running
 * hunt; some then call Mount to skip the chase and sit on the boss at once. The tests of mission
 * rules stay in the zoo and write the counters directly. BossMissionManager, the mission
 * controller and the zoo are shared singletons, so a test reads coins and counts before it acts
 * and compares afterwards.
 */
namespace Game.Tests.Progression;

/// <summary>Huge animals, each on its own track.</summary>
public sealed class BossTests : Run.RunGame
{
    static BossMissionManager Bosses => BossMissionManager.Instance;
    static MissionControllerBase Missions => MissionManager.Instance.GetMissionController(ZooAirshipType.REGULAR)!;
    static string Prize(int boss) => Bosses.bossMissions[boss].Prize!.id;

    /// <summary>
    /// The boss index alone picks the world, because the area is taken from that boss's mission.
    /// penLevel is the number of upgrades given to the genus of the prize before the run begins;
    /// with 0 the loop does nothing.
    /// </summary>
    static void Hunt(int boss, int penLevel = 0)
    {
        EnterTheZoo();
        PracticeZoo.GrowTo(24);
        for (int level = 0; level < penLevel; level++) ZooManager.Instance.UpgradeGenus(Bosses.bossMissions[boss].Prize!.genusName, true);
        var run = new GameObject("run").And<QuickRun>(r => (r.area, r.boss) = (Bosses.bossMissions[boss].mission!.areaReq, boss));
        Scene.Add(run);
        Hold();
        PlayUntil(() => run.Get<QuickRun>()!.IsRunning, atMost: 10);
    }

    [Theory]
    [InlineData(0), InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5)]
    public void The_bot_catches_it_in_the_end_and_the_world_is_ordinary_again(int boss)
    {
        // The bot needs between ten minutes and an hour for the last one, because any change of the game changes its luck.
        const int twoHours = 7200;
        Hunt(boss);
        // Read before the bot starts, because the pay is recognised by this count rising above it.
        // Exactly one more at the end shows that the catch was not paid twice.
        int paid = Missions.missionCount.Value;
        Bot.Start((ulong)boss + 1);
        PlayUntil(() =>
        {
            // Begins the next run, because the bot would go home first and build pens.
            if (HudState() == "UI_gameOver" && Rider.state is PlayerState.crashed or PlayerState.UI) GM.Instance.Retry();
            return Missions.missionCount.Value > paid;
        }, atMost: twoHours);
        Assert.Equal(1, Bosses.bossMissionCount);
        Assert.True(ZooManager.Instance.HasAnimalById(Prize(boss)));
        Assert.Equal(paid + 1, Missions.missionCount.Value);
        Assert.Equal(ActiveWorldState.Normal, GM.Instance.activeWorldState);
        Assert.False(Bosses.bossMissionActivated);
        NothingWentWrong();
    }

    [Theory]
    [InlineData(0), InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5)]
    public void One_meets_one_at_a_time_and_again_after_missing_it(int boss)
    {
        Hunt(boss);
        MeetOneAtATime();
    }

    /// <summary>
    /// Needs a hunt that is already running, of either kind of boss. Nothing is caught: the rider
    /// goes straight past to z = 700, and a boss seen ahead beyond z = 400 shows that a missed one
    /// is followed by another.
    /// </summary>
    internal static void MeetOneAtATime()
    {
        const float far = 700, late = 400;
        CheatOptions.Current.IsInvincible = true;
        bool comesAgain = false;
        PlayUntil(() =>
        {
            Hold();
            KeepToTheMiddle(Rider.steed!);
            // Set again at each check, so the timer stands at 100 however long the ride lasts and
            // anger doesn't end it early.
            Rider.steed!.angerTimer = 100;
            // One that was passed has a smaller z and no longer counts, so a boss left behind may
            // still exist while the next one is ahead.
            int ahead = Herd().Count(static animal => animal.animalVariantMeta is BossAnimalVariantMeta && animal.Position.Z > Rider.Position.Z);
            Assert.InRange(ahead, 0, 1);
            // The flag stays set once it is true, because the boss may be behind him again when
            // the ride ends.
            comesAgain |= ahead == 1 && Rider.Position.Z > late;
            return Rider.Position.Z > far;
        }, atMost: 60);
        Assert.True(comesAgain);
    }

    /// <summary>The last one is only a few metres behind him when he comes near the next place.</summary>
    [Theory, InlineData(1), InlineData(3)]
    public void Whoever_rides_past_one_that_waits_finds_the_next_in_every_piece_of_its_track(int boss)
    {
        const float far = 1000, longestPiece = 130;
        Hunt(boss);
        CheatOptions.Current.IsInvincible = true;
        // The set is sorted and drops duplicates, which is needed because a waiting boss adds the
        // same z at check after check. The 0 stands for the start, so the way to the first boss is
        // measured too.
        var places = new SortedSet<float> { 0 };
        PlayUntil(() =>
        {
            Hold();
            KeepToTheMiddle(Rider.steed!);
            Rider.steed!.angerTimer = 100;
            foreach (var animal in Herd())
                if (animal is { animalVariantMeta: BossAnimalVariantMeta, state: AnimalState.idle }) places.Add(animal.Position.Z);
            return Rider.Position.Z > far;
        }, atMost: 80);
        // Pairs each place with the one after it: places 0, 100 and 220 would give the gaps 100
        // and 120, both within 130.
        Assert.All(places.Zip(places.Skip(1)), static two => Assert.InRange(two.Second - two.First, 0, longestPiece));
    }

    /// <summary>Its next place can come near while he is in the air, and a rock can fall on whom he has left.</summary>
    [Fact]
    public void Whoever_jumps_off_one_has_it_until_he_has_landed_on_the_next_animal()
    {
        Hunt(3);
        var boss = Mount(Bosses.bossMissions[3].Prize!);
        // Tells the spawner where this boss stands before the rider leaves it, since Mount has put
        // it on the track by hand.
        AnimalSpawner.Instance.OnBossAnimalSpawned(boss.Position.Z, boss);
        Play(1);
        Rider.Run(Rider.Jump(0, crashed: false, ignoreJumpOverride: true, isSuperJump: false));
        // While the rider is in the air, the boss is set 20 behind and smashed, which are the two
        // things that could take it away too early.
        boss.Position -= new Vector3(0, 0, 20);
        boss.AnimalSmashed();
        var next = Place("llama0", ahead: 6);
        // Places the next boss 60 beyond the animal he will land on, so its turn comes while the
        // jump still lasts.
        AnimalSpawner.Instance.SpawnPositionalAnimal(new(boss.animalVariantMeta!.baseAnimalMeta!, next.Position + new Vector3(0, 0, 60), 0, 0, true, true));
        AnimalSpawner.Instance.Enabled = true;
        Rider.Run(Rider.LandingSequence(next));
        Play(0.1f);
        // The order matters: 0.1 seconds into the landing the boss he left must still be there and
        // idle, and only 0.2 seconds later must he be riding the next animal.
        Assert.Equal(AnimalState.idle, boss.state);
        Play(0.2f);
        Assert.Equal((PlayerState.riding, next), (Rider.state, Rider.steed));
    }

    /// <summary>Without its trick the boss throws its rider off, even if the pen of its species has a high level.</summary>
    [Theory]
    [InlineData(4, 0), InlineData(4, 5), InlineData(5, 0), InlineData(5, 5)]
    public void Sitting_still_catches_none_that_is_easily_reached(int boss, int penLevel)
    {
        Hunt(boss, penLevel);
        var animal = Mount(Bosses.bossMissions[boss].Prize!);
        // Unlike the other rides, this one leaves angerTimer alone, so the boss's anger takes its
        // course. The wait ends when the rider has another steed or no longer rides.
        PlayUntil(() =>
        {
            Hold();
            KeepToTheMiddle(animal);
            return Rider.steed != animal || Rider.state != PlayerState.riding;
        }, atMost: 30);
        Assert.Equal((false, 0), (ZooManager.Instance.HasAnimalById(Prize(boss)), Bosses.bossMissionCount));
    }

    /// <summary>Puts the rider onto the boss in the middle of an empty track.</summary>
    static Animal Mount(AnimalVariantMeta prize)
    {
        SendHerdAway();
        // The boss on the track and the animal won by it are different variants.
        // captureReplacementId names the prize, so the skin is searched for backwards from it.
        var skin = AnimalManager.Instance.GetAnimalMeta(prize.genusName)!.bossVariantMeta.First(skin => skin.captureReplacementId == prize.id);
        var left = Rider.steed!;
        var animal = AnimalSpawner.Instance.SpawnAnimal(skin, left.Position, 0, true)!;
        animal.Position = left.Position with { Y = 0 };
        left.LeaveAnimal(crashed: false, playCrashAnim: false);
        Rider.Ride(animal, startingAnimal: false);
        // Recycled last, after the rider has changed over, so that he doesn't sit on a recycled
        // animal in between.
        left.RecycleAnimal();
        // With this collider off, the boss doesn't run into things by it, so the ride isn't cut
        // short by a crash before the test sees what it waits for.
        animal.frontCollider!.Object.On = false;
        return animal;
    }

    /// <summary>Both buttons below the photo lead home.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Its_pay_is_shown_whichever_way_its_hunter_goes_home(bool byTheSmallButton)
    {
        Hunt(0);
        // The pay has to be read now, while the boss mission is still tracked; the coins and the
        // count are the starting values for the last comparison.
        int coins = EconomyManager.Instance.CurrentMoney, pay = Missions.TrackedBossMission!.missionInstance!.missionValue, paid = Missions.missionCount.Value;
        var animal = Mount(Bosses.bossMissions[0].Prize!);
        // One short capture length replaces the boss's own, so the catch fits into the 30 seconds
        // below.
        animal.captureLengthArray = [1];
        PlayUntil(() =>
        {
            Hold();
            KeepToTheMiddle(animal);
            if (AnimalCaptureController.Instance.currentState == CaptureState.captured) AnimalCaptureController.Instance.TakeSelfie();
            return HudState() == "UI_selfieTaken";
        }, atMost: 30);
        if (byTheSmallButton) AnimalCaptureController.Instance.FinishCaptureZoo();
        else AnimalCaptureController.Instance.FinishCapture();
        // The screen being shown is not enough: it must hold at least one mission bar, or the pay
        // would be missing from it.
        PlayUntil(static () => MissionRewardScreen.Instance is { Object.Shown: true } screen && screen.Object.All<MissionBar>().Any(), atMost: 5);
        ArriveAtHome();
        Assert.Equal((true, 1), (ZooManager.Instance.HasAnimalById(Prize(0)), Bosses.bossMissionCount));
        Assert.Equal((coins + pay, paid + 1), (EconomyManager.Instance.CurrentMoney, Missions.missionCount.Value));
    }

    [Fact]
    public void They_come_after_level_ten_when_enough_missions_are_paid_and_never_twice()
    {
        EnterTheZoo();
        PracticeZoo.GrowTo(9);
        // At level 9 there is no choice, and -1 says so; level 10 is the first at which one can
        // come.
        Assert.Equal(-1, Bosses.ChooseRandomBossMission());
        PracticeZoo.GrowTo(10);
        Missions.missionCount.Value = 40;
        // Three are missing at 40 paid missions, so 40 gives no boss mission and 43 gives one.
        Assert.Equal(3, Bosses.MissionsTillNextBossMission());
        Assert.Null(Missions.GetNextBossMission());
        Missions.missionCount.Value = 43;
        Assert.True(Missions.GetNextBossMission()!.isBossMission);
        (Bosses.bossMissionCount, Missions.missionCount.Value) = (1, 44);
        Assert.Equal(12, Bosses.MissionsTillNextBossMission());
        // With all the prizes in the zoo nothing is left to hunt, whatever the counters say.
        foreach (var boss in Bosses.bossMissions) ZooManager.Instance.AddDatabaseAnimal(boss.Prize!.id);
        Assert.False(Bosses.BossMissionsAvailable());
    }

    [Fact]
    public void After_a_catch_the_next_one_waits_for_twelve_missions_also_when_the_game_is_started_anew()
    {
        EnterTheZoo();
        PracticeZoo.GrowTo(14);
        Missions.missionCount.Value = 40;
        Assert.Equal(3, Bosses.MissionsTillNextBossMission());
        (Missions.missionCount.Value, Bosses.bossMissionCount) = (44, 1);
        ZooManager.Instance.AddDatabaseAnimal(Prize(0));
        // Writes the saved status of the slots directly, so that after the restart all of them are
        // already paid and have to be filled anew. A boss mission must not take one of them, since
        // twelve missions are still to go.
        foreach (var slot in Missions.trackedMissions) OstrixPrefs.SetInt($"mission{slot.slotIdx}Status", (int)MissionStatus.rewarded);
        ComeBack();
        Assert.Equal((true, 12), (Missions.IsTrackingFull, Bosses.MissionsTillNextBossMission()));
        Assert.Null(Missions.TrackedBossMission);
    }

    [Fact]
    public void Whoever_closes_the_game_before_a_caught_boss_is_paid_still_gets_the_pay()
    {
        EnterTheZoo();
        PracticeZoo.GrowTo(24);
        // Verification is skipped, because this mission is wanted now whatever the counters say.
        Missions.TrackMission(BossMissionManager.FirstId, verifyMission: false);
        var slot = Missions.TrackedBossMission!;
        ZooManager.Instance.AddDatabaseAnimal(Prize(0));
        slot.OnComplete();
        // Loading the slot again stands for the restart. The prize is in the zoo already, yet the
        // status must come back as complete, which can still be paid.
        slot.Load(slot.slotIdx);
        Assert.Equal(MissionStatus.complete, slot.missionInstance!.status);
    }

    [Fact]
    public void Whoever_leaves_a_hunt_or_closes_the_game_in_it_finds_an_ordinary_world()
    {
        Hunt(0);
        Assert.True(Bosses.bossMissionActivated);
        // The hunt begins on an ordinary ostrich; the boss has to be found on the way.
        Assert.Equal("ostrich0", Rider.steed!.animalVariantMeta!.id);
        GM.Instance.EndRun();
        GM.Instance.TransitionGameToZoo();
        PlayUntil(static () => GM.Instance.gameState == GameState.Zoo, atMost: 20);
        Assert.Equal((ActiveWorldState.Normal, false), (GM.Instance.activeWorldState, Bosses.bossMissionActivated));
        Assert.NotNull(Missions.TrackedBossMission);

        // Switched on right before the restart, as if the game were closed in the middle of a
        // hunt. The world must be ordinary afterwards, but the mission stays tracked and can be
        // tried again.
        Bosses.ActivateBossMission();
        ComeBack(daysLater: 0);
        Assert.Equal((ActiveWorldState.Normal, false), (GM.Instance.activeWorldState, Bosses.bossMissionActivated));
        Assert.NotNull(Missions.TrackedBossMission);
    }
}
