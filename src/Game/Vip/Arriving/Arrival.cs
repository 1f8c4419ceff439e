using static Engine.Waits;

namespace Trovano;

/// <summary>
/// Somebody comes to live on the ship, and everybody looks up: evening falls, the newcomer arrives as only it does, lands in a rain of stars,
/// and is greeted by its neighbours and by name. Then its pen is open before the player.
/// </summary>
static class Arrival
{
    const float UntilThePenIsSeen = 0.8f, UntilThePhoto = 1.3f, AfterThePhoto = 1.1f, Lightning = 0.35f, Earshot = 75;

    static readonly PerGame<HashSet<string>> awaited = new(static () => []);

    /// <summary>It is the player's already, but nobody has seen it come: its pen does not let it out yet.</summary>
    public static bool IsAwaited(AnimalVariantMetaBase who) => awaited.Value.Contains(who.id);

    /// <summary>Leads the player to where it will live. Another ship may have to come first, and would bring it along.</summary>
    public static Steps LeadTo(AnimalVariantMetaBase who, Func<ZooAirshipBase, Steps> arrive)
    {
        awaited.Value.Add(who.id);
        try { yield return All(ZooAirshipManager.Instance.Welcome(ZooAirshipType.REGULAR, arrive)); }
        finally { awaited.Value.Remove(who.id); }
    }

    /// <summary>It is the player's already: should he be somewhere else by now, it waits for him at home.</summary>
    public static Steps Of(ZooAirshipBase ship, ZooEnclosureSection pen, AnimalVariantMetaBase who)
    {
        // He travels with a name of his own.
        bool isGuest = who.genusName == GenusName.vip;
        pen.Object.On = true;
        pen.RemoveAnimal(who.id);
        // It may have come out of a parcel that is still open.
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
            stage.End = newcomer.Position;
            newcomer.Enabled = false;
            yield return All(isGuest ? ByBalloon.Bring(pen, newcomer) : OverTheRainbow.Bring(pen, newcomer));
            if (!newcomer.Alive) yield break;
            newcomer.Enabled = true;
            Greet(ship, newcomer, isGuest ? who.Name : ZooManager.Instance.GetAnimalName(who.id));
            yield return RealSeconds(UntilThePhoto);
            yield return FrameEnd;
            if (!IsSeen(pen)) yield break;
            AnimalCaptureController.Photograph(who);
            AudioGlobal.UICamera();
            CameraController.Existing?.Flash(Colour.White, Lightning);
            yield return RealSeconds(AfterThePhoto);
        }
        if (IsSeen(pen) && pen.GetAnimalFromList(who.id) is { } settled) ship.SelectAdultAnimal(settled);
    }

    static void Greet(ZooAirshipBase ship, ZooAnimal newcomer, string name)
    {
        EffectsEvent.SpawnEffect(EffectTemplates.Of("Arrived"), newcomer.Position);
        AudioGlobal.UINewAnimalCollected();
        ArrivalGreeting.Say(name);
        // It looks into the camera.
        newcomer.AcknowledgeClick();
        foreach (var pen in ship.PenChain)
            if (pen != newcomer.parentEnclosure && Vector3.Distance(pen.centerPosition, newcomer.Position) < Earshot)
                foreach (var neighbour in pen.animalList) neighbour.zooAnimal.Live?.Cheer(newcomer);
    }

    static bool IsSeen(ZooEnclosureSection pen) => pen.Alive && GM.Existing?.gameState == GameState.Zoo;
}
