/*
 * Checks how finger movements turn into steering and jumps, and how speed, camera and wind follow
 * the ride. Begin starts a run without the herd and puts the finger in the middle. Drag then moves
 * it from where it was, as the static field at remembers the place between calls. The tests of
 * flicks feed the input themselves, since Hold only moves the finger across.
 */
namespace Game.Tests.Run;

public class SteeringTests : RunGame
{
    /// <summary>Moves the finger to the side within one frame.</summary>
    static void Drag(float inches)
    {
        // Turns inches into pixels and then into a share of the width: at 100 dots an inch and
        // 1000 pixels, one inch adds 0.1.
        at += inches * Screen.Dpi / Screen.Width;
        Hold(at);
        Loop.Frame();
    }

    /// <summary>
    /// Where the finger is, as a share of the screen's width. It outlives a test, so Begin has to
    /// set it before the first Drag.
    /// </summary>
    static float at;

    void Begin()
    {
        BeginRun();
        SendHerdAway();
        at = 0.5f;
        // Plays a frame with the finger at rest, so that the next drag is measured from the
        // middle.
        Drag(0);
    }

    [Fact]
    public void An_inch_in_a_frame_is_an_input_of_215()
    {
        Begin();
        Rider.steed!.Enabled = false;
        Drag(1);
        Assert.Equal(215, Rider.steed.inputThisFrame, 0.5f);
        // Input counts from the frame before and not from where the finger first came down, so two
        // inches back give twice the amount with the other sign.
        Drag(-2);
        Assert.Equal(-430, Rider.steed.inputThisFrame, 1f);
    }

    [Fact]
    public void Whoever_holds_the_mouse_while_the_window_fills_the_screen_keeps_his_way()
    {
        Begin();
        Play(1);
        float before = Rider.Position.X;
        Screen.Resize(1920, 1080);
        // The finger keeps its share of the width, but its pixels change with the window. That
        // difference must not count as a drag.
        Drag(0);
        Play(0.5f);
        Assert.Equal(before, Rider.Position.X, 0.1f);
    }

    /// <summary>The way of his finger in the meantime used to count as one drag, and the steed swung aside.</summary>
    [Theory]
    [InlineData(PlayerState.waitingForStart)]
    [InlineData(PlayerState.riding)]
    [InlineData(PlayerState.flying)]
    public void Whoever_puts_his_finger_elsewhere_before_the_start_in_a_pause_or_in_the_air_rides_straight_on(PlayerState when)
    {
        Begin();
        Play(1);
        Release();
        // Each case brings the finger from 0.5 to 0.8 of the width while nobody is steering, and
        // then leads back to riding.
        if (when == PlayerState.waitingForStart)
        {
            Rider.RestartPlayer(waitToStart: true);
            Frames(2);
            Hold(0.8f);
            Rider.Run(Rider.StartRunLanding());
        }
        else if (when == PlayerState.riding)
        {
            GM.Instance.Pause();
            GM.Instance.Resume(isTransition: false);
            // Resuming takes a while, and the finger comes down elsewhere during that time.
            Frames(60);
            Hold(0.8f);
            PlayUntil(static () => GM.Instance.gameState == GameState.Game, atMost: 5);
        }
        else
        {
            PlayUntil(static () => Rider.state == PlayerState.flying, atMost: 0.1f);
            Hold();
            Frames(2);
            Hold(0.8f);
            Frames(2);
            // Starts the landing directly, so it does not matter whether the lasso would have
            // found the horse.
            Rider.Run(Rider.LandingSequence(Place("horse0", ahead: 6)));
        }
        PlayUntil(static () => Rider.state == PlayerState.riding, atMost: 1);
        Frames(3);
        float before = Rider.Position.X;
        // A real but tiny movement of a thousandth of the width. If the way from 0.5 to 0.8 were
        // still counted, he would swing far more than half a metre.
        Hold(0.801f);
        Play(0.5f);
        Assert.Equal(before, Rider.Position.X, 0.5f);
    }

    [Fact]
    public void Nobody_turns_farther_than_44_degrees_and_sharp_turns_brake()
    {
        Begin();
        Play(1);
        Assert.Equal(27, Rider.speed);
        float slowest = 27, farthest = 0;
        for (int i = 0; i < 90; i++)
        {
            // Swings 0.8 inches to and fro in turn, an input of about 172 in each frame, which is
            // enough to reach the greatest angle.
            Drag(i % 2 == 0 ? 0.8f : -0.8f);
            slowest = MathF.Min(slowest, Rider.speed);
            farthest = MathF.Max(farthest, MathF.Abs(Rider.steed!.currentAngle));
        }
        Assert.InRange(farthest, 30, 44.43f);
        // Sharp turns cost about a third of the usual speed of 27.
        Assert.InRange(slowest, 17, 18);
    }

    [Fact]
    public void A_run_gets_faster_for_more_than_three_minutes()
    {
        Begin();
        Rider.steed!.Enabled = false;
        float before = Rider.speedScale;
        Play(10);
        Assert.Equal(0.066f, Rider.speedScale - before, 0.001f);
        // At 0.0066 a second, 195 seconds add 1.29 to the first 1, just short of the limit. The
        // limit of 2.3 is reached after about 197 seconds, within the next 8.
        Play(185);
        Assert.InRange(Rider.speedScale, 2.25f, 2.3f);
        Play(8);
        Assert.Equal(2.3f, Rider.speedScale, 0.01f);
        Rider.GradualRestart();
        // No frame is played in between, so the scale has to be back at once.
        Assert.Equal(1, Rider.speedScale, 0.001f);
    }

