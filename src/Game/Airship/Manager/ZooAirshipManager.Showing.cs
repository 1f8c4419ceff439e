namespace Trovano;

// Shows the player what he has just won, bought or got: pages are closed, he is taken to the right airship, and other messages wait until he has seen
// it.
public sealed partial class ZooAirshipManager
{
    const float SecondsToLook = 2;

    Routine? way;
    bool clearsTheDeck;

    /// <summary>True while the player is taken to a new animal or looks into a pen. No window may open by itself then.</summary>
    public bool IsWelcoming => clearsTheDeck || way is { Done: false } || GetAirship() is { selectedEnclosure.Alive: true };

    /// <summary>True if the player can be taken there now. The map of the airship may be open.</summary>
    public bool CanWelcome => IsAtRest || GM.Instance.gameState == GameState.Zoo && GetAirship() is { currentState: ZooAirshipState.MAPSCREEN };

    /// <summary>
    /// Takes the player from any page to something on an airship. The caller needs to know neither which pages are open nor which airship
    /// is loaded.
    /// </summary>
    /// <param name="arrive">Shows the thing after the player has arrived.</param>
    public Steps Welcome(ZooAirshipType home, Func<ZooAirshipBase, Steps> arrive)
    {
        // If two are shown at once, the second waits for the first.
        while (way is { Done: false }) yield return NextFrame;
        if (CanWelcome) yield return way = Run(LeadTo(home, arrive));
    }

    /// <summary>Waits until the player has looked at the new thing for a moment, so that the next one can be shown.</summary>
    public Steps UntilSeen()
    {
        while (way is { Done: false }) yield return NextFrame;
    }

    Steps LeadTo(ZooAirshipType home, Func<ZooAirshipBase, Steps> arrive)
    {
        ClearTheDeck();
        yield return All(GoTo(home, arrive));
        var admired = GetAirship()?.selectedEnclosure;
        double enough = Time.Real + SecondsToLook;
        while (admired.Alive && GetAirship()?.selectedEnclosure == admired && Time.Real < enough) yield return NextFrame;
    }

    /// <summary>Some pages open another one when they are closed. <see cref="clearsTheDeck"/> tells them not to.</summary>
    internal void ClearTheDeck()
    {
        clearsTheDeck = true;
        try { UIBackController.Here?.CloseAll(); }
        finally { clearsTheDeck = false; }
        UIController.Instance.InvokeAnimation(UIController.animTriggerZooOpen);
    }

    Steps GoTo(ZooAirshipType home, Func<ZooAirshipBase, Steps> arrive)
    {
        if (home != lastAirshipLoaded) yield return All(GM.Instance.ZooToZooCoroutine(home, ZooTransitionReason.None));
        if (GetAirship() is { } ship && ship.airshipType == home) yield return All(arrive(ship));
    }

    /// <summary>
    /// The callback is only called for an unknown animal (false) and for one that was shown (true), but not for an animal that the player
    /// doesn't own. So nothing may wait for it.
    /// </summary>
    public void ShowAnimalInAirship(string animalID, bool hideUI, bool showBabyAnimal, Action<bool>? callback) => Run(ShowAnimal(animalID, hideUI, callback));

    /// <summary>Like <see cref="ShowAnimalInAirship"/>, as a routine that ends when the animal is shown or cannot be shown.</summary>
    /// <param name="hideUI">If true, open pages are closed first. Otherwise the current page stays over the zoo.</param>
    public Steps ShowAnimal(string animalID, bool hideUI, Action<bool>? callback = null)
    {
        if (AnimalManager.Instance.GetAnimalVariant(animalID) is not { } variant)
        {
            callback?.Invoke(false);
            yield break;
        }
        if (!ZooManager.Instance.HasAnimal(variant) && !TryManager.Instance.IsRewardTarget(animalID)) yield break;
        if (AnimalManager.Instance.IsAnimalLocked(animalID, needBaseAnimal: true))
        {
            // The animal's world isn't unlocked yet. The player is told that the animal comes later.
            if (hideUI) RewardManager.Instance.ShowUnlockAnimalTips();
            yield break;
        }
        bool isEgg = ZooManager.IsStillAnEgg(animalID);
        var home = isEgg ? lastAirshipLoaded : AnimalManager.Instance.GetAnimalAirshipType(variant);
        Steps Arrive(ZooAirshipBase ship) => isEgg ? ShowEgg(animalID, callback) : ShowInPen(ship, variant, callback);
        if (hideUI) yield return All(Welcome(home, Arrive));
        else if (IsAtRest) yield return All(GoTo(home, Arrive));
    }

    static Steps ShowEgg(string pet, Action<bool>? callback)
    {
        EvolutionManager.Instance.ShowEgg(pet);
        callback?.Invoke(true);
        yield break;
    }

    static Steps ShowInPen(ZooAirshipBase ship, AnimalVariantMetaBase variant, Action<bool>? callback)
    {
        if (variant.baseAnimalMeta is not { } species) yield break;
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
        // A pen that isn't selected contains only a few of its animals.
        if (!adult.Alive) pen.SpawnAnimalImmediate(out adult, out baby, variant, -1, checkForDuplicates: true);
        adult.Live?.ComeForward();
        ship.SelectAdultAnimal(adult);
        ship.SelectBabyAnimal(baby);
        if (isNewPen) OstrixEventManager.Instance.PostNotify(OstrixEventKey.ZOO_ENCLOSURE_BOUNDS_CHANGE);
        callback?.Invoke(true);
    }
}
