namespace Trovano;

// From the page on which the player chooses his rider to the first steps.
public sealed partial class TutorialController
{
    GameObject? welcomeParty;

    /// <summary>Called when the world of the lesson is built, while the wipe still covers it.</summary>
    public void SetupTutorial()
    {
        AudioGlobal.SetFootstepVolume(Player.Instance.steed);
        TimeManager.Instance.RemoveScale(tutorialTimeScale);
        tutorialTimeScale = TimeManager.Instance.AddScale(1);
        // The farm is shown from here on, instead of the picture of the evening.
        StartScreenManager.Instance.splashBacking.Live?.On = false;
        if (ZooManager.Instance.AnimalCountTotal_AlreadyGet() > 0) GoOnInTheSavannah();
        else BeginOnTheFarm();
    }

    void GoOnInTheSavannah()
    {
        AudioGlobal.TutorialToGame();
        // The player may come from the zoo, with one animal in it.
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

    /// <summary>The hobby horse is hidden while the player chooses his clothes, because it would hide them.</summary>
    void ShowMount(bool on)
    {
        startMountMeta.animalInstance.Live?.skinnedMeshRenderer?.Visible = on;
    }

    static void ShowLogo(bool on) => CameraController.Instance.logo3dStraight.Live?.On = on;

    Steps FirstTouch()
    {
        // In China the player has already touched the start page.
        bool touched = FeatureDifferencesManager.Instance.IsChina;
        // If the screen to touch is missing, the lesson starts by itself.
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

    /// <summary>Called when the player has chosen how his rider looks.</summary>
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
