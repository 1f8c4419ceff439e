/*
 * Counts the pieces a player has found for each animal's picture and gives the animal's rewards
 * once the picture is full. The counts are stored values, created on first use and read through
 * PiecesOf. AddPuzzle raises them, then renews the developers' choice of picture and saves.
 * UpdateAnimalChance sets how likely the herds of these animals are.
 */
namespace Trovano;

/// <summary>A festival that gives its animals piece by piece.</summary>
public sealed class SpecialEventPuzzle : SpecialEventFestival
{
    public sealed record Collection(string animalId, int pieces);

    public List<Collection> collections = [];

    readonly Dictionary<string, CloudInt> found = [];

    public override void Initialise(OnlineSpecialEventData record)
    {
        base.Initialise(record);
        NameNextPicture();
    }

    public int PiecesOf(string animalId) => Found(animalId).Value;

    CloudInt Found(string animalId)
    {
        // The event id is part of the stored name, so the same animal has a separate count in each
        // event.
        if (!found.TryGetValue(animalId, out var count)) found[animalId] = count = new($"SpecialEventPuzzle_{eventId}_{animalId}", 0, PersistenceType.HighestAndLatest);
        return count;
    }

    /// <summary>A full picture comes to life.</summary>
    public void AddPuzzle(string animalId, int count)
    {
        foreach (var collection in collections)
        {
            if (collection.animalId != animalId) continue;
            // Noted before the count changes, so that the rewards come only on the step to full.
            // With 10 pieces needed and 8 found, adding 5 stores 10 and pays; adding 1 more stays
            // at 10 and pays nothing.
            bool wasFull = PiecesOf(animalId) >= collection.pieces;
            Found(animalId).Value = Math.Min(collection.pieces, PiecesOf(animalId) + count);
            if (!wasFull && PiecesOf(animalId) >= collection.pieces) RewardManager.Instance.HandleRewards("puzzle", RewardManager.Instance.GetRewards(animalId), null);
        }
        NameNextPicture();
        Cloud.Provider.Storage.Save();
    }

    /// <summary>For the developers' option, which fills one after another.</summary>
    void NameNextPicture()
    {
        var missing = collections.FindAll(collection => PiecesOf(collection.animalId) < collection.pieces);
        // Keeps the present choice while its picture still lacks pieces, otherwise takes the first
        // incomplete one in list order, or "" when none is left.
        if (!missing.Exists(static picture => picture.animalId == CheatOptions.Current.AddPuzzleId)) CheatOptions.Current.AddPuzzleId = missing.FirstOrDefault()?.animalId ?? "";
    }

    /// <summary>Its animals show themselves only to those whom an effect helps.</summary>
    public override void UpdateAnimalChance()
    {
        // A param of 50 gives matching herds 1 + 50 / 100 = 1.5, while no effect gives 0. Herds
        // are matched by genus, not by variant.
        int percent = BuffManager.Instance.GetBuffData(BuffType.EventRareAnimal)?.param ?? 0;
        foreach (var herd in zoneConfig?.zoneDefs.SelectMany(static zone => zone.herdAnimals) ?? [])
            if (collections.Exists(collection => AnimalManager.Instance.GetAnimalVariant(collection.animalId)?.genusName == herd.genusName))
                herd.chanceModify = percent > 0 ? 1 + percent / 100f : 0;
    }
}
