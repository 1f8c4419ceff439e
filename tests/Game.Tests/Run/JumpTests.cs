/*
 * Follows a jump from the lifted finger to the landing, the miss or the crash. Tests that start in
 * mid-air call Jump, which rides for a second without the herd, lets go and returns once the rider
 * is flying. From there Place puts a target ahead, Hold asks for the landing, and PlayUntil steps
 * frames up to the next state, so that times can be measured between states.
 */
namespace Game.Tests.Run;

public class JumpTests : RunGame
{
    void Jump()
    {
        BeginRun();
        SendHerdAway();
        Play(1);
        Release();
        PlayUntil(static () => Rider.state == PlayerState.flying, atMost: 0.1f);
    }

    [Fact]
    public void Letting_go_jumps_and_touching_again_lands_on_the_next_animal()
    {
        BeginRun();
        SendHerdAway();
        Play(1);
        var zebra = Place("zebra0", ahead: 16);
        Release();
        PlayUntil(() => Rider.landingRange!.targetedAnimal == zebra, atMost: 3);
        Assert.Equal(0.4f, Time.Scale);
        // The count may start at any value, so only its growth by one is checked.
        int landings = StatsManager.Instance.jumpsLanded.Value;
        Hold();
        PlayUntil(() => Rider.state == PlayerState.landing, atMost: 0.1f);
        double began = Time.Now;
        PlayUntil(() => Rider.state == PlayerState.riding, atMost: 1);
        // 0.06 to cast, 0.06 to throw and 0.05 to pull, each rounded up to whole frames.
        Assert.InRange(Time.Now - began, 0.16, 0.23);
        Assert.Same(zebra, Rider.steed);
        Assert.Equal((1, landings + 1, 1f), (Rider.jumpCount, StatsManager.Instance.jumpsLanded.Value, Time.Scale));
        // The new steed is not ready this soon after the landing, so letting go does not end the
        // ride at once.
        Release();
        Play(0.05f);
        Assert.Equal(PlayerState.riding, Rider.state);
        NothingWentWrong();
    }

    [Theory, InlineData(1), InlineData(-1)]
    public void A_rider_who_clears_the_wall_comes_to_lie_on_the_land_behind_it(int side)
    {
        Jump();
        var track = Track.GetPathStateAt(Rider.Position.Z);
        // Puts him 12 metres beyond the edge on either side: on a track 30 wide that is 15 + 12 =
        // 27 metres from its middle.
        Rider.Position = Rider.Position with { X = track.pathMiddle + side * (track.width / 2 + 12), Y = 9 };
        PlayUntil(static () => Rider.state == PlayerState.crashed, atMost: 5);
        Play(0.5f);
        Assert.InRange(Rider.Position.Y, 0.1f, 9);
    }

    [Fact]
    public void A_jump_is_10_high_and_31_fast_and_slows_time_once_the_lasso_is_out()
    {
        Jump();
        // The jump starts at 10, and gravity may already have taken a little when the state is
        // first seen.
        Assert.InRange(Rider.yVelocity, 9.4f, 10);
        Assert.Equal((31, 1f), (Rider.jumpSpeed, Time.Scale));
        Assert.False(Rider.landingRange!.Object.Shown);
        float before = Rider.yVelocity;
        Play(0.1f);
        // Gravity takes 18 a second, so 1.8 in a tenth of a second. The tolerance leaves room for
        // whole frames.
        Assert.Equal(before - 1.8f, Rider.yVelocity, 0.4f);
        Assert.False(Rider.landingRange.Object.Shown);
        Play(0.15f);
        Assert.True(Rider.landingRange.Object.Shown);
        Assert.Equal(0.8f, Time.Scale);
        PlayUntil(static () => Rider.state == PlayerState.crashed, atMost: 4);
    }

    [Fact]
    public void After_the_first_jump_no_finger_means_jump()
    {
        Jump();
        var zebra = Place("zebra0", ahead: 3);
        PlayUntil(() => Rider.landingRange!.targetedAnimal == zebra, atMost: 2);
        Hold();
        PlayUntil(static () => Rider.state == PlayerState.landing, atMost: 0.1f);
        double touched = Time.Now;
        PlayUntil(static () => Rider.state == PlayerState.riding, atMost: 1);
        // It is too early for a jump, which follows as soon as the steed is ready for it.
        Release();
        PlayUntil(static () => Rider.state == PlayerState.flying, atMost: 0.5f);
        // The landing takes about 0.17 seconds of this, and the rest is the wait until the steed
        // can jump.
        Assert.InRange(Time.Now - touched, 0.29, 0.34);
    }

    [Fact]
    public void Below_the_ground_one_falls_four_times_as_fast()
    {
        Jump();
        Rider.Position = new(0, -1, Rider.Position.Z + 1000);
        // From zero, the speed after one frame is gravity's share alone: 72 a second, four times
        // the usual 18.
        Rider.yVelocity = 0;
        Frames(1);
        Assert.Equal(-72 * Time.Step, Rider.yVelocity, 0.001f);
    }

    [Fact]
    public void Whoever_was_eaten_on_the_way_is_not_mounted()
    {
        Jump();
        var zebra = Place("zebra0", ahead: 3);
        PlayUntil(() => Rider.landingRange!.targetedAnimal == zebra, atMost: 2);
        Hold();
        PlayUntil(static () => Rider.state == PlayerState.landing, atMost: 0.1f);
        // The landing is already under way here, so it has to notice the change by itself and give
        // him back to the air.
        zebra.state = AnimalState.eaten;
        PlayUntil(static () => Rider.state != PlayerState.landing, atMost: 1);
        Assert.Equal(PlayerState.flying, Rider.state);
        Assert.NotSame(zebra, Rider.steed);
    }

    [Fact]
    public void The_opening_drop_takes_0_38_seconds()
    {
        BeginRun();
        Rider.RestartPlayer(waitToStart: true);
        var steed = Rider.steed!;
        Rider.Run(Rider.StartRunLanding());
        // No frame is played before this, so the steed must hang near its full height as soon as
        // Run returns.
        Assert.InRange(steed.Position.Y, 47, 50);
        double began = Time.Now;
        PlayUntil(static () => Rider.state == PlayerState.riding, atMost: 1);
        Assert.InRange(Time.Now - began, 0.38, 0.42);
        Assert.Equal(new Vector3(0, 0, 15), steed.Position);
    }
}
