/*
 * Checks who eats whom: ridden hunters and bush eaters, hunters that run free in the herd, and
 * those that come after the rider. Place and Sit set up the animals, and then a test either forces
 * the meeting with Bump or a direct call, or lets frames pass until the hunter acts by itself. The
 * outcome is read from the states: an eaten animal is in the state eaten or already
 * waitingForRecycle, and a rider who was caught is crashed. Where the rider's own animal would get
 * in the way, its front collider is switched off.
 */
namespace Game.Tests.Rides;

public class EaterRides : RideGame
{
    [Fact]
    public void Each_bush_is_worth_less_to_a_moose_down_to_a_limit()
    {
        var moose = Sit<AnimalTreeEater>("moose");
        (moose.runLength, moose.angerTimer, moose.eatTimerBonus, moose.eatTimerBonusDecay, moose.eatTimerBonusDecayMax) = (100, 0, 2, 0.5f, 1);
        var gained = new List<float>();
        // The bonus starts at 2 and loses 0.5 with each bush until it reaches the limit of 1, so
        // five bushes give 2, 1.5, 1, 1 and 1 seconds. Rounding removes the small errors of float.
        for (int i = 0; i < 5; i++)
        {
            float before = moose.angerTimer;
            moose.EatShrub(Thing(moose, 0, "shrub"));
            gained.Add(MathF.Round(moose.angerTimer - before, 3));
        }
        Assert.Equal([2, 1.5f, 1, 1, 1], gained);
    }

    [Fact]
    public void A_hungry_hunter_stands_still_and_then_eats_its_rider()
    {
        var lion = Sit<AnimalPredator>("lion");
        // Anger has stages. In the first the lion still eats what it meets, in the second it
        // stands still and leaves even a zebra in front of it alone.
        Enrage(lion, stage: 1);
        var meal = Place("zebra0", ahead: 3);
        Bump(lion, meal);
        Assert.Equal(AnimalState.eaten, meal.state);
        Enrage(lion, stage: 2);
        float at = lion.Position.Z;
        // With 0.3 seconds left, the check after 0.2 still finds the rider on the lion, and the
        // wait after it sees him eaten when the time is up.
        lion.angerTimer = 0.3f;
        var spared = Place("zebra0", ahead: 3);
        Bump(lion, spared);
        Play(0.2f);
        // The position is compared exactly, so not even the bump may move the lion.
        Assert.Equal((at, PlayerState.riding, AnimalState.running), (lion.Position.Z, Rider.state, spared.state));
        PlayUntil(() => Rider.state == PlayerState.crashed, atMost: 1);
    }

    [Theory, InlineData(0, false), InlineData(1, true)]
    public void Only_a_taught_lion_eats_lions(float learned, bool eats)
    {
        var lion = Sit<AnimalPredator>("lion", (UpgradeKeys.allowCannibalism, learned));
        var other = Place("lion0", ahead: 3);
        Bump(lion, other);
        Assert.Equal(eats, other.state == AnimalState.eaten);
    }

    [Theory]
    [InlineData("lion", "zebra"), InlineData("bear", "goat"), InlineData("polarbear", "penguin"),
        InlineData("centipede", "ant"), InlineData("shark", "clownfish")]
    public void Hunters_of_the_herd_get_their_prey(string hunter, string prey)
    {
        int caught = 0;
        // A hunt may fail, so one catch in four is enough. The hunter starts 8 m behind its prey,
        // in turn straight behind it and 1 m to the side, and has five seconds.
        for (int i = 0; i < 4; i++)
        {
            var (hunts, runs) = (Place(hunter + "0", ahead: 14, across: i % 2), Place(prey + "0", ahead: 22));
            for (int frame = 0; frame < 300 && runs.state == AnimalState.running; frame++)
            {
                KeepToTheMiddle(Rider.steed!);
                // The rider follows close behind both animals, and without this he could run into
                // them and spoil the hunt.
                Rider.steed!.frontCollider!.Enabled = false;
                Rider.steed.angerTimer = 100;
                Hold();
                Loop.Frame();
            }
            if (runs.state is AnimalState.eaten or AnimalState.waitingForRecycle) caught++;
            // Whoever is still running is removed, so that it can't hunt or be caught in the next
            // try.
            if (hunts.state == AnimalState.running) hunts.RecycleAnimal();
            if (runs.state == AnimalState.running) runs.RecycleAnimal();
        }
        Assert.InRange(caught, 1, 4);
    }

