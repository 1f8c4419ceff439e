/*
 * Brings a new player to any point of the lesson by touch alone. OpenTheGame starts it,
 * ChooseRider goes on to the first run, and Learn then plays correctly up to a given stage. They
 * build on each other in this order.
 */
using Trovano;
using static Trovano.TutorialController.eTutorialStage;

namespace Game.Tests.Lesson;

/// <summary>The first minutes of a new player, who uses nothing but a finger.</summary>
public abstract class LessonGame : FreshGame
{
    protected static TutorialController Lesson => TutorialController.Instance;
    protected static Player Rider => Player.Instance;

    protected static void OpenTheGame()
    {
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 1, Calendar = FirstDay, Lesson = true });
        TellAge(30);
        AwaitTheTitle();
    }

    protected static void ChooseRider()
    {
        OpenTheGame();
        PlayUntil(static () => !UIController.Instance.screenWipe!.Object.Shown, atMost: 3);
        Tap(new(Screen.Width / 2f, Screen.Height / 2f));
        PlayUntil(static () => HudState() == "UI_characterSelect2", atMost: 3);
        Pass(0.6f);
        TapButton("CharacterSelect/Done");
        PlayUntil(static () => Lesson.activeState == eTutorialState.Active, atMost: 2);
    }

    /// <summary>Does what the lesson asks for until a stage begins.</summary>
    protected static void Learn(TutorialController.eTutorialStage until, float framesASecond = 60)
    {
        // Ends at the stage asked for or any later one, and gives up after 40 seconds of
        // Time.Real. The step is set by the frame rate, so 10 means 0.1 seconds a frame.
        for (double end = Time.Real + 40; Lesson.TutorialStage < until; Loop.Frame(1 / framesASecond))
        {
            Assert.True(Time.Real < end, $"stuck at {Lesson.TutorialStage}");
            // The finger is lifted in the four stages that ask for a jump and held in the others.
            // It is still down when most stages begin.
            Finger(down: Lesson.TutorialStage is not (STEP_PERSON_JUMP or STEP_TARGET_HORSE or STEP_JUMP_HORSE or STEP_TARGET_BUFF));
        }
    }

    protected static void Finger(bool down, float x = 0.5f) => Input.Feed(0, new(Screen.Width * x, Screen.Height * 0.3f), down);

    /// <summary>
    /// Waits by Time.Real, since the lesson slows the game's own time.
    /// </summary>
    protected static void Pass(float seconds)
    {
        for (double end = Time.Real + seconds; Time.Real < end;) Loop.Frame();
    }

    protected static void PlayTo(TutorialController.eTutorialStage stage, float atMost) => PlayUntil(() => Lesson.TutorialStage >= stage, atMost);
}
