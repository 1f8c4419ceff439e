/*
 * Builds small meshes, thins them and checks what is left of their shape. Thinner.Thin returns
 * indices into the vertices it was given, three for each triangle, so the tests read positions and
 * slots of the thinned mesh through the old vertex array.
 */
using Engine.Desktop;

namespace Engine.Tests.Drawing;

/// <summary>At a distance a mesh is drawn with fewer triangles, and the difference must not be visible.</summary>
public class ThinnerTests
{
    /// <summary>
    /// Slots by which the parts of a mesh can be told apart after thinning.
    /// </summary>
    const int Body = 0, Spot = 1;

    static (Vertex[] Vertices, int[] Indices) Ball(int around, int rows)
    {
        var builder = new MeshBuilder { Softness = 1, Grain = 0 };
        builder.Gem(Vector3.Zero, Vector3.One, Body, around, rows);
        return builder.Build("ball").Data;
    }

    [Fact]
    public void A_ball_stays_round_with_a_third_of_its_triangles()
    {
        var (vertices, indices) = Ball(32, 24);
        int[] few = Thinner.Thin(vertices, indices, farthest: 0.1f);
        // The lower bound of 60 indices, or 20 triangles, keeps a collapsed ball from passing.
        Assert.InRange(few.Length, 60, indices.Length / 3);
        for (int i = 0; i < few.Length; i += 3)
        {
            // The middle of a flat triangle lies below the round surface, and the deeper the
            // larger the triangle is.
            var middle = (vertices[few[i]].Position + vertices[few[i + 1]].Position + vertices[few[i + 2]].Position) / 3;
            Assert.InRange(middle.Length(), 0.85f, 1.01f);
        }
    }

    [Fact]
    public void Feathers_and_spots_stay()
    {
        var builder = new MeshBuilder { Softness = 0, Grain = 0 };
        builder.Blade([new(0, 0), new(0.2f, 1), new(0, 3), new(-0.2f, 1)], thickness: 0.02f, Body);
        builder.Box(new(0, 0, -1), new(0.05f, 0.05f, 0.05f), Spot, cut: 0.01f);
        var (vertices, indices) = builder.Build("feather").Data;
        int[] few = Thinner.Thin(vertices, indices, farthest: 0.1f);
        var corners = few.Select(i => vertices[i]).ToArray();
        Assert.True(few.Length < indices.Length);
        Assert.Equal(3, corners.Max(static v => v.Position.Y), 0.1f);
        // The blade reaches 0.2 to the side, and at least half of that must remain or it would
        // shrink to a line.
        Assert.InRange(corners.Where(static v => v.Slot == Body).Max(static v => v.Position.X), 0.1f, 0.2f);
        Assert.Contains(corners, static v => v.Slot == Spot);
        // No triangle may have corners in two slots, as it would if blade and box were merged.
        Assert.All(Enumerable.Range(0, few.Length / 3), t => Assert.Single(few[(t * 3)..(t * 3 + 3)].Select(i => vertices[i].Slot).Distinct()));
    }
}