    [Theory, InlineData(0, 35), InlineData(6, 29)]
    public void An_alligator_sees_its_prey_late_and_snaps_once(float learned, float from)
    {
        Teach("alligator", (UpgradeKeys.special, learned));
        var alligator = (Alligator)Place("alligator0", ahead: 50, across: 8);
        Rider.steed!.edible = true;
        PlayUntil(() => alligator.alligatorState == AlligatorState.pursuit, atMost: 3);
        // Each level takes one metre off the distance at which the alligator notices the rider, so
        // level 6 turns 35 into 29. The state is seen after a whole frame, in which the two may
        // have come up to a metre closer.
        Assert.InRange(Vector3.Distance(alligator.Position, Rider.Position), from - 1, from);
        alligator.AttackPlayer(Rider.steed);
        // Moves the alligator out of reach once it has begun its attack. It must then give up and
        // go idle, not try again.
        alligator.Position = Rider.Position + new Vector3(8, 0, 20);
        Play(0.4f);
        Assert.Equal((AlligatorState.idle, PlayerState.riding), (alligator.alligatorState, Rider.state));
    }

    /// <summary>The animal that the rider was about to land on has been eaten, so he must not land on it.</summary>
    [Theory, InlineData("trex"), InlineData("spider")]
    public void Some_eat_while_the_rider_flies_and_he_flies_on(string species)
    {
        var hunter = (AnimalTrex)Place(species + "0", ahead: 0);
        Release();
        PlayUntil(() => Rider.state == PlayerState.flying, atMost: 1);
        var zebra = Place("zebra0", ahead: 3);
        // The zebra has to be the chosen landing target before it is eaten, or the test would not
        // reach the case it is about.
        PlayUntil(() => Rider.landingRange!.targetedAnimal == zebra, atMost: 2);
        hunter.SlowedBehindAnimal(zebra);
        // Holding is what would let the rider land, so he must find nothing to land on.
        Hold();
        Play(0.3f);
        Assert.Equal((AnimalState.waitingForRecycle, PlayerState.flying), (zebra.state, Rider.state));
    }

    [Fact]
    public void There_is_only_one_tyrannosaur_at_a_time()
    {
        var first = Place("trex0", ahead: 0);
        Assert.Equal(-30, first.Position.Z - Rider.Position.Z, 1);
        var second = Place("trex0", ahead: 0);
        // The first hunter starts 30 m behind the rider. The second is put 10,000 m back, where it
        // can't reach him.
        Assert.Equal(-10000, second.Position.Z - Rider.Position.Z, 0);
    }

    /// <summary>The hunter comes from behind, and only reaches an animal that is right in front of it.</summary>
    [Theory]
    [InlineData("trex", 0, true)]
    [InlineData("trex", 3, false)]
    [InlineData("spider", 0, true)]
    public void Who_steps_aside_is_not_bitten(string species, float aside, bool caught)
    {
        var mount = Rider.steed!;
        mount.frontCollider!.Enabled = false;
        var hunter = (AnimalTrex)Place(species + "0", ahead: 0);
        (hunter.trexState, hunter.currentAngle) = (AnimalTrex.TrexState.running, 0);
        // Skips the hunter's entrance: it is already running, straight ahead and 5 m behind.
        // Twelve frames are enough to bite what is in front of it, but 3 m to the side must be out
        // of its reach.
        hunter.Position = mount.Position + new Vector3(aside, 0, -5);
        Frames(12);
        // Both halves have to agree: the rider crashes exactly when his animal is eaten.
        Assert.Equal((caught, caught), (Rider.state == PlayerState.crashed, mount.state is AnimalState.eaten or AnimalState.waitingForRecycle));
    }

    /// <summary>The hunter appears suddenly, so even a rider who wades needs time to jump after its roar.</summary>
    [Theory, InlineData("trex"), InlineData("spider")]
    public void A_hunter_steps_back_before_it_bites(string species)
    {
        const float wading = 0.3f, timeToJump = 0.6f;
        var mount = Rider.steed!;
        (mount.frontCollider!.Enabled, mount.runSpeedModifier) = (false, wading);
        var hunter = (AnimalTrex)Place(species + "0", ahead: 0);
        hunter.Position = mount.Position - new Vector3(0, 0, 7.4f);
        // After 0.6 seconds the hunter is already running but has not bitten yet, though the slow
        // animal started just 7.4 m ahead of it. The bite must then follow within two seconds.
        Play(timeToJump);
        Assert.Equal((AnimalTrex.TrexState.running, PlayerState.riding), (hunter.trexState, Rider.state));
        PlayUntil(() => Rider.state == PlayerState.crashed, atMost: 2);
    }

    [Theory, InlineData(5, 1, AnimalState.ridden), InlineData(6, 1, AnimalState.crashed), InlineData(1, 0, AnimalState.crashed)]
    public void A_panda_hugs_nobody_stronger_than_it_can_bear(int strength, float learned, AnimalState then)
    {
        var panda = Sit<AnimalCuddler>("panda", (UpgradeKeys.special, learned));
        var other = Place("monkey0", ahead: 3);
        other.smashStrength = strength;
        Bump(panda, other);
        // With the level learned, the panda bears a strength of 5 but crashes at 6. Without it,
        // even a strength of 1 is too much.
        Assert.Equal(then, panda.state);
    }
}
