/*
 * Puts steeds, fallen birds and flying animals above missing ground, or lets go of them in the
 * air, and checks whether they fall, fly on or are led back. The gap tests set an animal beside
 * the piece that Promenade returns, step the loop frame by frame and then read the states of rider
 * and animal. Most flight tests start from LeaveInFlight, which ends with the rider in the air,
 * and go on with TakeBackTheJump.
 */
namespace Game.Tests.Rides;

public class GapRides : Run.RunGame
{
    /// <summary>
    /// Sideways distance from the middle of the piece. The vulture test shows both cases: at 0
    /// there is ground to rest on, at -12 there is none. Negated, it gives the gap on the other
    /// side.
    /// </summary>
    const float OverTheGap = -12;

    [Theory, InlineData("horse", true), InlineData("emu", true), InlineData("kirin", false)]
    public void Only_a_kirin_walks_over_a_gap(string species, bool falls)
    {
        var piece = Promenade();
        var steed = Mount(species + "0");
        steed.Position = piece.Position + new Vector3(OverTheGap, 0, AmidTheGaps);
        steed.frontCollider!.Object.On = true;
        // Nobody falls in the first second after a landing.
        (steed.immuneToAnimals, Rider.startImmunityTimer) = (false, -1);
        for (int frame = 0; frame < 50; frame++)
        {
            Hold();
            Loop.Frame();
        }
        // Either sign counts as a fall, because by the last frame the steed may be falling or its
        // rider may have crashed already. For the kirin both must be false.
        Assert.Equal(falls, steed.state == AnimalState.falling || Rider.state == PlayerState.crashed);
        NothingWentWrong();
    }

    /// <summary>He cannot have steered yet. He used to fall all the same.</summary>
    [Theory, InlineData("horse", OverTheGap, 20), InlineData("horse", -OverTheGap, 20), InlineData("emu", OverTheGap, 20), InlineData("kirin", OverTheGap, 50)]
    public void Whoever_has_just_landed_is_led_past_a_gap_and_only_a_kirin_walks_on_air(string species, float across, int longest)
    {
        var piece = Promenade();
        var steed = Mount(species + "0");
        steed.Position = piece.Position + new Vector3(across, 0, AmidTheGaps);
        steed.frontCollider!.Object.On = true;
        // The test above sets -1 and the horse falls. With 1, the same horse at the same spot must
        // still be ridden after 50 frames.
        Rider.startImmunityTimer = 1;
        int overNothing = 0;
        for (int frame = 0; frame < 50; frame++)
        {
            Hold();
            Loop.Frame();
            // Asked after the frame, so it is the new position that counts.
            if (!Rider.IsGroundAtLocation(steed.Position)) overNothing++;
        }
        Assert.Equal((PlayerState.riding, AnimalState.ridden), (Rider.state, steed.state));
        // A longest of 20 allows 0 to 20 frames over nothing, so horse and emu need ground under
        // them for at least 30 of the 50. A longest of 50 demands 30 to 50, so a kirin that is led
        // aside early fails.
        Assert.InRange(overNothing, longest - 20, longest);
    }

    /// <summary>It used to fall from his rope, and he with it.</summary>
    [Fact]
    public void Whoever_is_just_landing_on_an_animal_that_runs_over_an_edge_sits_on_it_and_is_led_back()
    {
        var piece = Promenade();
        Rider.steed!.Position = piece.Position + new Vector3(0, 0, AmidTheGaps - 6);
        Rider.Run(Rider.Jump(0, crashed: false, ignoreJumpOverride: true, isSuperJump: false));
        var target = Place("horse0", ahead: 8);
        // Moved over the gap before the landing starts, so it has nothing under it while he is
        // still coming down.
        target.Position = piece.Position + new Vector3(OverTheGap, 0, AmidTheGaps);
        Rider.Run(Rider.LandingSequence(target));
        for (int frame = 0; frame < 50; frame++)
        {
            Hold();
            Loop.Frame();
        }
        // Comparing the steed too rules out that he still sits on the animal he jumped from.
        Assert.Equal((PlayerState.riding, target), (Rider.state, Rider.steed));
    }

    [Fact]
    public void An_animal_that_its_rider_leaves_over_a_gap_falls()
    {
        var piece = Promenade();
        var left = Mount("horse0");
        Rider.Run(Rider.Jump(0, crashed: false, ignoreJumpOverride: true, isSuperJump: false));
        // Moved only after the jump has begun, so what falls is an animal without its rider. That
        // he is still flying after 30 frames shows that he didn't go down with it.
        left.Position = piece.Position + new Vector3(OverTheGap, 0, AmidTheGaps);
        Frames(30);
        Assert.Equal((PlayerState.flying, AnimalState.falling), (Rider.state, left.state));
    }

