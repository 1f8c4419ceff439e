/*
 * Lists and counts the skins that the player has of a species, and sets them against how many
 * there are. Most counts go through Unlocked, which asks IsUnlocked about one skin after another
 * and fills a single shared list. Its result holds only until the next call, so callers count it,
 * copy it or take an element at once. The public methods that hand out skins return a copy.
 */
namespace Trovano;

// Which skins of a species the player has, and how many there are to have.
public sealed partial class ZooManager
{
    // Pens and panels ask all the time, so one list is used again and again.
    readonly List<AnimalVariantMetaBase> unlockedVariants = [];

    /// <summary>Empty until the natural skin of the species is caught, whatever other skins the player has. Skins on trial count.</summary>
    public AnimalVariantMetaBase[] GetGenusUnlockedVariantsMeta(AnimalMeta? species, bool ignoreSubscribeAnimal = false, bool ignoreIapAnimal = true) =>
        [.. Unlocked(species, ignoreSubscribeAnimal, ignoreIapAnimal)];

    public AnimalVariantMetaBase[]? GetGenusUnlockedVariantsMeta(GenusName genus) =>
        AnimalManager.Instance.GetAnimalMeta(genus) is { } species ? GetGenusUnlockedVariantsMeta(species) : null;

    List<AnimalVariantMetaBase> Unlocked(AnimalMeta? species, bool ignoreSubscribeAnimal, bool ignoreIapAnimal)
    {
        unlockedVariants.Clear();
        if (species is null || species.animalVariantsMeta.Count == 0) return unlockedVariants;
        // The first skin opens the whole species: with three others owned but not this one, the
        // result is empty. HasAnimalById also accepts it while a subscription lends it. Groups
        // have no such gate.
        if (!species.genusName.IsGroup && !HasAnimalById(species.animalVariantsMeta[0].id)) return unlockedVariants;
        // The smaller of the two numbers keeps the index inside the list, even if GetVariantCount
        // says more.
        int count = Math.Min(species.GetVariantCount(), species.animalVariantsMeta.Count);
        for (int i = 0; i < count; i++)
            if (IsUnlocked(species.animalVariantsMeta[i], species.genusName, ignoreSubscribeAnimal, ignoreIapAnimal))
                unlockedVariants.Add(species.animalVariantsMeta[i]);
        return unlockedVariants;
    }

    bool IsUnlocked(AnimalVariantMeta variant, GenusName genus, bool ignoreSubscribeAnimal, bool ignoreIapAnimal)
    {
        if (!animalDatabase.TryGetValue(variant.id, out var counter)) return false;
        // Stands before the tests of ownership, purchase and hatching, so a skin on trial counts
        // even with a saved number of 0.
        if (TryManager.Instance.IsRewardTarget(variant.id)) return true;
        var epics = SubscribeManager.Instance.epicAnimalController;
        // Only epic animals count while a subscription lends them.
        if (counter.Value < 1 && (ignoreSubscribeAnimal || genus != GenusName.epic || !epics.HasSubscribeByAnimlaId(variant.id))) return false;
        // With ignoreIapAnimal false, a skin that only appears after a purchase is dropped even if
        // it is owned; with true it is kept.
        if (!ignoreIapAnimal && variant.onlySpawnsIfIAPPurchased) return false;
        // A pet counts from level 1 on.
        return genus != GenusName.evolution || !IsStillAnEgg(variant.id);
    }

    /// <summary>
    /// The default for ignoreIapAnimal is false here but true in GetGenusUnlockedVariantsMeta, so
    /// with defaults this count can be lower than the length of that array. Tamed passes true and
    /// agrees with it.
    /// </summary>
    public int GetGenusAnimalCount(AnimalMeta? species, bool ignoreSubscribeAnimal = false, bool ignoreIapAnimal = false) =>
        Unlocked(species, ignoreSubscribeAnimal, ignoreIapAnimal).Count;

