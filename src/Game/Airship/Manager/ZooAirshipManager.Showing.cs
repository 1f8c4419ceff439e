namespace Trovano;

// An animal that was just won is shown at home.
public sealed partial class ZooAirshipManager
{
    /// <summary>Only an unknown animal or one that is shown is reported. Nobody may wait for an answer about one that the zoo does not have.</summary>
    public void ShowAnimalInAirship(string animalID, bool hideUI, bool showBabyAnimal, Action<bool>? callback) => Run(ShowAnimal(animalID, hideUI, callback));

    /// <summary>For who waits until it is shown, or cannot be.</summary>
    public Steps ShowAnimal(string animalID, bool hideUI, Action<bool>? callback = null)
    {
        const float beforeFlight = 0.1f;
        if (AnimalManager.Instance.GetAnimalVariant(animalID) is not { baseAnimalMeta: { } species } variant)
        {
            callback?.Invoke(false);
            yield break;
        }
        if (!ZooManager.Instance.HasAnimal(variant) && !TryManager.Instance.IsRewardTarget(animalID)) yield break;
        if (!IsAtRest) yield break;
        if (hideUI)
        {
            UIController.Instance.HideShop();
            UIController.Instance.LeaveTheMap();
            UIController.Instance.HideTrader();
        }
        yield return Seconds(beforeFlight);
        if (ZooManager.IsStillAnEgg(animalID))
        {
            EvolutionManager.Instance.ShowEgg(animalID);
            callback?.Invoke(true);
            yield break;
        }
        var home = AnimalManager.Instance.GetAnimalAirshipType(variant);
        if (home != lastAirshipLoaded) yield return All(GM.Instance.ZooToZooCoroutine(home, ZooTransitionReason.None));
        if (GetAirship() is not { } ship) yield break;
        var pen = ship.GetEnclosureForAnimalMeta(species);
        yield return FrameEnd;
        bool isNewPen = pen is null;
        pen ??= ship.ConstructEnclosure(species);
        if (pen is null) yield break;
        pen.Object.On = true;
        pen.SpawnAnimalImmediate(out var adult, out var baby, variant, -1, checkForDuplicates: true);
        pen.AnimalAdded();
        yield return FrameEnd;
        ship.SelectEnclosure(pen);
        ship.SelectAdultAnimal(adult);
        ship.SelectBabyAnimal(baby);
        if (isNewPen) OstrixEventManager.Instance.PostNotify(OstrixEventKey.ZOO_ENCLOSURE_BOUNDS_CHANGE);
        callback?.Invoke(true);
    }
}
