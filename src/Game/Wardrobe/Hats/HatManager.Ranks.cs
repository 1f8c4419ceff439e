/*
 * A species stores its total experience and the number of hats already given for it, and its rank
 * is worked out from the total on demand. LandOnAnimal raises the total, CheckAllAnimalsForLevelUp
 * finds species whose rank is ahead of their hat count, and LevelUpAnimal gives one hat and raises
 * that count by one. The rank steps and their sum must be set before the first landing, because
 * the total is capped at that sum.
 */
namespace Trovano;

// Ranks: a player who lands on a species often enough gets a hat for it.
public sealed partial class HatManager
{
    public int[] experienceRequiredForLevels = [];
    public int totalExpRequired;
    public EffectsEvent? xpEffect;

    public void LandOnAnimal(Animal? animal)
    {
        if (ThemeManager.Instance.ZoneConfig is not null) return;
        if (animal is not { Alive: true })
        {
            Log.Error("Animal is null");
            return;
        }
        if (animal.animalVariantMeta is not { } variant)
        {
            Log.Error("Animal variant meta is null");
            return;
        }
        if (variant.baseAnimalMeta is not { } species)
        {
            Log.Error("Animal meta is null");
            return;
        }
        species.hatExperience.Value = Math.Min(totalExpRequired, species.hatExperience.Value + animal.AnimalExpValue);
        // The experience is already added here, so the landing that completes the last rank shows
        // no sparks.
        if (animal.AnimalExpValue > 0 && !IsMaxLevel(species)) ShowExperience(animal);
    }

    /// <summary>Lets sparks rise from the saddle.</summary>
    void ShowExperience(Animal animal)
    {
        if (xpEffect.Live is { } effect) EffectsEvent.SpawnEffect(effect, animal.Position + new Vector3(0, 2, 0));
    }

    (int Rank, int Within) Progress(AnimalMeta species)
    {
        // Pays for the steps one after another until the rest is too small. With steps of 10 and
        // 20, a total of 15 gives rank 1 with 5 left over, and 30 gives rank 2 with 0.
        int rank = 0, left = species.hatExperience.Value;
        while (rank < experienceRequiredForLevels.Length && left >= experienceRequiredForLevels[rank]) left -= experienceRequiredForLevels[rank++];
        return (rank, left);
    }

    public int GetExperienceLevel(AnimalMeta species) => Progress(species).Rank;
    public bool IsMaxLevel(AnimalMeta species) => GetExperienceLevel(species) >= experienceRequiredForLevels.Length;
    public int GetExperienceInCurrentLevel(AnimalMeta species) => Progress(species).Within;
    public float GetExperienceRequiredForCurrentLevel(AnimalMeta species) => experienceRequiredForLevels.ElementAtOrDefault(GetExperienceLevel(species));

    /// <summary>
    /// A fraction from 0 to 1. The top rank is handled before the division, because no step is left
    /// there and the required experience is 0.
    /// </summary>
    public float CurrentLevelPercentageComplete(AnimalMeta? species) =>
        species is null ? 0 : IsMaxLevel(species) ? 1 : GetExperienceInCurrentLevel(species) / GetExperienceRequiredForCurrentLevel(species);

    public int TotalNumberOfHatLevelsGained() => AnimalManager.Instance.GetAnimalsMeta().Sum(static s => s.hatRewardCount.Value);

    /// <summary>The species for which the player has earned a hat that he has not received yet.</summary>
    public List<AnimalMeta> CheckAllAnimalsForLevelUp() =>
        [.. AnimalManager.Instance.GetAnimalsMeta().Where(s => s.hatRewardCount.Value < GetExperienceLevel(s))];

    /// <summary>Gives the hat for one rank and returns its index. If no hat is left this is -1, and the rank is kept for later.</summary>
    public int LevelUpAnimal(AnimalMeta species)
    {
        int won = UnlockRandomHat(HatCategory.standard);
        // Leaves before the count rises, so CheckAllAnimalsForLevelUp still lists the species next
        // time.
        if (won < 0) return won;
        species.hatRewardCount.Value++;
        Cloud.Provider.Storage.Save();
        return won;
    }

    /// <summary>
    /// Null if every species of the area is at the top rank. Null counts as 0 in the comparison, so
    /// a species without progress can be chosen too, and on a tie the later one wins.
    /// </summary>
    public AnimalMeta? GetMostProgressedAnimalInArea(Area area)
    {
        AnimalMeta? most = null;
        foreach (var species in AnimalManager.Instance.SpeciesOf(area))
            if (species.area == area && !IsMaxLevel(species) && CurrentLevelPercentageComplete(species) >= CurrentLevelPercentageComplete(most)) most = species;
        return most;
    }

    public string GetHatRankString(AnimalMeta species) => RankText(species, GetExperienceLevel(species));

    internal static string RankText(AnimalMeta species, int rank) =>
        Texts.Format("hatRank" + rank, species.BeforeHyphen(Texts.Get(species.LocalizationTermName)));
}
