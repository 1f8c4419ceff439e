using static Trovano.TutorialController.eTutorialStage;

namespace Trovano;

/// <summary>
/// Plays the lesson as it is meant to be played, up to the stage that a scene wants to show. It can also let go at one stage, to show what
/// happens then.
/// </summary>
sealed class GoodPupil : Component
{
    const float ThinksFor = 0.4f;

    public TutorialController.eTutorialStage until;
    public TutorialController.eTutorialStage? slipsAt;
    public float chooses;
    public bool byKeys;
    float across = 0.5f, thinking;

    public override void OnStart()
    {
        if (byKeys) Input.Feed(Key.Up, true);
    }

    public override void OnUpdate()
    {
        if (Scene.First<OstrixGameTouchStart>() is { } title)
        {
            if (chooses >= 0) title.OnGameTouchStart();
            return;
        }
        if (TutorialController.Existing is not { } lesson) return;
        if (lesson.activeState == eTutorialState.CharacterSelect && HasChosen())
        {
            lesson.UICallback_CharacterSelectFinished();
            PlayerCustomizer.Instance.SaveAndCloseCustomisation();
        }
        if (lesson.activeState != eTutorialState.Active || lesson.TutorialStage >= until && (thinking += Time.RealStep) < 60) return;
        if (lesson.TutorialStage == STEP_DRAG_CONTROLS) across += 0.006f;
        bool slips = lesson.TutorialStage == slipsAt;
        bool lets = slips || lesson.TutorialStage is STEP_PERSON_JUMP or STEP_TARGET_HORSE or STEP_JUMP_HORSE or STEP_TARGET_BUFF;
        if (byKeys) Input.Feed(Key.Space, !lets);
        else Input.Feed(0, new(Screen.Width * across, Screen.Height * 0.3f), !lets);
        if (slips) until = STEP_PERSON_RUN;
    }

    bool HasChosen() => UIController.Instance.uiAnim!.State().Name == HudStates.CharacterSelect2 && (chooses -= Time.RealStep) < -ThinksFor;
}
