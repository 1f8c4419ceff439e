namespace Trovano;

// Which animals the player cannot have yet, and what he has to do for them.
public sealed partial class AnimalManager
{
    /// <summary>
    /// Whether the player cannot have this animal yet. With needBaseAnimal he must also have caught the natural skin of its species before.
    /// </summary>
    public bool IsAnimalLocked(string variantId, bool needBaseAnimal)
    {
        if (variantId == "") return true;
        if (variantId.Contains("random_animal", StringComparison.Ordinal)) return false;
        if (Find(variantId) is not { baseAnimalMeta: { } species } variant) return true;
        if (species.genusName.IsGroup) return false;
        var airships = ZooAirshipUpgradeManager.Instance;
        if (variant.area == Area.ocean)
        {
            if (airships.GetUpgradeController(ZooAirshipType.OCEAN)?.IsAreaUnlocked(Area.ocean) != true) return true;
        }
        else if (!species.hasZooSlot.Value) return true;
        var natural = species.animalVariantsMeta[0];
        // Whoever was caught in a lent world stays in his pen when the world closes again.
        if (!airships.IsAreaUnlocked(variant.area) && !ZooManager.Instance.HasAnimalById(natural.id)) return true;
        return needBaseAnimal && variant != natural && !ZooManager.Instance.HasAnimalById(natural.id);
    }

    public string GetAnimalUnlockedDesc(string variantId) => GetAnimalUnlockedDescs(variantId, all: false).FirstOrDefault("");

    /// <param name="isWorldOpen">True to tell what is left to do once the animal's world is open.</param>
    public List<string> GetAnimalUnlockedDescs(string variantId, bool all, bool isWorldOpen = false)
    {
        var steps = new List<string>();
        if (variantId == "" || Find(variantId) is not { baseAnimalMeta: { } species }) return steps;
        if (AirshipStep(species, isWorldOpen) is { } step) steps.Add(step);
        if (!all && steps.Count > 0) return steps;
        // The text names the natural skin. A player who has a special giraffe would not understand why he should catch a giraffe.
        if (species.animalVariantsMeta[0] is var natural && !ZooManager.Instance.HasAnimalById(natural.id))
            steps.Add(Texts.Format("animalLockedPopupCatchAnimal", natural.Name));
        return steps;
    }

    static string? AirshipStep(AnimalMeta species, bool isWorldOpen)
    {
        var airships = ZooAirshipUpgradeManager.Instance;
        if (species.area is >= Area.Savannah and <= Area.arctic)
            return LevelsUntil(species.genusName, airships.GetUpgradeController(ZooAirshipType.REGULAR)) is > 0 and var levels
                ? Texts.Format("animalLockedPopupUpgradeZoo", levels)
                : null;
        if (species.area < Area.jurassic) return null;
        var controller = airships.GetUpgradeController(species.area == Area.ocean ? ZooAirshipType.OCEAN : ZooAirshipType.SPACE);
        if (!isWorldOpen && controller?.IsAreaUnlocked(species.area) != true)
            return Texts.Format("animalLockedPopupUnlockArea", airships.GetAreaDesc(species.area));
        // Some species live there only after the world has grown.
        int missing = (WorldManager.Instance.GetWorldMetaByArea(species.area)?.GetAnimalMinLevel(species.genusName) ?? 0)
            - (controller?.GetAreaUpgradeLevel(species.area) ?? 0);
        return missing > 0 ? Texts.Format("animalLockedPopupGrowWorld", airships.GetAreaDesc(species.area), missing) : null;
    }

    static int LevelsUntil(GenusName genus, ZooAirshipUpgradeControllerBase? airship)
    {
        if (airship is null) return 0;
        int now = airship.GetAirshipUpgradeLevel();
        for (int level = airship.GetAirshipMaxUpgradeLevel() - 1; level > now; level--)
            if (Array.IndexOf(airship.GetAnimalsUnlockedAtLevel(level), genus) >= 0) return level - now;
        return 0;
    }
}
