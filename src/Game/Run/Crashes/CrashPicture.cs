namespace Trovano;

/// <summary>
/// Takes the picture of a fall that the player can share: the rider from close up, without the animals that hide him, except for his own steed.
/// </summary>
static class CrashPicture
{
    /// <summary>Metres from the middle of the picture to its edge.</summary>
    const float Reach = 3.8f;

    /// <summary>If the rider lies deeper than this, he was eaten or fell off the world. Then the picture shows the place instead.</summary>
    const float OutOfSight = -2;

    public static Picture? Take(int size)
    {
        if (CameraController.Instance.mainCamera.Live is not { } eye) return null;
        var fallen = (Player.Instance.hipsTransform.Live ?? Player.Instance.Object).Position;
        return fallen.Y < OutOfSight ? Photos.Take(eye, size) : Near(eye, fallen, size);
    }

    static Picture Near(Camera eye, Vector3 fallen, int size)
    {
        var (place, road) = (eye.Position, eye.Winding);
        // The picture is the square middle of a window that may be tall or wide.
        float halfHeight = MathF.Tan(eye.FieldOfViewDegrees / 2 * MathF.PI / 180) * MathF.Min(1, Screen.Width / (float)Screen.Height);
        (eye.Position, eye.Winding) = (fallen - eye.Object.Forward * Reach / halfHeight, null);
        List<Animal> before = [];
        Scene.GetAll(before);
        before.RemoveAll(animal => animal == Player.Instance.steed || !animal.IsInTheWay(fallen, eye.Position));
        foreach (var animal in before) animal.Show(false);
        var picture = Photos.Take(eye, size);
        foreach (var animal in before) animal.Show(true);
        (eye.Position, eye.Winding) = (place, road);
        return picture;
    }
}