    /// <summary>How many skins of a species the player has.</summary>
    public int Tamed(GenusName genus) => GetGenusAnimalCount(genus, ignoreIapAnimal: true);
    public int Tamed(AnimalMeta? species) => GetGenusAnimalCount(species, ignoreIapAnimal: true);

    public int GetGenusAnimalCount(GenusName genus, bool ignoreSubscribeAnimal = false, bool ignoreIapAnimal = false) =>
        GetGenusAnimalCount(AnimalManager.Instance.GetAnimalMeta(genus), ignoreSubscribeAnimal, ignoreIapAnimal);

    /// <summary>
    /// The ignoreIapAnimal argument has an effect only while the first flag is true; otherwise the
    /// plain variant count is returned. An unknown genus is logged and gives 0.
    /// </summary>
    public int GetGenusAnimalMax(GenusName genus, bool ignoreDoNotCountUnlessCapturedAnimals = true, bool ignoreIapAnimal = false)
    {
        if (AnimalManager.Instance.GetAnimalMeta(genus) is { } species)
            return ignoreDoNotCountUnlessCapturedAnimals
                ? species.GetVariantCountWithoutDoNotCountUnlessCapturedAnimal(ignoreIapAnimal)
                : species.GetVariantCount();
        Log.Error($"Animal meta '{genus}' cannot be found");
        return 0;
    }

    public int GetGenusEndangeredAnimalCount(AnimalMeta species) => Unlocked(species, false, true).Count(static v => v.usedInAOTD);

    /// <summary>
    /// Reads the saved numbers directly instead of Unlocked, so a boss counts even if the first
    /// skin of its species is missing, and one on trial does not.
    /// </summary>
    public int GetBossAnimalCount(AnimalMeta species) => species.animalVariantsMeta.Count(
        v => v.onlySpawnsIfCaptured && Owned(v.id) >= 1 && BossMissionManager.Instance.IsBossAnimal(v));

    public int GetCompanionCountByGenus(GenusName genus)
    {
        if (AnimalManager.Instance.GetAnimalMeta(genus) is { } species) return Unlocked(species, false, true).Count(static v => v.hasBeenBred.Value);
        Log.Error("Failed to get unlocked animal list!");
        return 0;
    }

    public int GetGenusAraeAnimalCount(Area area) => AnimalManager.Instance.SpeciesOf(area).Sum(s => Tamed(s));

    /// <summary>From 0 to 1.</summary>
    public float RatioOfAnimalsTamed(Area area)
    {
        int owned = 0, all = 0;
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
        {
            if (species.area != area) continue;
            owned += Tamed(species);
            all += GetGenusAnimalMax(species.genusName);
        }
        // An area without species gives 0 instead of a division by zero. The cast keeps the
        // fraction: 3 of 12 is 0.25, where whole numbers would give 0.
        return all > 0 ? (float)owned / all : 0;
    }

    /// <summary>
    /// Counts species, not skins: one with five tamed skins adds 1. GetMaxInitialAnimalCount takes
    /// this as the measure of how crowded the zoo is.
    /// </summary>
    public int GetInitialGenusCount() => AnimalManager.Instance.GetAnimalsMeta()
        .Count(s => !s.genusName.IsAnyOf(GenusName.horse, GenusName.epic) && Tamed(s) > 0);

    /// <summary>How many animals a pen shows at once. On a weak device there are fewer if the zoo is crowded.</summary>
    public int GetMaxInitialAnimalCount() => AutoTuneManager.Instance.GetMaxInitialAnimalCount(GetInitialGenusCount());

    /// <summary>
    /// Null if the genus is unknown or no airship is present.
    /// </summary>
    public ZooEnclosureSection? GetEnclosureOfGenus(GenusName genus) =>
        AnimalManager.Instance.GetAnimalMeta(genus) is { } species ? ZooAirshipManager.Instance.GetAirship()?.GetEnclosureForAnimalMeta(species) : null;
}
