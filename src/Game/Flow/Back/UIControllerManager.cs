namespace Trovano;

/// <summary>
/// Handles the back key, which is Escape on a desktop. It closes the window on top. Without a window it does what suits the place where the
/// player is, and at last it asks whether to leave the game.
/// </summary>
public sealed partial class UIControllerManager : Singleton<UIControllerManager>
{
    const string Pen = HudStates.ZooAnimalSelected,
        Missions = HudStates.GameOverMissions, Results = HudStates.GameOver, Waiting = HudStates.GameStart;

    readonly QuickPresses presses = new();
    double lastClosed = double.MinValue, screenShownAt;
    string? shownScreen;

    public UIBackController uIBackController { get; } = new();

    /// <summary>The page with the levels of a pen, and the button that leaves a run before it begins.</summary>
    public GameObject? goUpgradesView, goZooButoon;

    /// <summary>The places below the two purses that show how many coins this run has brought.</summary>
    public GameObject? resultCoinPlace, runCoinPlace;

    static UIController Hud => UIController.Instance;
    static GM Game => GM.Instance;

    public override void OnCreate()
    {
        Hud.GivePartsTo(this);
        (currentResultGetCoinText, currentRunGetCoinText) = (RunCoinsAt(resultCoinPlace), RunCoinsAt(runCoinPlace));
    }

    /// <summary>After everything else in this frame, so that a ride that has just ended isn't paused.</summary>
    public override void OnAfterUpdate()
    {
        if (Hud.uiAnim!.State().Name is var screen && screen != shownScreen) (shownScreen, screenShownAt) = (screen, Time.Real);
        if (!Input.BackPressed) return;
        presses.Add();
        // A ride must not end, nor a photo be lost, because the player has pressed the key for something else.
        if (presses.HasRead(uIBackController.Top?.ShownAt ?? screenShownAt)) UpdateBackButton();
    }

    public void UpdateBackButton()
    {
        if (uIBackController.HideLatestUI())
        {
            lastClosed = Time.Real;
            return;
        }
        if (SceneBack.CallLatest() || Game.IsBetweenPlaces) return;
        switch (Game.gameState)
        {
            case GameState.Zoo: UpdateBackButton_Zoo(); break;
            case GameState.Game: UpdateBackButton_Game(); break;
            case GameState.Paused when Hud.uiAnim!.State().Is(Missions): Hud.missionRewardScreen?.Continue(); break;
            case GameState.Paused: Game.Resume(isTransition: false); break;
        }
    }

    void UpdateBackButton_Zoo()
    {
        if (ZooAirshipManager.Instance.GetAirship() is not { } ship)
        {
            // While the game loads there is no airship yet.
            if (OstrixLocalization.IsChinaChannel() && ChannelLoginManager.Existing?.BackHandle() != true) QuitGame();
            return;
        }
        // While visitors pay or a pen is built the key does nothing.
        if (Hud.inputBlocker is { Object.Shown: true } || ship.currentState is ZooAirshipState.UPGRADING or ZooAirshipState.CRUISE) return;

        string? screen = Hud.uiAnim!.State().Name;
        if (screen == Pen) ClosePen(ship);
        else if (Hud.MissionsShowing()) Hud.HideMissions();
        else if (Hud.hatRoot is { Shown: true }) Hud.HideHatSelection();
        // A quick second press was meant for the window that the first one has closed.
        else if (presses.HasRead(lastClosed)) QuitGame();
    }

    void ClosePen(ZooAirshipBase ship)
    {
        if (goUpgradesView is { Shown: true }) Hud.zooAnimalInfoPanel?.CloseLevelInfo();
        else ship.DeselectAll();
    }

    void UpdateBackButton_Game()
    {
        var capture = AnimalCaptureController.Instance;
        if (!capture.RidesOnWithAMatch)
        {
            bool isPhoto = capture.currentState == CaptureState.selfieTaken || Hud.uiAnim!.State().Is(HudStates.SelfieMode);
            if (isPhoto) capture.FinishCapture();
            if (isPhoto || capture.currentState == CaptureState.captured) return;
        }
        if (TutorialController.Instance.activeState is eTutorialState.CharacterSelect or eTutorialState.Active)
        {
            QuitGame();
            return;
        }
        string? screen = Hud.uiAnim!.State().Name;
        switch (Player.Instance.state)
        {
            case var _ when screen == Missions: Hud.missionRewardScreen?.Continue(); break;
            case PlayerState.crashed when screen == Results: Game.TransitionGameToZoo(); break;
            case PlayerState.waitingForStart when screen == Waiting && goZooButoon is { Shown: true }:
                LassoManager.Instance.GiveBackTheTry();
                Game.TransitionGameToZoo();
                break;
            case PlayerState.riding or PlayerState.flying:
                if (Game.MayPause) Game.Pause();
                break;
        }
    }

    /// <summary>Lets the publisher ask whether the player really wants to leave.</summary>
    public void QuitGame() => OstrixPackage.Exit(ExitGameCallBack);

    public void ExitGameCallBack(bool success)
    {
        if (success) Loop.Quit();
    }
}
