namespace Trovano;

/// <summary>
/// Breeding. On a run the player can find a partner for an animal in his zoo. If he catches it the pair moves into a nest, and after some time they
/// have a baby.
/// </summary>
public sealed partial class BreedingManager : Singleton<BreedingManager>
{
    public const int unlockShipLevel = 3, npsUnlockNode = 4;

    /// <summary>The longest breeding time, in half days. A variant with a longer one is logged as a mistake.</summary>
    public float breedingMaxTime = 24;

    /// <summary>What finishing at once costs: half a day of waiting is worth this many tours of the ship.</summary>
    public float breedingCostScale = 0.5f;

    BreedingData? regularBreedingData, oceanBreedingData;

    /// <summary>The nests of the ship on which the player is. The ocean ship has its own; the other two share theirs.</summary>
    public BreedingData breedingData => GetBreedingDataByAirship(ZooAirshipManager.Instance.lastAirshipLoaded);

    public BreedingData GetBreedingDataByAirship(ZooAirshipType type) => type switch
    {
        ZooAirshipType.REGULAR or ZooAirshipType.SPACE => regularBreedingData ??= new(ZooAirshipType.REGULAR),
        ZooAirshipType.OCEAN => oceanBreedingData ??= new(ZooAirshipType.OCEAN),
        _ => throw new InvalidOperationException("Unsupported"),
    };

    /// <summary>Adds a bubble over the breeding pen, which shows that a baby was born while the player is in the zoo.</summary>
    public override void OnCreate() => HomeButtons.Add(new("Baby", HomePlace.Bubble, 1, "nest")
    {
        Shown = static () => Instance.IsBabyDue,
        Over = static () => Pen is { } pen ? pen.centerPosition + new Vector3(0, BubbleHeight, 0) : null,
        Click = static () => ZooAirshipManager.Instance.GetAirship()?.SelectEnclosure(Pen),
    });

    const float BubbleHeight = 7;

    static ZooEnclosureSection? Pen => ZooAirshipManager.Existing?.GetAirship()?.breedingEnclosure.Live;

    /// <summary>Shows the nests. The space airship has none of its own: its pairs breed on the first one.</summary>
    public void VisitTheNests()
    {
        if (Pen is { } pen) ZooAirshipManager.Instance.GetAirship()?.SelectEnclosure(pen);
        else Run(ZooAirshipManager.Instance.Welcome(ZooAirshipType.REGULAR, Show));

        static Steps Show(ZooAirshipBase ship)
        {
            ship.SelectEnclosure(ship.breedingEnclosure);
            yield break;
        }
    }

    bool IsBabyDue => IsPendingSuccessfulBreed()
        || breedingData.activeBreedList.Exists(static nest => nest.activeBreedVariant is not null && nest.GetBreedingTimeRemaining() == 0);

    public bool IsBreedingPenUnlocked() => Progress.Reached(unlockShipLevel, npsUnlockNode);

    /// <summary>Called when a node of the progression chain was opened.</summary>
    public void npsOnActiveNodeUnlocked()
    {
        if (npsManager.Instance.UnlockLevel == npsUnlockNode) ZooAirshipManager.Instance.GetAirship<ZooAirshipRegular>()?.npsUnlockBreedingEnclosure();
    }

    public bool IsBreedingActive(int breedingIndex) => breedingData.IsBreedingActive(breedingIndex);
    public bool HasBreedingActive() => breedingData.HasBreedingActive();
    public AnimalVariantMetaBase? GetCapturedBreedVariant() => breedingData.capturedBreedVariant;

    public AnimalVariantMetaBase? GetActiveBreedVariant(int breedingIndex) => breedingData.GetActiveBreedVariant(breedingIndex);

    /// <summary>Checks whether babies were born in this nest, or in all nests if the index is below 0.</summary>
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

    /// <summary>Checks for babies that were born while the player was away.</summary>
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
