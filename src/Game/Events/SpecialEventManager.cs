namespace Trovano;

/// <summary>Tells the running festivals what happens in the game.</summary>
public sealed class SpecialEventManager : Singleton<SpecialEventManager>
{
    public SpecialEventPersistentContent? persistentContent => null;

    public bool IsEnable() => false;
    public SpecialEventBase? GetActiveEvent(string eventId, bool strict) => null;

    /// <summary>Whether one of the running festivals answers yes.</summary>
    public bool FindEvent(Predicate<SpecialEventBase> test, string eventId, bool ignoreLock) => false;

    public T? GetEvent<T>() where T : SpecialEventBase => null;
    public IReadOnlyList<OfferBarProposal> GetOfferBarProposals() => [];
    public bool IsAnimalSpecial(AnimalVariantMetaBase? variant) => false;

    public bool CanCaptureAnimal(Animal animal, out bool handled)
    {
        handled = false;
        return false;
    }

    /// <summary>False would forbid the offer to double the coins of a run.</summary>
    public bool EndRunDoubleCoinsAdBar() => true;

    public Steps PopupQueue(string eventId) { yield break; }
    public Steps EndGameCoroutine(GameObject? hatRoot, GameObject? hatRewardRoot) { yield break; }
    public void OnSpawnAnimal(Animal animal) { }
    public void OnRide(Animal animal, bool startingAnimal) { }
    public void OnRecycleAnimal(Animal animal) { }
    public void OnCapture(Animal animal) { }
    public void OnPickupCollected(Pickup pickup) { }
    public void OnGameTransition() { }
    public void OnZooTransition() { }
    public void OnGamePaused() { }
    public void OnGameResumed() { }
    public void OnGameRetry() { }
    public void OnGameEnd() { }
    public void ShowGameUI() { }
    public void HideGameUI() { }
    public void AnalyticTokensCollect() { }
    public void Deactivate() { }
    public void ShowMenuUI(string tabName, string eventId) { }
}
