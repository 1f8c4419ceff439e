/*
 * Turns meals, crates, ice and companions into numbers or simple facts and compares them with the
 * same ride without help, or with a fixed bound. Sit puts the rider on a species with given
 * upgrade levels, and Feed, Meals and Measure take the readings. Upgrades and companions are set
 * on managers shared through Instance, so a reading without help has to be taken before the help
 * is set. The last test plays no ride and only checks the species data against the worlds.
 */
namespace Game.Tests.Rides;

/// <summary>What the pages about animals, babies and pets promise, held against rides.</summary>
public class PromiseRides : RideGame
{
    /// <summary>One species of each kind that gets patience from meals or hugs.</summary>
    [Theory, InlineData("lion"), InlineData("dropbear"), InlineData("moose"), InlineData("raptor"), InlineData("panda")]
    public void No_meal_is_worth_less_to_who_has_learned_to_stay_full(string species)
    {
        var (usual, taught) = (Meals(0), Meals(4));
        // Meals are paired by their place in the series, so one that is worth less is found even
        // if the total is higher.
        Assert.All(usual.Zip(taught), static meal => Assert.InRange(meal.Second, meal.First, 10));
        // Equal meals would pass the check above, so the total must also grow by at least 1.
        Assert.InRange(taught.Sum(), usual.Sum() + 1, 100);

        float[] Meals(float learned)
        {
            Recover();
            var animal = Sit<Animal>(species, (UpgradeKeys.rideLength, learned), (UpgradeKeys.special, species == "panda" ? 1 : 0));
            animal.runLength = 100;
            // All 25 meals go to the same animal in order, so a worth that changes from meal to
            // meal is compared as well.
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
        // Equality is exact, so a meal that added patience would fail here just like one that took
        // some.
        Assert.Equal(atFirst, lion.angerTimer);
    }

    /// <summary>
    /// Returns the patience that one meal adds. The timer is put back to 20 first, so a meal that
    /// leaves 21.5 counts as 1.5, whatever earlier meals did.
    /// </summary>
    static float Feed(Animal animal)
    {
        const float patience = 20;
        animal.angerTimer = patience;
        // Set anew for each meal, like the cooldown below, so that no meal is refused because of
        // the one before.
        if (animal is DropBear bear) (bear.vaultState, bear.canEat) = (VaultState.jumping, true);
        if (animal is AnimalCuddler friend) friend.bumpCooldown = 0;
        if (animal is AnimalTreeEater eater) eater.EatShrub(Thing(animal, 0, "shrub"));
        else Bump(animal, Place("zebra0", ahead: 3));
        // Rounded, so that tiny float errors can't make one of two equal meals look smaller.
        return MathF.Round(animal.angerTimer - patience, 3);
    }

    /// <summary>Birds fly above all crates, so it would mean nothing to them.</summary>
    [Fact]
    public void Who_finds_more_in_crates_can_reach_them()
    {
        // Found through their upgrades and not listed by name, so a species that gains this
        // upgrade is tested too.
        var finders = AnimalManager.Instance.GetAnimalsMeta()
            .Where(static species => species.upgradeModifiers.Exists(static level => level.key == UpgradeKeys.crateValueMultiplier)).ToList();
        // Without any finder the loop below would pass without checking anything.
        Assert.NotEmpty(finders);
        foreach (var species in finders)
        {
            Recover();
            var animal = Sit<Animal>(species.genusName.Name);
            Along(animal, 1.3f);
            animal.frontCollider!.Object.On = true;
            // Eight crates from 8 to 64 ahead, each in the middle of the path at its own distance.
            // ToList puts them all down before the ride goes on, while a lazy query would wait
            // until it is read.
            var crates = Enumerable.Range(1, 8).Select(i => Resources.Template("Worlds/Savannah/Pickups/coinCrate")!
                .Copy(new(Track.GetPathStateAt(animal.Position.Z + 8 * i).pathMiddle, 0, animal.Position.Z + 8 * i)).Get<Pickup>()!).ToList();
            Along(animal, 4);
            Assert.True(crates.Exists(static crate => crate.pickedUp), $"{species.genusName} reaches no crate");
        }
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
            // The event is raised by hand before each turn, so the animal is on ice all the time
            // although none lies on the track.
            animal.HandleEffectObstacle(ice, EffectObstacleBase.EVENT_TYPE.STAY, changeYPos: false);
            animal.Turn(8);
            Frames(1);
        }
        // Slipping shows as a body that faces more than 5 away from currentAngle. A fox that has
        // learned iceImmune must stay within 5.
        Assert.Equal(slips, MathF.Abs(Angles.Difference(animal.Object.Euler.Y, animal.currentAngle)) > 5);
    }

