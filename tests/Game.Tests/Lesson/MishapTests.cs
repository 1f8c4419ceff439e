/*
 * Disturbs the first lesson in the ways a newcomer might, and checks that it still leads on: wild
 * tapping, a pause between two scenes, the back key, an early way home, a restart. A test first
 * brings the game to a certain moment, either by ChooseRider and Learn, by Open, which lets a bot
 * play, or by starting with a buffalo already in the zoo. Then it interferes, and PlayUntil runs
 * the game until the expected state comes or the atMost limit is reached. A test that goes on by
 * hand after Open destroys the bot first, because otherwise both would steer.
 */
using Trovano;
using static Trovano.TutorialController.eTutorialStage;

namespace Game.Tests.Lesson;

/// <summary>New players do unexpected things, and close the game at any moment.</summary>
public sealed class MishapTests : LessonGame
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test case, so no case finds the save of
    /// another. Within one case every Open gets the same folder, and that is how a restart finds
    /// the earlier progress.
    /// </summary>
    readonly string save = NewFolder();

    static int Animals => ZooManager.Instance.AnimalCountTotal_AlreadyGet();

    /// <summary>The id of the text that the guide shows; null if there is none.</summary>
    static string? Guide => Lesson.tutorialTextBox is { Object.Shown: true } box ? box.currentKey : null;

    /// <summary>
    /// A genus without meta data ends the test with an exception here; it does not count as
    /// unbuilt.
    /// </summary>
    static bool IsBuilt(GenusName genus) => AnimalManager.Instance.GetAnimalMeta(genus)!.enclosureBuilt.Value;

    [Theory]
    [InlineData(STEP_PERSON_RUN)]
    [InlineData(STEP_RIDE_HORSE)]
    [InlineData(STEP_JUMP_HORSE)]
    [InlineData(STEP_DRAG_CONTROLS)]
    public void After_wild_tapping_and_dragging_the_lesson_can_still_be_learned(TutorialController.eTutorialStage from)
    {
        ChooseRider();
        Learn(from);
        // The seed depends on the stage alone, so each stage gets its own series of taps, and a
        // failing case can be repeated.
        var dice = new Dice((ulong)from + 1);
        // Forty rounds of at most 0.8 seconds make 32 seconds of nonsense at the longest. The loop
        // ends early if the tapping happens to catch the animal. Two rounds in a row with the
        // finger down are a drag from one place to the other.
        for (int i = 0; i < 40 && Animals == 0; i++)
        {
            Finger(down: dice.Chance(0.6f), x: dice.Range(0.05f, 0.95f));
            Pass(dice.Range(0.02f, 0.8f));
        }
        // Has to work from wherever the tapping left the player, even with the animal caught
        // already. The count after it must be exactly one, so a second catch would fail as well.
        Learn(STEP_CAPTURE_ZEBRA);
        Assert.Equal(1, Animals);
        NothingWentWrong();
    }

    [Theory]
    [InlineData("SelfieMode/Skip")]
    [InlineData("SelfieMode/Shutter", "SelfieTaken/Buttons/RideOn")]
    public void Every_way_out_of_the_first_picture_leads_to_the_savannah(params string[] buttons)
    {
        ChooseRider();
        Learn(STEP_CAPTURE_ZEBRA);
        Finger(false);
        foreach (string button in buttons)
        {
            // The buttons are taken in order, and the second one appears only as a result of the
            // first, so each is awaited before it is tapped.
            PlayUntil(() => UIController.Instance.uiAnim!.Object.Find(button)!.Shown, atMost: 10);
            Pass(1.5f);
            TapButton(button);
        }
        PlayUntil(static () => Lesson.State == eTutorialState.Savannah && Rider.state == PlayerState.waitingForStart, atMost: 15);
        Assert.Equal("buffalo0", Rider.steed!.animalVariantMeta!.id);
        var herd = new List<Animal>();
        Scene.GetAll(herd);
        Assert.True(herd.Count(static animal => animal.animalVariantMeta!.genusName == GenusName.zebra) > 3, "He is asked for a zebra and sees none");

        // However long the player reads, there has to be an animal to jump to when he starts.
        for (int reads = 0; reads < 12; reads += 3)
        {
            // Four rounds of three seconds: the herd is counted after 3, 6, 9 and 12 seconds of
            // waiting, so animals that run away must be replaced by others.
            Pass(3);
            herd.Clear();
            Scene.GetAll(herd);
            // Only animals in a band before the rider count. If he stands at Z 100, those between
            // 105 and 160 do, and there must be at least four; one beside him or far away is no
            // help for the first jump.
            int ahead = herd.Count(static animal => animal != Rider.steed && animal.Position.Z - Rider.Position.Z is > 5 and < 60);
            Assert.True(ahead > 3, $"Only {ahead} run before him");
        }
        Assert.Null(Guide);
        NothingWentWrong();
    }

    /// <summary>
    /// Pausing while the wipe covers the screen hits the game in the middle of the change of
    /// scenes. Nobody taps to resume, so the ride can only begin if the change itself lifts the
    /// pause.
    /// </summary>
    [Fact]
    public void Whoever_looks_away_between_the_farm_and_the_savannah_rides_there()
    {
        ChooseRider();
        Learn(STEP_CAPTURE_ZEBRA);
        Finger(false);
        PlayUntil(static () => HudState() == "UI_selfieMode", atMost: 10);
        Pass(1.5f);
        TapButton("SelfieMode/Skip");
        PlayUntil(static () => UIController.Instance.screenWipe!.Object.Shown, atMost: 3);
        Loop.Pause();
        Loop.Resume();
        Frames(2);
        // Proves that the pause did take hold. Without this the rest would pass even if looking
        // away had no effect.
        Assert.Equal(GameState.Paused, GM.Instance.gameState);
        PlayUntil(static () => Lesson.State == eTutorialState.Savannah && Rider.state == PlayerState.waitingForStart, atMost: 15);
        Pass(1);
        // The game state, the menu and the clock are compared together, since a pause that is
        // lifted in only one of them would leave the player stuck.
        Assert.Equal((GameState.Game, false, false), (GM.Instance.gameState, UIController.Instance.pauseMenu!.Shown, TimeManager.Instance.Paused));
        Finger(true);
        PlayUntil(static () => Rider.state == PlayerState.riding, atMost: 3);
        NothingWentWrong();
    }

    [Fact]
    public void Whoever_lands_on_his_first_wild_animals_is_told_to_hold_on()
    {
        Open();
        PlayUntil(static () => Lesson.State == eTutorialState.Savannah && AnimalCaptureController.Instance.currentState == CaptureState.capturing, atMost: 300);
        // Looked up once and kept, so that the same object can be seen first shown and then
        // hidden.
        var words = Scene.First<SavannahStart>()!.Object.Find("Patience")!;
        PlayUntil(() => words.Shown, atMost: 1);
        // The cheer for a mission stands in the same place.
        UIController.Instance.FlashMissionComplete();
        Pass(0.1f);
        Assert.Equal((true, false), (UIController.Instance.missionCompleteText!.Object.Shown, words.Shown));
    }

    [Fact]
    public void The_back_key_on_the_photo_of_the_first_zebra_leads_home_past_the_reward()
    {
        Open();
        PlayUntil(static () => Animals == 2 && HudState() == "UI_selfieMode", atMost: 600);
        Scene.First<Trovano.Bot>()!.Object.Destroy();
        Finger(false);
        // A player who fell on his way may have been paid already, so a mission is added.
        var missions = MissionManager.Instance.GetActiveMissionController()!;
        // The call below completes the mission at index 0, so the list must not be empty. The
        // pool's first mission is added as a clone, not as the pool's own object.
        if (missions.trackedMissions.Count == 0)
            missions.trackedMissions.Add(new(missions) { slotIdx = 0, missionInstance = missions.GetMissionPool()!.All.First().Clone() });
        missions.Debug_ForceCompleteMissions(0);
        Pass(1);
        // Each press is held for two frames and released for eight, so that the game sees two
        // separate presses and not one long one.
        for (int press = 0; press < 2; press++)
        {
            Input.Feed(Key.Escape, down: true);
            Frames(2);
            Input.Feed(Key.Escape, down: false);
            Frames(8);
        }
        PlayUntil(static () => UIController.Instance.missionRewardScreen!.continueButton.Shown, atMost: 10);
        // The presses must not have opened the pause menu on their way, and while the reward is on
        // screen the game may not be paused at all.
        Assert.Equal((GameState.Game, false), (GM.Instance.gameState, GM.Instance.MayPause));
        Pass(1);
        TapButton("MissionRewardsScreen/Below/Done");
        // The pattern does not match null, so this also waits for the popup to be created, not
        // just for its button.
        PlayUntil(static () => GM.Instance.gameState == GameState.Zoo && Scene.First<RecentlyCapturedPopup>() is { Button.Shown: true }, atMost: 20);
        NothingWentWrong();
    }

    [Fact]
    public void Who_goes_home_without_a_zebra_is_not_asked_to_house_one_and_sent_out_again()
    {
        Open();
        PlayUntil(static () => Lesson.State == eTutorialState.Savannah && Rider.state == PlayerState.waitingForStart, atMost: 120);
        Scene.First<Trovano.Bot>()!.Object.Destroy();
        Finger(false);
        Pass(2);
        // Kept for the comparison after the second departure, which must find the same ground and
        // the same display of missions.
        var asFirstSeen = Around();
        GM.Instance.EndRun();
        bool isPaid = false;
        // Debt is an iterator, so this call runs none of its body; isPaid turns true only when the
        // queue takes the first step. It is queued before the way home, and the check further down
        // shows that it is still carried out.
        UIPopupManager.Instance.EnqueuePopupExecuteQueue(Debt(), isOwed: true);
        GM.Instance.TransitionGameToZoo(animalToFocusOnArrival: null);
        PlayUntil(static () => GM.Instance.gameState == GameState.Zoo, atMost: 20);
        // The way to the map is shown only after the buffalo was welcomed.
        PlayUntil(static () => Scene.First<RecentlyCapturedPopup>() is { Button.Shown: true }, atMost: 20);
        Pass(1);
        Input.Feed(Key.Enter, down: true);
        Pass(0.1f);
        Input.Feed(Key.Enter, down: false);
        Pass(5);
        Assert.Null(Guide);
        // The guide was silent until now, although the popup is gone. Only once nothing is
        // selected does it point to the map.
        ZooAirshipManager.Instance.GetAirship()!.DeselectAll();
        PlayUntil(static () => Guide == "OpenMap", atMost: 5);
        Assert.True(isPaid);
        // Asks for the zebra's text directly. As the zoo has no zebra, the box has to refuse, and
        // Guide must be null even though OpenMap was shown a moment ago.
        Lesson.tutorialTextBox!.ShowTextBox(TutorialTextBox.TutorialKeys.SelectZebra, showBacking: false);
        Assert.Null(Guide);

        // A festival with snow has begun, but it must not change anything for a player who is still learning, and his missions must be as near as
        // before.
        Trovano.Bot.Start(1);
        PlayUntil(static () => Lesson.State == eTutorialState.Savannah && GM.Instance.gameState == GameState.Game, atMost: 300);
        Assert.Equal(asFirstSeen, Around());
        PlayUntil(static () => IsBuilt(GenusName.zebra), atMost: 600);
        NothingWentWrong();

        Steps Debt()
        {
            isPaid = true;
            yield break;
        }
    }

    /// <summary>One newcomer in a hundred came home with a rare zebra alone. It had to wait for a plain one, and the guide ended before its pen.</summary>
    [Fact]
    public void Whatever_zebra_he_tames_on_his_first_ride_can_move_in()
    {
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 1, Calendar = FirstDay, Lesson = true });
        // With the buffalo given to the zoo by hand, the game comes to the savannah without the
        // farm being played first.
        ZooManager.Instance.AddDatabaseAnimal("buffalo0");
        TellAge(30);
        PlayUntil(static () => GM.Instance.gameState == GameState.Game && Rider.state == PlayerState.waitingForStart, atMost: 30);
        // Two places times 200 rounds make 400 more animals. If one in a hundred were rare, about
        // four of them would turn up here, so a rare zebra is unlikely to be missed.
        for (int i = 0; i < 200; i++)
            foreach (float metres in (float[])[0, 50])
            {
                Helper2D.SetPosZ(Rider.Object, metres);
                AnimalSpawner.Instance.SpawnHerdAnimal(0, initialSpawnWave: true);
            }
        var herd = new List<Animal>();
        Scene.GetAll(herd);
        // The list holds the steed and the animals from the start too. Sorting makes the result
        // independent of the order in which the scene returns them.
        Assert.Equal(["buffalo0", "zebra0"], herd.Select(static animal => animal.animalVariantMeta!.id).Distinct().Order());
    }

    /// <summary>With a single animal the way out of the zoo leads back into the lesson, but not for somebody who has paid for another world.</summary>
    [Fact]
    public void Who_buys_a_world_before_he_has_a_zebra_rides_there()
    {
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 1, Calendar = FirstDay, Lesson = true });
        ZooManager.Instance.AddDatabaseAnimal("buffalo0");
        TellAge(30);
        PlayUntil(static () => GM.Instance.gameState == GameState.Game && Rider.state == PlayerState.waitingForStart, atMost: 30);
        GM.Instance.EndRun();
        GM.Instance.TransitionGameToZoo(animalToFocusOnArrival: null);
        PlayUntil(static () => ZooAirshipManager.Instance.IsAtRest, atMost: 30);

        // Reports the purchase as successful straight away, so no shop is involved.
        UnlockAreaManager.Instance.PurchaseSuccessUnlockArea(Area.olympus);
        SetOut(ZooAirshipType.SPACE);
        // The lesson counts as complete on this ride although the zoo holds a single animal. The
        // later departure from the regular airship must find it in the savannah stage again, so
        // the purchase does not end the lesson for good.
        Assert.Equal((Area.olympus, true), (LevelSpawner.Instance.currentWorld!.worldMeta!.area, Lesson.IsComplete));
        Finger(true);
        PlayUntil(static () => Rider.state == PlayerState.riding, atMost: 5);
        Pass(2);
        GM.Instance.EndRun();
        GM.Instance.TransitionGameToZoo(animalToFocusOnArrival: null);
        PlayUntil(static () => GM.Instance.gameState == GameState.Zoo, atMost: 30);

        SetOut(ZooAirshipType.REGULAR);
        Assert.Equal((Area.Savannah, eTutorialState.Savannah), (LevelSpawner.Instance.currentWorld!.worldMeta!.area, Lesson.State));
        NothingWentWrong();

        // Goes to the given airship, unless it is the one loaded last, and rides out from there.
        // The wait asks for the ship as well as for rest, since rest alone could still be that of
        // the ship he is leaving.
        static void SetOut(ZooAirshipType from)
        {
            if (ZooAirshipManager.Instance.lastAirshipLoaded != from) GM.Instance.TransitionZooToZoo(from);
            PlayUntil(() => ZooAirshipManager.Instance.lastAirshipLoaded == from && ZooAirshipManager.Instance.IsAtRest, atMost: 30);
            GM.Instance.TransitionZooToGame();
            PlayUntil(static () => GM.Instance.gameState == GameState.Game, atMost: 30);
        }
    }

    /// <summary>
    /// Snow would change the first zone's ground, and a different treatment of missions would
    /// change their display, so two equal results mean that the festival touched neither.
    /// </summary>
    static (Skin? Ground, bool Missions) Around() =>
        (LevelSpawner.Instance.currentWorld!.activeZones[0].groundMaterial, UIController.Instance.missionGame!.Object.Shown);

    [Fact]
    public void Whoever_rides_again_is_not_told_to_press_on_a_slow_computer_either()
    {
        Open();
        PlayUntil(static () => Lesson.State == eTutorialState.Savannah && Rider.state == PlayerState.waitingForStart, atMost: 120);
        Scene.First<Trovano.Bot>()!.Object.Destroy();
        Finger(false);
        Pass(1);
        var words = Scene.First<SavannahStart>()!.Object.Find("Words")!;
        Assert.True(words.Shown);
        Finger(true);
        PlayUntil(static () => Rider.state == PlayerState.riding, atMost: 3);
        Rider.FallCrash();
        Finger(false);
        PlayUntil(static () => HudState() == "UI_gameOver", atMost: 15);
        Pass(1);
        TapButton("Results/bar_bot/Next/Retry");
        // Frames of 0.3 seconds imitate the slow computer. The words are checked in each frame
        // until he rides, because a single frame with them would already be seen. The finger is up
        // the whole time, so the second ride has to start by itself, within 61 frames or about 18
        // seconds.
        for (int frame = 0; Rider.state != PlayerState.riding; frame++)
        {
            Assert.False(frame > 60 || words.Shown);
            Loop.Frame(0.3f);
        }
        NothingWentWrong();
    }

    /// <summary>The player can wait at the start for any time.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(5)]
    [InlineData(7)]
    public void The_herd_runs_round_whoever_waits(int seed)
    {
        // An animal keeps clear if it is far enough away on either axis. One that is 1 to the side
        // and 3 behind passes, one that is 1 to the side and 2 behind fails.
        const float across = 1.3f, along = 2.5f;
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = (ulong)seed, Calendar = FirstDay, Lesson = true });
        ZooManager.Instance.AddDatabaseAnimal("buffalo0");
        TellAge(30);
        PlayUntil(static () => GM.Instance.gameState == GameState.Game && Rider.state == PlayerState.waitingForStart, atMost: 30);
        var herd = new List<Animal>();
        // 1200 frames, which are 20 seconds at 60 frames each. The herd is read anew every frame,
        // so animals that appear later are checked too.
        for (int frame = 0; frame < 60 * 20; frame++)
        {
            Scene.GetAll(herd);
            foreach (var animal in herd)
                if (animal != Rider.steed && Vector3.Abs(animal.Position - Rider.Position) is var apart)
                    Assert.True(apart.X > across || apart.Z > along, $"{animal} at {animal.Position} after {frame / 60f} seconds");
            Loop.Frame();
        }
    }

    [Fact]
    public void Who_closes_the_game_at_every_step_goes_on_from_there()
    {
        (string Moment, Func<bool> Reached, Func<bool> AfterRestart)[] steps =
        [
            ("on the horse", static () => Lesson.TutorialStage == STEP_JUMP_HORSE,
                static () => Lesson.State == eTutorialState.Active && Lesson.TutorialStage == STEP_PERSON_RUN),
            ("with the buffalo just caught", static () => Animals == 1,
                static () => Lesson.State == eTutorialState.Savannah && Rider.state == PlayerState.riding),
            // He has no picture yet, so he is taught to take one now.
            ("with the second animal just caught", static () => Animals >= 2 && Guide == "Selfie", static () => Guide == "SelectBuffalo"),
            ("with one pen built", static () => IsBuilt(GenusName.buffalo), static () => Guide == "SelectZebra"),
            ("with both pens built", static () => IsBuilt(GenusName.zebra), static () => Guide == "StartFirstCruise"),
        ];
        Open();
        // The steps share one save and must stand in the order in which the lesson reaches them,
        // as each goes on from the restart before it. Reached is awaited before the game is
        // closed, AfterRestart once it is open again. The first one falls back to the start of the
        // lesson, since no animal is caught yet.
        foreach (var (moment, reached, afterRestart) in steps)
        {
            TestContext.Current.TestOutputHelper!.WriteLine("closing " + moment);
            PlayUntil(reached, atMost: 600);
            NothingWentWrong();
            Loop.Quit();
            Open();
            PlayUntil(afterRestart, atMost: 30);
        }
        // The bot plays on after the last restart, and a first cruise shows that the lesson could
        // be finished despite five interruptions.
        PlayUntil(static () => ZooManager.Instance.cruiseCount.Value == 1, atMost: 60);
        NothingWentWrong();
    }

    void Open()
    {
        // Inside this namespace the bare name Game means the namespace, so the class needs Trovano
        // before it.
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 1, Calendar = FirstDay, Lesson = true, Save = save });
        TellAge(30);
        Frames(2);
        Trovano.Bot.Start(1);
    }

    [Fact]
    public void Whoever_leaves_in_the_middle_of_the_lesson_finds_himself_again()
    {
        ChooseRider();
        var looks = PlayerCustomizer.Instance;
        var chosen = (looks.isMale, looks.skinIndex, looks.clothesIndex);
        Frames(5);
        ComeBack(daysLater: 0);
        TouchToStart();
        PlayUntil(static () => Lesson.activeState == eTutorialState.Active, atMost: 5);
        // Has to be fetched again after coming back. The old reference could still hold the old
        // choice, and the comparison would then prove nothing.
        looks = PlayerCustomizer.Instance;
        Assert.Equal(chosen, (looks.isMale, looks.skinIndex, looks.clothesIndex));
    }
}
