namespace Trovano;

/// <summary>Runs as the player sees them, without the screens around them.</summary>
sealed class RunScenes : Scenes
{
    [Scene] void Plain() => Ride(Area.Savannah, rideFor: 0.8f, seconds: 5);
    [Scene] void Canyon() => Ride(Area.Savannah, rideFor: 0.8f, seconds: 4, headStart: 1010);
    [Scene] void Waterhole() => Ride(Area.Savannah, rideFor: 0.8f, seconds: 7, headStart: 1830);
    [Scene] void FromAnimalToAnimal() => Ride(Area.Savannah, rideFor: 0.8f, seconds: 6);

    [Scene] void Farm() => Ride(Area.Tutorial, rideFor: 1000, seconds: 4);
    [Scene] void IntoTheCanyon() => Ride(Area.Savannah, rideFor: 0.8f, seconds: 5, headStart: 820);
    [Scene] void InTheAir() => Ride(Area.Savannah, rideFor: 2, seconds: 3.2f, flyFor: 10);

    void Ride(Area area, float rideFor, float seconds, float headStart = 0, float flyFor = 0)
    {
        Camera.Object.On = false;
        Preferences.SetInt("PrivacyPopUpShown", 1);
        Show(Resources.Build("Scenes/GameScene")!);
        Show(new GameObject("run").And<QuickRun>(run => (run.area, run.headStart) = (area, headStart)));
        Show(new GameObject("finger").And<PracticeFinger>(f => (f.rideFor, f.flyFor) = (rideFor, flyFor)));
        Scene.First<UIController>()!.Object.Find("CANVAS")!.On = false;
        Seconds = seconds;
    }
}
