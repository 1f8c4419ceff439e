/*
 * Keeps the one airship in the scene, the type that counts as current, and the visitor and tour
 * counts of the cruise. LoadAirship creates the airship, GetAirship reads it and UnloadAirship
 * destroys it. The upgrade manager reads lastAirshipLoaded to choose its controller and map.
 */
namespace Trovano;

/// <summary>Loads one airship at a time.</summary>
public sealed class ZooAirshipManager : Singleton<ZooAirshipManager>
{
    /// <summary>
    /// LoadAirship does not set this. It starts as REGULAR, so the upgrade manager can find a
    /// controller before any airship is loaded.
    /// </summary>
    public ZooAirshipType lastAirshipLoaded = ZooAirshipType.REGULAR;

    /// <summary>Visitors on board.</summary>
    public readonly CloudInt currentPunterCount = new("currentPunterCount", 0, PersistenceType.HighestAndLatest);

    /// <summary>Bought tours on the present cruise.</summary>
    public readonly CloudInt IAPTourOneCount = new("IAPTourOneCount", PersistenceType.Latest);
    public readonly CloudInt IAPTourTwoCount = new("IAPTourTwoCount", PersistenceType.Latest);
    public readonly CloudInt IAPTourThreeCount = new("IAPTourThreeCount", PersistenceType.Latest);

    public ContentDownloadStatus missingBundleStatus = ContentDownloadStatus.complete;

    /// <summary>
    /// May still refer to an airship that was destroyed elsewhere, so it is read through Live or
    /// Alive.
    /// </summary>
    ZooAirshipBase? activeZooAirship;

    /// <summary>The cruise is over, and with it every tour.</summary>
    public void ForgetVisitors() =>
        currentPunterCount.Value = IAPTourOneCount.Value = IAPTourTwoCount.Value = IAPTourThreeCount.Value = 0;

    public void SetCruiseTicketValue(int value) { }
    public ZooAirshipType SetCruiseOrder() => lastAirshipLoaded;

    public ZooAirshipBase? GetAirship() => activeZooAirship.Live;
    /// <summary>
    /// Null both when no airship is loaded and when the loaded one is of another class.
    /// </summary>
    public T? GetAirship<T>() where T : ZooAirshipBase => GetAirship() as T;
    public ZooAirshipBase? LoadAirship(ZooAirshipType type, ZooTransitionReason reason)
    {
        // While an airship is alive it is kept, whatever type is asked for. To replace it, call
        // UnloadAirship first.
        if (activeZooAirship.Alive) return activeZooAirship;
        activeZooAirship = Scene.Add<ZooAirshipRegular>("ZooAirshipRegular");
        return null;
    }
    public void UnloadAirship()
    {
        activeZooAirship.Live?.Object.Destroy();
        // Clearing the field lets the next LoadAirship create an airship even if the old object
        // still counts as alive for a moment.
        activeZooAirship = null;
    }
    public Steps OnZooTransition() { yield break; }
    public bool IsAirshipUnlocked(ZooAirshipType type) => type == ZooAirshipType.REGULAR;
    /// <summary>
    /// Steps carry no result, so the outcome is left in missingBundleStatus, to be read after
    /// waiting.
    /// </summary>
    public Steps DownloadMissingBundles(ZooAirshipType type)
    {
        missingBundleStatus = ContentDownloadStatus.complete;
        yield break;
    }
    public void UIResponse_WorldClick(PointerEvent e) { }
    public void UIResponse_OnTouchDown(PointerEvent e) { }
    public void UIResponse_OnTouchUp(PointerEvent e) { }
    public void UIResponse_OnDrag(PointerEvent e) { }
    public void UIResponse_OnEndDrag(PointerEvent e) { }
    public void UIResponse_DeselectAll() { }
    public void UIResponse_RideAdultAnimal() { }
    public void UIResponse_RideBabyAnimal() { }
    public void UIResponse_UpgradeSelected() { }
    public void UIResponse_FinishCruiseSequence() { }
    public void ShowAnimalInAirship(string animalId, bool hideUI, bool showBabyAnimal, Action<bool>? callback) { }
}
