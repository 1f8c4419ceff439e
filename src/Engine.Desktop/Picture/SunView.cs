namespace Engine.Desktop;

/// <summary>What the sun sees: the part of the ground before the camera that shadows fall on.</summary>
readonly struct SunView
{
    /// <summary>Nothing that throws a shadow stands higher above the ground.</summary>
    const float Tallest = 9;

    const float Rim = 0.06f;

    public readonly Matrix4x4 Clip;

    /// <summary>Of the shadow map, in texels.</summary>
    public readonly float Width;

    public SunView(Camera camera, float aspect, Vector4 toSun, float reach, int width)
    {
        Width = width;
        var sun = new Vector3(toSun.X, toSun.Y, toSun.Z);
        // Rows of texels run along the view, so that a long narrow road fills the map.
        var along = camera.Object.Forward with { Y = 0 };
        if (along.LengthSquared() < 1e-4f) along = camera.Object.Up with { Y = 0 };
        var right = Vector3.Normalize(Vector3.Cross(sun, along));
        var up = Vector3.Cross(right, sun);

        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        Span<Vector3> corners = stackalloc Vector3[GroundSeen.Corners];
        foreach (var corner in GroundSeen.By(camera, aspect, reach, Tallest, corners))
        {
            var seen = new Vector3(Vector3.Dot(corner, right), Vector3.Dot(corner, up), Vector3.Dot(corner, -sun));
            low = Vector3.Min(low, seen);
            high = Vector3.Max(high, seen);
        }
        low.Z -= 60; // Something tall behind the camera still throws its shadow into the picture.
        // Shadows fade towards the edge of the map; that part stays out of the picture.
        var size = high - low;
        (low.X, low.Y, size.X, size.Y) = (low.X - size.X * Rim, low.Y - size.Y * Rim, size.X * (1 + 2 * Rim), size.Y * (1 + 2 * Rim));
        // In whole texels, or the shadows' edges would crawl while the camera moves.
        float texelX = size.X / width, texelY = size.Y / width;
        low.X = MathF.Floor(low.X / texelX) * texelX;
        low.Y = MathF.Floor(low.Y / texelY) * texelY;

        Clip = new(
            right.X * 2 / size.X, up.X * 2 / size.Y, -sun.X * 2 / size.Z, 0,
            right.Y * 2 / size.X, up.Y * 2 / size.Y, -sun.Y * 2 / size.Z, 0,
            right.Z * 2 / size.X, up.Z * 2 / size.Y, -sun.Z * 2 / size.Z, 0,
            -1 - low.X * 2 / size.X, -1 - low.Y * 2 / size.Y, -1 - low.Z * 2 / size.Z, 1);
    }
}
