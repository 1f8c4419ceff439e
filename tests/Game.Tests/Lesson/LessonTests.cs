/*
 * Plays the riding lesson from the first run to the catch of the buffalo, both as it should go and
 * with the mistakes a beginner makes. ChooseRider opens each ride, Learn carries it to a stage,
 * and the test then holds, lets go or waits on its own. The stage only moves forward until the
 * rider falls, which sends him back to STEP_PERSON_RUN. Distances are measured along Z, the
 * direction of the ride.
 */
using Trovano;
using static Trovano.TutorialController.eTutorialStage;

namespace Game.Tests.Lesson;

public sealed class LessonTests : LessonGame
{
    static float MetresTo(TutorialController.TutorialAnimalMeta animal) => animal.animalInstance!.Position.Z - Rider.Position.Z;

    [Fact]
    public void Who_holds_on_runs_and_who_lets_go_stops()
    {
        ChooseRider();
        Assert.Equal("human0", Rider.steed!.animalVariantMeta!.id);
        Pass(4);
        // The player has not touched the screen for four seconds, and the horse has to wait in
        // front of him all the same.
        Assert.InRange(MetresTo(Lesson.animal1Meta), 42, 43.5f);
        Finger(true);
        Pass(0.8f);
        Finger(false);
        Frames(2);
        float full = Rider.startTimer;
        Frames(6);
        // The run-up is lost gradually: 0.4 within six frames. A short slip of the finger does not
        // cost all of it.
        Assert.Equal(0.4f, full - Rider.startTimer, 0.01f);
        Pass(1);
        // Letting go on foot is no fall: the rider stands still in the same stage and can start
        // again.
        Assert.Equal((STEP_PERSON_RUN, 0, PlayerState.riding), (Lesson.TutorialStage, Rider.startTimer, Rider.state));

        Finger(true);
        PlayTo(STEP_PERSON_JUMP, 10);
        Assert.True(Rider.startTimer >= Rider.startTimerMax);
        Assert.True(MetresTo(Lesson.animal1Meta) < 28);
        NothingWentWrong();
    }

    [Fact]
    public void It_speaks_of_what_the_player_pressed_last()
    {
        ChooseRider();
        Pass(1);
        Assert.Equal("Hold to run!", Told());
        Input.Feed(Key.Up, true);
        Frames(2);
        Assert.Equal("Hold space to run!", Told());
        Finger(true);
        Frames(2);
        Assert.Equal("Hold to run!", Told());

        // Single also fails if two texts are shown at once, so the old prompt has to be gone.
        static string Told() => Scene.First<LessonPrompts>()!.Object.All<Text>().Single(static text => text.Object.Shown).Value;
    }

    [Fact]
    public void Time_waits_for_the_next_touch()
    {
        ChooseRider();
        // The stages stand in the order of the lesson, because Learn cannot go back to an earlier
        // one.
        foreach (var (stage, time) in new[]
        {
            (STEP_RIDE_HORSE, 0.1f), (STEP_STEER_HORSE, 1), (STEP_RIDE_BUFF, 0.1f), (STEP_HIDE_RIDE_CONTROLS, 1), (STEP_DRAG_CONTROLS, 0.5f)
        })
        {
            double before = Time.Now;
            Learn(stage);
            Assert.Equal(time, Lesson.tutorialTimeScale!.Scale);
            // The start is taken anew in each round, so this is the game time between hiding the
            // controls and the slow-down for dragging.
            if (stage == STEP_DRAG_CONTROLS) Assert.InRange(Time.Now - before, 2.25, 2.4);
            if (stage is not (STEP_STEER_HORSE or STEP_HIDE_RIDE_CONTROLS)) continue;
            // A player who lets go right after he has landed falls off.
            Frames(2);
            Assert.True(Lesson.tutorialRoot!.Find("KeepHolding")!.Shown);
        }
        Assert.Equal("buffalo0", Rider.steed!.animalVariantMeta!.id);
        float x = 0.5f;
        // The finger moves sideways by 0.4 percent of the width at each check, until the rider has
        // gone far enough aside for the catch to begin.
        PlayUntil(() => { Finger(true, x += 0.004f); return Lesson.TutorialStage == STEP_CAPTURE_BUFF; }, atMost: 8);
        Assert.InRange(MathF.Abs(Rider.Position.X), 3, 3.6f);
        Assert.Equal(1, Lesson.tutorialTimeScale!.Scale);
        NothingWentWrong();
    }

    /// <summary>
    /// The rider catches up with the buffalo only because it gets slower the nearer it is to its place. This has to work at every frame rate.
    /// </summary>
    [Theory]
    [InlineData(10)]
    [InlineData(60)]
    [InlineData(144)]
    public void Nobody_waits_long_for_a_jump_on_any_computer(float framesASecond)
    {
        ChooseRider();
        foreach (var jump in new[] { STEP_PERSON_JUMP, STEP_JUMP_HORSE })
        {
            // Learns up to the stage just before the jump, so that the clock measures only the
            // wait for the jump itself.
            Learn(jump - 1, framesASecond);
            double began = Time.Now;
            Learn(jump, framesASecond);
            Assert.InRange(Time.Now - began, 1, 5);
        }
        Learn(STEP_DRAG_CONTROLS, framesASecond);
        NothingWentWrong();
    }

