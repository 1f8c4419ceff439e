namespace Trovano;

/// <summary>Pauses a run, and goes on after a countdown of three seconds.</summary>
public sealed partial class GM
{
    const int CountFrom = 3;

    public void Pause()
    {
        var hud = UIController.Instance;
        AudioGlobal.SwitchToPaused(0);
        TimeManager.Instance.Pause();
        SetGameState(GameState.Paused);
        hud.missionGame.Live?.HideNowTryTo();
        Tell(paused);
        hud.pauseSelfieButton.Live?.On = ShouldDisplaySelfieButton();
        hud.pauseZooButton.Live?.On = TutorialController.Instance.IsComplete;
        hud.OnGamePause();
        Player.Instance.steed.Live?.GamePaused();
        if (!hud.IsDisplayIapOrVedioAd) AdManager.Instance.ShowNativeAdvert(NativeAdTrigger.GamePause);
    }

    /// <summary>
    /// Whether the player can pause now. He cannot while he falls or is photographed, on the way home with the first zebra, and in the
    /// first lesson: there the game waits for him anyway, and the menu would lead to a zoo that doesn't exist yet.
    /// </summary>
    public bool MayPause =>
        gameState == GameState.Game && !IsBetweenPlaces && !TimeManager.Instance.Paused
        && !GamePauseManager.Instance.mIsInTech && Player.Instance is { IsUnderWay: true, IsFalling: false }
        && AnimalCaptureController.Instance is { currentState: CaptureState.none or CaptureState.capturing } or { RidesOnWithAMatch: true }
        && TutorialController.Instance.activeState is not (eTutorialState.Active or eTutorialState.CharacterSelect);

    public bool ShouldDisplaySelfieButton() =>
        ThemeManager.Instance.ZoneConfig is null
        && Player.Instance.state == PlayerState.riding
        && Player.Instance.steed.Live?.animalVariantMeta?.genusName.IsAnyOf(GenusName.dragon, GenusName.nian) != true
        && AnimalCaptureController.Instance.currentState == CaptureState.none
        && TutorialController.Instance.IsComplete;

    Routine? resuming;
    bool wasAway;

    public bool IsCountingDown => gameState == GameState.Paused && resuming is { Done: false };

    public void Resume(bool isTransition)
    {
        // A second press during the countdown would start another one.
        if (IsCountingDown && !isTransition) return;
        resuming?.Stop();
        resuming = Run(ResumeRun(isTransition));
        if (!isTransition) UIController.Instance.oxygenBar.Live?.Enable();
    }

    Steps ResumeRun(bool isTransition)
    {
        var hud = UIController.Instance;
        Tell(resumed);
        hud.pauseMenu.Live?.On = false;
        hud.HideMissions();
        if (!isTransition)
        {
            yield return All(CountDown(hud.pauseCountdown));
            SetGameState(GameState.Game);
        }
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.GAME_RESUME);
        TimeManager.Instance.Resume();
        Player.Instance.steed.Live?.GameUnpaused();
        Player.Instance.RideOnAfterThePause();
        AudioGlobal.SwitchToUnpaused(0.01f);
    }

    Steps CountDown(Text? label)
    {
        try
        {
            for (int left = CountFrom; left > 0; left--)
            {
                if (label.Alive) ShowAnew(label, left);
                AudioGlobal.UIReviveCount();
                wasAway = false;
                yield return RealSeconds(1);
                // Whoever was away in the meantime needs the whole count again.
                if (wasAway) left = CountFrom + 1;
            }
            AudioGlobal.UIReviveCountFail();
        }
        finally
        {
            label.Live?.Object.On = false;
        }
    }

    /// <summary>Hidden and shown again, so that the label's animation plays for each number.</summary>
    static void ShowAnew(Text label, int number)
    {
        label.Object.On = false;
        label.Write($"{number}");
        label.Object.On = true;
    }

    /// <summary>Takes a photo out of the pause. There is no countdown, because the photo shows the run as it stands.</summary>
    public void SelfieFromPause()
    {
        Report.Event(SocialAnalyticConstants.TAKE_PICTURE_CLICK);
        Resume(isTransition: true);
        SetGameState(GameState.Game);
        CameraTarget.Instance.SnapCameraToTarget();
        AnimalCaptureController.Instance.ForceSelfie();
    }
}