    [Fact]
    public void The_camera_leans_towards_the_middle_of_the_track_but_stays_near_the_rider()
    {
        Begin();
        var steed = Rider.steed!;
        steed.Enabled = false;
        // Puts the steed ten metres left of the middle. The camera's target then goes only three
        // of these towards the middle.
        steed.Position = new(Track.GetPathStateAt(steed.Position.Z + 10).pathMiddle - 10, 0, steed.Position.Z);
        Play(2);
        Assert.Equal(steed.Position.X + 3, CameraTarget.Instance.Position.X, 0.01f);
        Assert.Equal(Rider.Position.Z + 10, CameraTarget.Instance.Position.Z, 0.01f);
    }

    /// <summary>
    /// The cases try both sides, with animals of different build.
    /// </summary>
    [Theory]
    [InlineData("buffalo0", -14)]
    [InlineData("giraffe0", 14)]
    [InlineData("vulture0", 14)]
    public void The_rider_stays_well_within_the_picture_at_a_wall_and_through_a_jump(string variant, float across)
    {
        Begin();
        var steed = Mount(variant);
        steed.Position = steed.Position with { X = across };
        (steed.runSpeedModifier, steed.hasJumpOverride) = (0, false);
        Play(2);
        Release();
        // Looks at each of the 50 frames after letting go, because he could leave the picture for
        // just a moment of the jump.
        for (int i = 0; i < 50; i++, Loop.Frame())
        {
            var seen = Camera.Main!.ToViewport(Rider.Position);
            Assert.True(seen is { X: > 0.25f and < 0.75f, Y: > 0.15f and < 0.65f }, $"He is at {seen} after {i} frames.");
        }
    }

    [Fact]
    public void A_flick_jumps_for_those_who_chose_it()
    {
        Begin();
        Play(1);
        Rider.SetControlFlick(true);
        Release();
        // With this control, merely letting go is no jump, so he still rides after 0.3 seconds.
        Play(0.3f);
        Assert.Equal(PlayerState.riding, Rider.state);
        Hold();
        Frames(2);
        // The finger rises 0.15 inches in each frame and leaves the screen with the fourth step,
        // while it is still moving.
        for (int i = 1; i <= 4; i++)
        {
            Input.Feed(0, new(Screen.Width * 0.5f, Screen.Height * 0.4f + i * 0.15f * Screen.Dpi), down: i < 4);
            Frames(1);
        }
        PlayUntil(() => Rider.state == PlayerState.flying, atMost: 0.1f);
    }

    /// <summary>
    /// A hand slows down before it lets go of a mouse. Such flicks used to be forgotten, and he rode on until his steed threw him. A hand that goes back
    /// down, steers or rests for longer has not flicked.
    /// </summary>
    [Theory]
    [InlineData(0, 0.05f, 0, PlayerState.flying), InlineData(0, -0.2f, 0, PlayerState.riding), InlineData(0.3f, 0, 0, PlayerState.riding)]
    [InlineData(0, 0.05f, 30, PlayerState.riding)]
    public void A_flick_may_end_gently(float acrossThen, float upThen, int framesAtRest, PlayerState then)
    {
        Begin();
        Play(1);
        Rider.SetControlFlick(true);
        Vector2 inches = default, next = new(acrossThen, upThen);
        // Adds the step to the way so far, because Feed takes a place on the screen and not a
        // movement.
        void Move(Vector2 step, bool down) =>
            Input.Feed(0, new Vector2(Screen.Width * 0.5f, Screen.Height * 0.4f) + (inches += step) * Screen.Dpi, down);
        // Three quick steps up are followed by two of the case's own and a last small one. With
        // 0.05 upwards the finger ends 0.66 inches above its start, and with -0.2 only 0.16.
        foreach (var step in (Vector2[])[new(0, 0.05f), new(0, 0.2f), new(0, 0.3f), next, next, new(0, 0.01f)])
        {
            Move(step, down: true);
            Frames(1);
        }
        Frames(framesAtRest);
        // Lets go where the finger already is, so the release itself adds no movement.
        Move(default, down: false);
        Frames(1);
        Frames(3);
        Assert.Equal(then, Rider.state);
    }

    [Fact]
    public void The_wind_tells_how_fast_he_rides()
    {
        BeginRun();
        SendHerdAway();
        // He rides for 4.5 seconds at up to the highest speed, and a crash would spoil the later
        // measurements.
        CheatOptions.Current.IsInvincible = true;
        float[] streaks = [.. new[] { 1, 1.5f, 2.3f }.Select(static faster =>
        {
            Rider._speedScale = faster;
            Play(1.5f);
            return CameraController.Instance.speedStreaks!.Rate;
        })];
        // There is no wind at the first speed and the full rate of 110 at the highest, with
        // something clearly between them at 1.5.
        Assert.True(streaks is [0, > 22 and < 90, 110], string.Join(", ", streaks));
    }
}
