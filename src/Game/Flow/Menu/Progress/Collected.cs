namespace Trovano;

/// <summary>How much the player has collected of everything there is, in one world or in all.</summary>
struct Collected
{
    /// <summary>How many hats each species can bring.</summary>
    const int HatsOfASpecies = 3;

    int found, babies, upgrades, hats;

    public int Species, Animals, PossibleBabies, UpgradeSlots, Bosses, Endangered, EndangeredBabies;

    public readonly int Found => Math.Min(found, Animals);
    public readonly int Babies => Math.Min(babies, PossibleBabies);
    public readonly int Upgrades => Math.Min(upgrades, UpgradeSlots);

    /// <summary>All species draw from the same hats, and some bring six of them. Whoever has every hat lacks none in any world.</summary>
    public readonly int Hats => HatManager.Instance.HasRandomHat() ? Math.Min(hats, HatTarget) : HatTarget;
    public readonly int HatTarget => HatsOfASpecies * Species;

    public static Collected In(Area area)
    {
        var zoo = ZooManager.Instance;
        var breeding = BreedingManager.Instance;
        var all = new Collected { upgrades = zoo.GetTotalUpgradeCount(area) };
        foreach (var species in AnimalManager.Instance.SpeciesOf(area))
        {
            all.Species++;
            all.found += zoo.Tamed(species);
            all.Animals += species.GetVariantCountWithoutDoNotCountUnlessCapturedAnimal(false);
            all.babies += breeding.GetBabiesCollectedInGenus(species);
            all.PossibleBabies += breeding.GetPossibleBabiesInGenus(species);
            all.UpgradeSlots += species.upgradeModifiers.Count;
            all.hats += species.hatRewardCount.Value;
            all.Bosses += zoo.GetBossAnimalCount(species);
            all.Endangered += zoo.GetGenusEndangeredAnimalCount(species);
            all.EndangeredBabies += breeding.GetEndangeredBabiesCollectedInGenus(species);
        }
        return all;
    }

    public static Collected operator +(Collected a, Collected b) => new()
    {
        found = a.found + b.found, Animals = a.Animals + b.Animals,
        babies = a.babies + b.babies, PossibleBabies = a.PossibleBabies + b.PossibleBabies,
        upgrades = a.upgrades + b.upgrades, UpgradeSlots = a.UpgradeSlots + b.UpgradeSlots,
        hats = a.hats + b.hats, Species = a.Species + b.Species,
        Bosses = a.Bosses + b.Bosses, Endangered = a.Endangered + b.Endangered, EndangeredBabies = a.EndangeredBabies + b.EndangeredBabies,
    };

    /// <summary>Rounded down, so that it is 100 only when everything is there.</summary>
    public static int Percent(int reached, int goal) => goal > 0 ? (int)(100L * reached / goal) : 0;
}
