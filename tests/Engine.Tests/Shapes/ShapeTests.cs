/*
 * Checks the meshes that MeshBuilder makes, the store that keeps finished models and the light
 * baked into corners. The table of shapes gives the theory its names and its building steps, and
 * each shape is tested near and far, mirrored and not. The other tests build small scenes of their
 * own and measure the corners.
 */
namespace Engine.Tests.Shapes;

public class ShapeTests
{
    static readonly Ring[] trunk = [new(Vector3.Zero, 0.5f, 0.4f), new(new(0, 0.2f, 1), 0.7f, 0.6f, 0.4f, 0.6f, 0.8f), new(new(0, 0.4f, 2), 0.3f, 0.3f)];

    /// <summary>
    /// The blade appears with its outline in both directions, because neither may turn it inside
    /// out. The tube runs along its own up vector, where a cross product of the two is zero and
    /// gives no sideways direction.
    /// </summary>
    static readonly Dictionary<string, Action<MeshBuilder>> shapes = new()
    {
        ["loft"] = b => b.Loft(trunk, 0, Vector3.UnitY),
        ["loft along up"] = b => b.Tube([Vector3.Zero, Vector3.UnitY], [0.2f, 0.1f], 0, Vector3.UnitY),
        ["lock"] = b => b.Lock(Vector3.Zero, new(0, 1, 0.2f), new(0, 2, 0), 0.4f, 0, Vector3.UnitX),
        ["blade"] = b => b.Blade([new(-1, 0), new(1, 0), new(0.5f, 1), new(-0.5f, 1)], 0.1f, 0),
        ["blade the other way round"] = b => b.Blade([new(-0.5f, 1), new(0.5f, 1), new(1, 0), new(-1, 0)], 0.1f, 0),
        ["gem"] = b => b.Gem(Vector3.Zero, new(1, 0.8f, 1.2f), 0, wobble: 0.1f),
        ["box"] = b => b.Box(Vector3.Zero, new(1, 2, 3), 0, 0.2f, taper: 0.8f),
    };

    /// <summary>
    /// Seven shapes, each far or not and mirrored or not, make 28 cases.
    /// </summary>
    public static TheoryData<string, bool, bool> EveryShape()
    {
        var cases = new TheoryData<string, bool, bool>();
        foreach (string name in shapes.Keys)
            foreach (bool far in (ReadOnlySpan<bool>)[false, true])
                foreach (bool mirrored in (ReadOnlySpan<bool>)[false, true])
                    cases.Add(name, far, mirrored);
        return cases;
    }

    [Theory, MemberData(nameof(EveryShape))]
    public void A_shape_is_closed_and_shows_its_outside(string name, bool far, bool mirrored)
    {
        var builder = new MeshBuilder { Far = far, Mirrored = mirrored };
        // Moved and turned, so that a shape can't pass just because it lies at the origin along
        // the axes.
        using (builder.At(new Vector3(3, 1, 2), 20, 30)) shapes[name](builder);

        // Counts each edge by direction. A triangle that runs from A to B adds 1 to (A, B) and
        // takes 1 from (B, A), and its neighbour running from B to A brings both back to 0. A hole
        // or a triangle facing the wrong way leaves a number that isn't 0.
        var open = new Dictionary<(Vector3, Vector3), int>();
        var middle = Vector3.Zero;
        foreach (var corner in builder.Corners) middle += corner.Position / builder.Corners.Length;
        float volume = 0;
        for (int i = 0; i < builder.Corners.Length; i += 3)
        {
            Vector3 a = Round(builder.Corners[i].Position), b = Round(builder.Corners[i + 1].Position), c = Round(builder.Corners[i + 2].Position);
            // Six times the signed volume of the tetrahedron between the middle and this triangle.
            // The sum is positive if the triangles face outwards, and as only the sign counts,
            // nothing is divided by six.
            volume += Vector3.Dot(a - middle, Vector3.Cross(b - middle, c - middle));
            foreach (var (from, to) in (ReadOnlySpan<(Vector3, Vector3)>)[(a, b), (b, c), (c, a)])
            {
                open[(from, to)] = open.GetValueOrDefault((from, to)) + 1;
                open[(to, from)] = open.GetValueOrDefault((to, from)) - 1;
            }
        }
        Assert.True(volume > 0);
        // In the far mesh a blade of grass is two separate faces, because its edge can't be seen.
        if (!far || !name.StartsWith("blade")) Assert.DoesNotContain(open, edge => edge.Value != 0);
    }

