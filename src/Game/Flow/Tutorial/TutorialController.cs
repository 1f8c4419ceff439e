namespace Trovano;

/// <summary>The first lesson.</summary>
public sealed class TutorialController : Singleton<TutorialController>
{
    public eTutorialState activeState = eTutorialState.Inactive;
    public int currentTutorialStage;
    public bool playerStanding;
    public TutorialTextBox? tutorialTextBox;

    public bool IsComplete => activeState == eTutorialState.Inactive;
    public bool stopAnimal => false;

    public void SetTutorialState(eTutorialState state) => activeState = state;
    public void SetupTutorial() { }
    public Steps RestartTutorialLevelCoroutine() { yield break; }
    public void ResetTutorialState() { }
    public void CancelTutorial() { }
    public void SetStartingCompletion(float value) { }
    public void FinishCaptureTutorial() { }
}
