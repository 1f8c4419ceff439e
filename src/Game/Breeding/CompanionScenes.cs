namespace Trovano;

/// <summary>A baby hops along behind the rider.</summary>
sealed class CompanionScenes : RideScenes
{
    [Scene] void Calf() => Along("buffalo0", "zebra1");
    [Scene] void Chick() => Along("zebra0", "vulture0");
    [Scene] void Giants() => Along("elephant0", "elephant0");

    void Along(string steed, string baby) => Ride(seconds: 9.5f, () =>
    {
        // Or it would be caught, and photographed.
        foreach (string known in AnimalLook.AllSkins) ZooManager.Instance.AddDatabaseAnimal(known);
        AnimalManager.Instance.GetAnimalVariant(baby)!.hasBeenBred.Value = true;
        ZooManager.Instance.SetCompanionAnimal(AnimalManager.Instance.GetAnimalVariant(baby));
        SitOn(steed);
        Player.Instance.SpawnCompanionAnimal();
        Player.Instance.InitCompanionAnimal();
    });
}
