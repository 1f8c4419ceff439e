/*
 * Ends the lesson once the buffalo is caught: the run is ended, the lesson's prompts and animals
 * are cleared away, and GM then leads on to the savannah.
 */
namespace Trovano;

public sealed partial class TutorialController
{
    /// <summary>The buffalo is tamed. The player goes on to the savannah.</summary>
    public void FinishCaptureTutorial()
    {
        AudioGlobal.TutorialToGame();
        GM.Instance.EndRun();
        // This must come before the retry, so that the state is already Savannah and the rider no
        // longer sits on an animal of the lesson.
        OnTutorialComplete();
        GM.Instance.RetryTutorialToAfrica();
        Report.GuidedStep(ThinkingDataTutorialNewConstants.STEP_CONTINUE_GAME);
    }

    public void OnTutorialComplete()
    {
        const string completed = GuideAnalyticConstants.APPFLYER_TUTORIAL_COMPLETION, completedToo = SwrveAppsflyerConstants.AF_TOTORIAL_COMPLETION;
        tutorialRoot.Live?.On = false;
        activeState = eTutorialState.Savannah;
        RemoveTutorialAnimals();
        Report.Advertisers(completed);
        Report.Advertisers(completedToo);
        Report.Event(SwrveAppsflyerConstants.APPSFLYER, (completedToo, 1));
        CustomAnalyticUtils.Instance.RecordAnalytic(completedToo);
        if (npsManager.Instance.IsActive) npsManager.Instance.OnTutorialComplete();
    }
}
