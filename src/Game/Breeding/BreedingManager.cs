namespace Trovano;

/// <summary>Pairs of animals and their young.</summary>
public sealed class BreedingManager : Singleton<BreedingManager>
{
    public const int unlockShipLevel = 3;

    /// <summary>In half days; variants that take longer are warned about.</summary>
    public float breedingMaxTime = 24;

    public bool hasMarkedAnimalForBreeding;
    public Animal? lastAnimalCaptureAttempt;
    public BreedingData breedingData { get; } = new();

    /// <summary>The pen stays ashore until pairs can have young. Its scene and test bring it aboard.</summary>
    public static readonly PerGame<bool> PenIsAboard = new(static () => false);

    public bool IsBreedingPenUnlocked() => PenIsAboard.Value && ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel() >= unlockShipLevel;
    public bool IsPendingSuccessfulBreed() => false;
    public AnimalVariantMetaBase? GetCapturedBreedVariant() => null;
    public AnimalVariantMetaBase? GetSuccessfulBreedVariant() => null;

    public bool CanCaptureAnimal(Animal animal, out bool handled)
    {
        handled = false;
        return false;
    }

    public int GetBabiesCollectedInGenus(AnimalMeta species) => 0;
    public int GetPossibleBabiesInGenus(AnimalMeta species) => 0;
    public int GetEndangeredBabiesCollectedInGenus(AnimalMeta species) => 0;
    public int GetBabyCollectionCount() => 0;
    public int GetTotalPossibleBabyCount() => 0;

    /// <summary>The results of a run wait for its end.</summary>
    public Steps EndGameBreedSequence() { yield break; }
    public Steps PresentFinishedBreeds() { yield break; }

    public void OnSpawnAnimal(Animal animal) { }
    public void OnAnimalRidden(Animal animal) { }
    public void OnCapture(Animal animal) { }
    public void OnGameTransition() { }
    public void OnZooTransition() { }
    public void OnGameRetry() { }
    public void OnGameEnd() { }
}