    [Theory, InlineData(0, 0.25f), InlineData(OverTheGap, -30)]
    public void A_bird_that_has_crashed_rests_on_the_ground_if_there_is_some(float across, float height)
    {
        var piece = Promenade();
        var vulture = (AnimalFlyer)Place("vulture0", ahead: 20);
        vulture.Position = piece.Position + new Vector3(across, 4, AmidTheGaps);
        vulture.state = AnimalState.crashed;
        Play(4);
        Assert.Equal(height, vulture.Position.Y, 1);
    }

    /// <summary>The butterfly used to be a caterpillar again, and a griffin ran, even above a gap.</summary>
    [Theory, InlineData("butterfly"), InlineData("griffin"), InlineData("dragon"), InlineData("pegasus")]
    public void Whoever_lets_go_of_a_flying_animal_only_to_pause_flies_on(string species)
    {
        var steed = LeaveInFlight(species);
        Rider.TakeBackTheJump();
        Hold();
        Frames(2);
        Assert.Equal((PlayerState.riding, true), (Rider.state, steed.Position.Y > High));
    }

    /// <summary>It used to stay at the height at which its rider had let go.</summary>
    [Fact]
    public void A_griffin_that_was_rising_goes_on_rising_after_a_pause()
    {
        var griffin = (AnimalGriffin)LeaveInFlight("griffin");
        Rider.TakeBackTheJump();
        // The upper bound makes sure that the griffin has not reached its full height yet.
        // Otherwise the wait below would be over at once and prove nothing.
        Assert.InRange(griffin.currentHeight, High, griffin.flyHeight - 0.01f);
        PlayUntil(() =>
        {
            Hold();
            KeepToTheMiddle(griffin);
            // Compared exactly, so the climb has to end on flyHeight itself and not just close to
            // it.
            return griffin.currentHeight == griffin.flyHeight;
        }, atMost: 2);
    }

    /// <summary>A griffin used to rise again, and a dragon's glide was over.</summary>
    [Theory, InlineData("griffin"), InlineData("dragon")]
    public void A_flying_animal_that_was_coming_down_goes_on_coming_down_after_a_pause(string species)
    {
        // The rider lets go below leftAt on the way down, and aFrame is how far a frame may lower
        // the animal. Left at 3.4, it must be between 2.6 and 3.4 after the pause.
        const float leftAt = 3.5f, aFrame = 0.4f;
        BeginRun();
        SendHerdAway();
        var steed = Mount(species + "0");
        bool wasHigh = false;
        PlayUntil(() =>
        {
            Hold();
            KeepToTheMiddle(steed);
            // A steed that has not risen yet is below 3.5 as well, so it must first pass 4.5. Only
            // then is it tired, once, and its height counts as coming down.
            if (!wasHigh && steed.Position.Y > leftAt + 1)
            {
                wasHigh = true;
                Tire(steed);
            }
            return wasHigh && steed.Position.Y < leftAt;
        }, atMost: 12);
        // Read before the 50 frames without a rider, so taking back the jump must also bring back
        // the height at which he let go.
        float left = steed.Position.Y;
        Release();
        Frames(50);
        Rider.TakeBackTheJump();
        Hold();
        Frames(1);
        Assert.InRange(steed.Position.Y, left - 2 * aFrame, left);
        for (int frame = 0; frame < 12; frame++)
        {
            float before = steed.Position.Y;
            Hold();
            Frames(1);
            // The height before the frame is the upper bound: staying level is allowed, rising is
            // not.
            Assert.InRange(steed.Position.Y, 0, before);
        }
    }

    /// <summary>It flies between the camera and the animals below.</summary>
    [Theory, InlineData("butterfly"), InlineData("dragon"), InlineData("pegasus")]
    public void Whoever_has_jumped_off_a_flying_animal_sees_through_it(string species) =>
        Assert.InRange(LeaveInFlight(species).skinnedMeshRenderer!.Alpha, 0, 0.5f);

    /// <summary>
    /// LeaveInFlight lets go above High + 1, that is above 4, which leaves 1 to spare for the
    /// checks against 3.
    /// </summary>
    const float High = 3;

    static Animal LeaveInFlight(string species)
    {
        BeginRun();
        SendHerdAway();
        var steed = Mount(species + "0");
        if (species == "butterfly") Tire(steed);
        PlayUntil(() =>
        {
            Hold();
            KeepToTheMiddle(steed);
            return steed.Position.Y > High + 1;
        }, atMost: 12);
        Release();
        Frames(12);
        // Callers rely on this: a rider who never let go, or who has crashed by now, would make
        // their checks meaningless.
        Assert.Equal(PlayerState.flying, Rider.state);
        return steed;
    }
}
