/*
 * Stages the moments of a catch, and the card in the zoo, for viewing. CatchSteed puts the steed
 * into the capturing state and adds a step that presses the shutter; between Ring, Cheer and
 * Selfie only the seconds differ. The picture scenes add a component that takes the photo itself,
 * and the zoo scene fills the popup directly.
 */
namespace Trovano;

/// <summary>A catch, from the closing ring to the picture.</summary>
sealed class CaptureScenes : RideScenes
{
    [Scene] void Ring() => CatchSteed(4.6f);
    [Scene] void FirstRing() => CatchSteed(4.6f, inTheLesson: true);
    [Scene] void Cheer() => CatchSteed(6.2f);
    [Scene] void Selfie() => CatchSteed(8.2f);

    /// <summary>With the captain's first advice on the screen.</summary>
    [Scene] void FirstSelfie() => CatchSteed(8.2f, inTheLesson: true);

    [Scene] void Picture() => TakePicture(eTutorialState.Inactive);

    /// <summary>On the farm, in German, where the text on the button is longest.</summary>
    [Scene] void FirstPicture()
    {
        Texts.Language = "de";
        TakePicture(eTutorialState.Active);
    }

    void TakePicture(eTutorialState lesson)
    {
        CatchSteed(9);
        Show(new GameObject("finger on the shutter").And<ShutterFinger>(f => f.Lesson = lesson));
    }

    [Scene] void InTheZoo()
    {
        Ride(6, static () =>
        {
            GM.Instance.SetGameState(GameState.Zoo);
            var popup = GamePrefabsLoader.LoadUiPrefabs("RecentlyCapturedPopup")!.Get<RecentlyCapturedPopup>()!;
            // Present reads the name from the ZooManager, so it has to be stored first.
            ZooManager.Instance.AddNameToDatabase("zebra3", "F_5_21_7_-1");
            popup.Present(AnimalManager.Instance.GetAnimalVariant("zebra3")!);
            popup.AllowClosing();
        });
    }

    void CatchSteed(float seconds, bool inTheLesson = false)
    {
        Ride(seconds, () =>
        {
            if (inTheLesson) TutorialController.Instance.SetTutorialState(eTutorialState.Savannah);
            // Sets animal and state directly instead of calling Land, so the question whether the
            // zoo has room is not asked.
            var capture = AnimalCaptureController.Instance;
            (capture.currentAnimal, capture.currentState) = (Player.Instance.steed, CaptureState.capturing);
        });
        Step("shutter", static () => AnimalCaptureController.Instance.TakeSelfie());
    }

    sealed class ShutterFinger : Component
    {
        public eTutorialState Lesson;

        public override void OnUpdate()
        {
            if (AnimalCaptureController.Existing is not { currentState: CaptureState.captured } capture) return;
            // The lesson is set before the photo, because RideOnOrHome chooses the button's words
            // from it when the button is enabled.
            TutorialController.Instance.SetTutorialState(Lesson);
            capture.TakeSelfie();
        }
    }
}
