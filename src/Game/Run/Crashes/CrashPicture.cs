namespace Trovano;

/// <summary>
/// The picture that a player can share of his fall: close to him, with no animal but his steed in front, and without the marks that only
/// help while playing.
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
        List<NewAnimalIndicator> marks = [];
        Scene.GetAll(marks);
        marks.RemoveAll(static mark => !mark.animRoot.On);
        foreach (var mark in marks) mark.Hide();
        var fallen = (Player.Instance.hipsTransform.Live ?? Player.Instance.Object).Position;
        var picture = fallen.Y < OutOfSight ? Photos.Take(eye, size) : Near(eye, fallen, size);
        foreach (var mark in marks) mark.Show();
        return picture;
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
