namespace Engine.Desktop;

/// <summary>The piece of world that a camera sees between the ground and a height, up to a distance.</summary>
static class GroundSeen
{
    public const int Corners = 16;

    /// <summary>Along each edge of the view: where it enters and where it leaves the layer.</summary>
    public static Span<Vector3> By(Camera camera, float aspect, float reach, float height, Span<Vector3> corners)
    {
        Matrix4x4.Invert(camera.View * camera.Lens(aspect), out var back);
        int count = 0;
        for (int i = 0; i < 4; i++)
        {
            var near = Unproject(new((i & 1) * 2 - 1, (i & 2) - 1, -1), back);
            var far = Unproject(new((i & 1) * 2 - 1, (i & 2) - 1, 1), back);
            float length = Vector3.Distance(near, far);
            float end = MathF.Min(1, reach / length);
            float drop = near.Y - far.Y;
            // Where the edge crosses the top of the layer and the ground; an edge that never does runs to the end.
            float enters = MathF.Abs(drop) < 1e-4f ? 0 : (near.Y - height) / drop;
            float leaves = MathF.Abs(drop) < 1e-4f ? end : near.Y / drop;
            if (enters > leaves) (enters, leaves) = (leaves, enters);
            if (leaves < 0) (enters, leaves) = (0, end);
            corners[count++] = Vector3.Lerp(near, far, Math.Clamp(enters, 0, end));
            corners[count++] = Vector3.Lerp(near, far, Math.Clamp(leaves, 0, end));
        }
        return corners[..count];
    }

    static Vector3 Unproject(Vector3 clip, in Matrix4x4 back)
    {
        var at = Vector4.Transform(new Vector4(clip, 1), back);
        return new Vector3(at.X, at.Y, at.Z) / at.W;
    }
}
