namespace Trovano;

/// <summary>Loads one airship at a time.</summary>
public sealed class ZooAirshipManager : Singleton<ZooAirshipManager>
{
    public ZooAirshipType lastAirshipLoaded = ZooAirshipType.REGULAR;

    /// <summary>Visitors on board.</summary>
    public readonly CloudInt currentPunterCount = new("currentPunterCount", 0, PersistenceType.HighestAndLatest);

    public ContentDownloadStatus missingBundleStatus = ContentDownloadStatus.complete;

    public ZooAirshipBase? GetAirship() => null;
    public T? GetAirship<T>() where T : ZooAirshipBase => GetAirship() as T;
    public ZooAirshipBase? LoadAirship(ZooAirshipType type, ZooTransitionReason reason) => null;
    public void UnloadAirship() { }
    public Steps OnZooTransition() { yield break; }
    public bool IsAirshipUnlocked(ZooAirshipType type) => type == ZooAirshipType.REGULAR;
    public Steps DownloadMissingBundles(ZooAirshipType type)
    {
        missingBundleStatus = ContentDownloadStatus.complete;
        yield break;
    }
    public void ShowAnimalInAirship(string animalId, bool hideUI, bool showBabyAnimal, Action<bool>? callback) { }
}
