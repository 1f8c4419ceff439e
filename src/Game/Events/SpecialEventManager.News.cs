namespace Trovano;

// What happens in the game, handed on. Events that are closed hear of journeys too: they may have something to take back.
public sealed partial class SpecialEventManager
{
    static bool IsInLesson => TutorialController.Instance.activeState != eTutorialState.Inactive;

    public void OnZooTransition() => ForEachEvent(static special => special.OnZooTransition(), true);
    public void OnGameTransition() => ForEachEvent(static special => special.OnGameTransition(), true);
    public void OnGameEnd() => ForEachEvent(static special => special.OnGameEnd(), true);
    public void OnGameRetry() => ForEachEvent(static special => special.OnGameRetry(), true);
    public void OnGamePaused() => ForEachEvent(static special => special.OnGamePaused(), true);
    public void OnGameResumed() => ForEachEvent(static special => special.OnGameResumed(), true);
    public void Deactivate() => ForEachEvent(static special => special.DeactivateMap(), false);
    public void SetNewDay() => ForEachEvent(static special => special.SetNewDay(), true);

    // Told in the middle of a ride, which must not cost memory.

    public void OnPickupCollected(Pickup pickup)
    {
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
        if (IsInLesson) return;
        foreach (var special in events) special.OnRecycleAnimal(animal);
    }

    public void OnCapture(Animal? animal)
    {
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
