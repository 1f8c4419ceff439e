namespace Trovano;

// What happens when the player falls during the lesson.
public sealed partial class TutorialController
{
    /// <summary>Goes back to the first steps. The player may fail as often as he likes.</summary>
    /// <param name="fall">Null if only the jump has failed.</param>
    public void ResetTutorialState(Fall? fall = null)
    {
        tutorialRoot.Live?.Get<LessonPrompts>()?.Why.Write(fall is null or { Cause: FallCause.Nobody or FallCause.Missed }
            ? AdviceAfterJump(TutorialStage) : fall.Advice);
        AudioGlobal.SetFootstepVolume(Player.Instance.steed);
        hideTutorialTimer = 0;
        tutorialTimeScale?.ModifyScale(1);
        playerStanding = false;
        SetTutorialStage(eTutorialStage.STEP_PERSON_RUN, true);
        ResetTrigger("advance");
        SetTrigger("restart");
        SetStartingCompletion(0);
        activeState = eTutorialState.Active;
    }

    static string AdviceAfterJump(eTutorialStage stage) => stage switch
    {
        eTutorialStage.STEP_RIDE_HORSE or eTutorialStage.STEP_RIDE_BUFF => KeyWords.Find("lessonLand"),
        >= eTutorialStage.STEP_HIDE_RIDE_CONTROLS => Texts.Get("lessonTame"),
        _ => Texts.Get("africaTutorialHint3"),
    };

    public void CancelTutorial()
    {
        tutorialTimeScale?.ModifyScale(1);
        // If the player is already back at the first step, its prompt must stay.
        if (TutorialStage != eTutorialStage.STEP_PERSON_RUN) SetTrigger("cancel");
    }

    /// <summary>After a real fall the lesson's world is built again, and the player starts at its gate.</summary>
    public Steps RestartTutorialLevelCoroutine()
    {
        var (rider, fall) = (Player.Instance, GM.Instance.Ride.Fall);
        GM.Instance.SetGameState(GameState.Transitioning);
        LevelSpawner.Instance.PackUpWorld(retry: false);
        rider.RestartPlayer(waitToStart: false);
        rider.Position = Vector3.Zero;
        rider.state = PlayerState.riding;
        rider.startTimer = 0;
        yield return All(LevelSpawner.Instance.LoadWorld(ZooAirshipType.REGULAR, ActiveWorldState.Normal, retry: false));
        ResetTutorialState(fall);
        SpawnTutorialAnimals();
        CameraTarget.Instance.SnapToState(CameraTargetState.leadPlayer);
        GM.Instance.SetGameState(GameState.Game);
    }
}
