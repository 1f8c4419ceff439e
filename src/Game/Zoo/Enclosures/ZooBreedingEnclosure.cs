namespace Trovano;

/// <summary>
/// The pen in which animals breed. It belongs to no species: whoever has a nest here is seen here, twice. It is fenced and dressed like the
/// first pen of its ship, and grows with that.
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

    /// <summary>It is full when all pairs are there, so nobody has to come or to go.</summary>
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
        // The ship sends them out on arrival, and a player who is quicker does so by a tap.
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
            if (nest.activeBreedVariant is AnimalVariantMeta { hasBeenBred.Value: false } variant) _SpawnInitialAnimals_breedingAnimals.AddRange([variant, variant]);
    }

    /// <summary>Parents whose baby is there are at home again.</summary>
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
