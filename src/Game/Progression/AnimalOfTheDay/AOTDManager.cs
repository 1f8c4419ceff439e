namespace Trovano;

/// <summary>
/// Each day one endangered animal appears in its world. At first the player can catch it, on a later day also a partner for it, and once they have
/// had a baby it never appears again.
/// </summary>
public sealed class AOTDManager : Singleton<AOTDManager>
{
    readonly CloudString activeId = new("AOTDActiveId", PersistenceType.Latest);
    readonly CloudBool completed = new("AOTDCompleted", false, PersistenceType.Latest);

    /// <summary>True once the player has seen the animal of the day. The mark on the trader's button then disappears.</summary>
    public readonly CloudBool AOTDHasBeenViewed = new("AOTDHasBeenViewed", true, PersistenceType.Latest);

    public AnimalVariantMeta? Active => activeId.Value is { Length: > 0 } id ? AnimalManager.Instance.GetAnimalVariant(id) : null;
    public bool IsDone => completed.Value;

    static IEnumerable<AnimalVariantMeta> Endangered =>
        AnimalManager.Instance.GetAnimalsMeta().SelectMany(static species => species.animalVariantsMeta).Where(static variant => variant.usedInAOTD);

    public int GetAOTDAnimalCount() => Math.Max(Endangered.Count(), 1);

    public void Initialise()
    {
        if (activeId.Value != "" && Active is null) activeId.Value = "";
    }

    public void OnTimeElapsed() => Draw();

    public void OnZooTransition()
    {
        if (activeId.Value == "") Draw();
    }

    /// <summary>
    /// Draws the animal of the day. Animals that the player can meet come first, and of those the ones that he has not caught. If possible it is not
    /// the same one as yesterday.
    /// </summary>
    void Draw()
    {
        // The trader never comes to players of the progression chain, but his board is not needed to meet the animal.
        if (!npsManager.Instance.IsActive && !TraderManager.Instance.IsTraderUnlocked()) return;
        var waiting = Endangered.Where(static variant => !variant.hasBeenBred.Value && !IsBreeding(variant)).ToList();
        if (waiting.Exists(static variant => !IsLocked(variant))) waiting.RemoveAll(IsLocked);
        if (waiting.Count > 1) waiting.RemoveAll(variant => variant.id == activeId.Value);
        if (waiting.Exists(static variant => !ZooManager.Instance.HasAnimal(variant)))
            waiting.RemoveAll(static variant => ZooManager.Instance.HasAnimal(variant));
        activeId.Value = waiting.Count > 0 ? World.Dice.Pick(waiting).id : "";
        completed.Value = AOTDHasBeenViewed.Value = false;
    }

    static bool IsLocked(AnimalVariantMeta variant) => AnimalManager.Instance.IsAnimalLocked(variant.id, true);

    static bool IsBreeding(AnimalVariantMetaBase variant) =>
        BreedingManager.Instance.GetBreedingDataByAirship(AnimalManager.Instance.GetAnimalAirshipType(variant)).IsActiveBreedVariant(variant);

    public bool IsAvailableForCapture(AnimalVariantMetaBase? variant)
    {
        if (variant is not AnimalVariantMeta { cantBeBreed: false } animal || TutorialController.Instance.activeState != eTutorialState.Inactive) return false;
        if (animal.hasBeenBred.Value && ZooManager.Instance.HasAnimal(animal)) return true;
        return animal.id == activeId.Value && !IsDone && !IsBreeding(animal) && !IsLocked(animal);
    }

    /// <summary>Called just before the caught animal is added to the zoo.</summary>
    public void OnCapture(Animal animal)
    {
        if (animal.animalVariantMeta is not { } variant || variant.id != activeId.Value || ZooManager.Instance.HasAnimal(variant)) return;
        Complete();
        Report.Event(ThinkingDataIapConstants.CAPTURE_ENDANGERED_ANIMAL, (ThinkingDataIapConstants.ENDANGERED_ANIMAL, variant.id));
    }

    public void OnEndBreeding(AnimalVariantMetaBase variant)
    {
        if (variant.id == activeId.Value) Complete();
    }

    void Complete()
    {
        completed.Value = true;
        Cloud.Provider.Storage.Save();
    }
}
