namespace Engine.Desktop;

/// <summary>Where the ground falls away from the camera, its bend hides what lies low behind it.</summary>
readonly struct Horizon
{
    /// <summary>Fords and ditches are no deeper, so the ground hides at least what it would from there.</summary>
    const float Deepest = 2;

    readonly Vector3 eye;
    readonly float drop, from, slope;

    public Horizon(Camera camera, float aspect)
    {
        eye = camera.Object.Position;
        float height = eye.Y + Deepest;
        if (camera.Orthographic || camera.GroundDrop <= 0 || height <= 0) return;
        drop = camera.GroundDrop;
        // Over hills the road may also run lower than the ground: what they hide doesn't count.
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
