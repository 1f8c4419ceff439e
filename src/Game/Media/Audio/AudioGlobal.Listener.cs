namespace Trovano;

// Places the listener. On a ride it is just behind the rider, in the zoo at the place that the camera looks at.
public sealed partial class AudioGlobal
{
    /// <summary>What the zoo's camera looks at. The camera sets this every frame.</summary>
    public enum ZooCameraZoom { medium, distant, enclosure, bigenclosure, animal }

    public ZooCameraZoom zooCameraZoom = ZooCameraZoom.distant;
    public Vector3 cameraAngle;
    public Vector3 mediumVec3 = new(0, 0, 30), enclosureVec3 = new(-5, 0, 30), bigenclosureVec3 = new(0, 0, 30), animalVec3 = new(-2, 0, 10);

    /// <summary>How far away the zoo sounds while the game is paused.</summary>
    const float PausedDistance = 100;

    /// <summary>Where the listener is while the game is not paused. If the camera is far away it stays at its last place.</summary>
    Vector3 place;

    void PlaceListener()
    {
        if (CameraTarget.Existing is not { } target) return;
        if (target.state == CameraTargetState.zoo) ListenToZoo();
        else if (Player.Existing is { } player)
        {
            Position = place = player.Position - new Vector3(0, 0, 2);
            Object.Euler = Vector3.Zero;
        }
    }

    void ListenToZoo()
    {
        if (Camera.Main is not { } camera) return;
        Object.Rotation = camera.Object.Rotation;
        var ahead = camera.Object.Forward;
        cameraAngle = ahead.Length() > .00001f ? Vector3.Normalize(ahead) : Vector3.Zero;
        var focus = CameraTargetZoo.Existing?.focus.Live?.Position;
        place = zooCameraZoom switch
        {
            ZooCameraZoom.medium => CameraController.Existing?.target.Live?.Position + cameraAngle * 20 + mediumVec3,
            ZooCameraZoom.enclosure => focus - cameraAngle * 15 + enclosureVec3,
            ZooCameraZoom.bigenclosure => focus + cameraAngle * 25 + bigenclosureVec3,
            ZooCameraZoom.animal => focus - cameraAngle * 33 + animalVec3,
            _ => null,
        } ?? place;
        Position = gameIsPaused ? place - cameraAngle * PausedDistance : place;
    }
}
