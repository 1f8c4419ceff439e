namespace Game.Tests.Road;

/// <summary>A player with a few animals, who touches what is on the screen.</summary>
public abstract class RoadGame : FreshGame
{
    protected static UIController Hud => UIController.Instance;
    protected static GM State => GM.Instance;
    protected static Player Rider => Player.Instance;

    protected static void OpenTheZoo(string? start = null)
    {
        EnterTheZoo(start);
        foreach (string animal in (string[])["buffalo0", "zebra0", "ostrich0"]) ZooManager.Instance.AddDatabaseAnimal(animal);
        Choose(Area.Savannah);
        PlayUntil(static () => ZooAirshipManager.Instance.GetAirship()?.currentState == ZooAirshipState.INTERACTABLE, atMost: 10);
        if (start == "late") AnswerGreetings();
    }

    protected static void Choose(Area area) =>
        WorldManager.Instance.SetSelectedWorld(ZooAirshipType.REGULAR, WorldManager.Instance.GetWorldMetaByArea(area));

    /// <summary>During the first missions the game offers hardly anything else.</summary>
    protected static void KnowMissions() => MissionManager.Instance.GetActiveMissionController()!.missionCount.Value = 9;

    /// <summary>A tap, and a frame for what it sets off.</summary>
    protected static void Touch(string path)
    {
        TapButton(path);
        Frames(1);
    }

    protected static void Ride()
    {
        Touch("Zoo/bar_bot/PlayPlace/Play");
        ArriveOnTheTrack();
    }

    protected static void ArriveOnTheTrack() => Travel(static () => Rider.state == PlayerState.riding && State.gameState == GameState.Game);

    /// <summary>Fails if the screen stays dark for long.</summary>
    protected static void Travel(Func<bool> arrived)
    {
        const int longestSecondsInTheDark = 2;
        int framesInTheDark = 0;
        PlayUntil(() =>
        {
            if (!IsUncovered) framesInTheDark++;
            return arrived();
        }, atMost: 15);
        Assert.True(framesInTheDark < longestSecondsInTheDark * 60, $"The wipe lay over the screen for {framesInTheDark / 60f} seconds");
    }

    /// <summary>Ends the ride at a wall after so many metres.</summary>
    protected static void Fall(float metres = 40)
    {
        State.finalRunDist = metres;
        Rider.FallCrash();
    }

    /// <summary>Waits until the buttons of the results can be pressed.</summary>
    protected static void FallAndSeeTheResults(float metres = 40)
    {
        Fall(metres);
        PlayUntil(static () => HudState() == "UI_gameOver", atMost: 15);
        Frames(40);
    }

    protected static void RideOnFromThePhoto()
    {
        PlayUntil(static () => AnimalCaptureController.Instance is { currentState: CaptureState.captured, inputTimer: < 0 }, atMost: 10);
        Touch("SelfieMode/Shutter");
        Frames(90);
        Touch("SelfieTaken/Buttons/RideOn");
        Frames(60);
        Tap(new(Screen.Width / 2, Screen.Height * 0.3f));
    }

    protected static string Words(string path) => Hud.uiAnim!.Object.Find(path)!.Get<Text>()!.Value;

    protected static bool IsUncovered => Hud.screenWipe is not { Object.Shown: true };
}
