namespace Engine.Desktop;

/// <summary>
/// What the sun sees: the ground in front of the camera, on which shadows fall. Like a photo it shows near things larger, so that the rider's
/// shadow is sharp and the horizon takes little room.
/// </summary>
readonly struct SunView
{
    /// <summary>The height above the ground up to which things cast shadows, in metres.</summary>
    const float Tallest = 9;

    /// <summary>How far away, towards the sun, tall things still cast their shadows into the picture, in metres.</summary>
    const float TowardsSun = 60;

    /// <summary>The part of the map beyond the picture on each side. Shadows fade at the edge of the map, and that must not be seen.</summary>
    const float Rim = 0.06f;

    /// <summary>
    /// The map ends behind the last shadow, but its length changes in steps of this many metres. If it followed every movement, the edges of
    /// shadows would tremble.
    /// </summary>
    const float Stride = 20;

    public readonly Matrix4x4 Clip;

    /// <summary>The width of the shadow map in texels.</summary>
    public readonly float Width;

    /// <summary>How wide a texel is on the ground, for each unit of depth in the map.</summary>
    public readonly float Texel;

    /// <summary>A sun without shadows, so that everything is lit.</summary>
    public SunView(int width) => Width = width;

    public SunView(Camera camera, float aspect, Vector4 toSun, float reach, float farthest, int width)
    {
        Width = width;
        var toLight = ToLight(camera, -new Vector3(toSun.X, toSun.Y, toSun.Z));
        Span<Vector3> corners = stackalloc Vector3[GroundSeen.Corners];
        GroundSeen.By(camera, aspect, reach, (MathF.Floor(farthest / Stride) + 1) * Stride, Tallest, corners);
        var eye = camera.Object.Position;
        float near = float.MaxValue, far = 0, low = float.MaxValue, high = float.MinValue;
        foreach (ref var corner in corners)
        {
            float distance = Vector3.Distance(corner, eye);
            corner = Vector3.Transform(corner, toLight);
            (near, far) = (MathF.Min(near, distance), MathF.Max(far, distance));
            (low, high) = (MathF.Min(low, corner.Y), MathF.Max(high, corner.Y));
        }
        float length = (high - low) * (1 + 2 * Rim);
        low -= (high - low) * Rim;

        // How far behind the lower edge of the map its lines of perspective meet. The nearer that is, the larger are things close to the camera.
        float meet = length * Math.Clamp((near + MathF.Sqrt(near * far)) / MathF.Max(far - near, 1e-3f), 0.2f, 50);
        var origin = Vector3.Transform(eye, toLight) with { Y = low - meet };
        Vector2 least = new(float.MaxValue), most = new(float.MinValue);
        foreach (var corner in corners)
        {
            var place = corner - origin;
            Vector2 at = new(place.X / place.Y, place.Z / place.Y), lifted = at with { Y = (place.Z - TowardsSun) / place.Y };
            (least, most) = (Vector2.Min(least, Vector2.Min(at, lifted)), Vector2.Max(most, at));
        }
        Vector2 middle = (least + most) / 2, half = (most - least) / 2 * (1 + 2 * Rim);
        Texel = 2 * half.X / width;

        float end = meet + length;
        var lens = new Matrix4x4(
            1 / half.X, 0, 0, 0,
            -middle.X / half.X, (end + meet) / length, -middle.Y / half.Y, 1,
            0, 0, 1 / half.Y, 0,
            0, -2 * end * meet / length, 0, 0);
        Clip = toLight * Matrix4x4.CreateTranslation(-origin) * lens;
    }

    /// <summary>Turns the world so that the sun looks straight ahead, and what is ahead in the picture is up.</summary>
    static Matrix4x4 ToLight(Camera camera, Vector3 ahead)
    {
        var along = camera.Object.Forward with { Y = 0 };
        if (along.LengthSquared() < 1e-4f) along = camera.Object.Up with { Y = 0 };
        var right = Vector3.Normalize(Vector3.Cross(along, ahead));
        var up = Vector3.Cross(ahead, right);
        return new(
            right.X, up.X, ahead.X, 0,
            right.Y, up.Y, ahead.Y, 0,
            right.Z, up.Z, ahead.Z, 0,
            0, 0, 0, 1);
    }
}
