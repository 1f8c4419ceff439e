/*
 * Sets up scenes from the lesson and from the first arrival at the zoo, giving them a length in
 * seconds. Play opens the lesson with a GoodPupil that plays until the given stage is reached, and
 * Arrive opens the game with a FirstArrival that fills the zoo and may tap through the crew's
 * words.
 */
using static Trovano.TutorialController.eTutorialStage;

namespace Trovano;

/// <summary>The first minutes of a new player, stage by stage.</summary>
sealed class LessonScenes : GameScenes
{
    /// <summary>
    /// A negative chooses keeps the pupil from touching the title, so it stays on show.
    /// </summary>
    [Scene] void Title() => Play(STEP_PERSON_RUN, seconds: 3, chooses: -1);
    /// <summary>
    /// The pupil touches the title but would finish choosing only after about 60.4 seconds, so the
    /// page is still open when the scene's 4 seconds are over.
    /// </summary>
    [Scene] void WhoAreYou() => Play(STEP_PERSON_RUN, seconds: 4, chooses: 60);
    [Scene] void HoldToRun() => Play(STEP_PERSON_RUN, seconds: 5);
    [Scene] void LetGoToJump() => Play(STEP_PERSON_JUMP, seconds: 6.5f);
    [Scene] void TouchToLand() => Play(STEP_RIDE_HORSE, seconds: 8);
    [Scene] void OnTheHorse() => Play(STEP_JUMP_HORSE, seconds: 8);
    [Scene] void OntoTheBuffalo() => Play(STEP_RIDE_BUFF, seconds: 9.6f);
    [Scene] void DragToSteer() => Play(STEP_DRAG_CONTROLS, seconds: 11.5f);
    /// <summary>
    /// The pupil lets go at STEP_STEER_HORSE. That slip also sets its goal back to STEP_PERSON_RUN,
    /// so it feeds no more input for the rest of the scene.
    /// </summary>
    [Scene] void LetGoTooEarly() => Play(STEP_DRAG_CONTROLS, seconds: 17.5f, slipsAt: STEP_STEER_HORSE);

    [Scene] void HoldTheSpaceBar() => Play(STEP_PERSON_RUN, seconds: 5, byKeys: true);
    [Scene] void SpaceBarToLand() => Play(STEP_RIDE_HORSE, seconds: 8, byKeys: true);
    [Scene] void SteerWithTheArrows() => Play(STEP_DRAG_CONTROLS, seconds: 11.5f, byKeys: true);

    [Scene] void TheCrew() => Arrive(taps: false, seconds: 7);
    [Scene] void APenForTheBuffalo() => Arrive(taps: true, seconds: 9);
    [Scene] void APenForTheZebra() => Arrive(taps: true, seconds: 9, GenusName.buffalo);
    [Scene] void TheFirstVisitors() => Arrive(taps: true, seconds: 9, GenusName.buffalo, GenusName.zebra);

    void Arrive(bool taps, float seconds, params GenusName[] built)
    {
        OpenGame();
        Show(new GameObject("arrival").And<FirstArrival>(a => (a.taps, a.built) = (taps, built)));
        Seconds = seconds;
    }

    void Play(TutorialController.eTutorialStage until, float seconds, float chooses = 0, bool byKeys = false, TutorialController.eTutorialStage? slipsAt = null)
    {
        TutorialController.Teach();
        OpenGame();
        Show(new GameObject("pupil").And<GoodPupil>(p => (p.until, p.chooses, p.byKeys, p.slipsAt) = (until, chooses, byKeys, slipsAt)));
        Seconds = seconds;
    }
}
