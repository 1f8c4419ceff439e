namespace Trovano;

/// <summary>The animals of the first gifts as their buyers see them: in the pen of their species, and under a rider.</summary>
sealed class FirstGiftScenes : RideScenes
{
    static string[] Animals => ["llama8", "moose8", "kangaroo8", "penguin8"];

    [Scene(ForEach = nameof(Animals))]
    void Pen(string animal)
    {
        OpenZoo(22, skins: 2);
        OnBoard((1, () =>
        {
            ZooManager.Instance.AddAnimalByAnimalId(animal);
            ZooAirshipManager.Instance.ShowAnimalInAirship(animal, hideUI: true, showBabyAnimal: false, null);
        }));
        Seconds = 12;
    }

    [Scene(ForEach = nameof(Animals))]
    void Ridden(string animal)
    {
        Ride(8, static () => { });
        Scene.First<UIController>()!.Object.Find("CANVAS")!.On = false;
        Scene.First<QuickRun>()!.steedId = animal;
    }
}
