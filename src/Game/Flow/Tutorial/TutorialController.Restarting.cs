namespace Trovano;

// Whoever falls tries again.
public sealed partial class TutorialController
{
    /// <summary>Back to the first steps. The first jumps may fail as often as they like.</summary>
    public void ResetTutorialState()
    {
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

    public void CancelTutorial()
    {
        tutorialTimeScale?.ModifyScale(1);
        // Who is back at the first step already needs its prompt.
        if (TutorialStage != eTutorialStage.STEP_PERSON_RUN) SetTrigger("cancel");
    }

    /// <summary>Later falls end the ride, and the lesson begins anew at its gate.</summary>
    public Steps RestartTutorialLevelCoroutine()
    {
        var rider = Player.Instance;
        GM.Instance.SetGameState(GameState.Transitioning);
        UIEvents.On = false;
        LevelSpawner.Instance.PackUpWorld(retry: false);
        rider.RestartPlayer(waitToStart: false);
        rider.Position = Vector3.Zero;
        rider.state = PlayerState.riding;
        rider.startTimer = 0;
        yield return All(LevelSpawner.Instance.LoadWorld(ZooAirshipType.REGULAR, ActiveWorldState.Normal, retry: false));
        ResetTutorialState();
        SpawnTutorialAnimals();
        CameraTarget.Instance.SnapToState(CameraTargetState.leadPlayer);
        GM.Instance.SetGameState(GameState.Game);
    }
}
