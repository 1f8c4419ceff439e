/*
 * Checks when a spawned animal is marked as a breeding match. Meet creates an animal at a distance
 * and reports it to the breeding manager, which sets the mark. Most tests turn on DebugBreeding to
 * take chance out, so a missing mark comes from a rule. The last one leaves it off and measures
 * the chance itself.
 */
namespace Game.Tests.Breeding;

public sealed class MatchTests : BreedingGame
{
    static Animal Meet(string skin, float metres = 200)
    {
        var animal = AnimalSpawner.Instance.InstantiateAnimal(Skin(skin), useObjectPool: false, AnimalAnimationType.game)!;
        animal.Position = new(0, 0, metres);
        Breeding.OnSpawnAnimal(animal);
        return animal;
    }

    static bool IsMatch(string skin, float metres = 200) => Meet(skin, metres).isBreedingMatch;

    [Fact]
    public void Only_an_animal_of_the_zoo_without_young_finds_a_partner_and_only_one_in_a_run()
    {
        CheatOptions.Current.DebugBreeding = true;
        // An animal at 149 is too near, while the default of 200 is far enough.
        Assert.False(IsMatch("zebra0", metres: 149));
        // The ship has no zebra2, so it finds no partner there.
        Assert.False(IsMatch("zebra2"));

        Skin("buffalo0").hasBeenBred.Value = true;
        Nests.Breeding(Skin("ostrich0"));
        // One has had its young and the other is in the nest.
        Assert.False(IsMatch("buffalo0") || IsMatch("ostrich0"));

        Assert.True(IsMatch("zebra0"));
        Assert.False(IsMatch("zebra1"));
        // A retry counts as a new run and allows another match.
        Breeding.OnGameRetry();
        Assert.True(IsMatch("zebra1"));
    }

    [Theory, InlineData(ActiveWorldState.PVP, eTutorialState.Inactive), InlineData(ActiveWorldState.Normal, eTutorialState.Active)]
    public void Nobody_does_in_races_and_lessons(ActiveWorldState world, eTutorialState lesson)
    {
        CheatOptions.Current.DebugBreeding = true;
        (GM.Instance.activeWorldState, TutorialController.Instance.activeState) = (world, lesson);
        Assert.False(IsMatch("zebra0"));
    }

    [Fact]
    public void Nobody_does_while_a_boss_is_hunted()
    {
        CheatOptions.Current.DebugBreeding = true;
        ByName.Write(SpecialBossManager.Instance, "hunted", new DailyBossAnimal());
        Assert.False(IsMatch("zebra0"));
        SpecialBossManager.Instance.DeactivateSpecialBossMission();
        // The refusal during the hunt has not used up the run's one match.
        Assert.True(IsMatch("zebra0"));
    }

    /// <summary>The chance of a match in percent, by the animal's experience value. With 0 it depends on the chances of the first two variants.</summary>
    [Theory, InlineData(20, 50), InlineData(70, 100), InlineData(0, 10)]
    public void The_more_an_animal_is_worth_the_oftener_it_is_a_match(int worth, int percent)
    {
        const int tries = 2_000;
        var animal = Meet("zebra0");
        animal.AnimalExpValue = worth;
        int matches = 0;
        for (int i = 0; i < tries; i++)
        {
            // The mark is taken back before each try, or the first match would block the rest.
            Breeding.MarkAnimalForBreeding(false);
            Breeding.OnSpawnAnimal(animal);
            if (animal.isBreedingMatch) matches++;
        }
        // With 2,000 tries a chance of 50 percent strays by about 1.1 points, so 3.5 leaves room
        // for roughly three times that.
        Assert.Equal(percent, 100f * matches / tries, tolerance: 3.5);
    }
}
