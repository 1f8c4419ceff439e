namespace Trovano;

/// <summary>The air of a diver, as the player sees it. The scenes show it in the savannah, without water.</summary>
sealed class OxygenScenes : RideScenes
{
    [Scene] void Enough() => Dive(6.5f);
    [Scene] void Short() => Dive(1.4f);
    [Scene] void Gone() => Dive(-2);

    /// <summary>Who has never ridden into a bubble is told what they are for.</summary>
    [Scene]
    void First() => Ride(4, static () =>
    {
        ZooAirshipManager.Instance.lastAirshipLoaded = ZooAirshipType.OCEAN;
        UIController.Instance.missionGame!.OnGameTransition();
        OxygenManager.Instance.ResetOxygen();
    }, area: Area.ocean);

    void Dive(float air) => Ride(6, () =>
    {
        ZooAirshipManager.Instance.lastAirshipLoaded = ZooAirshipType.OCEAN;
        var oxygen = OxygenManager.Instance;
        oxygen.ResetOxygen();
        oxygen.oxygen = air;
        // If the zoo did not have this animal, the player would be catching it, and his air would not run out.
        ZooManager.Instance.AddDatabaseAnimal(Player.Instance.steed!.animalVariantMeta!.id);
        FreezeWhen(static () => true);
        Step("a bubble", static () => OxygenManager.Instance.CollectOxygen(0));
    });
}
