using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Ambient occlusion: darkens the corners of a mesh that see little of the sky, under bellies, between legs, in folds. It is computed once, when
/// the mesh is built, with rays from each corner in many directions.
/// </summary>
public static class BakedLight
{
    /// <summary>Leaves every corner bright, which is quicker. For tests, which do not care how things look.</summary>
    public static bool Off;

    /// <summary>What one smooth corner sees. All triangles that meet there share it.</summary>
    struct View
    {
        public Vector3 Place, Normal, Facing, Middle;
        public int Triangles;
        public float Light;
    }

    /// <summary>
    /// Darkens corners that have something within <paramref name="reach"/> metres. With a floor, corners near the ground become darker too. For
    /// a landscape only the <paramref name="first"/> corners are computed: they are the land, and the things standing on it have their shadows
    /// already.
    /// </summary>
    public static void Bake(MeshBuilder builder, float reach, float? floor = 0, int rays = 40, int first = int.MaxValue)
    {
        if (Off) return;
        var corners = builder.Corners;
        var (views, viewOf) = Views(corners[..Math.Min(first, corners.Length)]);
        using var triangles = new TriangleGrid(corners, reach / 10);
        var directions = Directions(rays);
        Parallel.For(0, views.Length, i =>
        {
            ref var view = ref views[i];
            // The eye stands a little above the surface and nearer to the middle of its triangles. Otherwise a neighbouring triangle could hide the whole sky.
            var eye = Vector3.Lerp(view.Place, view.Middle / view.Triangles, 0.08f) + Vector3.Normalize(view.Facing) * (0.02f + reach * 0.012f);
            view.Light = 1 - MathF.Min(1, Hidden(triangles, directions, eye, view.Normal, reach, floor) * 1.15f);
        });
        for (int i = 0; i < viewOf.Length; i++) corners[i].Light *= views[viewOf[i]].Light;
    }

    static (View[] Views, int[] ViewOf) Views(ReadOnlySpan<Corner> corners)
    {
        var known = new Dictionary<(Vector3, Vector3), int>();
        var views = new List<View>();
        var viewOf = new int[corners.Length];
        for (int i = 0; i < corners.Length; i += 3)
        {
            Vector3 a = corners[i].Position, b = corners[i + 1].Position, c = corners[i + 2].Position;
            var facing = Vector3.Cross(b - a, c - a);
            facing = facing.LengthSquared() > 1e-12f ? Vector3.Normalize(facing) : corners[i].Normal;
            for (int k = i; k < i + 3; k++)
            {
                var key = (corners[k].Position, corners[k].Normal);
                if (!known.TryGetValue(key, out int at))
                {
                    known[key] = at = views.Count;
                    views.Add(new() { Place = key.Position, Normal = key.Normal });
                }
                ref var view = ref CollectionsMarshal.AsSpan(views)[at];
                view.Facing += facing;
                view.Middle += (a + b + c) / 3;
                view.Triangles++;
                viewOf[k] = at;
            }
        }
        return ([.. views], viewOf);
    }

    static float Hidden(TriangleGrid triangles, Vector3[] directions, Vector3 eye, Vector3 normal, float reach, float? floor)
    {
        var side = Vector3.Normalize(Vector3.Cross(MathF.Abs(normal.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX, normal));
        var other = Vector3.Cross(normal, side);
        float hidden = 0;
        foreach (var direction in directions)
        {
            var way = side * direction.X + other * direction.Y + normal * direction.Z;
            float length = reach;
            if (floor is { } ground && way.Y < -0.01f) length = Math.Clamp((ground - eye.Y) / way.Y, 0, reach);
            length = triangles.FirstHit(eye, way, length);
            hidden += 1 - length / reach;
        }
        return hidden / directions.Length;
    }

    /// <summary>Directions over half a sphere round +z. There are more of them near the middle, where light has most effect.</summary>
    static Vector3[] Directions(int count)
    {
        const float GoldenAngle = 2.399963f;
        var directions = new Vector3[count];
        for (int i = 0; i < count; i++)
        {
            float share = (i + 0.5f) / count, radius = MathF.Sqrt(share);
            directions[i] = new(radius * MathF.Cos(i * GoldenAngle), radius * MathF.Sin(i * GoldenAngle), MathF.Sqrt(1 - share));
        }
        return directions;
    }
}
