namespace Trovano;

/// <summary>Riding on a pet, which is possible as soon as it has hatched.</summary>
sealed class PetRideScenes : RideScenes
{
    [Scene] void YoungFox() => Ride(2.5f, static () => Sit("petfox", 1));
    [Scene] void OldPanda() => Ride(2.5f, static () => Sit("petpanda", 4));

    static void Sit(string id, int level)
    {
        var pet = EvolutionManager.Instance.data.GetAnimalEvolutionData(id)!;
        while (pet.Level < level) pet.Evolve(ignoreLimit: true);
        SitOn(id);
    }
}
