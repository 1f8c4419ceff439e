namespace Trovano;

// How the game goes on after the picture: the ride, the lesson or the way home.
public sealed partial class AnimalCaptureController
{
    const float AnimationFrame = 0.1f;

    /// <summary>True when the photo is closed already. A second tap on a button below it then does nothing, since the game has gone on.</summary>
    bool IsPhotoAway => currentState == CaptureState.none;

    public void FinishCapture()
    {
        if (IsPhotoAway) return;
        AudioGlobal.SwitchToUnpaused(0.01f);
        // The hint how to take a picture goes, also when the player has taken none.
        TutorialTextBox.Hide(TutorialTextBox.TutorialKeys.Selfie);
        CameraTarget.Instance.state = CameraTargetState.leadPlayer;
        ResetCamera();
        ChooseFinish();
        RemoveBackdrop();
        WakeCompanion(true);
        if (currentAnimal?.animalVariantMeta is { id: "elephant0" } elephant && recentlyCapturedAnimals.Contains(elephant))
            Report.Step(ThinkingDataTutorialConstants.FTUE_SCREENSHOT_ELEPHANT);
    }

    void ChooseFinish()
    {
        var steed = Player.Instance.steed?.animalVariantMeta;
        bool ridesBoss = steed is BossAnimalVariantMeta;
        var lesson = TutorialController.Instance.activeState;
        if (lesson is eTutorialState.Active or eTutorialState.Savannah)
        {
            Run(PutThePhotoAway(unloadAssets: false));
            Run(lesson == eTutorialState.Active ? FinishSequenceTutorial() : FinishSequenceTutorialAfrica());
        }
        else if (BossMissionManager.Instance.bossMissionActivated ? ridesBoss
            : SpecialBossManager.Instance.bossMissionActivated && ridesBoss && ZooManager.Instance.HasAnimal(steed)) HandleBossCaptionLogic();
        else Run(FinishSequence());
    }

    /// <summary>Goes on with the ride as soon as a finger lies on the screen again.</summary>
    Steps FinishSequence()
    {
        const float settles = 0.35f;
        Player.Instance.OpenTheRoad();
        yield return RealSeconds(AnimationFrame);
        UIController.Instance.InvokeAnimation(UIController.animTriggerGameStart);
        AnimalSpawner.Instance.ShowNewIndicators();
        touchStartText.Live?.On = true;
        Run(PutThePhotoAway(unloadAssets: true));
        yield return RealSeconds(settles);
        while (Input.TouchCount == 0) yield return NextFrame;

        UIController.Instance.SetupOxygenUI(WorldManager.Instance.IsOcean);
        touchStartText.Live?.On = false;
        var rider = Player.Instance;
        rider.lastTouchPos = Input.Touch(0).Position;
        rider.wombatCapturing = false;
        TimeManager.Instance.Resume();
        rider.BackFromThePhoto();
    }

    /// <summary>Frees the photo once its card has left the screen.</summary>
    Steps PutThePhotoAway(bool unloadAssets)
    {
        const float cardLeavesFor = 0.45f;
        yield return RealSeconds(cardLeavesFor);
        if (currentState != CaptureState.selfieTaken) ClearSelfieTextures(unloadAssets);
    }

    Steps FinishSequenceTutorial()
    {
        yield return RealSeconds(AnimationFrame);
        UIController.Instance.InvokeAnimation(UIController.animTriggerGameStart);
        AnimalSpawner.Instance.ShowNewIndicators();
        TimeManager.Instance.Resume();
        yield return All(CutsceneManager.Instance.RunHelicopterCutscene());
        TutorialController.Instance.FinishCaptureTutorial();
    }

    Steps FinishSequenceTutorialAfrica()
    {
        const float sitsDown = 0.3f;
        GamePauseManager.Instance.mIsInTech = true;
        GM.Instance.EndRun();
        TimeManager.Instance.Resume();
        if (Player.Instance.steed.Live is { } steed)
        {
            steed.SetAnimBool("isIdle", true);
            steed.SetAnimTrigger("isResetIdle");
        }
        Player.Instance.SetSittingAnim();
        UIController.Instance.InvokeAnimation(UIController.animTriggerGameStart);
        yield return Seconds(sitsDown);
        if (UIController.Instance.missionRewardScreen.Live is { } rewards)
        {
            rewards.Object.On = true;
            yield return All(rewards.ShowMissions(startDark: false, forceDoubleCoins: false));
        }
        GM.Instance.TransitionGameToZoo(animalToFocusOnArrival: null, firstTimeAfterTutorial: true);
        Report.Event(GuideAnalyticConstants.FINISH_TAME_MISSION);
        Report.Step(ThinkingDataTutorialConstants.STEP_GO_TO_ZOO, ThinkingDataTutorialNewConstants.STEP_GO_TO_ZOO);
        GamePauseManager.Instance.mIsInTech = false;
    }

    /// <summary>Ends the ride after the picture and goes home with the animal.</summary>
    public void FinishCaptureZoo()
    {
        if (IsPhotoAway) return;
        // After the lesson on the farm there is no zoo yet, so this button leads on to the savannah like the other one.
        if (TutorialController.Instance.activeState == eTutorialState.Active) FinishCapture();
        else Run(FinishSequenceZoo(null));
    }

    Steps FinishSequenceZoo(AnimalVariantMetaBase? animalToFocusOnArrival)
    {
        RemoveBackdrop();
        ResetCamera();
        Player.Instance.SetSittingAnim();
        yield return RealSeconds(AnimationFrame);
        UIController.Instance.InvokeAnimation(UIController.animTriggerZooOpen);
        TimeManager.Instance.Resume();
        GM.Instance.EndRun();
        if (TutorialController.Instance.activeState == eTutorialState.Savannah)
        {
            TutorialController.Instance.SetTutorialState(eTutorialState.Inactive);
            GM.Instance.TransitionGameToZoo(animalToFocusOnArrival: null, firstTimeAfterTutorial: true);
        }
        else GM.Instance.TransitionGameToZoo(animalToFocusOnArrival);
    }

    /// <summary>A caught boss ends the run. Its mission is paid on the way home, where the player sees it.</summary>
    void HandleBossCaptionLogic()
    {
        GM.Instance.EndRun();
        ClearSelfieTextures(unloadAssets: false);
        RecordVideoManager.Instance.ShowRecordVideoThumbnail(false);
        AnimalVariantMetaBase? visitor = null;
        if (SpecialBossManager.Instance.bossMissionActivated) visitor = SpecialBossManager.Instance.GetAnimalVariant();
        Run(FinishSequenceZoo(visitor));
        BossMissionManager.Instance.DeactivateBossMission();
        SpecialBossManager.Instance.DeactivateSpecialBossMission();
    }

    static void WakeCompanion(bool awake)
    {
        Player.Instance.babyAnimal.Live?.Enabled = awake;
    }
}
