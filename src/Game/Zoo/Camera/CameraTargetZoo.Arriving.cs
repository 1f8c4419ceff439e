using static Trovano.TutorialTextBox.TutorialKeys;

namespace Trovano;

// The camera flies up to the ship, and draws back when the ship grows.
public sealed partial class CameraTargetZoo
{
    const float PulledOutAtOnce = 0.75f;

    public void SetDefaultCameraState()
    {
        Airship?.currentState = ZooAirshipState.TRANSITION_IN;
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.AIRSHIP_TRANSITION_IN_COMPLETE, new OstrixAny<bool>(false));
        focus!.LocalPosition = startCameraOffset;
        CameraTarget.Instance.SnapCameraToTarget();
    }

    public void ResetCameraToDefaultPos()
    {
        focus!.LocalPosition = Vector3.Zero;
        Position = new(defaultXPos, defaultYPos, Airship is { } ship ? RestingPlace(ship) : Position.Z);
    }

    public void SetCameraAtBackOfShip()
    {
        Helper2D.SetPosZ(Object, BackBound);
        CameraTarget.Instance.SnapCameraToTarget();
    }

    public void SnapToAnimal(Vector3 position) => Position = Position with { X = position.X, Z = position.Z + zFocusOffset };

    public void EnterZoo(ZooEnclosureSection? focusEnclosure = null, bool startCruise = false, bool isNewCruise = false, bool openMapOnArrival = false) =>
        Run(EnterZooSequence(focusEnclosure, startCruise, isNewCruise, openMapOnArrival));

    public Steps EnterZooSequence(ZooEnclosureSection? focusEnclosure = null, bool startCruise = false, bool isNewCruise = false, bool openMapOnArrival = false)
    {
        const float beforeGlide = 0.15f;
        if (Airship is not { } ship) yield break;
        UIController.Instance.InvokeAnimation(UIController.animTriggerTransitioning);
        SetDefaultCameraState();
        ship.WelcomeRider();
        yield return Seconds(beforeGlide);
        yield return All(Auto.MoveTo(focus!, Vector3.Zero, startCameraDuration, startEasing));
        if (!startCruise) UIController.Instance.InvokeAnimation(UIController.animTriggerZooOpen);
        ship.currentState = ZooAirshipState.INTERACTABLE;
        yield return All(ship.OnAirshipTransitionInCompleteCoroutine());
        // The player may have gone on to another ship meanwhile.
        if (!ship.Alive) yield break;
        if (!startCruise) yield return All(ZooAirshipManager.Instance.OnZooTransition());
        ship.UpdateUpgradeUI();
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.AIRSHIP_TRANSITION_IN_COMPLETE, new OstrixAny<bool>(true));
        OstrixSDKManager.GoDeepLinkLogic(fromFoucs: false);
        if (startCruise) ZooManager.Instance.StartCruise(isNewCruise);
        else if (focusEnclosure is null && ship.IsTutorialStep_AirshipUpgrade(out _)) yield return All(ExplainMap(ship, openMapOnArrival));
    }

    /// <summary>Explains how the ship grows. If the map has opened by itself, the text is about what the player sees in it.</summary>
    static Steps ExplainMap(ZooAirshipBase ship, bool isOpen)
    {
        UIPopupManager.Instance.StopPopup();
        if (!isOpen) UIPopupManager.Instance.ContinuePopupExecute();
        yield return FrameEnd;
        // Wait until nothing covers the way to the map. After a welcome the newcomer's pen is open, and the player may want to spend his coins there.
        yield return Until(() => UIController.Instance.zooAnimalInfoPanel.Live is not { isShowing: true }
            && (isOpen || ZooAirshipManager.Instance.IsAtRest && UIBackController.Here is not { HasWindow: true } && !UIPopupManager.Instance.IsGreeting));
        if (GM.Instance.gameState != GameState.Zoo || !ship.IsTutorialStep_AirshipUpgrade(out string key)) yield break;
        if (isOpen) key = key == OpenMap ? MapUpgrade : MapUpgrade2;
        TutorialTextBox.Show(key);
    }

    public void StartShipExpand() => focus!.LocalPosition = startCameraOffset * PulledOutAtOnce;
    public Steps ShipExpandPullOut(float duration) => Auto.MoveTo(focus!, startCameraOffset, duration, EaseType.SineOut);

    /// <summary>Glides back to where most of the ship can be seen, including the new pen at its end.</summary>
    public void ShipExpandReturnToDefault()
    {
        const float mostBack = 70;
        Run(Auto.MoveTo(focus!, Vector3.Zero, startCameraDuration, startEasing));
        if (Airship is { } ship) Run(GlideAlong((MathF.Max(RestingPlace(ship), Position.Z - mostBack), startCameraDuration)));
    }

    /// <summary>Moves the view from place to place along the ship, until the player touches the screen or selects a pen.</summary>
    public Steps GlideAlong(params (float Goal, float Seconds)[] ways)
    {
        foreach (var (goal, seconds) in ways)
        {
            float start = Position.Z;
            for (var time = new TweenTime(seconds, EaseType.SineInOut, unscaled: true); time.Next();)
            {
                if (Input.TouchCount > 0 || Airship is { selectedEnclosure.Alive: true }) yield break;
                Helper2D.SetPosZ(Object, float.Lerp(start, goal, time.LimitedPart));
                yield return NextFrame;
            }
        }
    }
}
