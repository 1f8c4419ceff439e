/*
 * Answers as if no boss were ever there: it keeps no state, its queries return fixed values and
 * its actions do nothing. Code that runs a ride can therefore call it at any point and in any
 * order.
 */
namespace Trovano;

/// <summary>The boss that visits for a few days.</summary>
public sealed class SpecialBossManager : Singleton<SpecialBossManager>
{
    public bool bossMissionActivated => false;
    /// <summary>
    /// Level indexes start at 0, so -1 matches none of them.
    /// </summary>
    public int bossMissionLevelID => -1;
    public Area bossMissionWorld => Area.None;

    public bool HasEnoughChallengeCount() => false;
    public bool IsActiveEndDoublePresent() => false;
    public string GetActiveStartAnimalId() => "";
    public string GetActiveAnimalId() => "";
    public int GetActiveLevelId() => -1;
    public AnimalVariantMetaBase? GetAnimalVariant() => null;

    public bool CanCaptureAnimal(Animal animal, out bool handled)
    {
        // An out parameter must be set before returning; false here says that the animal was not
        // dealt with.
        handled = false;
        return false;
    }

    public Mission? GetActivateBossMission() => null;
    /// <summary>
    /// Empty rather than null, so a caller can loop over it without a check.
    /// </summary>
    public IReadOnlyList<OfferBarProposal> GetOfferBarProposals() => [];
    public void UsePlayTimes() { }
    public void OnCapture(Animal animal) { }
    public void OnCaptureUIUpdate() { }
    public void DeactivateSpecialBossMission() { }
    public void OnGameTransition() { }
    public void OnGameRetry() { }
    public void OnEndGame() { }
    public void ShowGameUI() { }
    public void HideGameUI() { }
    public void Notification() { }
    public void AddPresent(int count, bool isIap) { }
    public void OpenExchangeUI() { }
}
