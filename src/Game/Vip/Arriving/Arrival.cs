using static Engine.Waits;

namespace Trovano;

/// <summary>
/// The arrival of a new animal on the ship: evening falls, the animal comes in its own way and lands in a rain of stars, and its neighbours greet it.
/// Then its pen opens.
/// </summary>
static class Arrival
{
    const float UntilThePenIsSeen = 0.8f, UntilThePhoto = 1.3f, AfterThePhoto = 1.1f, Lightning = 0.35f, Earshot = 75;

    static readonly PerGame<HashSet<string>> awaited = new(static () => []);

    /// <summary>True if the player owns the animal but has not seen it arrive yet. Until then it is not shown in its pen.</summary>
    public static bool IsAwaited(AnimalVariantMetaBase who) => awaited.Value.Contains(who.id);

    /// <summary>
    /// Leads the player to the animal's new home. If he is on another ship, that one is left first, and the animal must not be there before its
    /// arrival.
    /// </summary>
    public static Steps LeadTo(AnimalVariantMetaBase who, Func<ZooAirshipBase, Steps> arrive)
    {
        awaited.Value.Add(who.id);
        try { yield return All(ZooAirshipManager.Instance.Welcome(ZooAirshipType.REGULAR, arrive)); }
        finally { awaited.Value.Remove(who.id); }
    }

    /// <summary>Shows the arrival. The animal already belongs to the player, so if he leaves meanwhile he finds it in its pen later.</summary>
    public static Steps Of(ZooAirshipBase ship, ZooEnclosureSection pen, AnimalVariantMetaBase who)
    {
        // Guests of honour come with a name.
        bool isGuest = who.genusName == GenusName.vip;
        pen.Object.On = true;
        pen.RemoveAnimal(who.id);
        // If the animal was in a present the window with that may still be open, so this waits until it is closed.
        yield return Until(() => !IsSeen(pen) || ship.currentState == ZooAirshipState.INTERACTABLE && UIBackController.Here is not { HasWindow: true });
        if (!IsSeen(pen)) yield break;
        ship.SelectEnclosure(pen);
        using (var stage = new ArrivalStage(ship, pen, isGuest ? ByBalloon.Middle : OverTheRainbow.Middle))
        {
            yield return RealSeconds(UntilThePenIsSeen);
            if (!IsSeen(pen)) yield break;
            awaited.Value.Remove(who.id);
            pen.SpawnAnimalImmediate(out var newcomer, out _, who, -1, checkForDuplicates: true);
            pen.AnimalAdded();
            if (!newcomer.Alive) yield break;
            newcomer.BeAtHome();
            stage.LookAt(newcomer);
            newcomer.Enabled = false;
            yield return All(isGuest ? ByBalloon.Bring(pen, newcomer) : OverTheRainbow.Bring(pen, newcomer));
            if (!newcomer.Alive) yield break;
            newcomer.Enabled = true;
            Greet(ship, newcomer, isGuest ? who.Name : ZooManager.Instance.GetAnimalName(who.id));
            yield return RealSeconds(UntilThePhoto);
            yield return FrameEnd;
            if (!IsSeen(pen)) yield break;
            TakePicture(newcomer, who);
            AudioGlobal.UICamera();
            CameraController.Existing?.Flash(Colour.White, Lightning);
            yield return RealSeconds(AfterThePhoto);
        }
        if (IsSeen(pen) && pen.GetAnimalFromList(who.id) is { } settled) ship.SelectAdultAnimal(settled);
    }

    /// <summary>Hides the other animals of the pen for the picture, because a larger one could cover the newcomer.</summary>
    static void TakePicture(ZooAnimal newcomer, AnimalVariantMetaBase who)
    {
        var others = newcomer.parentEnclosure!.animalList.FindAll(animal => animal.Alive && animal.zooAnimal != newcomer);
        foreach (var other in others) other.Show(false);
        AnimalCaptureController.Photograph(who);
        foreach (var other in others) other.Show(true);
    }

    static void Greet(ZooAirshipBase ship, ZooAnimal newcomer, string name)
    {
        EffectsEvent.SpawnEffect(EffectTemplates.Of("Arrived"), newcomer.Position);
        AudioGlobal.UINewAnimalCollected();
        ArrivalGreeting.Say(name);
        // Turns the animal to the camera.
        newcomer.AcknowledgeClick();
        foreach (var pen in ship.PenChain)
            if (pen != newcomer.parentEnclosure && Vector3.Distance(pen.centerPosition, newcomer.Position) < Earshot)
                foreach (var neighbour in pen.animalList) neighbour.zooAnimal.Live?.Cheer(newcomer);
    }

    static bool IsSeen(ZooEnclosureSection pen) => pen.Alive && GM.Existing?.gameState == GameState.Zoo;
}
