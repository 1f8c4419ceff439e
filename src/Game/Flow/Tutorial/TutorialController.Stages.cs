using static Trovano.TutorialController.eTutorialStage;
using Guide = Trovano.GuideAnalyticConstants;
using Old = Trovano.ThinkingDataTutorialConstants;
using NewStep = Trovano.ThinkingDataTutorialNewConstants;

namespace Trovano;

// Checks when the player has learned a stage, and goes on to the next.
public sealed partial class TutorialController
{
    const float DraggedFarEnough = 3;

    public override void OnUpdate()
    {
        if (GM.Instance.gameState != GameState.Game) return;
        if (activeState is eTutorialState.Active or eTutorialState.CharacterSelect) TeachOnTheFarm();
        else if (activeState == eTutorialState.Savannah) WatchForZebra();
    }

    void TeachOnTheFarm()
    {
        if (TutorialStage >= STEP_CAPTURE_ZEBRA) return;
        // Some buffaloes are tamed before the player has learned to steer.
        if (Owns(GenusName.buffalo)) currentTutorialStage = (int)STEP_CAPTURE_BUFF;
        if (!IsLearned(TutorialStage)) return;
        ReportStage(TutorialStage);
        SetTutorialStage(TutorialStage + 1, false);
    }

    bool IsLearned(eTutorialStage stage)
    {
        var rider = Player.Instance;
        return stage switch
        {
            STEP_PERSON_RUN => rider.startTimer >= rider.startTimerMax && DistanceTo(animal1Meta).Along < jumpRangeZ,
            STEP_PERSON_JUMP => rider.state == PlayerState.flying,
            STEP_TARGET_HORSE or STEP_TARGET_BUFF => rider.landingRange is { Object.Shown: true } range && range.GetLandingCount() > 0,
            STEP_RIDE_HORSE or STEP_RIDE_BUFF => rider.state == PlayerState.landing,
            STEP_STEER_HORSE => DistanceTo(animal2Meta) is var (across, along) && across < jumpRangeX && along < jumpRangeZ,
            STEP_JUMP_HORSE => rider.state == PlayerState.flying,
            STEP_HIDE_RIDE_CONTROLS => (hideTutorialTimer += Time.Step) > hideTutorialTimerMax,
            STEP_DRAG_CONTROLS => MathF.Abs(rider.LocalPosition.X) >= DraggedFarEnough,
            _ => Owns(GenusName.buffalo),
        };
    }

    public static bool Owns(GenusName genus) => ZooManager.Instance.Tamed(genus) > 0;

    void ReportStage(eTutorialStage stage)
    {
        // The land changes while the rider is in the air.
        if (stage == STEP_JUMP_HORSE) LevelSpawner.Instance.ForceTransitionForTutorial(1);
        var (guide, step, newStep) = stage switch
        {
            STEP_PERSON_RUN => (Guide.TOUCH_RUN, Old.STEP_CLICK_TO_START_RUNING, NewStep.STEP_CLICK_TO_START_RUNING),
            STEP_PERSON_JUMP => (Guide.TOUCH_RELEASE, Old.STEP_RELEASE_TO_JUMP, NewStep.STEP_RELEASE_TO_JUMP),
            STEP_RIDE_HORSE => (Guide.FRIST_JUMP, Old.STEP_CLICK_TO_CAPTURE_HORSE, NewStep.STEP_CLICK_TO_CAPTURE_HORSE),
            STEP_JUMP_HORSE => (Guide.RIDE_HORSE_JUMP, Old.STEP_HORSE_RELEASE_TO_JUMP, NewStep.STEP_HORSE_RELEASE_TO_JUMP),
            STEP_RIDE_BUFF => (Guide.SECONDS_JUMP_CATCH_CATTLE, Old.STEP_CLICK_TO_CAPTURE_BUFFALO, NewStep.STEP_CLICK_TO_CAPTURE_BUFFALO),
            STEP_CAPTURE_BUFF => (Guide.TAME_CATTLE, "", ""),
            _ => ("", "", ""),
        };
        if (guide != "") Report.Event(guide);
        if (step != "") Report.Step(step, newStep);
    }

    void WatchForZebra()
    {
        if (TutorialStage != STEP_CAPTURE_ZEBRA || !Owns(GenusName.zebra)) return;
        Report.Event(Guide.CATCH_OTHER_ANIMAL);
        SetTutorialStage(STEP_TUTORIAL_COMPLETE, false);
    }

    /// <param name="initialState">True to set only the number: no prompt changes, and time keeps its speed.</param>
    public void SetTutorialStage(eTutorialStage stage, bool initialState)
    {
        if (stage == TutorialStage) return;
        currentTutorialStage = (int)stage;
        if (initialState || ZooAirshipUpgradeManager.Instance.GetActiveUpgradeControllerTyped<ZooAirshipUpgradeControllerRegular>() is not { } airship) return;
        SetTrigger("advance");
        tutorialTimeScale?.ModifyScale(stage switch
        {
            // Slow, so that the player has time to see on which animal he can land.
            STEP_RIDE_HORSE or STEP_RIDE_BUFF => 0.1f,
            STEP_DRAG_CONTROLS => 0.5f,
            STEP_STEER_HORSE or STEP_HIDE_RIDE_CONTROLS or STEP_CAPTURE_BUFF => 1,
            _ => tutorialTimeScale.Scale,
        });
        if (stage == STEP_STEER_HORSE) SpawnSecondAnimal();
        else if (stage == STEP_CAPTURE_ZEBRA)
        {
            // The prompt is hidden, whatever it was, so that the celebration has the screen to itself.
            SetTrigger("cancel");
            OpenTheSavannah(airship);
        }
        else if (stage == STEP_TUTORIAL_COMPLETE && Player.Instance.steed.Live is { } steed)
        {
            steed.SetAnimBool("isIdle", true);
            steed.SetAnimTrigger("isResetIdle");
        }
    }

    /// <summary>
    /// Must be called before the world is built, because a world doesn't show a festival's decoration during the lesson. The player may
    /// come from the zoo, where the lesson isn't active. If he closed the game between the buffalo and the savannah, the savannah is
    /// unlocked here.
    /// </summary>
    public void OpenTheWay()
    {
        activeState = StillToLearn;
        if (activeState == eTutorialState.Savannah && RegularAirship is { } airship && !airship.IsAreaUnlocked(Area.Savannah)) airship.UnlockWorld();
    }

    static ZooAirshipUpgradeControllerRegular? RegularAirship =>
        ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR) as ZooAirshipUpgradeControllerRegular;

    static void OpenTheSavannah(ZooAirshipUpgradeControllerRegular airship)
    {
        airship.UnlockWorld();
        var missions = MissionManager.Instance;
        if (missions.GetActiveMissionController() is not { missionCount.Value: 0 } || missions.TryTrackingMission(0)?.missionInstance is not { } first) return;
        Report.Mission(MissionAnalyticConstants.SWRVE_MISSION_REFRESH, first);
    }
}
