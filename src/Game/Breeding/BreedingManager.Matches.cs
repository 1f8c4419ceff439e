namespace Trovano;

// One animal of a run may be a partner for its like in the zoo.
public sealed partial class BreedingManager
{
    const float FirstMatchFrom = 150, HeartSeconds = 1;

    /// <summary>Percent by which any animal is a match, and which its experience value adds to.</summary>
    const float BaseChance = 30;

    public bool hasMarkedAnimalForBreeding;

    /// <summary>The match that the rider is on.</summary>
    public Animal? lastAnimalCaptureAttempt;

    Sprite? captureSprite;
    public string captureIcon = "hearts", captureIconColor = "rarityCommon", captureFillColor = "raritySpecial";

    public void OnSpawnAnimal(Animal? animal)
    {
        if (animal is null || PVPManager.IsRacing) return;
        animal.isBreedingMatch = false;
        if (!CanBeMatch(animal) || !IsLucky(animal)) return;
        animal.isBreedingMatch = hasMarkedAnimalForBreeding = true;
        if (AnimalSpawner.Instance.newAnimalPrefab is { } mark) Pools.Take(mark, Vector3.Zero).Get<NewAnimalIndicator>()?.SetTargetAnimal(animal, isMatch: true);
    }

    bool CanBeMatch(Animal animal)
    {
        if (hasMarkedAnimalForBreeding || !IsBreedingPenUnlocked() || TutorialController.Instance.activeState != eTutorialState.Inactive) return false;
        if (animal.Position.Z < FirstMatchFrom || BossMissionManager.IsBossAbout) return false;
        return animal.animalVariantMeta is { baseAnimalMeta: { } species } variant && !AnimalManager.Instance.IsStandaloneAnimal(species)
            && !variant.IsCantBeBreed() && !variant.hasBeenBred.Value && !breedingData.IsActiveBreedVariant(variant)
            && breedingData.capturedBreedVariant is null && ZooManager.Instance.HasAnimal(variant);
    }

    /// <summary>Who is worth no experience is a match as often as the second skin of its species is met.</summary>
    static bool IsLucky(Animal animal)
    {
        if (CheatOptions.Current.DebugBreeding) return true;
        float luck = UpgradeManager.Companion(UpgradeKeys.babyBreedChanceMultiplier)
            * UpgradeManager.Global(UpgradeKeys.babyGlobalBreedChanceMultiplier);
        if (animal.AnimalExpValue >= 1) return World.Dice.Range(0, 100f) <= luck * (animal.AnimalExpValue + BaseChance);
        return animal.animalVariantMeta!.baseAnimalMeta!.animalVariantsMeta is [var natural, var second, ..]
            && World.Dice.Range(0, natural.spawnChance) <= second.spawnChance * luck;
    }

    public void MarkAnimalForBreeding(bool marked) => hasMarkedAnimalForBreeding = marked;

    public void OnAnimalRidden(Animal? animal) => lastAnimalCaptureAttempt = animal is { isBreedingMatch: true } ? animal : null;

    public bool CanCaptureAnimal(Animal? animal, out bool handled)
    {
        handled = animal is { isBreedingMatch: true };
        if (handled && UIController.Instance.radialIndicator.Live is { } ring)
        {
            ring.SetIconSprite(captureSprite ??= captureIcon, captureIconColor);
            ring.SetFillColor(captureFillColor);
        }
        return handled;
    }

    /// <summary>It stays with its herd: the two only know that they belong together. There is no photo of it.</summary>
    public void OnCapture(Animal? animal)
    {
        var capture = AnimalCaptureController.Instance;
        if (capture.currentState == CaptureState.selfieTaken || animal is not { isBreedingMatch: true, animalVariantMeta: { } variant }) return;
        AudioGlobal.MatchMade();
        capture.ShowHearts(true);
        Later(HeartSeconds, static () => AnimalCaptureController.Existing?.ShowHearts(false));
        UIController.Instance.showCaptureRing = false;
        capture.currentState = CaptureState.selfieTaken;
        breedingData.capturedBreedVariant = variant;
        animal.isBreedingMatch = false;
    }
}
