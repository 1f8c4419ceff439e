namespace Engine;

public sealed partial class Canvas
{
    /// <summary>From canvas units to pixels, for a canvas on the screen.</summary>
    internal Matrix3x2 ToWindow => new(Scale, 0, 0, Scale, Pixels.X / 2, (Pixels.Y + SafeBottom - SafeTop) / 2);

    /// <summary>
    /// Where a canvas of the world lies in a camera's picture, and how deep; none if it is not in it. It is seen as a flat
    /// picture: what is lost is that its far end would look a little smaller than its near one.
    /// </summary>
    internal (Matrix3x2 Place, float Depth)? PlaceIn(Camera camera, in Matrix4x4 lens, Vector2 size)
    {
        const float far = 10;
        // It sinks with the ground that it stands on.
        var clip = Matrix4x4.CreateTranslation(camera.BendAt(Object.Position)) * lens;
        var zero = Clip(Object.Position, clip);
        if (MathF.Abs(zero.Z) > 1) return null;
        Vector2 at = Pixels(zero), right = (Pixels(Clip(Object.ToWorld(new(far, 0, 0)), clip)) - at) / far, up = (Pixels(Clip(Object.ToWorld(new(0, far, 0)), clip)) - at) / far;
        return (new(right.X, right.Y, up.X, up.Y, at.X, at.Y), zero.Z);

        Vector2 Pixels(Vector3 point) => (new Vector2(point.X, point.Y) * 0.5f + new Vector2(0.5f)) * size;
    }

    /// <summary>How deep a canvas lies that hangs before the camera.</summary>
    internal float DepthIn(in Matrix4x4 clip) => Clip(Object.Position, clip).Z;

    static Vector3 Clip(Vector3 point, in Matrix4x4 clip)
    {
        var at = Vector4.Transform(new Vector4(point, 1), clip);
        return at.W <= 0 ? new(0, 0, 2) : new Vector3(at.X, at.Y, at.Z) / at.W;
    }

    /// <summary>From canvas units to pixels of the window, as the player sees it.</summary>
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

    /// <summary>The point of the canvas, in the world, that lies under a point of the window.</summary>
    internal Vector3? ToPlane(Vector2 position) =>
        PlaceInWindow is { } place && Matrix3x2.Invert(place, out var toCanvas) ? Object.ToWorld(new(Vector2.Transform(position, toCanvas), 0)) : null;
}
