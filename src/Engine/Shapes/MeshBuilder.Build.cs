namespace Engine;

public sealed partial class MeshBuilder
{
    /// <summary>About how many triangle corners become one vertex.</summary>
    const int UsuallyShared = 4;

    readonly record struct Key(int X, int Y, int Z, int Slot, int Softness, int Joints, int Facing);

    /// <summary>
    /// Builds the mesh. The graphics card finds flat facets by itself, from the slope of the surface. So corners with the same place, colour
    /// and joints can share one vertex, which leaves a quarter of the vertices and halves the drawing time on machines without a graphics card.
    /// </summary>
    public Mesh Build(string name)
    {
        var places = new Dictionary<Key, int>(corners.Count / UsuallyShared);
        var joined = new List<(Corner Sum, int Count)>(corners.Count / UsuallyShared);
        var indices = new int[corners.Count];
        for (int i = 0; i < corners.Count; i++)
        {
            var corner = corners[i];
            var key = KeyOf(corner);
            if (places.TryGetValue(key, out int at))
            {
                var (sum, count) = joined[at];
                sum.Shade += corner.Shade;
                sum.Light += corner.Light;
                sum.Normal += corner.Normal;
                joined[at] = (sum, count + 1);
            }
            else
            {
                places[key] = at = joined.Count;
                joined.Add((corner, 1));
            }
            indices[i] = at;
        }
        var vertices = new Vertex[joined.Count];
        for (int i = 0; i < vertices.Length; i++) vertices[i] = ToVertex(joined[i].Sum, joined[i].Count);
        return new(name, vertices, indices);
    }

    static Key KeyOf(in Corner corner)
    {
        static int Round(float value, float steps) => (int)MathF.Round(value * steps);
        var place = corner.Position;
        var normal = corner.Normal;
        return new(
            Round(place.X, 400), Round(place.Y, 400), Round(place.Z, 400), corner.Slot, Round(corner.Softness, 8),
            (int)corner.Joints.First * Skeleton.Joints + (int)corner.Joints.Second,
            Round(normal.X, 3) * 49 + Round(normal.Y, 3) * 7 + Round(normal.Z, 3));
    }

    static Vertex ToVertex(in Corner sum, int count)
    {
        static byte Byte(float value) => (byte)Math.Clamp(value + 0.5f, 0, 255);
        var shade = sum.Shade / count * Vertex.PlainShade;
        return new()
        {
            Position = sum.Position,
            Normal = sum.Normal.LengthSquared() > 1e-9f ? Vector3.Normalize(sum.Normal) : Vector3.UnitY,
            ShadeR = Byte(shade.X),
            ShadeG = Byte(shade.Y),
            ShadeB = Byte(shade.Z),
            Light = Byte(sum.Light / count * 255),
            JointA = (byte)sum.Joints.First,
            JointB = (byte)sum.Joints.Second,
            Weight = sum.Joints.SecondShare,
            Slot = (byte)sum.Slot,
            Softness = Byte(sum.Softness * 255),
        };
    }
}
