namespace Engine.Desktop;

/// <summary>Finds what the bent ground hides: it falls away from the camera, and low things far behind its edge cannot be seen.</summary>
readonly struct Horizon
{
    /// <summary>The depth of the deepest fords and ditches. The ground counts as lying that low everywhere, so that it never hides too much.</summary>
    const float Deepest = 2;

    readonly Vector3 eye;
    readonly float drop, from, slope;

    public Horizon(Camera camera, float aspect)
    {
        eye = camera.Object.Position;
        float height = eye.Y + Deepest;
        if (camera.Orthographic || camera.GroundDrop <= 0 || height <= 0) return;
        drop = camera.GroundDrop;
        // On a hilly road the ground may also be lower than usual. Nothing counts as hidden before the hills end.
        float aside = 1 / camera.Lens(aspect).M11, level = camera.Winding is { } winding ? (winding.Until - eye.Z) * MathF.Sqrt(1 + aside * aside) : 0;
        from = MathF.Max(MathF.Sqrt(height / drop), level);
        slope = height / from + drop * from;
    }

    public bool Hides(in Bounds box)
    {
        if (drop == 0) return false;
        var way = Vector3.Max(Vector3.Max(box.Min - eye, eye - box.Max), Vector3.Zero) with { Y = 0 };
        float near = way.Length();
        return near > from && box.Max.Y - drop * near * near < eye.Y - slope * near;
    }
}
