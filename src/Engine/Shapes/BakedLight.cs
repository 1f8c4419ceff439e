using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Darkens corners that see little of the sky: under bellies, between legs, in folds. It is worked out once, when a mesh is
/// made, by looking from each corner in many directions.
/// </summary>
public static class BakedLight
{
    /// <summary>Leaves everything bright: for tests, which ask whether a thing is there and not whether it looks good.</summary>
    public static bool Off;

    /// <summary>Where several triangles meet in one smooth corner they share the view.</summary>
    struct View
    {
        public Vector3 Place, Normal, Facing, Middle;
        public int Triangles;
        public float Light;
    }

    /// <summary>
    /// Shadows reach as far as <paramref name="reach"/>. With a floor, what is near the ground darkens too.
    /// Of a landscape it is enough to darken the land, which comes <paramref name="first"/>: what stands on it has been already.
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
            // A little off the surface and towards the middle of its triangles, so that a neighbour does not hide the whole sky.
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

    /// <summary>Spread evenly over half a ball about +z, denser in the middle, where light counts most.</summary>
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
