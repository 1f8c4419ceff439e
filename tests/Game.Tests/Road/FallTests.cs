/*
 * Checks what the results page and Trovano.Fall tell a player about how a ride ended. Some tests
 * play a ride to its end and read the words and the advice off the page. Others call
 * Trovano.Fall.Of with a reason, the thing that was hit or null, and the steed, and look at the
 * cause, words, advice or picture in the answer. The zoo is opened and a ride begun before
 * anything else, since the steed and the landing range are taken from the running ride.
 */
namespace Game.Tests.Road;

public class FallTests : RoadGame
{
    [Fact]
    public void The_results_tell_who_ended_the_ride_and_what_helps()
    {
        OpenTheZoo();
        Ride();
        PlayUntil(static () => Rider.Position.Z > 40, atMost: 5);
        var zebra =
            AnimalSpawner.Instance.SpawnAnimal(AnimalManager.Instance.GetAnimalVariant("zebra0")!, Rider.steed!.Position + new Vector3(0, 0, 4), 0, false)!;
        // Both protections are taken away before the collision, the steed's immunity to animals
        // and the rider's timer at the start, so that neither can keep this zebra from ending the
        // ride.
        Rider.steed.immuneToAnimals = false;
        Rider.startImmunityTimer = -1;
        // The collision is handed in directly with the zebra's own collider, so the animal named
        // on the page is known and does not depend on where the wild herd happens to stand.
        Rider.steed.RidingCollision(zebra.boxCollider!);
        PlayUntil(static () => HudState() == "UI_gameOver", atMost: 15);
        Assert.Equal("You ran into this zebra!", Words("Results/Stage/Story/Fall/Card/Words"));
        Assert.Equal(Texts.Get("fallAnimalAdvice"), Words("Results/Stage/Story/Fall/Card/Advice"));
        NothingWentWrong();
    }

    [Fact]
    public void Somebody_new_who_never_waits_for_the_heart_to_fill_is_told_to()
    {
        OpenTheZoo();
        Ride();
        // Four changes of animal with five frames after each make 20 frames of riding, so no heart
        // gets the time to fill. Each new zebra appears six units ahead and is mounted at once,
        // without a crash.
        for (int landings = 0; landings < 4; landings++)
        {
            var next =
                AnimalSpawner.Instance.SpawnAnimal(AnimalManager.Instance.GetAnimalVariant("zebra1")!, Rider.steed!.Position + new Vector3(0, 0, 6), 0, false)!;
            Rider.steed.LeaveAnimal(crashed: false, playCrashAnim: false);
            Rider.Ride(next, startingAnimal: false);
            Frames(5);
        }
        FallAndSeeTheResults();
        Assert.Equal(Texts.Get("fallTooSoonAdvice"), Words("Results/Stage/Story/Fall/Card/Advice"));
        // The advice belongs to that one fall.
        Touch("Results/bar_bot/Next/Retry");
        ArriveOnTheTrack();
        // Nobody changes animals in this second ride, so the same advice could only come from
        // landings that were still counted from the first.
        FallAndSeeTheResults();
        Assert.NotEqual(Texts.Get("fallTooSoonAdvice"), Words("Results/Stage/Story/Fall/Card/Advice"));
        NothingWentWrong();
    }

    /// <summary>The ring was green, so "nobody was there" would be wrong.</summary>
    [Fact]
    public void Whoever_pressed_too_late_reads_who_got_away()
    {
        OpenTheZoo();
        Ride();
        var range = Rider.landingRange!;
        range.Object.On = true;
        // With the range on but no animal seen in it yet, the cause is Nobody. This is the
        // starting point for the change to Missed below.
        Assert.Equal(FallCause.Nobody, Trovano.Fall.Of("CAUGHT_NOBODY", null, Rider.steed).Cause);
        range.possibleLandingTargets.Add(
            AnimalSpawner.Instance.SpawnAnimal(AnimalManager.Instance.GetAnimalVariant("zebra0")!, Rider.Position + new Vector3(0, 0, 4), 0, false)!);
        // The first call finds the zebra, the second finds an empty list. Only a target that was
        // there and is gone turns the cause into Missed, so both calls are needed, in this order.
        range.GetLandingTarget();
        range.possibleLandingTargets.Clear();
        range.GetLandingTarget();
        var fall = Trovano.Fall.Of("CAUGHT_NOBODY", null, Rider.steed);
        Assert.Equal((FallCause.Missed, "This zebra got away!"), (fall.Cause, fall.Words));
        // Not "while the ring is green": one boy in twelve doesn't see that.
        Assert.Equal(Texts.Get("lessonLand"), fall.Advice);
        (range.Object.On, range.Object.On) = (false, true);
        // Switching the range off and on has made it forget the zebra, so the call that gave
        // Missed a moment ago gives Nobody again.
        Assert.Equal(FallCause.Nobody, Trovano.Fall.Of("CAUGHT_NOBODY", null, Rider.steed).Cause);
    }

    /// <summary>Riders who hit the post of a gate in the middle of the road used to be told to keep away from the edge.</summary>
    [Fact]
    public void A_gate_is_a_thing_on_the_way_and_no_edge()
    {
        OpenTheZoo();
        Ride();
        Assert.Equal(FallCause.Thing, CauseOf("Worlds/greatwall/Obstacles/moonGate"));
        Assert.Equal(FallCause.Wall, CauseOf("Worlds/Savannah/Walls/Straight0"));

        // The reason is the same for both things, so only the thing itself can decide between
        // Thing for the gate and Wall for the straight piece of wall.
        static FallCause CauseOf(string thing) => Trovano.Fall.Of("HIT_OBSTACLE", Resources.Template(thing)!.Copy(), Rider.steed).Cause;
    }

    /// <summary>Carts and crates stand in every land, so their pictures belong to no single one.</summary>
    [Theory, InlineData("Savannah", "cart"), InlineData("jungle", "crate"), InlineData("Savannah", "baobab")]
    public void The_results_show_what_stood_in_the_way(string land, string thing)
    {
        OpenTheZoo();
        Ride();
        Assert.NotNull(Trovano.Fall.Of("HIT_OBSTACLE", Resources.Template($"Worlds/{land}/Obstacles/{thing}")!.Copy(), Rider.steed).Picture);
    }

    [Fact]
    public void Every_way_to_fall_has_words_and_advice()
    {
        OpenTheZoo();
        Ride();
        var steed = Rider.steed!;
        // The obstacle is named after a colon in the reason, because no object is handed in here.
        // The null must not keep any of these reasons from getting words.
        Fall[] falls = [.. ((string[])["HIT_ANIMAL", "HIT_OBSTACLE:boulder", "CAUGHT_NOBODY", "FELL", "EATEN", "BURNT", "STRUCK", "LEFT_BEHIND"]).Select(
            reason => Trovano.Fall.Of(reason, null, steed))];
        // The keys of the advice begin with "fall", as in fallAnimalAdvice, so a key that came
        // through in place of its text would be caught here.
        Assert.All(falls, static fall => Assert.DoesNotContain("fall", fall.Words + fall.Advice, StringComparison.Ordinal));
        // The key is built from the cause's name: Wall needs fallWallAdvice. A cause added to the
        // enum fails here until its text exists.
        Assert.All(Enum.GetValues<FallCause>(), static cause => Assert.NotNull(Texts.Find($"fall{cause}Advice")));
    }
}
