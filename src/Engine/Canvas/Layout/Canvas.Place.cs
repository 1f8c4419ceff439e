namespace Engine;

public sealed partial class Canvas
{
    /// <summary>Turns canvas units into pixels, for a canvas that fills the window.</summary>
    internal Matrix3x2 ToWindow => new(Scale, 0, 0, Scale, Pixels.X / 2, (Pixels.Y + SafeBottom - SafeTop) / 2);

    /// <summary>
    /// Where a canvas that stands in the world lies in a camera's picture, and its depth there. Null if it is behind the camera or too far.
    /// It is drawn as a flat picture, so its far end looks as large as its near one.
    /// </summary>
    internal (Matrix3x2 Place, float Depth)? PlaceIn(Camera camera, in Matrix4x4 lens, Vector2 size)
    {
        const float far = 10;
        // The camera shows the ground bent down in the distance, and the canvas has to sink with it.
        var clip = Matrix4x4.CreateTranslation(camera.BendAt(Object.Position)) * lens;
        var zero = Clip(Object.Position, clip);
        if (MathF.Abs(zero.Z) > 1 || IsSeenAlong(camera.Object)) return null;
        Vector2 at = Pixels(zero), right = (Pixels(Clip(Object.ToWorld(new(far, 0, 0)), clip)) - at) / far,
            up = (Pixels(Clip(Object.ToWorld(new(0, far, 0)), clip)) - at) / far;
        return (new(right.X, right.Y, up.X, up.Y, at.X, at.Y), zero.Z);

        Vector2 Pixels(Vector3 point) => (new Vector2(point.X, point.Y) * 0.5f + new Vector2(0.5f)) * size;
    }

    /// <summary>
    /// Its near end would look more than twice as large as its far end. Nobody can read it from there, and its flat picture would
    /// reach across the window although it hangs far outside.
    /// </summary>
    bool IsSeenAlong(GameObject eye)
    {
        const float farthest = 1 / 3f;
        var half = Object.Rect.Size / 2;
        return MathF.Max(Deeper(new(half.X, 0, 0)), Deeper(new(0, half.Y, 0))) > Vector3.Dot(Object.Position - eye.Position, eye.Forward) * farthest;

        float Deeper(Vector3 edge) => MathF.Abs(Vector3.Dot(Object.ToWorld(edge) - Object.Position, eye.Forward));
    }

    /// <summary>How deep a canvas lies that hangs before the camera.</summary>
    internal float DepthIn(in Matrix4x4 clip) => Clip(Object.Position, clip).Z;

    static Vector3 Clip(Vector3 point, in Matrix4x4 clip)
    {
        var at = Vector4.Transform(new Vector4(point, 1), clip);
        return at.W <= 0 ? new(0, 0, 2) : new Vector3(at.X, at.Y, at.Z) / at.W;
    }

    /// <summary>Turns canvas units into pixels of the window, for any canvas. Null if the window does not show it.</summary>
    internal Matrix3x2? PlaceInWindow
    {
        get
        {
            if (Camera.Live?.Target is not null) return null;
            if (Space == CanvasSpace.Screen) return ToWindow;
            var window = CanvasLayout.Window;
            if ((Camera.Live ?? Camera.Main) is not { } camera) return null;
            return PlaceIn(camera, camera.View * camera.Lens(window.X / window.Y), window)?.Place;
        }
    }

    /// <summary>The point in the world where the canvas lies under a point of the window.</summary>
    internal Vector3? ToPlane(Vector2 position) =>
        PlaceInWindow is { } place && Matrix3x2.Invert(place, out var toCanvas) ? Object.ToWorld(new(Vector2.Transform(position, toCanvas), 0)) : null;
}
