using static Engine.Waits;

namespace Trovano;

/// <summary>
/// Runs ahead of the player and has made, behind the game, what will be looked at next. One thing at a time: the game itself
/// needs the machine more. After the first start most of it is read from the disk.
/// </summary>
public sealed class Forerunner : Component
{
    static readonly string[] places = ["Airship", "Tutorial", "Savannah"];
    static readonly string[] firstAnimals = ["horse", "buffalo", "zebra", "ostrich", "elephant", "giraffe", "lion", "vulture", "alligator"];

    public static void Send()
    {
        if (Screen.IsSeen) Scene.Add(new GameObject("Forerunner") { SurvivesLoads = true }.And<Forerunner>());
    }

    public override void OnStart() => Run(Prepare());

    Steps Prepare()
    {
        foreach (string place in places)
            for (var work = Scenery.Prepare(place); !work.IsCompleted;) yield return NextFrame;
        foreach (string species in firstAnimals.Concat(AnimalLook.All).Distinct())
            for (var work = AnimalLook.Prepare(species); !work.IsCompleted;) yield return NextFrame;
        Object.Destroy();
    }
}
