namespace Trovano;

/// <summary>
/// Prepares in the background what the player will see next: one thing at a time, because the game itself needs the processor more. After
/// the first start most of it is read from the disk.
/// </summary>
public sealed class Forerunner : Component
{
    static readonly string[] lessonAnimals = ["horse", "buffalo"], firstAnimals = ["buffalo", "zebra", "ostrich", "elephant", "giraffe", "lion"];

    public static void Send()
    {
        if (Screen.IsSeen) Scene.Add(new GameObject("Forerunner") { SurvivesLoads = true }.And<Forerunner>());
    }

    public override void OnStart() => Run(Prepare());

    Steps Prepare()
    {
        // The first picture is drawn before this begins.
        yield return FrameEnd;
        yield return All(Finish(AnimalLook.ReadAhead()));
        yield return All(SpeciesBook.ReadAhead());
        yield return All(Finish(GenericSeasonalEventOnlineSpecialEventDataDefaultsProvider.ReadAhead()));
        bool isNew = Splash.IsFirstInstall;
        yield return All(Finish(Scenery.Prepare(isNew ? "Tutorial" : "Airship")));
        foreach (string species in isNew ? lessonAnimals : firstAnimals) yield return All(Finish(AnimalLook.Prepare(species)));

        yield return Until(static () => Scene.First<StartScreenManager>() is { status: StartStatus.COMPLETE });
        yield return Seconds(2);
        if (WorldManager.Instance.GetSelectedWorld() is { area: not Area.Tutorial } world) yield return All(Finish(Scenery.Prepare(world.area.ToString())));
        yield return All(Finish(VisitorTemplates.Prepare()));
        Object.Destroy();
    }

    static Steps Finish(Task work)
    {
        while (!work.IsCompleted) yield return NextFrame;
    }
}
