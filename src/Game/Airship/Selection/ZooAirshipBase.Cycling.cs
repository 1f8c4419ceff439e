/*
 * Moves the selection along the chain of pens or through the animals of the selected pen, and
 * starts again at the other end when it runs out. The new choice goes through the Select methods,
 * which update the marks and the panel. The Ride methods hand the current selection to ZooManager
 * as the starting animal or the companion.
 */
namespace Trovano;

// The arrows of the info panel: they select the next pen or the next animal.
public partial class ZooAirshipBase
{
    /// <summary>
    /// Bounds the search along the chain, in case it never meets a pen of the same kind.
    /// </summary>
    const int MostSteps = 200;

    /// <summary>From a park to the next park, and from a pen to the next pen.</summary>
    public void CycleEnclosures(bool forward)
    {
        if (selectedEnclosure is not { Alive: true } start) return;
        var next = start;
        int steps = 0;
        // A missing neighbour means the end of the chain, so the search goes on from the other
        // end. If no other pen of the kind exists, it comes back to start, and SelectEnclosure
        // then does nothing.
        do next = (forward ? next.nextEnclosure ?? _firstEnclosure : next.prevEnclosure ?? _lastEnclosure)!;
        while (next.IsPark() != start.IsPark() && ++steps < MostSteps);
        if (steps == MostSteps) Log.Error("Cycling enclosures went into an infinite loop");
        AudioGlobal.SwitchEnclosure();
        SelectEnclosure(next);
    }

    public void CycleAnimals(bool forwards)
    {
        AudioGlobal.SelectAnimal();
        if (selectedAdultAnimal?.Get<Animal>() is not { } selected || selectedEnclosure is not { animalList: { Count: > 0 } animals }) return;
        // Compares variant ids, not objects. If none matches, -1 becomes 0 and the step is taken
        // from the first animal.
        int i = animals.FindIndex(a => a.animalVariantMeta?.id == selected.animalVariantMeta?.id);
        SelectAdultAnimal(animals[Next(Math.Max(i, 0), animals.Count, forwards)].zooAnimal);
    }

    public void CycleBabyAnimals(bool forwards)
    {
        AudioGlobal.SelectBabyAnimal();
        if (selectedBabyAnimal is not { } selected || selectedEnclosure is not { babyAnimalList: { Count: > 0 } babies }) return;
        int i = babies.FindIndex(b => b.animalVariantMeta?.id == selected.animalVariantMeta?.id);
        SelectBabyAnimal(babies[Next(Math.Max(i, 0), babies.Count, forwards)]);
    }

    /// <summary>
    /// Adding count - 1 steps back without going below zero: with 4 animals, 0 goes back to (0 + 3)
    /// % 4 = 3. The count must not be zero, which both callers check.
    /// </summary>
    static int Next(int i, int count, bool forwards) => (i + (forwards ? 1 : count - 1)) % count;

    /// <summary>Chooses the animal for the next run: the selected one, or any from the selected pen.</summary>
    public void RideAdultAnimal()
    {
        var zoo = ZooManager.Instance;
        // A selected animal takes precedence. If its data is missing, an error is logged and no
        // random one is picked instead.
        if (selectedAdultAnimal.Alive)
        {
            if (selectedAdultAnimal.Get<Animal>() is not { } animal) Log.Error("Animal is null");
            else if (animal.animalVariantMeta is not { } variant) Log.Error("Animal variant meta is null");
            else ChooseToRide(variant, isRandom: false);
        }
        else if (selectedEnclosure is { Alive: true } pen && zoo.Tamed(pen.genus) > 0)
        {
            // The pen has to have tamed animals, and the choice is made among the unlocked
            // variants of its species.
            if (zoo.GetGenusUnlockedVariantsMeta(pen.animalMeta) is { Length: > 0 } unlocked) ChooseToRide(World.Dice.Pick(unlocked), isRandom: true);
            else Log.Error("Attempting to set starting animal with empty unlocked list");
        }
    }

    static void ChooseToRide(AnimalVariantMetaBase variant, bool isRandom)
    {
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.CUSTOM_ZOO_RIDE_ANALYTIC,
            new OstrixAny<AnimalVariantMetaBase>(variant, new OstrixAny<bool>(isRandom)));
        ZooManager.Instance.SetStartingAnimal(variant, isRandom);
    }

    public void RideBabyAnimal()
    {
        if (selectedBabyAnimal is { Alive: true } baby) ZooManager.Instance.SetCompanionAnimal(baby.animalVariantMeta);
    }
}
