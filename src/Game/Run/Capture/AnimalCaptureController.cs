namespace Trovano;

/// <summary>Closes the ring round a ridden animal, and celebrates when it is caught.</summary>
[Order(-10)]
public sealed class AnimalCaptureController : Singleton<AnimalCaptureController>
{
    public CaptureState currentState;
    public NameGenerator nameGen { get; } = new();
    public GameObject? touchStartText, recentlyCapturedPopupRoot, heartParticles;

    /// <summary>Ends in a separator.</summary>
    public static string SELFIE_PATH => Files.Folder + "/Selfies/";

    public void Land(Animal animal) { }
    /// <summary>For the photo, an animal that warns keeps its own colours.</summary>
    public bool supressWarningFlash;

    public void LeaveAnimal() { }
    public void CancelCapturing() => currentState = CaptureState.none;
    public void CaptureHighScorePicture() { }
    public void ForceSelfie() { }
    public bool HasRecentlyCapturedAnimals() => false;
    public Steps RecentlyCapturedSequence() { yield break; }
    public void RenameButton() { }
    public void TakeSelfie() { }
    public void FinishCapture() { }
    public void FinishCaptureZoo() { }
}
