namespace Trovano;

/// <summary>
/// The point above the deck that the camera of the zoo looks after. The player pulls it along the ship, and it glides to
/// whatever is selected. "focus" below it holds how far the camera has come nearer or pulled out.
/// </summary>
[Order(50)]
public sealed partial class CameraTargetZoo : Singleton<CameraTargetZoo>
{
    const float LongestGlide = 0.4f;

    public GameObject? focus;

    // How near the camera comes to the animal that is selected, to a pen and to a big one, and how far along the ship it stands from them.
    public Vector3 focusOffset, enclosureFocusOffset, enclosureBigFocusOffset, enclosureUpgradeOffset, enclosureBigUpgradeOffset;
    public float zFocusOffset, enclosureFocusOffsetZ, enclosureBigFocusOffsetZ;

    public Vector3 startCameraOffset;
    public float startCameraDuration = 1.6f;
    public EaseType startEasing = EaseType.CubeInOut;

    /// <summary>These mark how far the player can pull the view to the stern and to the bow.</summary>
    public GameObject? bottomLeft, topRight;

    /// <summary>How fast the view follows the finger. Computed at every touch, so that the deck stays under the finger.</summary>
    public float movementMultiplier;

    public float resistance = 3, releaseDamping = 0.8f, limitOvershootBound = 20, overshootResistance = 120,
        targetingSpeed = 6, startPosOffset, dragOutOfEnclosureThreshold = 0.12f;

    float defaultXPos, defaultYPos, windowShape = ZooView.Shape;
    Vector3 velocity, elasticForce, babyPlace;

    /// <summary>How far the camera has come down to a baby, from 0 to 1.</summary>
    float lowered;

    /// <summary>True while a lesson, the choice of decorations or a show of the ship holds the view where it is.</summary>
    public bool zooScrollingFrozen;

    /// <summary>A building to look at. The code that sets it also sets the two offsets below, and clears it in the end. Deselecting clears it, too.</summary>
    public GameObject? focusObject;
    public Vector3 focusObjectOffset;
    public float focusObjectOffsetZ;

    public ZooEnclosureSection? upgradeEnclosure;

    static ZooAirshipBase? Airship => ZooAirshipManager.Instance.GetAirship();
    float BackBound => bottomLeft?.Position.Z ?? 0;
    float FrontBound => topRight?.Position.Z ?? 0;

    public override void OnStart()
    {
        (defaultXPos, defaultYPos) = (Position.X, Position.Y);
        if (Airship is { } ship)
        {
            RestOver(ship);
            SetDefaultCameraState();
        }
    }

    public void RestOver(ZooAirshipBase ship) => Helper2D.SetPosZ(Object, RestingPlace(ship));

    internal float RestingPlace(ZooAirshipBase ship) =>
        Math.Clamp((ship.airshipFront!.Position.Z + ship.airshipBack!.Position.Z) / 2 + startPosOffset, BackBound, FrontBound);

    /// <summary>Called when the ship has another length: the view may go as far as its new ends.</summary>
    public void FitTo(ZooAirshipBase ship)
    {
        if (bottomLeft is null || topRight is null) return;
        // A cruise ends at these bounds, and must have passed every pen by then.
        const float behindStern = 8, beyondLastSection = 10;
        float back = ship.airshipBack!.Position.Z - behindStern + ZooView.InsideEnds - ZooView.Ahead;
        float front = ship.airshipFront!.Position.Z + beyondLastSection - ZooView.InsideEnds - ZooView.Ahead;
        Helper2D.SetPosZ(bottomLeft, back);
        Helper2D.SetPosZ(topRight, MathF.Max(back, front));
    }

    public override void OnUpdate()
    {
        if (Airship is not { } ship) return;
        FollowWindow(ship);
        ComeDownTo(ship.selectedBabyAnimal.Live);
        if (GM.Instance.gameState == GameState.Zoo && ship.currentState == ZooAirshipState.INTERACTABLE || ship.currentState == ZooAirshipState.UPGRADING)
            Follow(ship);
        else if (GM.Instance.gameState == GameState.Transitioning || ship.currentState == ZooAirshipState.CRUISE)
        {
            if (!ship.selectedAdultAnimal.Alive) GlideHome();
            AudioGlobal.Instance.zooCameraZoom = AudioGlobal.ZooCameraZoom.medium;
        }
    }

