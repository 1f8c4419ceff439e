namespace Trovano;

// An animal that was just won is shown at home.
public sealed partial class ZooAirshipManager
{
    public void ShowAnimalInAirship(string animalID, bool hideUI) => Run(ShowAnimal(animalID, hideUI));

    /// <summary>For who waits until it is shown, or cannot be.</summary>
    public Steps ShowAnimal(string animalID, bool hideUI)
    {
        const float beforeFlight = 0.1f;
        if (AnimalManager.Instance.GetAnimalVariant(animalID) is not { baseAnimalMeta: { } species } variant) yield break;
        if (!ZooManager.Instance.HasAnimal(variant) && !TryManager.Instance.IsRewardTarget(animalID)) yield break;
        if (!IsAtRest) yield break;
        if (hideUI)
        {
            UIController.Instance.HideShop();
            UIController.Instance.HideTrader();
        }
        yield return Seconds(beforeFlight);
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
    }
}
