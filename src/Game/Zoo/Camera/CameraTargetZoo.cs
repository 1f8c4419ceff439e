namespace Trovano;

/// <summary>The point above the deck that the camera of the zoo looks after.</summary>
public sealed class CameraTargetZoo : Singleton<CameraTargetZoo>
{
    public GameObject? focus;
    public bool zooScrollingFrozen;

    public void ResetCameraToDefaultPos() { }
    public void EnterZoo(ZooEnclosureSection? focusEnclosure, bool startCruise, bool isNewCruise, bool firstTimeAfterTutorial, bool openMapOnArrival) =>
        Run(EnterZooSequence(focusEnclosure, startCruise, isNewCruise, firstTimeAfterTutorial, openMapOnArrival));

    public Steps EnterZooSequence(ZooEnclosureSection? focusEnclosure, bool startCruise, bool isNewCruise, bool firstTimeAfterTutorial, bool openMapOnArrival)
    {
        UIController.Instance.InvokeAnimation("zooOpen");
        yield break;
    }
}
