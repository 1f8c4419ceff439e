/*
 * Computes an achievement's count and its goal from the managers' current values, with no count
 * stored here. Of picks the way of counting by the row's type, and GoalOf supplies the number to
 * reach; both use In to find the species of the world named in the row.
 */
using System.Collections.Frozen;

namespace Trovano;

/// <summary>How far the player is with each achievement. It is always counted from the saved game, so that nothing is missed.</summary>
static class AchievementCounts
{
    public static readonly FrozenDictionary<string, Func<StatsManager, int>> Statistics = new Dictionary<string, Func<StatsManager, int>>
    {
        [nameof(StatsManager.moneyEarned)] = static stats => stats.moneyEarned.Value,
        [nameof(StatsManager.jumpsLanded)] = static stats => stats.jumpsLanded.Value,
        [nameof(StatsManager.obstaclesSmashed)] = static stats => stats.obstaclesSmashed.Value,
        [nameof(StatsManager.animalsEaten)] = static stats => stats.animalsEaten.Value,
    }.ToFrozenDictionary();

    static ZooManager Zoo => ZooManager.Instance;

    /// <summary>
    /// Without a parameter, AnimalCatch takes the best single species, not the sum: species with 2
    /// and 5 skins give 5, and no matching species gives 0. A statistic has to be a key of
    /// Statistics, or the lookup throws.
    /// </summary>
    public static int Of(Achievement row) => row.Type switch
    {
        AchievementType.AnimalCatch =>
            Species.Where(species => row.Parameter == "" || species.genusName.Name == row.Parameter).Select(Skins).DefaultIfEmpty().Max(),
        AchievementType.SingleMapCatch => In(row).Count(static species => Skins(species) > 0),
        AchievementType.EndangeredAnimalCatch => AllSkins.Count(static skin => skin.usedInAOTD && Zoo.HasAnimal(skin)),
        AchievementType.Hatch => AllSkins.Count(static skin => skin.hasBeenBred.Value),
        AchievementType.ZooLevel => ZooAirshipUpgradeManager.Instance.GetUserLevel(),
        AchievementType.Statistic => Statistics[row.Parameter](StatsManager.Instance),
        AchievementType.UnlockHat => HatManager.Instance.numberOfUnlockedHats,
        AchievementType.UnlockMap => ZooAirshipUpgradeManager.Instance.IsAreaUnlocked(Enum.Parse<Area>(row.Parameter)) ? 1 : 0,
        _ => 0,
    };

    /// <summary>
    /// A goal of 0 means the whole world: 8 species there make 8. A row that names no world gets 1,
    /// so the goal is never 0.
    /// </summary>
    public static int GoalOf(Achievement row) => row.Goal > 0 ? row.Goal : Math.Max(In(row).Length, 1);

    static AnimalMeta[] Species => AnimalManager.Instance.GetAnimalsMeta();
    static IEnumerable<AnimalVariantMeta> AllSkins => Species.SelectMany(static species => species.animalVariantsMeta);
    static AnimalMeta[] In(Achievement row) => Enum.TryParse<Area>(row.Parameter, out var area) ? AnimalManager.Instance.SpeciesOf(area) : [];
    static int Skins(AnimalMeta species) => species.genusName.IsGroup ? 0 : Zoo.Tamed(species.genusName);
}