    void FollowWindow(ZooAirshipBase ship)
    {
        if (windowShape == ZooView.Shape) return;
        windowShape = ZooView.Shape;
        bool showsWholeShip = focus!.LocalPosition == startCameraOffset, rests = !zooScrollingFrozen && MathF.Abs(Position.Z - RestingPlace(ship)) < 0.1f;
        ZooCamera.Measure(this);
        FitTo(ship);
        // Both places depend on the window. On the title screen nothing else would bring the ship back into the picture.
        if (showsWholeShip) focus.LocalPosition = startCameraOffset;
        if (rests) RestOver(ship);
        if (focusObject.Live?.GetInParents<DecorationSelect>() is { } thing) focusObjectOffset = thing.focusOffset;
    }

    void Follow(ZooAirshipBase ship)
    {
        if (focusObject is { Alive: true } building) GlideTo(building.Position, focusObjectOffset, focusObjectOffsetZ);
        else if (upgradeEnclosure is { Alive: true } growing)
        {
            GlideFocus(growing.isBig ? enclosureBigUpgradeOffset : enclosureUpgradeOffset);
            AudioGlobal.Instance.zooCameraZoom = AudioGlobal.ZooCameraZoom.medium;
        }
        else if ((ship.selectedAdultAnimal.Live?.Stature ?? ship.selectedBabyAnimal.Live?.Stature) is { } animal)
        {
            focusOffset = ZooCamera.OffsetTo(animal, isBaby: ship.selectedBabyAnimal.Alive);
            GlideTo(animal.Middle, focusOffset, zFocusOffset);
            AudioGlobal.Instance.zooCameraZoom = AudioGlobal.ZooCameraZoom.animal;
        }
        else if (ship.selectedEnclosure is { Alive: true } pen)
        {
            if (pen.isBig) GlideTo(pen.Position, enclosureBigFocusOffset, enclosureBigFocusOffsetZ);
            else GlideTo(pen.Position, enclosureFocusOffset, enclosureFocusOffsetZ);
            AudioGlobal.Instance.zooCameraZoom = pen.isBig ? AudioGlobal.ZooCameraZoom.bigenclosure : AudioGlobal.ZooCameraZoom.enclosure;
        }
        else
        {
            if (!inputDown) Scroll();
            GlideHome();
            AudioGlobal.Instance.zooCameraZoom = AudioGlobal.ZooCameraZoom.medium;
        }
    }

    void ComeDownTo(BabyAnimal? baby)
    {
        if (baby is not null) babyPlace = baby.Stature.Middle;
        lowered = float.Lerp(lowered, baby is null ? 0 : 1, Glide);
    }

    /// <summary>What the camera sees whose rig stands at this place.</summary>
    public CameraView ViewFrom(Vector3 rig) => ZooView.Lowered(babyPlace - rig, lowered);

    float Glide => Math.Clamp(MathF.Min(targetingSpeed * Time.RealStep, LongestGlide), 0, 1);

    void GlideTo(Vector3 what, Vector3 offset, float offsetZ)
    {
        GlideFocus(offset);
        var place = Position;
        Position = place with
        {
            X = float.Lerp(place.X, what.X, Glide),
            Z = float.Lerp(place.Z, what.Z + offsetZ, Glide),
        };
        velocity = Vector3.Zero;
    }

    void GlideFocus(Vector3 to)
    {
        if (focus is not null) focus.LocalPosition = Vector3.Lerp(focus.LocalPosition, to, Glide);
    }

    void GlideHome()
    {
        var place = Position;
        Position = place with { X = float.Lerp(place.X, defaultXPos, Glide), Y = float.Lerp(place.Y, defaultYPos, Glide) };
        GlideFocus(Vector3.Zero);
    }
}
