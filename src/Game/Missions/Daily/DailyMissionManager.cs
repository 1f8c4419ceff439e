namespace Trovano;

/// <summary>The challenges of the day.</summary>
public sealed class DailyMissionManager : Singleton<DailyMissionManager>
{
    public DailyMissionDataController dataController { get; } = new();

    public GameObject? GetMainUI() => null;
    public void HideMain() { }
    public void AddProgress(DailyMissionType type, float count, bool suppressNotification) { }
    public void AddAnimalDataForStartRun(AnimalVariantMetaBase variant) { }
    public void OnPickupCollected(Pickup pickup) { }
    public void ShowNotification() { }
    public void OnGameTransition() { }
    public void OnGamePaused() { }
    public void OnGameResumed() { }
    public void OnGameRetry() { }
    public void OnGameEnd() { }
}
