namespace Trovano;

// The selfie camera hangs on three nodes: the first turns it round the animal and its rider, the second tilts it, and the third moves it nearer or
// farther.
public sealed partial class AnimalCaptureController
{
    const Layers InTheWay = Layers.SideObstacle | Layers.Ground;

    public GameObject? selfieOffsetY, selfieOffsetX, selfieZoomOffset, cameraNode;

    /// <summary>How far back and how far forward the camera can move from its first place. Walls are looked for up to minZPos.</summary>
    public float minZPos = -14, maxZPos = 3;

    /// <summary>Metres from the animal to the camera's first place, less the room that it needs before a wall.</summary>
    public float zoomCollisionOffset = 8.5f;

    /// <summary>How far the player wants the camera to be moved. A wall may prevent it.</summary>
    public float desiredZoom;

    /// <summary>Metres before the camera's first place in which nothing is shown.</summary>
    public float clearView = 5.5f;

    SelfieCameraCuller[] cullers = [];

    void FindRig()
    {
        var rig = CameraController.Instance.Object;
        selfieOffsetY = rig.Find("selfieOffsetY");
        selfieOffsetX = selfieOffsetY?.Find("selfieOffsetX");
        selfieZoomOffset = selfieOffsetX?.Find("selfieZoomOffset");
        cameraNode = CameraController.Instance.mainCamera?.Object;
        cullers = [.. rig.All<SelfieCameraCuller>(hidden: true)];
    }

    readonly List<Collider> touched = [];
    readonly List<GameObject> putAside = [];

    /// <summary>
    /// Hides the things that the animal has just run into, so that they don't cover it, walls inside the track, and the flag of the best ride where
    /// its cloth can hang before the lens. They come back after the picture.
    /// </summary>
    void ClearThePlace()
    {
        if (LevelSpawner.Instance.FlagNear(Player.Instance.Position.Z, zoomCollisionOffset - minZPos) is { } flag) PutAside(flag);
        PutWallsAside();
        if (currentAnimal.Live?.model?.GetInChildren<MeshRenderer>() is not { Mesh: { } mesh } body) return;
        var room = mesh.Bounds.Through(body.Object.World);
        Physics.OverlapBox(room.Centre, room.Size / 2, touched, Layers.Obstacle | Layers.Effects);
        foreach (var collider in touched)
        {
            if (collider.Get<Pickup>() is null && collider.Get<Obstacle>() is not { isEdge: false }) continue;
            PutAside(collider.Object);
        }
    }

    /// <summary>
    /// The rider may have passed a fallen trunk on either side, so the camera can stand behind it. When the piece of track was joined, what one sees
    /// of a wall was parted from its collider: only their piece knows both.
    /// </summary>
    void PutWallsAside()
    {
        const float reach = 12;
        Physics.OverlapBox(Player.Instance.Position, new(reach), touched, Layers.Obstacle);
        foreach (var collider in touched)
            if (collider.Get<Obstacle>() is { isCenterEdge: true } wall
                && wall.Object.Parent?.Parent?.FindDescendant(SurfaceGround.WallsName) is { On: true } shown) PutAside(shown);
    }

    void PutAside(GameObject thing)
    {
        thing.On = false;
        putAside.Add(thing);
    }

    void PutBack()
    {
        foreach (var thing in putAside) thing.Live?.On = true;
        putAside.Clear();
    }

    void TurnToFace()
    {
        if (selfieOffsetY is not { } turning) return;
        turned = 0;
        turning.LocalPosition = turning.LocalPosition with { Y = Player.Instance.Position.Y * yPosScale + yPosOffset };
        desiredZoom = Math.Clamp(-RoomFor(currentAnimal.Live), minZPos, 0);
        // Turns to the side that has more room, if there is a wall.
        var middle = Player.Instance.Position with { Y = turning.LocalPosition.Y };
        bool isWalled = ZoomBeforeWalls(middle, new(0, -defaultYRotation, 0)) < ZoomBeforeWalls(middle, new(0, defaultYRotation, 0));
        turning.LocalEuler = new(0, isWalled ? -defaultYRotation : defaultYRotation, 0);
        // Hides everything between the camera and the two, however far it has stepped back.
        foreach (var culler in cullers) culler.distance = clearView - desiredZoom;
    }

    /// <summary>How many metres the camera steps back for a large animal, so that a giraffe's head is in the photo.</summary>
    static float RoomFor(Animal? animal)
    {
        const float fitsAsItIs = 5.8f, backPerMetre = 1.6f;
        if (animal?.model?.GetInChildren<MeshRenderer>() is not { Mesh: { } mesh } body) return 0;
        return (mesh.Bounds.Size.Length() * body.Object.LossyScale.Y - fitsAsItIs) * backPerMetre;
    }

    void ResetCamera()
    {
        var rig = CameraController.Instance;
        rig.anim?.SetTrigger(rig.animTriggerCameraReset);
        currentState = CaptureState.none;
        selfieSequenceActive = false;
        if (selfieOffsetY is { } turning) (turning.LocalRotation, turning.LocalPosition) = (Quaternion.Identity, turning.LocalPosition with { Y = 0 });
        selfieOffsetX?.LocalRotation = Quaternion.Identity;
        SetZoom(0);
        foreach (var culler in cullers) culler.ClearCulling();
        PutBack();
    }

    void SetZoom(float z)
    {
        if (selfieZoomOffset is { } zoom) zoom.LocalPosition = zoom.LocalPosition with { Z = z };
    }

    void KeepBeforeWalls()
    {
        if (selfieOffsetX is not { } tilting || selfieOffsetY is not { } turning) return;
        SetZoom(ZoomBeforeWalls(tilting.Position, new(tilting.Euler.X, turning.Euler.Y, 0)));
    }

    /// <summary>
    /// How far the camera can be moved without a wall between it and the animal. The edge of a drop is no wall, although its obstacle looks
    /// like one.
    /// </summary>
    float ZoomBeforeWalls(Vector3 middle, Vector3 turned)
    {
        const float eyeSize = 2;
        // Beside a small animal the eye would begin in the ground, and take it for a wall.
        middle.Y = MathF.Max(middle.Y, eyeSize + 0.05f);
        var back = Vector3.Transform(-Vector3.UnitZ, Angles.FromEuler(turned));
        float z = desiredZoom;
        if (Physics.Ball(middle, eyeSize, back, MathF.Abs(minZPos), InTheWay) is { } hit
            && !(hit.Object.Layer == Layers.SideObstacle && hit.Object.Get<Obstacle>() is { isFallEdge: true }))
            z = MathF.Max(z, zoomCollisionOffset - hit.Distance);
        // Without this limit a wall would push the camera into the rider's hat.
        return MathF.Min(z, maxZPos);
    }
}
