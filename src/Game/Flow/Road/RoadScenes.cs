namespace Trovano;

/// <summary>The screens between a run and the next, each after a ride out of the zoo.</summary>
sealed class RoadScenes : Scenes
{
    static GM Game => GM.Instance;
    static UIController Hud => UIController.Instance;

    [Scene] void Results() => AfterRun(metres: 742, fallen: true, ShowResults);
    [Scene] void Record() => AfterRun(metres: 1_284, fallen: true, ShowResults);
    [Scene] void OutOfEnergy() => AfterRun(metres: 742, fallen: true, static () => ShowResultsAboard(ZooAirshipType.SPACE));
    [Scene] void OutOfAir() => AfterRun(metres: 742, fallen: true, static () => ShowResultsAboard(ZooAirshipType.OCEAN));
    [Scene] void Pause() => AfterRun(metres: 742, fallen: false, static () => Game.Pause());
    [Scene] void ReviveForCoins() => AfterRun(metres: 1_184, fallen: true, static () => Offer(bird: false), seconds: 10);
    [Scene] void ReviveByBird() => AfterRun(metres: 1_484, fallen: true, static () => Offer(bird: true), seconds: 10);

    [Scene]
    void Countdown() => AfterRun(metres: 742, fallen: false, static () =>
    {
        Game.Pause();
        Game.Resume(isTransition: false);
    }, seconds: 8.2f);

    [Scene] void NoEnergy() => InTheZoo(ZooAirshipType.SPACE);
    [Scene] void RoughSea() => InTheZoo(ZooAirshipType.OCEAN);

    void InTheZoo(ZooAirshipType ship)
    {
        Camera.Enabled = false;
        Preferences.SetInt("PrivacyPopUpShown", 1);
        Show(Resources.Build("Scenes/GameScene")!);
        Show(new GameObject("visit").And<ZooVisit>(v => v.then = () =>
        {
            EventTimer.Instance.StartEventTimer("oceanPlayTimestamp", 1_000);
            EnergyManager.Instance.OceanGameCharges = 0;
            ZooAirshipManager.Instance.lastAirshipLoaded = ship;
            EnergyManager.Instance.OnZooTransition();
        }));
        Seconds = 6;
    }

    static void ShowResults()
    {
        Game.EndRun();
        Hud.SetupResultsScreen();
    }

    static void ShowResultsAboard(ZooAirshipType ship)
    {
        ZooAirshipManager.Instance.lastAirshipLoaded = ship;
        ShowResults();
    }

    static void Offer(bool bird)
    {
        EconomyManager.Instance.EarnMoney(2_500, "", "");
        Hud.ShowReviveBar(350, ownsReviveBird: bird, adReady: false, canPay: true);
        Hud.Run(Hud.CountReviveDown());
    }

    void AfterRun(int metres, bool fallen, Action then, float seconds = 11)
    {
        Camera.Enabled = false;
        Preferences.SetInt("PrivacyPopUpShown", 1);
        Show(Resources.Build("Scenes/GameScene")!);
        var run = new GameObject("end").Add<RunJustEnded>(e => (e.metres, e.best, e.fallen, e.then) = (metres, 1_204, fallen, then));
        Show(run.Object);
        Show(new GameObject("visit").And<ZooVisit>(v => v.then = run.Ride));
        Seconds = seconds;
    }
}
