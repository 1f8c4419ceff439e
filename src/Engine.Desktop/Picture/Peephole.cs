namespace Engine.Desktop;

/// <summary>The cone between a camera and its subject in which scenery is not drawn. It is empty if the camera has no subject.</summary>
readonly struct Peephole
{
    const float Radius = 3;

    /// <summary>How many metres before the subject the cone ends, so that what he runs into or stands on stays whole.</summary>
    const float Spared = 3.5f;

    /// <summary>The cone is at least this wide for the first part of its length, because a single beam near the camera would fill the picture.</summary>
    const float NearRadius = 6.5f, NearShare = 0.7f;

    readonly Vector3 eye, way;
    readonly float length, spread;

    public Peephole(Camera camera)
    {
        eye = camera.Object.Position;
        if (camera.Subject is not { } subject || Vector3.Distance(eye, subject) is not (> Spared and var distance)) return;
        (way, length, spread) = ((subject - eye) / distance, distance - Spared, Radius / distance);
    }

    /// <summary>The cone in the form that peephole.glsl reads: its direction, which is shorter the wider the cone is, and its length.</summary>
    public Vector4 Shape => length > 0 ? new(way / spread, length) : default;

    public bool Touches(in Bounds box) => length > 0 && (IsWithin(length * spread, length, box) || IsWithin(NearRadius, length * NearShare, box));

    bool IsWithin(float radius, float metres, in Bounds box)
    {
        var margin = new Vector3(radius);
        // Where the line enters and leaves the box on each axis. A direction of 0 gives infinities, which still compare correctly.
        Vector3 low = (box.Min - margin - eye) / way, high = (box.Max + margin - eye) / way;
        Vector3 enters = Vector3.MinNumber(low, high), leaves = Vector3.MaxNumber(low, high);
        float first = MathF.Max(MathF.Max(enters.X, enters.Y), MathF.Max(enters.Z, 0));
        return first <= MathF.Min(MathF.Min(leaves.X, leaves.Y), MathF.Min(leaves.Z, metres));
    }
}
