namespace Trovano;

/// <summary>The nests of a ship, with the pairs in them and the babies that were born.</summary>
public sealed class BreedingData(ZooAirshipType airshipType)
{
    static readonly (string Id, string Timer)[] nests =
        [("breeding_activeVariant", "BreedingTimer"), ("breeding_activeVariant_subscribe", "BreedingTimer_subscribe")];

    List<BreedingItemData>? slots;

    public List<BreedingItemData> activeBreedList => slots ??= [.. nests.Select(nest => new BreedingItemData(airshipType, nest.Id, nest.Timer))];

    /// <summary>Babies that were born but not shown to the player yet.</summary>
    public Newcomers successfulBreedList { get; } = new(BreedingItemData.KeyOf(airshipType, "breeding_born"));

    /// <summary>The partner that was found in this run. The player is asked about it at the end.</summary>
    public AnimalVariantMetaBase? capturedBreedVariant;

    /// <summary>The nests that the player has chosen in the list of full nests: one to finish at once, one to clear.</summary>
    public int currentBreedingSkipIndex, currentBreedingCancelIndex;

    public void Breeding(AnimalVariantMetaBase? variant)
    {
        if (variant is not null) activeBreedList.Find(static nest => nest.IsCanBreeding())?.Breeding(variant);
    }

    public void CancelBreedData(int breedingIndex) => GetBreedingItem(breedingIndex)?.ClearBreedingData();

    public int GetCurrentCanBreedCount() => activeBreedList.Count(static nest => nest.IsCanBreeding());
    public int GetBreedCountMax() => activeBreedList.Count(static nest => nest.IsOpen());
    public int GetBreedingCount() => activeBreedList.Count(static nest => nest.activeBreedVariant is not null || nest.activeBreedId.Value != "");

    // Called for every animal of a herd and of every pen, so this is a plain loop.
    public bool IsActiveBreedVariant(AnimalVariantMetaBase? variant)
    {
        foreach (var nest in activeBreedList)
            if (variant is not null && nest.activeBreedVariant == variant) return true;
        return false;
    }

    public bool IsActiveBreedGenusName(GenusName genus) => activeBreedList.Exists(nest => nest.activeBreedVariant?.genusName == genus);
    public bool IsBreedingActive(int breedingIndex) => GetActiveBreedVariant(breedingIndex) is not null;
    public bool HasBreedingActive() => activeBreedList.Exists(static nest => nest.activeBreedVariant is not null);
    public AnimalVariantMetaBase? GetActiveBreedVariant(int breedingIndex) => GetBreedingItem(breedingIndex)?.activeBreedVariant;
    public BreedingItemData? GetBreedingItem(int breedingIndex) => activeBreedList.ElementAtOrDefault(breedingIndex);

    public void OnZooTransition() => SaveIfAny(static nest => nest.UpdateBreedingData());
    public void UpdateBreedingProgress() => SaveIfAny(static nest => nest.UpdateBreedingProgress());

    void SaveIfAny(Predicate<BreedingItemData> changes)
    {
        bool any = false;
        foreach (var nest in activeBreedList) any |= changes(nest);
        if (any) Cloud.Provider.Storage.Save();
    }
}
