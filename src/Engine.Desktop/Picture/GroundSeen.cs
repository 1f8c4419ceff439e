namespace Engine.Desktop;

/// <summary>Finds the part of the world that a camera sees, between the ground and a certain height.</summary>
static class GroundSeen
{
    const int Edges = 4;
    public const int Corners = Edges * 2;

    /// <summary>For each edge of the view: the point where it enters that layer and the point where it leaves it.</summary>
    /// <param name="reach">How far to look, counted from where the layer first comes into view, so that a camera high above sees just as much.</param>
    /// <param name="farthest">How far to look, counted from the camera.</param>
    public static void By(Camera camera, float aspect, float reach, float farthest, float height, Span<Vector3> corners)
    {
        Matrix4x4.Invert(camera.View * camera.Lens(aspect), out var back);
        Span<Edge> edges = stackalloc Edge[Edges];
        float nearest = farthest;
        for (int i = 0; i < Edges; i++)
        {
            edges[i] = new(new((i & 1) * 2 - 1, (i & 2) - 1), back, height);
            nearest = MathF.Min(nearest, edges[i].Enters);
        }
        float end = MathF.Min(nearest + reach, farthest);
        for (int i = 0; i < Edges; i++)
        {
            corners[i * 2] = edges[i].At(MathF.Min(edges[i].Enters, end));
            corners[i * 2 + 1] = edges[i].At(MathF.Min(edges[i].Leaves, end));
        }
    }

    readonly struct Edge
    {
        readonly Vector3 start, way;

        /// <summary>
        /// The distances along the edge at which it enters and leaves the layer. An edge that never meets it counts as lying inside all the
        /// way.
        /// </summary>
        public readonly float Enters, Leaves = float.MaxValue;

        public Edge(Vector2 corner, in Matrix4x4 back, float height)
        {
            start = Unproject(new(corner, -1), back);
            way = Vector3.Normalize(Unproject(new(corner, 1), back) - start);
            if (MathF.Abs(way.Y) < 1e-5f) return;
            float top = (height - start.Y) / way.Y, ground = -start.Y / way.Y;
            if (top >= 0 || ground >= 0) (Enters, Leaves) = (MathF.Max(0, MathF.Min(top, ground)), MathF.Max(top, ground));
        }

        public Vector3 At(float distance) => start + way * distance;
    }

    static Vector3 Unproject(Vector3 clip, in Matrix4x4 back)
    {
        var at = Vector4.Transform(new Vector4(clip, 1), back);
        return new Vector3(at.X, at.Y, at.Z) / at.W;
    }
}
