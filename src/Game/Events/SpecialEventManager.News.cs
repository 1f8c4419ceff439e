/*
 * Passes news of the game on to the events, in the order of their list. Rarer news goes through
 * ForEachEvent, whose last argument decides whether closed events hear it too: true reaches all,
 * false only the open ones. News from a ride uses plain loops, and those meant only for open
 * events test IsEventUnlocked themselves. Nothing is stored here; what the news means is up to the
 * event.
 */
namespace Trovano;

// Tells the events what happens in the game. Closed events hear of journeys, too, because they may have a theme or a map to take back.
public sealed partial class SpecialEventManager
{
    /// <summary>
    /// Read afresh at each call, so animals count again as soon as the tutorial is Inactive.
    /// </summary>
    static bool IsInLesson => TutorialController.Instance.activeState != eTutorialState.Inactive;

    public void OnZooTransition() => ForEachEvent(static special => special.OnZooTransition(), true);
    public void OnGameTransition() => ForEachEvent(static special => special.OnGameTransition(), true);
    public void OnGameEnd() => ForEachEvent(static special => special.OnGameEnd(), true);
    public void OnGameRetry() => ForEachEvent(static special => special.OnGameRetry(), true);
    public void OnGamePaused() => ForEachEvent(static special => special.OnGamePaused(), true);
    public void OnGameResumed() => ForEachEvent(static special => special.OnGameResumed(), true);
    public void Deactivate() => ForEachEvent(static special => special.DeactivateMap(), false);
    /// <summary>
    /// Closed events are told too, so the day that the base class saves moves on while they are
    /// locked.
    /// </summary>
    public void SetNewDay() => ForEachEvent(static special => special.SetNewDay(), true);

    // Called in the middle of a ride, which must not allocate memory.

    public void OnPickupCollected(Pickup pickup)
    {
        // A plain loop, because a lambda that captures the pickup would allocate on each call.
        foreach (var special in events) special.OnPickupCollected(pickup);
    }

    public void OnSpawnAnimal(Animal animal)
    {
        if (IsInLesson || GM.Instance.activeWorldState is ActiveWorldState.Special_Boss or ActiveWorldState.PVP) return;
        foreach (var special in events)
            if (special.IsEventUnlocked()) special.OnSpawnAnimal(animal);
    }

    public void OnRide(Animal animal, bool startingAnimal)
    {
        if (IsInLesson) return;
        foreach (var special in events) special.OnRide(animal, startingAnimal);
    }

    public void OnRecycleAnimal(Animal animal)
    {
        // Closed events are not left out: one that ends during a ride still hears that its animals
        // are gone.
        if (IsInLesson) return;
        foreach (var special in events) special.OnRecycleAnimal(animal);
    }

    public void OnCapture(Animal? animal)
    {
        // The state is read at the moment of the call, so a capture must be reported before it
        // turns to selfieTaken, or no event counts it.
        if (animal is null || AnimalCaptureController.Instance.currentState == CaptureState.selfieTaken) return;
        foreach (var special in events)
            if (special.IsEventUnlocked()) special.OnCapture(animal);
    }

    public void UpdateMissionData(int value, bool save, string target, EventMissionType type)
    {
        foreach (var special in events)
            if (special.IsEventUnlocked()) special.UpdateMissionData(value, save, target, type);
    }

    public void OnPurchaseCallback(string productId, string sourceType)
    {
        if (productId != "") ForEachEvent(special => special.OnPurchaseCallback(productId, sourceType), true);
    }

    public void AnalyticPurchase(string name) => ForEachEvent(special => special.AnalyticPurchase(name), false);
    public void AnalyticTokensCollect() => ForEachEvent(static special => special.AnalyticTokensCollect(), false);
}
