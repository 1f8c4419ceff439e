/*
 * Checks when a ride may be paused, what stands still meanwhile, and how it goes on or ends
 * afterwards. The constructor puts each test in the middle of a ride; the test then pauses by key,
 * corner button, notification or loss of the window, and leaves by the resume button, a key or the
 * way home. Resuming leads through a countdown, so the tests wait for the game state to return to
 * Game before they look at the rider. Press, LetGo and PauseAndRideOn feed the input and run the
 * frames it needs to be noticed.
 */
namespace Game.Tests.Road;

public class PauseTests : RoadGame
{
    /// <summary>
    /// The test framework makes a new instance for each case, so every row of a theory begins with
    /// a fresh zoo and ride.
    /// </summary>
    public PauseTests()
    {
        OpenTheZoo();
        Ride();
    }

    [Fact]
    public void A_paused_run_stands_still_until_three_seconds_are_counted()
    {
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.GAME_PAUSE);
        Frames(30);
        var at = Rider.Position;
        Touch("PauseMenu/Panel/Resume");

        // The countdown runs in real time.
        var seen = new List<string>();
        double begun = Time.Real;
        // The limit of five seconds ends the loop if the count hangs; the checks below then tell
        // what went wrong.
        while (State.gameState == GameState.Paused && Time.Real < begun + 5)
        {
            string shown = Hud.pauseCountdown!.Value;
            // Notes a text only when it differs from the last one, so many frames of "3" give one
            // entry, and a count that started over would show as a second "3".
            if (seen.LastOrDefault() != shown) seen.Add(shown);
            // Asks for another pause in each frame of the count, which must neither restart nor
            // lengthen it.
            OstrixEventManager.Instance.PostNotify(OstrixEventKey.GAME_PAUSE);
            Assert.Equal(at, Rider.Position);
            Loop.Frame();
        }
        Assert.Equal(["3", "2", "1"], seen);
        Assert.Equal(3, Time.Real - begun, 0.15);
        Frames(10);
        Assert.NotEqual(at, Rider.Position);
        Assert.Equal(GameState.Game, State.gameState);
    }

    /// <summary>The first frame after an absence has all of its seconds, but not those in which the computer slept.</summary>
    [Theory]
    [InlineData(1.5f)]
    [InlineData(1 / 60f)]
    public void Whoever_goes_away_while_it_is_counted_is_given_the_whole_count_again(float firstFrame)
    {
        State.Pause();
        Frames(30);
        Touch("PauseMenu/Panel/Resume");
        // Leaves at the last number, where a count that merely went on would end well before the
        // frames below are over.
        PlayUntil(static () => Hud.pauseCountdown!.Value == "1", atMost: 5);
        Loop.Pause();
        Loop.Resume();
        Loop.Frame(firstFrame);
        var at = Rider.Position;
        // At a sixtieth of a second each, 170 frames are about 2.8 seconds, just short of the full
        // count. If the 1.5 seconds of the long first frame were counted too, the rider would
        // already be moving.
        Frames(170);
        Assert.Equal(at, Rider.Position);
        PlayUntil(static () => State.gameState == GameState.Game, atMost: 2);
    }

    /// <summary>Animals before the camera are hidden for a photo only. After a pause they used to stay hidden, and riders ran into them.</summary>
    [Fact]
    public void Who_flies_before_the_camera_is_still_seen_after_a_pause()
    {
        var eye = Camera.Main!;
        var bird = AnimalSpawner.Instance.SpawnAnimal(AnimalManager.Instance.GetAnimalVariant("vulture0")!, default, 0, true)!;
        // Switched off so that its own update does not carry it away from the spot before the
        // camera.
        bird.Enabled = false;
        bird.Position = eye.Position + eye.Object.Forward * 5 - new Vector3(0, 1, 0);
        State.Pause();
        Frames(5);
        Assert.True(bird.skinnedMeshRenderer!.Visible);
        State.Resume(isTransition: true);
        Frames(5);
        Assert.True(bird.skinnedMeshRenderer.Visible);
    }

    [Fact]
    public void Whoever_comes_back_to_the_window_finds_the_run_paused()
    {
        Loop.Pause();
        Loop.Resume();
        // The first frame after the return is given a full minute, and the run must be found
        // paused all the same.
        Loop.Frame(60);
        Frames(30);
        Assert.Equal((GameState.Paused, true), (State.gameState, Hud.pauseMenu!.Shown));
        NothingWentWrong();
    }

    /// <summary>His results are about to open, and the menu would cover them.</summary>
    [Fact]
    public void Whoever_comes_back_to_it_while_his_steed_falls_sees_how_the_ride_ends()
    {
        Frames(60);
        Rider.steed!.StartFall(isLeftSide: true, fromCollision: false, isFrontEdge: false);
        Frames(3);
        Loop.Pause();
        Loop.Resume();
        Frames(2);
        // The rider still counts as riding while his steed falls, so his state alone does not tell
        // that the ride is ending. The absence must not have paused the game here.
        Assert.Equal((GameState.Game, PlayerState.riding), (State.gameState, Rider.state));
        PlayUntil(static () => HudState() == "UI_gameOver", atMost: 15);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void How_far_a_mission_is_is_said_for_a_moment_and_neither_in_a_pause_nor_after_it(bool isDone)
    {
        var words = (isDone ? Hud.missionCompleteText : Hud.missionProgressNumberText)!.Object;
        var slot = MissionManager.Instance.GetActiveMissionController()!.trackedMissions[0];
        // The words belong to the mission signs, so these must be up before anything is announced.
        PlayUntil(static () => Hud.missionGame!.signs!.Object.Shown, atMost: 5);
        if (isDone) slot.OnComplete();
        else Hud.missionGame!.FlashMissionProgress(slot.missionInstance!);
        Frames(2);
        Assert.True(words.Shown);
        State.Pause();
        Frames(30);
        // The pause comes two frames after the words appeared. They must be gone in the menu, and
        // the check at the end makes sure that resuming does not bring them back.
        Assert.False(words.Shown);
        Touch("PauseMenu/Panel/Resume");
        PlayUntil(static () => State.gameState == GameState.Game, atMost: 5);
        Frames(2);
        Assert.False(words.Shown);
    }

    [Fact]
    public void The_way_home_from_a_pause_ends_the_run()
    {
        State.Pause();
        Frames(30);
        Touch("PauseMenu/Panel/Others/Zoo");
        PlayUntil(static () => HudState() == "UI_zooOpen" && IsUncovered, atMost: 10);
        // The time manager is checked as well, since arriving in the zoo does not by itself show
        // that the pause was lifted.
        Assert.Equal((GameState.Zoo, false), (State.gameState, TimeManager.Instance.Paused));
        NothingWentWrong();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void On_the_way_home_nothing_pauses_a_ride_that_is_over(bool isPaused)
    {
        if (isPaused)
        {
            State.Pause();
            Frames(30);
            Touch("PauseMenu/Panel/Others/Zoo");
        }
        else State.TransitionGameToZoo(animalToFocusOnArrival: null);
        Frames(3);
        // Tries the back button and the pause notification together, twice, while the way home is
        // under way.
        for (int press = 0; press < 2; press++)
        {
            UIControllerManager.Instance.UpdateBackButton();
            OstrixEventManager.Instance.PostNotify(OstrixEventKey.GAME_PAUSE);
            Frames(3);
        }
        PlayUntil(static () => HudState() == "UI_zooOpen" && IsUncovered, atMost: 10);
        // Goes on for 300 frames after the zoo has opened, so that a pause which takes effect late
        // is noticed too.
        Frames(5 * 60);
        Assert.Equal((GameState.Zoo, false), (State.gameState, TimeManager.Instance.Paused));
        NothingWentWrong();
    }

    /// <summary>A key that steers counts as a finger on the screen that nobody can lift, so nothing may wait for that.</summary>
    [Theory]
    [InlineData(Key.Left, "escape", "enter"), InlineData(Key.Right, "corner", "touch"),
        InlineData(Key.A, "window", "escape"), InlineData(Key.D, "corner", "enter")]
    [InlineData(Key.Left, "window", "touch"), InlineData(Key.A, "escape", "touch"), InlineData(Key.Space, "escape", "enter")]
    public void Whoever_has_steered_by_a_key_rides_on_from_the_pause(Key steers, string pauses, string ridesOn)
    {
        Press(steers);
        if (pauses == "escape") Press(Key.Escape);
        else if (pauses == "corner") Tap(corner);
        else
        {
            Loop.Pause();
            Loop.Resume();
        }
        Frames(60);
        Assert.Equal((GameState.Paused, true), (State.gameState, Hud.pauseMenu!.Shown));
        if (ridesOn == "touch") Touch("PauseMenu/Panel/Resume");
        else Press(ridesOn == "enter" ? Key.Enter : Key.Escape);
        PlayUntil(static () => State.gameState == GameState.Game, atMost: 4);
        // The state may say Game while the rider stands still, so the test also wants him to get
        // ahead along Z.
        float before = Rider.Position.Z;
        Frames(10);
        Assert.True(Rider.Position.Z > before);
    }

    /// <summary>With a mouse one cannot hold on and press the pause button. The ride used to go on with a rider in the air.</summary>
    [Fact]
    public void Whoever_lets_go_to_pause_still_sits_in_the_saddle()
    {
        Input.Feed(0, new(Screen.Width / 2, Screen.Height * 0.3f), down: true);
        Frames(60);
        var steed = Rider.steed;
        Input.Feed(0, new(Screen.Width / 2, Screen.Height * 0.3f), down: false);
        Frames(20);
        // Makes sure that letting go did start a jump. Without it the test would pass with a rider
        // who never left the saddle.
        Assert.Equal(PlayerState.flying, Rider.state);
        Tap(corner);
        Frames(10);
        Assert.Equal((GameState.Paused, PlayerState.riding, steed), (State.gameState, Rider.state, Rider.steed));
        Touch("PauseMenu/Panel/Resume");
        PlayUntil(static () => State.gameState == GameState.Game, atMost: 4);
        Frames(60);
        Assert.Equal((PlayerState.riding, steed), (Rider.state, Rider.steed));
    }

    /// <summary>The way to the button is no jump, so nothing begins anew. Whoever pauses in the middle of a real jump is still in the air.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Only_a_jump_on_the_way_to_the_pause_button_is_taken_back(bool toTheButton)
    {
        var (steed, capture, thumb) = (Rider.steed!, AnimalCaptureController.Instance, new Vector2(Screen.Width / 2, Screen.Height * 0.3f));
        Input.Feed(0, thumb, down: true);
        // Gives the jump something to lose: a breeding match and a capture that has run for a
        // while before the finger is lifted.
        steed.isBreedingMatch = true;
        capture.Land(steed);
        Frames(60);
        var (caught, patience) = (capture.captureTimer, steed.angerTimer);
        Input.Feed(0, thumb, down: false);
        Frames(20);
        if (toTheButton) Tap(corner);
        else Press(Key.Escape);
        Assert.Equal((GameState.Paused, toTheButton ? PlayerState.riding : PlayerState.flying), (State.gameState, Rider.state));
        // On the way to the button the match, the animal and the capture time must all be kept.
        // After a real jump the match is off, and the capture has lost its time or its animal.
        Assert.Equal((toTheButton, toTheButton), (steed.isBreedingMatch, capture.captureTimer >= caught && capture.currentAnimal == steed));
        Assert.Equal(toTheButton, steed.angerTimer <= patience);
    }

    /// <summary>Some species only throw their rider a moment after he has let go.</summary>
    [Fact]
    public void Whoever_lets_go_of_a_giraffe_to_pause_is_not_thrown_afterwards()
    {
        var giraffe = Mount("giraffe0");
        LetGo();
        PauseAndRideOn();
        // The throw comes with a delay, so the ride has to go on for a while before the rider's
        // seat is checked.
        Frames(60);
        Assert.Equal((PlayerState.riding, giraffe), (Rider.state, Rider.steed));
    }

    /// <summary>
    /// A press on the button used to be a jump that was taken back. So a rhino was slow again, and a griffin stood on its feet, even above a gap.
    /// </summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Whoever_pauses_on_a_rhino_rides_on_as_fast_as_before(bool letsGoFirst)
    {
        var rhino = (Rhino)Mount("rhino0");
        Frames(90);
        if (letsGoFirst) LetGo();
        float ridden = rhino.rideTime;
        PauseAndRideOn();
        // A new start would drop the time below its old value, and counting the pause would add
        // about three seconds. The 0.2 leaves room for the few frames ridden around the pause.
        Assert.InRange(rhino.rideTime, ridden, ridden + 0.2f);
    }

    /// <summary>
    /// The rider must leave his present steed before he takes the new one, which is put on the
    /// ground right where he is.
    /// </summary>
    static Animal Mount(string variant)
    {
        var animal = AnimalSpawner.Instance.SpawnAnimal(AnimalManager.Instance.GetAnimalVariant(variant)!, Rider.Position with { Y = 0 }, 0, true)!;
        Rider.steed!.LeaveAnimal(crashed: false, playCrashAnim: false);
        Rider.Ride(animal, startingAnimal: true);
        return animal;
    }

    /// <summary>
    /// Holds long enough to count as holding on, then lifts the finger and returns 20 frames later
    /// without waiting for a landing.
    /// </summary>
    static void LetGo()
    {
        var thumb = new Vector2(Screen.Width / 2, Screen.Height * 0.3f);
        Input.Feed(0, thumb, down: true);
        Frames(60);
        Input.Feed(0, thumb, down: false);
        Frames(20);
    }

    static void PauseAndRideOn()
    {
        Tap(corner);
        Touch("PauseMenu/Panel/Resume");
        PlayUntil(static () => State.gameState == GameState.Game, atMost: 4);
    }

    /// <summary>One press of an arrow key must not keep the rider on his steed for ever.</summary>
    [Fact]
    public void Whoever_has_steered_by_a_key_lets_go_with_the_mouse()
    {
        Frames(60);
        Press(Key.Left);
        Frames(30);
        Tap(new(Screen.Width / 2, Screen.Height * 0.3f));
        // No touch may be left over from the key, or the tap would not count as letting go.
        Assert.Equal((0, PlayerState.flying), (Input.TouchCount, Rider.state));
    }

    /// <summary>
    /// People pause in tight moments. When a ride ends or an animal is caught in that very frame, the results or the photo come before the menu.
    /// </summary>
    [Theory]
    [InlineData("fall", "escape"), InlineData("fall", "corner"), InlineData("bite", "escape"),
        InlineData("bite", "corner"), InlineData("wall", "escape"), InlineData("catch", "escape")]
    public void What_happens_in_the_frame_of_a_pause_comes_first(string what, string pauses)
    {
        PlayUntil(static () => Rider.Position.Z > 30, atMost: 10);
        if (pauses == "corner")
        {
            Input.Feed(0, corner, down: true);
            Frames(3);
            // No frame is run after the release, so the game sees it in the same frame in which
            // the fate strikes.
            Input.Feed(0, corner, down: false);
        }
        else Input.Feed(Key.Escape, down: true);
        Scene.Add(new GameObject("fate").And<Fate>(f => f.What = what));
        Frames(1);
        // One frame later the game must not be paused, although the pause was asked for in it.
        Assert.Equal(GameState.Game, State.gameState);
        Input.Feed(Key.Escape, down: false);
        if (what == "catch") RideOnFromThePhoto();
        else
        {
            PlayUntil(static () => HudState() == "UI_gameOver", atMost: 15);
            Frames(40);
            Touch("Results/bar_bot/Next/Retry");
        }
        // Waits until a pause is allowed again, which shows that the refused one has left nothing
        // blocked.
        PlayUntil(static () => State.MayPause, atMost: 10);
        NothingWentWrong();
    }

    /// <summary>Strikes in the next frame, after everything else has been updated.</summary>
    [Order(1_000)]
    sealed class Fate : Component
    {
        public string What = "";

        public override void OnUpdate()
        {
            if (What == "fall") Rider.FallCrash();
            else if (What == "bite") Rider.EatenCrash();
            else if (What == "wall") Rider.MountedCrash(true, "HIT_ANIMAL", withoutCrashAnim: false);
            else AnimalCaptureController.Instance.ForceSelfie();
            // Removes itself after one strike, so the ride that follows is not hit again.
            Object.Destroy();
        }
    }

    /// <summary>
    /// Worked out once from the size of the screen, so a test that changed that size later would
    /// tap beside the button.
    /// </summary>
    static readonly Vector2 corner = new(Screen.Width - 20, Screen.Height - 20);

    /// <summary>
    /// Runs frames after the press and after the release, so the game sees both as separate events.
    /// </summary>
    static void Press(Key key)
    {
        Input.Feed(key, down: true);
        Frames(3);
        Input.Feed(key, down: false);
        Frames(3);
    }

    /// <summary>He sees no results, which would tell him.</summary>
    [Fact]
    public void Whoever_goes_home_in_the_middle_of_his_longest_ride_hears_that_it_was_a_record()
    {
        // Sets the distance directly, which makes this the longest ride without riding it.
        Rider.cannonDist = 900;
        Frames(5);
        State.Pause();
        Frames(30);
        Touch("PauseMenu/Panel/Others/Zoo");
        PlayUntil(static () => UIToast.IsShown, atMost: 15);
        // The best distance must already hold this run's metres when the message appears, and the
        // message must name the same number.
        Assert.Equal(LevelSpawner.Instance.bestDistances[(int)Area.Savannah].Value, State.RunMetres);
        Assert.Contains($"{State.RunMetres}", Scene.First<UIToast>()!.toast.Value);
    }
}
