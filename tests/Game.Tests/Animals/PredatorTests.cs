/*
 * Covers animals that eat: a ridden lion, a lion hunting by itself and an alligator beside the
 * track. The constructor starts a run, clears the herd and switches off the steed's front
 * collider, so the tests meet only the animals they place.
 */
using Game.Tests.Run;

namespace Game.Tests.Animals;

public class PredatorTests : RunGame
{
    public PredatorTests()
    {
        BeginRun();
        SendHerdAway();
        Play(1);
        Rider.steed!.frontCollider!.Enabled = false;
    }

    [Fact]
    public void A_lion_lives_longer_by_what_it_eats_and_each_meal_by_less()
    {
        var lion = (AnimalPredator)Place("lion0", ahead: 0);
        Rider.steed!.LeaveAnimal(crashed: false, playCrashAnim: false);
        Rider.Ride(lion, startingAnimal: false);
        (lion.runLength, lion.angerTimer) = (100, 0);
        for (int meal = 0; meal < 2; meal++)
        {
            float before = lion.angerTimer;
            var zebra = Place("zebra0", ahead: 3);
            lion.RidingCollision(zebra.boxCollider!);
            Assert.Equal((AnimalState.eaten, PlayerState.riding), (zebra.state, Rider.state));
            // Meal 0 adds the full eatTimerBonus and meal 1 adds the bonus less one decay. The
            // timer is read just before each meal, so only that meal's gain is compared.
            Assert.Equal(lion.eatTimerBonus - meal * lion.eatTimerBonusDecay, lion.angerTimer - before, 3);
        }
    }

    [Fact]
    public void Only_the_meals_of_the_riders_own_steed_are_counted()
    {
        int before = StatsManager.Instance.animalsEaten.Value;
        var (hunter, zebra) = ((AnimalPredator)Place("lion0", ahead: 30), Place("zebra0", ahead: 33));
        hunter.SlowedBehindAnimal(zebra);
        Play(0.5f);
        // The zebra is gone, but the count and lastAnimalEaten stay as they were because nobody
        // rode the hunter.
        Assert.Equal((AnimalState.waitingForRecycle, before, null), (zebra.state, StatsManager.Instance.animalsEaten.Value, Rider.lastAnimalEaten));

        Rider.steed!.LeaveAnimal(crashed: false, playCrashAnim: false);
        Rider.Ride(hunter, startingAnimal: false);
        hunter.RidingCollision(Place("zebra0", ahead: 3).boxCollider!);
        Play(0.5f);
        Assert.Equal(before + 1, StatsManager.Instance.animalsEaten.Value);
    }

    /// <summary>
    /// At 15 across the alligator is out of reach and does not even try. An inedible steed right
    /// beside it does not provoke an attempt either.
    /// </summary>
    [Theory]
    [InlineData(0, true, true)]
    [InlineData(4, true, true)]
    [InlineData(15, true, false)]
    [InlineData(0, false, false)]
    public void An_alligator_snaps_once_at_whoever_rides_by_on_something_tasty(float across, bool tasty, bool eaten)
    {
        Rider.steed!.edible = tasty;
        var alligator = (Alligator)Place("alligator0", ahead: 50, across);
        Play(2.5f);
        Assert.Equal((eaten, eaten), (Rider.state == PlayerState.crashed, alligator.alreadyAttempted));
    }
}
