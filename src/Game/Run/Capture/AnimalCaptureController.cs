namespace Trovano;

/// <summary>
/// Closes the ring round a ridden animal and celebrates when it is caught: the animal gets its name, its place in the zoo and its picture.
/// It also handles what follows the picture, and how the zoo presents the animal later.
/// </summary>
[Order(-10)]
public sealed partial class AnimalCaptureController : Singleton<AnimalCaptureController>
{
    public CaptureState currentState;

    /// <summary>The animal that is being caught or photographed.</summary>
    public Animal? currentAnimal;

    /// <summary>Seconds that the ring has been filling.</summary>
    public float captureTimer;

    /// <summary>True after two animals that can breed were brought together: no photo is taken of that, and the ride goes on at once.</summary>
    public bool RidesOnWithAMatch => currentState == CaptureState.selfieTaken && UIController.Existing?.uiAnim?.State().Is(HudStates.GameStart) == true;

    /// <summary>In the last two frames before a catch the animal's anger is not shown, so that it has its own colours on the photo.</summary>
    public bool supressWarningFlash =>
        currentState == CaptureState.capturing && currentAnimal.Live is { } animal && captureTimer > animal.captureLengthFromArray - 2 * Time.RealStep;

    /// <summary>Called when the rider has landed on an animal. If the zoo has room for it, the ring begins to fill.</summary>
    public void Land(Animal animal)
    {
        if (ZooManager.Instance.CanCaptureAnimal(animal, fromRevive: false)) (currentAnimal, currentState) = (animal, CaptureState.capturing);
        captureTimer = 0;
    }

    /// <summary>Called when the rider has not really left the animal: the ring goes on filling from where it was.</summary>
    public void GoOn(Animal animal, float seconds)
    {
        (currentAnimal, currentState, captureTimer) = (animal, CaptureState.capturing, seconds);
        GM.Instance.Ride.LeftTooSoon--;
    }

    public void CancelCapturing()
    {
        currentState = CaptureState.none;
        ShowRing(false);
    }

    public void LeaveAnimal()
    {
        if (currentState == CaptureState.capturing) GM.Instance.Ride.LeftTooSoon++;
        CancelCapturing();
        currentAnimal = null;
    }

    static void ShowRing(bool shown) => UIController.Instance.showCaptureRing = shown;

    public override void OnCreate() => SetUpSelfies();
    public override void OnStart() => FindParts();

    public override void OnUpdate()
    {
        if (currentState == CaptureState.capturing) FillRing();
        else if (currentState == CaptureState.captured) UpdateCaptureCamera();
    }

    void FillRing()
    {
        if (GM.Instance.gameState != GameState.Game || Player.Instance.state == PlayerState.crashed || currentAnimal.Live is not { } animal) return;
        captureTimer += Time.Step;
        float filled = captureTimer / animal.captureLengthFromArray;
        ShowRing(true);
        UIController.Instance.radialIndicator.Live?.SetTime(filled);
        AudioGlobal.UpdateLoveCounter(filled, animal.isBreedingMatch);
        if (filled >= 1) OnCapture(animal);
    }
}
