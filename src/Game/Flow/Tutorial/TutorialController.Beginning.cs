namespace Trovano;

// From the choice of the rider to the first steps.
public sealed partial class TutorialController
{
    GameObject? welcomeParty;

    /// <summary>The player is on the way into the lesson, and the world stands.</summary>
    public void SetupTutorial()
    {
        AudioGlobal.SetFootstepVolume(Player.Instance.steed);
        TimeManager.Instance.RemoveScale(tutorialTimeScale);
        tutorialTimeScale = TimeManager.Instance.AddScale(1);
        // From here on there is something better to look at.
        StartScreenManager.Instance.splashBacking.Live?.On = false;
        if (ZooManager.Instance.AnimalCountTotal_AlreadyGet() > 0) GoOnInTheSavannah();
        else BeginOnTheFarm();
    }

    void GoOnInTheSavannah()
    {
        AudioGlobal.TutorialToGame();
        // He may come from the zoo, with one animal in it.
        UIController.Instance.HideZooUI();
        ZooAirshipManager.Instance.UnloadAirship();
        activeState = eTutorialState.Savannah;
        SetTutorialStage(eTutorialStage.STEP_CAPTURE_ZEBRA, true);
        Player.Instance.RestartPlayer(waitToStart: true);
        CameraController.Instance.anim.Live?.SetTrigger("camReset");
        UIController.Instance.InvokeAnimation(UIController.animTriggerGameStart);
        if (Player.Instance.steed.Live is { } steed) Helper2D.SetPosY(steed.Object, 0);
        UIController.Instance.Retry();
    }

    void BeginOnTheFarm()
    {
        AudioGlobal.TutorialStart();
        activeState = eTutorialState.CharacterSelect;
        currentTutorialStage = 0;
        Player.Instance.RestartPlayer(waitToStart: false);
        SpawnTutorialAnimals();
        ShowMount(false);
        welcomeParty = Object.Add(WelcomeParty.Build());
        welcomeParty.Position = Player.Instance.Position;
        PlayerCustomizer.Instance.StartCustomization();
        Player.Instance.rope.Live?.SwitchOffRope();
        CameraController.Instance.anim.Live?.SetTrigger("tut_characterSelect");
        UIController.Instance.InvokeAnimation(UIController.animTriggerCharacterSelect);
        ShowLogo(true);
        Run(FirstTouch());
    }

    /// <summary>Nothing stands before the clothes that are to be chosen.</summary>
    void ShowMount(bool on)
    {
        startMountMeta.animalInstance.Live?.skinnedMeshRenderer?.Visible = on;
    }

    static void ShowLogo(bool on) => CameraController.Instance.logo3dStraight.Live?.On = on;

    Steps FirstTouch()
    {
        // In China the start page has led here.
        bool touched = FeatureDifferencesManager.Instance.IsChina;
        // Without a screen to touch nobody could ever start.
        if (!touched && !OstrixGameTouchStart.ShowGameStartTouchUI(() => touched = true, autostart: false)) touched = true;
        while (!touched) yield return NextFrame;

        Preferences.SetInt("FirstInstallStart", 1);
        Report.Event(GuideAnalyticConstants.RANDOMIZE_BUTTON_SHOW);
        Report.Step(ThinkingDataTutorialConstants.STEP_SHOW_SELECTION_UI, ThinkingDataTutorialNewConstants.STEP_SHOW_SELECTION_UI);
        ABTestManager.Instance.SetABTestGroup();
        CameraController.Instance.anim.Live?.SetTrigger("tut_characterSelect2");
        UIController.Instance.InvokeAnimation(UIController.animTriggerCharacterSelect2);
        ShowLogo(false);
        if (!PlayerCustomizer.IsChosen && !OnlineParameter.GetAutoGeneration() || ZooManager.Instance.AnimalCountTotal_AlreadyGet() > 0) yield break;
        UICallback_CharacterSelectFinished();
        PlayerCustomizer.Instance.SaveAndCloseCustomisation();
    }

    /// <summary>The player likes what he sees.</summary>
    public void UICallback_CharacterSelectFinished()
    {
        activeState = eTutorialState.Active;
        ShowMount(true);
        welcomeParty.Live?.Destroy();
        if (tutorialRoot.Alive)
        {
            tutorialRoot.On = true;
            tutorialAnimators = [.. tutorialRoot.All<Animator>(hidden: true)];
        }
        ResetTrigger("advance");
        SetTrigger("restart");
        UIController.Instance.InvokeAnimation(UIController.animTriggerGameStart);
        CameraController.Instance.anim.Live?.SetTrigger("camReset");
        Report.Event(ThinkingDataOtherConstants.EVENT_GUIDE_NEWUSER, (ThinkingDataOtherConstants.PK_NEWUSER_COUNT, 1));
    }
}