    /// <summary>
    /// Corners that meet may differ in their last digits after different calculations. Without
    /// rounding they would be different keys, and closed edges would look open.
    /// </summary>
    static Vector3 Round(Vector3 place) => new(MathF.Round(place.X, 3), MathF.Round(place.Y, 3), MathF.Round(place.Z, 3));

    [Fact]
    public void A_mark_lies_just_above_the_body_where_it_was_told_to()
    {
        var builder = new MeshBuilder();
        var body = builder.Loft(trunk, 0, Vector3.UnitY);
        // The body and its mark share one builder, so the corners from here on are the mark's.
        int before = builder.Corners.Length;
        builder.Spot(body, 0.5f, 0.5f, 0.1f, 0.1f, slot: 3);
        var mark = builder.Corners[before..];
        var (place, normal) = body.At(0.5f, 0.5f);

        Assert.NotEmpty(mark.ToArray());
        foreach (var corner in mark)
        {
            Assert.Equal(3, corner.Slot);
            Assert.InRange(Vector3.Distance(corner.Position, place), 0, 0.4f);
            // The mark follows the curved body, so its rim may sink up to 0.1 below the plane that
            // touches the body at its centre, but nothing may stand more than 0.02 above it.
            Assert.InRange(Vector3.Dot(corner.Position - place, normal), -0.1f, 0.02f);
        }
    }

    [Fact]
    public void A_model_that_is_damaged_on_the_shelf_is_made_anew()
    {
        int made = 0;
        Model Load() => ModelStore.Load("damaged", "recipe", () =>
        {
            made++;
            return new(new("damaged", [Vertex.Plain(default, Vector3.UnitY)], [0, 0, 0]));
        });
        Load();
        string file = Assert.Single(Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "kept"), "damaged-*.kept"));
        // Two of the damaged files keep the right length, so a check of the length alone would not
        // find them out.
        int length = (int)new FileInfo(file).Length;
        // An earlier run may have left a good file, so the first Load may or may not have made the
        // model. Counting starts after it.
        made = 0;
        // After a power cut a file may be cut off or full of zeros, and on a broken disk it may hold anything.
        foreach (byte[] left in (byte[][])[[1], new byte[length], [.. Enumerable.Repeat((byte)0x7f, length)]])
        {
            File.WriteAllBytes(file, left);
            Assert.Single(Load().Mesh.Vertices);
        }
        // Each of the three damaged files costs one making. This Load must find the good file that
        // the last one left, so the count stays at 3.
        Load();
        Assert.Equal(3, made);
    }

    [Fact]
    public void The_floor_under_a_table_lies_in_its_shadow()
    {
        var builder = new MeshBuilder();
        builder.Box(new(0, 1, 0), new(3, 0.1f, 3), slot: 1);
        builder.Box(new(0, 0, 0), new(0.1f, 0.1f, 0.1f), slot: 2);
        // The same small box as in slot 2, but far outside the reach of 2 from the table, serves
        // as the measure of unshaded light.
        builder.Box(new(9, 0, 0), new(0.1f, 0.1f, 0.1f), slot: 3);
        BakedLight.Bake(builder, reach: 2, floor: null);

        // Averages the corners that face upwards, as sides and undersides would blur the
        // comparison.
        float Light(int slot) => builder.Corners.ToArray().Where(c => c.Slot == slot && c.Normal.Y > 0.3f).Average(c => c.Light);
        Assert.InRange(Light(2), 0, Light(3) - 0.2f);
        Assert.InRange(Light(1), 0.95f, 1);
    }
}
