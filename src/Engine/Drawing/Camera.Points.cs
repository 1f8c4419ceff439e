namespace Engine;

public sealed partial class Camera
{
    /// <summary>The size of the window, or of the texture that the camera draws into, in pixels.</summary>
    public int PixelWidth => Target?.Width ?? Screen.Width;
    public int PixelHeight => Target?.Height ?? Screen.Height;
    public float Aspect => PixelWidth / (float)PixelHeight;

    /// <summary>
    /// Where a point of the world appears in the picture: x and y from 0 at the lower left to 1, z is how far ahead of the camera it lies. A point
    /// behind the camera comes out mirrored, with z below 0.
    /// </summary>
    public Vector3 ToViewport(Vector3 world)
    {
        world += BendAt(world);
        var seen = Vector3.Transform(world, View);
        var clip = Vector4.Transform(new Vector4(seen, 1), Lens(Aspect));
        return new((clip.X / clip.W + 1) / 2, (clip.Y / clip.W + 1) / 2, seen.Z);
    }

    /// <summary>The same as <see cref="ToViewport"/>, but with x and y in pixels.</summary>
    public Vector3 ToScreen(Vector3 world) => ToViewport(world) * new Vector3(PixelWidth, PixelHeight, 1);

    /// <summary>The point of the world that appears at x and y (0 to 1), z metres ahead of the camera.</summary>
    public Vector3 FromViewport(Vector3 point)
    {
        var lens = Lens(Aspect);
        float w = Orthographic ? 1 : point.Z;
        var seen = new Vector3(
            ((point.X * 2 - 1) * w - lens.M31 * point.Z - lens.M41) / lens.M11,
            ((point.Y * 2 - 1) * w - lens.M32 * point.Z - lens.M42) / lens.M22,
            point.Z);
        var world = Object.Position + Vector3.Transform(seen, Object.Rotation);
        return world - BendAt(world);
    }

    public Vector3 FromScreen(Vector3 point) => FromViewport(point / new Vector3(PixelWidth, PixelHeight, 1));

    /// <summary>The ray from the camera into the world through a pixel.</summary>
    public (Vector3 From, Vector3 Way) RayAt(Vector2 screen)
    {
        var from = FromScreen(new(screen, Near));
        return (from, Vector3.Normalize(FromScreen(new(screen, Near + 1)) - from));
    }

    /// <summary>How far a point is moved in the picture, because the camera shows the ground bent and the road winding.</summary>
    internal Vector3 BendAt(Vector3 world)
    {
        var away = world - Object.Position;
        var shift = Winding?.At(world.Z) ?? default;
        return new(shift.X, shift.Y - GroundDrop * (away.X * away.X + away.Z * away.Z), 0);
    }
}
