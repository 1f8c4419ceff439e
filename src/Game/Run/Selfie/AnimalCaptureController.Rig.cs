namespace Trovano;

// The camera of the selfie hangs on three nodes: one turns round the two, one looks down on them, one goes near.
public sealed partial class AnimalCaptureController
{
    const Layers InTheWay = Layers.SideObstacle | Layers.Ground;

    public GameObject? selfieOffsetY, selfieOffsetX, selfieZoomOffset, cameraNode;

    /// <summary>How near and how far, from where the camera stands at first; the farthest is also as far as walls are looked for.</summary>
    public float minZPos = -14, maxZPos = 3;

    /// <summary>From the middle to where the camera stands at first, less the room that the search for walls leaves round it.</summary>
    public float zoomCollisionOffset = 8.5f;

    /// <summary>What the player's fingers ask for.</summary>
    public float desiredZoom;

    /// <summary>Metres before the camera, where it stands at first, in which nothing is shown.</summary>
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

    void TurnToFace()
    {
        if (selfieOffsetY is not { } turning) return;
        turning.LocalPosition = turning.LocalPosition with { Y = Player.Instance.Position.Y * yPosScale + yPosOffset };
        desiredZoom = Math.Clamp(-RoomFor(currentAnimal.Live), minZPos, 0);
        // Beside a wall there is more room on the other side.
        var middle = Player.Instance.Position with { Y = turning.LocalPosition.Y };
        bool isWalled = ZoomBeforeWalls(middle, new(0, -defaultYRotation, 0)) < ZoomBeforeWalls(middle, new(0, defaultYRotation, 0));
        turning.LocalEuler = new(0, isWalled ? -defaultYRotation : defaultYRotation, 0);
        // Whoever stands between the camera and the two is left out, however far it has stepped back.
        foreach (var culler in cullers) culler.distance = clearView - desiredZoom;
    }

    /// <summary>Metres that the camera steps back, so that a giraffe keeps its head in the photo.</summary>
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

    /// <summary>No wall between the camera and the two. Over a drop there is none, although its edge is one.</summary>
    float ZoomBeforeWalls(Vector3 middle, Vector3 turned)
    {
        const float eyeSize = 2;
        var back = Vector3.Transform(-Vector3.UnitZ, Angles.FromEuler(turned));
        float z = desiredZoom;
        if (Physics.Ball(middle, eyeSize, back, MathF.Abs(minZPos), InTheWay) is { } hit
            && !(hit.Object.Layer == Layers.SideObstacle && hit.Object.Get<Obstacle>() is { isFallEdge: true })) z = MathF.Max(z, zoomCollisionOffset - hit.Distance);
        // Beside a wall the camera would end up in the rider's hat.
        return MathF.Min(z, maxZPos);
    }
}
