namespace Trovano;

/// <summary>The epic animals in their pen, and the cat and the dog on their own page and in a ride.</summary>
sealed class EpicPenScenes : RideScenes
{
    static string[] Pets => [.. NamedSkins.WithOwnShape];

    static ZooAirshipRegular Ship => (ZooAirshipRegular)ZooAirshipManager.Instance.GetAirship()!;

    [Scene] void Everybody() => Visit([.. NamedSkins.Of(GenusName.epic).Select(static epic => epic.Name)], static () => { });

    [Scene(ForEach = nameof(Pets))]
    void Page(string pet) => Visit([pet], () => Ship.SelectAdultAnimal(Ship.epicEnclosure!.animalList[0].zooAnimal));

    void Visit(string[] residents, Action then)
    {
        OpenZoo(4, only: [GenusName.buffalo, GenusName.zebra]);
        foreach (string epic in residents) ZooManager.Instance.AddDatabaseAnimal(epic);
        OnBoard((4, static () => Ship.SelectEnclosure(Ship.epicEnclosure)), (2, then));
        Seconds = 13;
    }

    /// <summary>With a hat on the rider, and with a baby animal that follows.</summary>
    [Scene(ForEach = nameof(Pets))]
    void Ridden(string pet) => Ride(seconds: 9.5f, () =>
    {
        foreach (string known in AnimalLook.AllSkins) ZooManager.Instance.AddDatabaseAnimal(known);
        HatManager.Instance.UnlockHat("crown");
        PlayerCustomizer.Instance.SwitchToHat(HatManager.Instance.GetHatIndexByName("crown"), save: false, allowRandom: false);
        ZooManager.Instance.SetCompanionAnimal(AnimalManager.Instance.GetAnimalVariant("buffalo0"));
        SitOn(pet);
        Player.Instance.SpawnCompanionAnimal();
        Player.Instance.InitCompanionAnimal();
    });
}
