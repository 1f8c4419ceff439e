using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// Shown at the first run after the lesson on the farm: it says which animal to catch, asks for a touch to start, and tells the player to
/// hold on while he tames an animal.
/// </summary>
public sealed class SavannahStart : Component
{
    /// <summary>In seconds. A player who rides again starts at once, and the words would only flash up.</summary>
    const float BeforeWords = 0.25f;

    GameObject? words, patience;
    float waited;

    [Template("HUD/SavannahStart")]
    static GameObject Build() => Kit.Box("SavannahStart").Fill().And<SavannahStart>().With(Kit.Box("Words").Fill().Hidden().With(
        Kit.Icon("Zebra", "zebra", 220).At(Top, 0, -150).And<Breathing>(),
        Kit.Text("Text", "", Theme.Hero.At(62)).BestFit().Term("lessonZebra").At(Top, 0, -380, 660, 84),
        Kit.Text("Others", "", Theme.Label.At(38)).BestFit().Term("lessonOthers").At(Top, 0, -468, 640, 50),
        Kit.Text("Touch", "", Theme.Big.At(52)).BestFit().Term("touchToStart").And<KeyWords>().At(Bottom, 0, 50, 640, 70).And<Breathing>()),
        // Below the missions and their messages.
        Kit.Text("Patience", "", Theme.Hero.At(62)).BestFit().Term("lessonTame").At(Top, 0, -246, 660, 84)
            .And<Breathing>(static b => b.Swell = 0.035f).Hidden());

    public override void OnCreate() => (words, patience) = (Object.Find("Words"), Object.Find("Patience"));

    /// <summary>Reads the touches itself, because the interface gets none during runs.</summary>
    public override void OnUpdate()
    {
        bool plays = TutorialController.Instance is { activeState: eTutorialState.Savannah } && GM.Instance.gameState == GameState.Game;
        bool waits = plays && !GM.Instance.IsBetweenPlaces && Player.Instance is { state: PlayerState.waitingForStart, landingStarted: false };
        // That a mission is complete is said in the same place, for a moment.
        patience!.On = plays && Player.Instance.state == PlayerState.riding && AnimalCaptureController.Instance.currentState == CaptureState.capturing
            && UIController.Instance.missionCompleteText.Live is not { Object.Shown: true };
        waited = waits ? waited + Time.RealStep : 0;
        words!.On = waited > BeforeWords;
        if (waits && Input.TouchCount > 0 && Input.Touch(0).Phase == TouchPhase.Began) Player.Instance.StartRun();
    }
}
