using static Trovano.MissionAvailabilityType;

namespace Trovano;

/// <summary>Whether the player can do what a mission asks for.</summary>
static class MissionRules
{
    /// <summary>If not, isComplete tells whether that is because he already has the animals. Then the mission counts as done.</summary>
    public static bool Allow(Mission mission, ZooAirshipUpgradeControllerBase airship, out bool isComplete)
    {
        isComplete = false;
        foreach (var rule in mission.availabilities)
        {
            if (Holds(rule, mission, airship)) continue;
            isComplete = rule.type is animalTamedCountLessThan or breedNotTamed;
            return false;
        }
        return true;
    }

    /// <summary>
    /// Whether the player can still find as many stars today as the mission asks for. There are none on the track when no more of them count
    /// today, or when the pass is over.
    /// </summary>
    public static bool AreStarsThere(Mission mission) => mission.task != MissionTask.eggsCollectBasic_event
        || SpecialEventManager.Instance.GetEvent<SpecialEventBattlePass>() is { } pass && pass.IsEventUnlocked()
            && !pass.data.IsLimit() && pass.data.StarsToday + mission.taskTarget <= pass.data.DailyLimit;

    static bool Holds(MissionAvailability rule, Mission mission, ZooAirshipUpgradeControllerBase airship)
    {
        var (zoo, variant) = (ZooManager.Instance, rule.animalVariantMeta);
        var genus = variant?.genusName ?? GenusName.none;
        return rule.type switch
        {
            animalTamedCountGreaterThan => zoo.GetGenusAnimalCount(genus) > rule.availableFloat,
            animalTamedCountLessThan => zoo.GetGenusAnimalCount(genus) < rule.availableFloat,
            breedTamed => zoo.HasAnimal(variant),
            breedNotTamed => variant is not null && !zoo.HasAnimal(variant),
            genusUpgradeGreaterThan => zoo.GetGenusUpgradeLevel(genus) > rule.availableFloat,
            BestDistanceGreaterThan => LevelSpawner.Instance.bestDistances[(int)mission.areaReq].Value > rule.availableFloat,
            genusAvailable => LevelOf(mission, airship)?.IsAnimalIncluded(genus) == true,
            numberOfGenusAvailableGreaterThan => LevelOf(mission, airship)?.includedAnimals.Length > rule.availableFloat,
            _ => false,
        };
    }

    static ShipLevelUpgrade? LevelOf(Mission mission, ZooAirshipUpgradeControllerBase airship) =>
        airship.GetUpgradeAtAreaLevel(mission.areaReq, airship.GetAreaUpgradeLevel(mission.areaReq));

    /// <summary>Whether every animal of the mission can be met in its world by now. Animals without a world can be anywhere.</summary>
    public static bool AreAnimalsInReach(Mission mission, ZooAirshipUpgradeControllerBase airship, bool mustBeOwned = false)
    {
        foreach (var variant in AnimalsOf(mission))
        {
            if (mustBeOwned && !ZooManager.Instance.HasAnimal(variant)) return false;
            if (variant.baseWorldMeta is null || WorldManager.Instance.GetWorldMetaByArea(variant.area) is not { } world) continue;
            if (world.GetAnimalMinLevel(variant.genusName) is var first && (first < 0 || first > airship.GetAreaUpgradeLevel(variant.area))) return false;
        }
        return true;
    }

    static IEnumerable<AnimalVariantMetaBase> AnimalsOf(Mission mission) =>
        mission.modifiers.SelectMany(static m => m.animalVariantsMeta)
            .Concat(mission.availabilities.Select(static a => a.animalVariantMeta).OfType<AnimalVariantMetaBase>()).Distinct();
}
