namespace Game.Tests.Rides;

/// <summary>What the pages about animals, babies and pets promise, held against rides.</summary>
public class PromiseRides : RideGame
{
    /// <summary>One species of each kind that gets patience from meals or hugs.</summary>
    [Theory, InlineData("lion"), InlineData("dropbear"), InlineData("moose"), InlineData("raptor"), InlineData("panda")]
    public void No_meal_is_worth_less_to_who_has_learned_to_stay_full(string species)
    {
        var (usual, taught) = (Meals(0), Meals(4));
        Assert.All(usual.Zip(taught), static meal => Assert.InRange(meal.Second, meal.First, 10));
        Assert.InRange(taught.Sum(), usual.Sum() + 1, 100);

        float[] Meals(float learned)
        {
            Recover();
            var animal = Sit<Animal>(species, (UpgradeKeys.rideLength, learned), (UpgradeKeys.special, species == "panda" ? 1 : 0));
            animal.runLength = 100;
            return [.. Enumerable.Range(0, 25).Select(_ => Feed(animal))];
        }
    }

    [Fact]
    public void A_meal_takes_nothing_from_an_animal_that_babies_keep_calm()
    {
        UpgradeManager.Instance.GetGlobalUpgrade(UpgradeKeys.babyGlobalRideLengthMultiplier)!.Set(1.5f);
        var lion = Sit<Animal>("lion");
        float atFirst = lion.angerTimer;
        Bump(lion, Place("zebra0", ahead: 3));
        Assert.Equal(atFirst, lion.angerTimer);
    }

    static float Feed(Animal animal)
    {
        const float patience = 20;
        animal.angerTimer = patience;
        if (animal is DropBear bear) (bear.vaultState, bear.canEat) = (VaultState.jumping, true);
        if (animal is AnimalCuddler friend) friend.bumpCooldown = 0;
        if (animal is AnimalTreeEater eater) eater.EatShrub(Thing(animal, 0, "shrub"));
        else Bump(animal, Place("zebra0", ahead: 3));
        return MathF.Round(animal.angerTimer - patience, 3);
    }

    /// <summary>Each of these species changes between two ways to move.</summary>
    [Theory, InlineData("fox", 0, true), InlineData("fox", 1, false), InlineData("wolf", 0, true), InlineData("ostrich", 0, true)]
    public void On_ice_an_animal_slips_until_it_has_learned_better(string species, float learned, bool slips)
    {
        var animal = Sit<Animal>(species, (UpgradeKeys.iceImmune, learned));
        Along(animal, 1);
        var ice = new Ice();
        for (int i = 0; i < 8; i++)
        {
            animal.HandleEffectObstacle(ice, EffectObstacleBase.EVENT_TYPE.STAY, changeYPos: false);
            animal.Turn(8);
            Frames(1);
        }
        Assert.Equal(slips, MathF.Abs(Angles.Difference(animal.Object.Euler.Y, animal.currentAngle)) > 5);
    }
}