    [Fact]
    public void The_buffalo_keeps_its_distance_and_comes_nearer_for_the_jump()
    {
        ChooseRider();
        Learn(STEP_STEER_HORSE);
        var (horse, buffalo) = (Lesson.animal1Meta.animalInstance!, Lesson.animal2Meta.animalInstance!);
        // The buffalo keeps 53 metres ahead until the rider is to aim at it, and then lets him
        // come 16 metres nearer.
        foreach (var (stage, ahead) in new[] { (STEP_STEER_HORSE, 53), (STEP_JUMP_HORSE, 53), (STEP_TARGET_BUFF, 37), (STEP_RIDE_BUFF, 37) })
        {
            Learn(stage);
            // The target vector is relative to the buffalo and its Y runs along the world's Z. The
            // sum is the place it makes for, not the place it has reached.
            float makesFor = buffalo.Position.Z + buffalo.hurlstormAI!.CalculateTargetVector().Y;
            Assert.Equal(ahead, makesFor - horse.Position.Z, 0.01f);
        }
    }

    [Theory]
    [InlineData(STEP_JUMP_HORSE, 53)]
    [InlineData(STEP_TARGET_BUFF, 37)]
    public void The_buffalo_waits_for_a_horse_that_stops(TutorialController.eTutorialStage stage, float ahead)
    {
        ChooseRider();
        Learn(STEP_JUMP_HORSE);
        var (horse, buffalo) = (Lesson.animal1Meta.animalInstance!, Lesson.animal2Meta.animalInstance!);
        // Sets the stage by hand, because the rider could not get there with a horse that stands
        // still.
        Lesson.SetTutorialStage(stage, initialState: true);
        horse.Enabled = false;
        Pass(6);
        // Here the buffalo's real place counts, so it gets six seconds to settle and a metre of
        // tolerance.
        Assert.Equal(ahead, buffalo.Position.Z - horse.Position.Z, 1f);
    }

    [Theory]
    [InlineData(STEP_TARGET_HORSE, true, "lessonLand")]   // does not touch again
    [InlineData(STEP_RIDE_HORSE, true, "lessonLand")]
    [InlineData(STEP_STEER_HORSE, false, "africaTutorialHint3")]   // lets go too early
    [InlineData(STEP_RIDE_BUFF, false, "lessonLand")]
    [InlineData(STEP_DRAG_CONTROLS, false, "lessonTame")]
    public void Who_falls_is_told_why_and_tries_again(TutorialController.eTutorialStage at, bool isForgiven, string why)
    {
        ChooseRider();
        Learn(at);
        // Right after the landing the rider cannot jump yet. The finger stays down until he rides
        // and that timer has run out, so that letting go is the mistake meant here.
        if (at == STEP_STEER_HORSE) PlayUntil(static () => { Finger(true); return Rider.state == PlayerState.riding && Rider.canJumpTimer < 0; }, atMost: 3);
        Finger(false);
        bool crashed = false, covered = false;
        PlayUntil(() =>
        {
            // Crash and cover are over before the lesson starts again, so each is remembered from
            // the frame in which it is seen.
            crashed |= Rider.state == PlayerState.crashed;
            covered |= UIController.Instance.screenWipe!.Object.Shown;
            return Lesson.TutorialStage == STEP_PERSON_RUN;
        }, atMost: 25);
        // While the land is built again the screen has to be covered.
        Assert.Equal((!isForgiven, !isForgiven), (crashed, covered));
        PlayUntil(static () => GM.Instance.gameState == GameState.Game, atMost: 3);
        // He is on foot again, whichever animal he fell from.
        Assert.Equal(("human0", eTutorialState.Active), (Rider.steed!.animalVariantMeta!.id, Lesson.activeState));
        Frames(3);
        Assert.True(Lesson.tutorialRoot!.Find("Hold")!.Shown, "Nobody says how to go on.");
        Assert.Equal((true, Texts.Get(why)), (Lesson.tutorialRoot!.Find("Why")!.Shown, Lesson.tutorialRoot.Find("Why")!.Get<Text>()!.Value));
        // Now the player does everything right.
        Learn(STEP_DRAG_CONTROLS);
        NothingWentWrong();
    }

    [Fact]
    public void Who_misses_the_horse_after_a_long_run_is_not_run_over_by_it()
    {
        ChooseRider();
        Learn(STEP_PERSON_JUMP);
        // Learn leaves the finger down, so the rider runs on for seven seconds past the moment to
        // jump.
        Pass(7);
        Finger(false);
        PlayUntil(static () => Lesson.TutorialStage == STEP_PERSON_RUN, atMost: 15);
        float fellAt = Rider.Position.Z;
        Pass(3);
        // Without a touch he has to stay about where he fell. A horse that ran into him would push
        // him on or knock him down.
        Assert.InRange(Rider.Position.Z, fellAt, fellAt + 10);
        Learn(STEP_STEER_HORSE);
    }

    [Theory]
    [InlineData(0, eTutorialState.CharacterSelect)]
    [InlineData(1, eTutorialState.Savannah)]
    [InlineData(2, eTutorialState.Inactive)]
    public void The_zoo_tells_where_the_player_stands(int animals, eTutorialState expected)
    {
        // Take uses them in this order: one animal means the buffalo alone, and only both together
        // complete the lesson.
        string[] caught = ["buffalo0", "zebra0"];
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 1, Calendar = FirstDay, Lesson = true });
        foreach (string id in caught.Take(animals)) ZooManager.Instance.AddDatabaseAnimal(id);
        Frames(2);
        Assert.Equal((expected, animals == 2), (Lesson.activeState, Lesson.IsComplete));
    }

    [Fact]
    public void Testers_can_skip_it()
    {
        OpenTheGame();
        Lesson.Debug_SkipTutorial();
        Frames(30);
        AwaitTheTitle();
        // Skipping has to leave the same two animals that the lesson would have brought, because
        // the zoo decides where the player stands.
        Assert.Equal((true, GameState.Zoo, 2), (Lesson.IsComplete, GM.Instance.gameState, ZooManager.Instance.AnimalCountTotal_AlreadyGet()));
    }
}
