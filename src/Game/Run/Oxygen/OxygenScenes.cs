namespace Trovano;

/// <summary>The air of a diver, as the player sees it. The water itself comes with its world.</summary>
sealed class OxygenScenes : RideScenes
{
    [Scene] void Enough() => Dive(6.5f);
    [Scene] void Short() => Dive(1.4f);
    [Scene] void Gone() => Dive(-2);

    void Dive(float air) => Ride(6, () =>
    {
        ZooAirshipManager.Instance.lastAirshipLoaded = ZooAirshipType.OCEAN;
        var oxygen = OxygenManager.Instance;
        oxygen.ResetOxygen();
        oxygen.oxygen = air;
        // Who rides an animal that he could catch does not run out of air.
        ZooManager.Instance.AddDatabaseAnimal(Player.Instance.steed!.animalVariantMeta!.id);
        FreezeWhen(static () => true);
        Step("a bubble", static () => OxygenManager.Instance.CollectOxygen(0));
    });
}
