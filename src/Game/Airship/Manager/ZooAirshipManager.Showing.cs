namespace Trovano;

// What was just won, bought or given is seen where it arrives: pages make way, the player is taken there, and others wait until he has seen it.
public sealed partial class ZooAirshipManager
{
    const float SecondsToLook = 2;

    Routine? way;
    bool clearsTheDeck;

    /// <summary>The player is on his way to somebody who has just come, or looks into a pen. Nothing opens by itself as long as that lasts.</summary>
    public bool IsWelcoming => clearsTheDeck || way is { Done: false } || GetAirship() is { selectedEnclosure.Alive: true };

    /// <summary>He may also be looking at the ship's map.</summary>
    public bool CanWelcome => IsAtRest || GM.Instance.gameState == GameState.Zoo && GetAirship() is { currentState: ZooAirshipState.MAPSCREEN };

    /// <summary>
    /// The one way from any page to something on deck. Whoever gives needs to know neither which pages lie over the zoo nor which ship is there.
    /// </summary>
    /// <param name="arrive">What is to be seen there.</param>
    public Steps Welcome(ZooAirshipType home, Func<ZooAirshipBase, Steps> arrive)
    {
        // Two presents at once: one after the other.
        while (way is { Done: false }) yield return NextFrame;
        if (CanWelcome) yield return way = Run(LeadTo(home, arrive));
    }

    /// <summary>For what else was given: it comes when the player has looked at the newcomer for a moment.</summary>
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

    /// <summary>Some pages open another one when they are left. This is no leaving.</summary>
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

    /// <summary>Only an unknown animal or one that is shown is reported. Nobody may wait for an answer about one that the zoo does not have.</summary>
    public void ShowAnimalInAirship(string animalID, bool hideUI, bool showBabyAnimal, Action<bool>? callback) => Run(ShowAnimal(animalID, hideUI, callback));

    /// <summary>For who waits until it is shown, or cannot be.</summary>
    /// <param name="hideUI">Otherwise the page that tells of it stays over it.</param>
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
            // It has no place yet, and moves in later.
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
        // A pen that nobody looks into lets only a few of its animals out.
        if (!adult.Alive) pen.SpawnAnimalImmediate(out adult, out baby, variant, -1, checkForDuplicates: true);
        adult.Live?.ComeForward();
        ship.SelectAdultAnimal(adult);
        ship.SelectBabyAnimal(baby);
        if (isNewPen) OstrixEventManager.Instance.PostNotify(OstrixEventKey.ZOO_ENCLOSURE_BOUNDS_CHANGE);
        callback?.Invoke(true);
    }
}
