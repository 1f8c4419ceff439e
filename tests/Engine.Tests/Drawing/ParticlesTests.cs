/*
 * Checks how many particles a system has in the air, where they lie and when it is over, also for
 * systems on child objects. Add starts each test from a style that lasts half a second, with
 * particles living exactly one second, and the test changes what it needs. Time moves only by
 * Frames, Loop.Frame and Advance, so the counts can be worked out beforehand, at 60 frames a
 * second for Frames.
 */
namespace Engine.Tests.Drawing;

public class ParticlesTests : Fresh
{
    static Particles Add(Func<ParticleStyle, ParticleStyle> change, GameObject? on = null)
    {
        var style = change(new ParticleStyle { Duration = 0.5f, Lifetime = 1, LifetimeVaries = 0 });
        if (on is not null) return on.Add<Particles>(p => p.Style = style);
        return Scene.Add<Particles>("particles", p => p.Style = style);
    }

    [Fact]
    public void A_burst_flies_for_its_lifetime_and_then_is_over()
    {
        var particles = Add(static s => s with { Burst = 5 });
        Loop.Frame();
        Assert.Equal(5, particles.Count);
        // After about 0.68 seconds the system's half second is over, but its particles have not
        // lived their full second; 25 frames later, at 1.1, they have.
        Frames(40);
        Assert.False(particles.IsPlaying);
        Assert.Equal(5, particles.Count);
        Frames(25);
        Assert.Equal(0, particles.Count);
    }

    [Fact]
    public void As_many_come_as_the_rate_says_however_long_the_frames_are()
    {
        var particles = Add(static s => s with { Rate = 30, Duration = 10, Lifetime = 5 });
        // 20 frames of 0.04 and 12 of a sixtieth make one second, so 30 are due. A long frame owes
        // 1.2 particles, and the fraction must be carried on or only 20 would come from these
        // frames.
        for (int i = 0; i < 20; i++) Loop.Frame(0.04f);
        Frames(12);
        Assert.InRange(particles.Count, 29, 31);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(20)]
    public void Prints_lie_evenly_along_the_way_at_any_frame_rate(int rate)
    {
        const float metresASecond = 31;
        var prints = Add(static s => s with { PerMetre = 1, Speed = 0, Loops = true, Lifetime = 5 });
        for (int i = 0; i < rate; i++)
        {
            // At 20 frames a second one step is 1.55 metres, so some frames lay two prints. They
            // have to be spread along the step, not dropped where it ends.
            prints.Position += new Vector3(0, 0, metresASecond / rate);
            Loop.Frame(1f / rate);
        }
        // Sorted, because the gaps below are measured between neighbours along the way.
        float[] places = [.. prints.Flying.ToArray().Select(static print => print.Start.Z).Order()];
        Assert.InRange(places.Length, 30, 31);
        Assert.All(places.Zip(places.Skip(1)), static pair => Assert.Equal(1, pair.Second - pair.First, 0.01f));
    }

    [Fact]
    public void Those_that_fly_stay_behind_when_their_object_moves_on()
    {
        var particles = Add(static s => s with { Burst = 1, Speed = 0 });
        // With a speed of 0 only the object's own move could shift the particle.
        particles.Position = new(100, 0, 0);
        Loop.Frame();
        Assert.Equal(0, particles.Pose(particles.Flying[0], out _).Translation.X);
    }

    [Fact]
    public void While_game_time_stands_still_only_a_hand_moves_them()
    {
        var particles = Add(static s => s with { Burst = 3 });
        Loop.Frame();
        Time.Scale = 0;
        // More than three seconds by the frames, three times a lifetime, yet none may age while
        // Scale is 0.
        Frames(200);
        Assert.Equal(3, particles.Count);
        particles.Advance(1.1f);
        Assert.Equal(0, particles.Count);
    }

    [Fact]
    public void What_is_told_to_a_system_reaches_those_on_its_children()
    {
        var parent = Add(static s => s with { Rate = 60, Loops = true });
        var child = Add(static s => s with { Burst = 2, Duration = 0.1f }, parent.Object.Add(new GameObject("child")));
        // After 1.5 seconds the child's burst has come and died, while the looping parent still
        // plays.
        Frames(90);
        Assert.Equal((true, false, 0), (parent.IsPlaying, child.IsPlaying, child.Count));

        parent.Restart();
        // Read without a frame in between: a burst is there at once, but a rate needs time to
        // pass, so the parent has none yet.
        Assert.Equal((0, 2, true), (parent.Count, child.Count, child.IsPlaying));
        parent.Pause();
        Frames(90);
        // Paused for longer than their lifetime, the child's two are still there.
        Assert.Equal(2, child.Count);
        parent.Stop();
        parent.Clear();
        Assert.Equal((false, 0), (parent.IsPlaying, child.Count));
    }
}
