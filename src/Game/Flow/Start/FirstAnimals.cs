namespace Trovano;

/// <summary>Nobody can ride without an animal: a zoo that has none, and no lesson ahead of it, begins with two and the savannah.</summary>
static class FirstAnimals
{
    const int Needed = 2;
    static readonly PerGame<bool> due = new(static () => false);

    /// <summary>Asked for by whoever starts the game without its lesson.</summary>
    public static bool Due { get => due.Value; set => due.Value = value; }

    static readonly string[] gifts = ["buffalo0", "zebra0"];

    public static void Give()
    {
        if (!Due || !TutorialController.Instance.IsComplete || ZooManager.Instance.AnimalCountTotal_AlreadyGet() >= Needed) return;
        var ship = ZooAirshipUpgradeManager.Instance.GetUpgradeControllerTyped<ZooAirshipUpgradeControllerRegular>(ZooAirshipType.REGULAR);
        if (ship is not null && !ship.IsAreaUnlocked(Area.Savannah)) ship.UnlockWorld();
        foreach (string id in gifts)
            if (AnimalManager.Instance.GetAnimalVariant(id) is { } variant)
                ZooManager.Instance.AddIndividualAnimal(variant, AnimalCaptureController.Instance.nameGen.GenerateName("m"), true);
    }
}
