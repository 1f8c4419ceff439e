namespace Trovano;

// Partners: an animal on the track can be a match for one of the same kind in the zoo.
public sealed partial class BreedingManager
{
    const float FirstMatchFrom = 150, HeartSeconds = 1;

    /// <summary>The chance in percent that an animal is a match. Its experience value is added to this.</summary>
    const float BaseChance = 30;

    public bool hasMarkedAnimalForBreeding;

    /// <summary>The match that the player is riding.</summary>
    public Animal? lastAnimalCaptureAttempt;

    Sprite? captureSprite;
    public string captureIcon = "hearts", captureIconColor = "rarityCommon", captureFillColor = "raritySpecial";

    public void OnSpawnAnimal(Animal? animal)
    {
        if (animal is null || PVPManager.IsRacing) return;
        animal.isBreedingMatch = false;
        if (!CanBeMatch(animal) || !IsLucky(animal)) return;
        animal.isBreedingMatch = hasMarkedAnimalForBreeding = true;
        if (AnimalSpawner.Instance.newAnimalPrefab is { } mark)
            Pools.Take(mark, Vector3.Zero).Get<NewAnimalIndicator>()?.SetTargetAnimal(animal, isMatch: true);
    }

    bool CanBeMatch(Animal animal)
    {
        if (hasMarkedAnimalForBreeding || !IsBreedingPenUnlocked() || TutorialController.Instance.activeState != eTutorialState.Inactive) return false;
        if (animal.Position.Z < FirstMatchFrom || BossMissionManager.IsBossAbout) return false;
        return animal.animalVariantMeta is { baseAnimalMeta: { } species } variant && !AnimalManager.Instance.IsStandaloneAnimal(species)
            && !variant.IsCantBeBreed() && !variant.hasBeenBred.Value && !breedingData.IsActiveBreedVariant(variant)
            && breedingData.capturedBreedVariant is null && ZooManager.Instance.HasAnimal(variant);
    }

    /// <summary>
    /// Decides whether an animal is a match. If it has no experience value, the chance is that of meeting the second variant of its species.
    /// </summary>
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

    /// <summary>Called when a match is caught. It stays with its herd, so it is not photographed; it joins its partner after the ride.</summary>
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
