namespace Trovano;

/// <summary>
/// Pairs of animals and their young. In a run one of the herd may be a partner for an animal of the zoo: who is caught moves into a
/// nest with it, and after a while there is a baby.
/// </summary>
public sealed partial class BreedingManager : Singleton<BreedingManager>
{
    public const int unlockShipLevel = 3, npsUnlockNode = 4;

    /// <summary>In half days; variants that take longer are warned about.</summary>
    public float breedingMaxTime = 24;

    /// <summary>Tours of the ship that a half day of waiting is worth.</summary>
    public float breedingCostScale = 0.5f;

    BreedingData? regularBreedingData, oceanBreedingData;

    /// <summary>Of the ship on which the player is. The sea has nests of its own.</summary>
    public BreedingData breedingData => GetBreedingDataByAirship(ZooAirshipManager.Instance.lastAirshipLoaded);

    public BreedingData GetBreedingDataByAirship(ZooAirshipType type) => type switch
    {
        ZooAirshipType.REGULAR or ZooAirshipType.SPACE => regularBreedingData ??= new(ZooAirshipType.REGULAR),
        ZooAirshipType.OCEAN => oceanBreedingData ??= new(ZooAirshipType.OCEAN),
        _ => throw new InvalidOperationException("Unsupported"),
    };

    /// <summary>A bubble over the pen tells of a baby that came while the player was in the zoo.</summary>
    public override void OnCreate() => HomeButtons.Add(new("Baby", HomePlace.Bubble, 1, "nest")
    {
        Shown = static () => Instance.IsBabyDue,
        Over = static () => Pen is { } pen ? pen.centerPosition + new Vector3(0, BubbleHeight, 0) : null,
        Click = static () => ZooAirshipManager.Instance.GetAirship()?.SelectEnclosure(Pen),
    });

    const float BubbleHeight = 7;

    static ZooEnclosureSection? Pen => ZooAirshipManager.Existing?.GetAirship()?.breedingEnclosure.Live;

    bool IsBabyDue => IsPendingSuccessfulBreed() || breedingData.activeBreedList.Exists(static nest => nest.activeBreedVariant is not null && nest.GetBreedingTimeRemaining() == 0);

    public bool IsBreedingPenUnlocked() => Progress.Reached(unlockShipLevel, npsUnlockNode);

    /// <summary>The progression chain opened a node.</summary>
    public void npsOnActiveNodeUnlocked()
    {
        if (npsManager.Instance.UnlockLevel == npsUnlockNode) ZooAirshipManager.Instance.GetAirship<ZooAirshipRegular>()?.npsUnlockBreedingEnclosure();
    }

    public bool IsBreedingActive(int breedingIndex) => breedingData.IsBreedingActive(breedingIndex);
    public bool HasBreedingActive() => breedingData.HasBreedingActive();
    public AnimalVariantMetaBase? GetCapturedBreedVariant() => breedingData.capturedBreedVariant;

    public AnimalVariantMetaBase? GetActiveBreedVariant(int breedingIndex) => breedingData.GetActiveBreedVariant(breedingIndex);

    /// <summary>Of one nest, or of all below 0.</summary>
    public void UpdateBreedingProgress(int breedingIndex)
    {
        if (breedingIndex < 0) breedingData.UpdateBreedingProgress();
        else if (breedingData.GetBreedingItem(breedingIndex)?.UpdateBreedingProgress() == true) Cloud.Provider.Storage.Save();
    }

    public void OnGameTransition() => ForgetMatch();

    public void OnGameRetry()
    {
        ForgetMatch();
        lastAnimalCaptureAttempt = null;
    }

    public void OnGameEnd() { }

    /// <summary>Babies that came while the player was away are found now.</summary>
    public void OnZooTransition()
    {
        ForgetMatch();
        breedingData.OnZooTransition();
        UpdateBreedingProgress(-1);
    }

    void ForgetMatch()
    {
        breedingData.capturedBreedVariant = null;
        hasMarkedAnimalForBreeding = false;
    }
}
