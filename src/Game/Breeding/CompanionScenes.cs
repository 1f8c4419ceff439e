namespace Trovano;

/// <summary>A baby that hops along behind the rider.</summary>
sealed class CompanionScenes : RideScenes
{
    [Scene] void Calf() => Along("buffalo0", "zebra1");
    [Scene] void Chick() => Along("zebra0", "vulture0");
    [Scene] void Giants() => Along("elephant0", "elephant0");

    void Along(string steed, string baby) => Ride(seconds: 9.5f, () =>
    {
        // All animals count as known, because the steed would otherwise be caught and photographed.
        foreach (string known in AnimalLook.AllSkins) ZooManager.Instance.AddDatabaseAnimal(known);
        AnimalManager.Instance.GetAnimalVariant(baby)!.hasBeenBred.Value = true;
        ZooManager.Instance.SetCompanionAnimal(AnimalManager.Instance.GetAnimalVariant(baby));
        SitOn(steed);
        Player.Instance.SpawnCompanionAnimal();
        Player.Instance.InitCompanionAnimal();
    });
}
