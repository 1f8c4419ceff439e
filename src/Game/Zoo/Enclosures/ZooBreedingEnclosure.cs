namespace Trovano;

/// <summary>
/// The pen in which animals breed. It belongs to no species: every animal that breeds is shown here with its partner. Its fence and home
/// are those of the first pen of the ship, and grow with it.
/// </summary>
public sealed class ZooBreedingEnclosure : ZooEnclosureSection
{
    const int Residents = 4;

    public GenusName firstOfShip = GenusName.none;

    public override GenusName LooksLike => firstOfShip;

    readonly List<AnimalVariantMeta> _SpawnInitialAnimals_breedingAnimals = [];
    bool shouldCheckForBreedingComplete, initialSpawnStarted;

    public override int GetMaxInitialAnimalCount() => Residents;
    public override bool CanUpgrade() => false;
    public override void ShowTicketValue() { }
    public override void ShowValuePopup() { }
    public override void ShowZeroValuePopup() { }

    public override void OnStart()
    {
        SetActiveBounds();
        SetupEnclosureDisplay();
    }

    public override void SetupEnclosureDisplay()
    {
        Show(builtStuff);
        ShowShelter();
        SpawnFences(FenceLevel);
    }

    /// <summary>All pairs are here from the start, so selecting this pen brings no more animals, and deselecting it sends none home.</summary>
    public override void OnSelected()
    {
        shouldCheckForBreedingComplete = true;
        if (Object.Shown) Run(SpawnInitialAnimals());
    }

    public override void OnDeselected() => shouldCheckForBreedingComplete = false;

    public override void OnUpdate()
    {
        if (!shouldCheckForBreedingComplete) return;
        BreedingManager.Instance.UpdateBreedingProgress(-1);
        if (BreedingManager.Instance.IsPendingSuccessfulBreed()) BreedingManager.Instance.HandleSuccessfulBreed();
    }

    public override Steps SpawnInitialAnimals()
    {
        // Usually the ship has already let them out on its arrival. A player who taps earlier does it himself.
        if (initialSpawnStarted) yield break;
        initialSpawnStarted = true;
        SetActiveBounds();
        (spawnDelayTimer, allAnimalsSpawned) = (0, false);
        FindPairs();
        int queued = 0;
        foreach (var variant in _SpawnInitialAnimals_breedingAnimals.ToArray())
            if (queued < animalSpawnPoints.Length) yield return All(SpawnStaggered(variant, queued++, checkForDuplicates: false));
        while (spawnedCount < queued) yield return NextFrame;
        allAnimalsSpawned = true;
    }

    void FindPairs()
    {
        _SpawnInitialAnimals_breedingAnimals.Clear();
        foreach (var nest in BreedingManager.Instance.breedingData.activeBreedList)
            if (nest.activeBreedVariant is AnimalVariantMeta { hasBeenBred.Value: false } variant)
                _SpawnInitialAnimals_breedingAnimals.AddRange([variant, variant]);
    }

    /// <summary>Removes the pairs that no longer breed: they are back in the pens of their species.</summary>
    public void ClearEnclosureOfAnimals()
    {
        var data = BreedingManager.Instance.breedingData;
        foreach (var animal in animalList.FindAll(a => !a.Alive || !data.IsActiveBreedVariant(a.animalVariantMeta)))
        {
            animalList.Remove(animal);
            animal.Live?.Object.Destroy();
        }
        foreach (var baby in babyAnimalList.FindAll(b => !b.Alive || !data.IsActiveBreedVariant(b.animalVariantMeta)))
        {
            babyAnimalList.Remove(baby);
            baby.Live?.Object.Destroy();
        }
    }
}
