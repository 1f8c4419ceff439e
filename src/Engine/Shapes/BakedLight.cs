namespace Engine;

/// <summary>
/// Darkens corners that see little of the sky: under bellies, between legs, in folds. It is worked out once, when a mesh is
/// made, by looking from each corner in many directions.
/// </summary>
public static class BakedLight
{
    /// <summary>
    /// Shadows reach as far as <paramref name="reach"/>. With a floor, what is near the ground darkens too.
    /// </summary>
    public static void Bake(MeshBuilder builder, float reach, float? floor = 0, int rays = 40)
    {
        var corners = builder.Corners.ToArray();
        var result = new float[corners.Length];
        var triangles = new TriangleGrid(corners, reach / 3);
        var directions = Directions(rays);
        Parallel.For(0, corners.Length / 3, i =>
        {
            Vector3 a = corners[i * 3].Position, b = corners[i * 3 + 1].Position, c = corners[i * 3 + 2].Position;
            var facing = Vector3.Normalize(Vector3.Cross(b - a, c - a));
            if (float.IsNaN(facing.X)) facing = corners[i * 3].Normal;
            var middle = (a + b + c) / 3;
            for (int k = i * 3; k < i * 3 + 3; k++)
            {
                // A little off the surface and towards the triangle's middle, so that a neighbour does not hide the whole sky.
                var eye = Vector3.Lerp(corners[k].Position, middle, 0.08f) + facing * (0.02f + reach * 0.012f);
                result[k] = 1 - MathF.Min(1, Hidden(triangles, directions, eye, corners[k].Normal, reach, floor) * 1.15f);
            }
        });
        var target = builder.Corners;
        for (int i = 0; i < target.Length; i++) target[i].Light *= result[i];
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