    [Theory]
    [InlineData(UpgradeKeys.babyRideLengthMultiplier, 1.12), InlineData(UpgradeKeys.babyCaptureLengthMultiplier, 0.9)]
    [InlineData(UpgradeKeys.babyLassoStartSizeMultiplier, 1.13), InlineData(UpgradeKeys.babyLassoStrengthMultiplier, 1.13)]
    public void A_baby_helps_from_the_first_animal_on(UpgradeKeys key, float times)
    {
        float alone = Measure();
        // Takes the first skin whose first skill is the wanted one. Skins without a variant are
        // dropped before their skills are asked for.
        string baby = AnimalLook.AllSkins.First(skin => AnimalManager.Instance.GetAnimalVariant(skin) is not null && SpeciesBook.SkillsOfBaby(skin)[0].key == key);
        ZooManager.Instance.SetCompanionAnimal(AnimalManager.Instance.GetAnimalVariant(baby));
        // Dividing by the reading without a baby leaves only its share: 1.12 is 12 percent more
        // patience, 0.9 a catch that is a tenth shorter.
        Assert.Equal(times, Measure() / alone, tolerance: 0.01f);

        float Measure()
        {
            const int landings = 10;
            // Spawned anew for each reading, so that a companion set in between can have its
            // effect.
            Rider.SpawnStartingAnimal();
            if (key == UpgradeKeys.babyRideLengthMultiplier) return Rider.steed!.angerTimer;
            if (key == UpgradeKeys.babyCaptureLengthMultiplier) return Rider.steed!.captureLengthFromArray;
            // Both lasso skills are read from the same scale, with the same number of landings
            // before and after.
            Rider.jumpCount = landings;
            Rider.landingRange!.UpdateLassoSize(0);
            return Rider.landingRange.Object.LocalScale.X;
        }
    }

    /// <summary>Babies of the sea come along only there, and all others only elsewhere.</summary>
    [Fact]
    public void Babies_bring_nothing_that_is_missing_where_they_can_come()
    {
        UpgradeKeys[] onlyAshore = [UpgradeKeys.babyCrateValueMultiplier, UpgradeKeys.babyMissionValueMultiplier, UpgradeKeys.babyWaterSpeedMultiplier,
            UpgradeKeys.babyBurnTimeMultiplier, UpgradeKeys.babyIceHandlingScaleMultiplier];
        foreach (var world in Enum.GetValues<Area>())
            foreach (string skin in SpeciesFiles.In(world).SelectMany(static one => AnimalLook.Skins(one.Genus.Name)))
            {
                var brings = SpeciesBook.SkillsOfBaby(skin)[0].key;
                // In the ocean the five skills above fail, and everywhere else only the kelp skill
                // does. A baby with babyBurnTimeMultiplier thus passes in each world but the
                // ocean.
                bool counts = world == Area.ocean ? !onlyAshore.Contains(brings) : brings != UpgradeKeys.babyKelpSpeedMultiplier;
                Assert.True(counts, $"{skin}: {brings} does nothing in its worlds");
            }
    }
}
