namespace Trovano;

/// <summary>What follows when everything is loaded: the player touches the screen, and the camera flies into the zoo.</summary>
public sealed partial class StartScreenManager
{
    public Steps StartGlobal(bool tutorialComplete)
    {
        if (!tutorialComplete)
        {
            HideLoadingStep();
            GM.Instance.TransitionToGame();
            yield break;
        }
        bool touched = false;
        bool autostart = NewDay.OpensByItself() || PVPManager.Instance.data.AutoInGame || OstrixSDKManager.HasDeeplink();
        // If the screen to touch is missing, the game starts by itself.
        if (!OstrixGameTouchStart.ShowGameStartTouchUI(() => touched = true, autostart)) touched = true;
        while (!touched) yield return NextFrame;
        StartGame();
    }

    public Steps StartChina(Colour transitionColor, bool tutorialComplete)
    {
        var hud = UIController.Instance;
        if (!tutorialComplete)
        {
            HideLoadingStep();
            yield return All(hud.LoadingScreenOut(Colour.Black, 0.001f, shouldHideMissions: false));
        }
        CameraController.Instance.SetupLights(inGame: false);
        yield return All(hud.LoadingScreenOut(transitionColor, GM.Instance.gameToZooFadeOutDuration, shouldHideMissions: false));
        ChinaUIManager.Instance.StartScreen();
        yield return NextFrame;
    }

    public void StartGame()
    {
        CameraTargetZoo.Instance.Run(PlayEnterZooSequence());
        CameraController.Instance.Run(CameraController.Instance.LogoCoroutine());
        if (!npsManager.Instance.IsActive && ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController()?.GetNextUpgrade() is not null)
            UIController.Instance.ShowZooMissions();
        AudioGlobal.GameStart();
        if (!TutorialController.Instance.IsComplete) return;
        PromotionIAPManager.Instance.GetPromotionProduct();
        UIPopupManager.Instance.OnGameStartTransition();
    }

    public Steps PlayEnterZooSequence()
    {
        yield return All(CameraTargetZoo.Instance.EnterZooSequence());
        if (!TutorialController.Instance.IsComplete) yield break;
        OnGameStartTransitionCompletedEvent?.Invoke();
        // Eggs are given to whoever comes home from a ride. Some never do, because they close the game at its results.
        if (GM.Instance.TotalGameCount > 0) EvolutionManager.Instance.OnZooTransition();
        CutsceneManager.Instance.ResumeGuide();
    }
}
