/*
 * Builds the mesh of a person's head and paints the face on it as thin sheets in front of the
 * skull. Build runs the steps on one MeshBuilder, whose Binding says which joint moves the parts
 * added next. No step sets it back, so head and cheeks, which rely on the first binding to the
 * head, must come before brows, eyes and mouth. The far version has fewer corners and leaves out
 * small parts.
 */
namespace Trovano;

/// <summary>A smooth head with a painted face, one layer of paint over the other: eyes that are nearly all pupil, red cheeks and a smile.</summary>
sealed class Face
{
    const float CoatThickness = 0.004f;

    static readonly Vector2 eye = new(0.165f, -0.04f), mouth = new(0, -0.185f);

    public static Vector3 BetweenEyes => Skull.Front(eye with { X = 0, Y = eye.Y - 0.02f });
    /// <summary>
    /// Close to the middle of the outline in AddBrow, whose corners average (0.169, 0.127). Move
    /// both together.
    /// </summary>
    public static Vector3 RightBrow => Skull.Front(new(0.17f, 0.13f));
    public static Vector3 UpperLip => Skull.Front(mouth);

    readonly MeshBuilder clay;

    Face(bool far) => clay = new() { Far = far, Softness = 0.95f, Grain = 0, Binding = static _ => Joint.Head };

    public static MeshBuilder Build(bool far)
    {
        var face = new Face(far);
        face.AddHead();
        face.clay.OnBothSides(_ => face.AddCheek());
        face.clay.OnBothSides(_ => face.AddEye());
        if (!far) face.clay.OnBothSides(face.AddBrow);
        face.AddMouth();
        return face.clay;
    }

    void AddHead()
    {
        var (rows, around) = clay.Far ? (6, 10) : (14, 24);
        // The heights follow half a cosine wave from the crown at 1 to the bottom at -1, which
        // puts the rows closer together at both ends, where the head curves in.
        clay.Add(Skull.Wrap(rows, around, Pigment.Muzzle, (row, i) => Skull.At(i / (float)around, Skull.HalfHeight * Wave.Cos(row * 0.5f / rows))));
        clay.Gem(Skull.Front(new(0, -0.115f)), new(0.04f, 0.03f, 0.035f), (int)Pigment.Muzzle, 8, 4);
    }

    void AddCheek()
    {
        Paint(Pigment.Blush, 1, Oval(new(0.262f, -0.168f), 0.062f, 0.04f));
        if (clay.Far) return;
        clay.Gem(new(0.41f, -0.07f, 0), new(0.055f, 0.085f, 0.06f), (int)Pigment.Muzzle, 8, 4);
    }

    void AddBrow(bool left)
    {
        clay.Binding = _ => left ? PersonJoint.LeftBrow : PersonJoint.RightBrow;
        // The brows are highest towards the nose. The other way round they would frown.
        Paint(Pigment.Dark, 1, [new(0.165f, 0.122f), new(0.232f, 0.1f), new(0.228f, 0.118f), new(0.17f, 0.147f), new(0.112f, 0.146f), new(0.108f, 0.127f)]);
    }

    void AddEye()
    {
        clay.Binding = static _ => PersonJoint.Eyes;
        Paint(Pigment.Eye, 1, Oval(eye + new Vector2(0.003f, 0.011f), 0.092f, 0.107f));
        Paint(Pigment.Eye, 3, Oval(eye + new Vector2(-0.01f, 0.005f), 0.069f, 0.094f));
        // The whites have their own joint because they shut further than the dark parts:
        // Expression shrinks them to 0.01 of their height but the dark to 0.14, so a dark line
        // remains. The glints below vanish with them.
        clay.Binding = static _ => PersonJoint.EyeWhites;
        Paint(Pigment.White, 2, Oval(eye + new Vector2(0, -0.004f), 0.086f, 0.102f));
        // Both eyes reflect a light from the same side. Otherwise they would squint.
        float towardsLight = clay.Mirrored ? -1 : 1;
        // Beside the pupil's middle at 0.155 the glint sits at 0.177, or at 0.133 on the mirrored
        // side, which becomes -0.133. Both are thus 0.022 to the same side.
        Paint(Pigment.Glint, 4, Oval(eye + new Vector2(-0.01f + 0.022f * towardsLight, 0.04f), 0.027f, 0.031f));
        if (!clay.Far) Paint(Pigment.Glint, 4, Oval(eye + new Vector2(-0.01f - 0.024f * towardsLight, -0.042f), 0.012f, 0.013f));
    }

    void AddMouth()
    {
        clay.Binding = static _ => PersonJoint.Mouth;
        Paint(Pigment.Eye, 1, Bowl(mouth, 0.082f, 0.08f));
        if (clay.Far) return;
        Paint(Pigment.Blush, 2, Oval(mouth + new Vector2(0, -0.055f), 0.042f, 0.02f));
        // It can share coat 2 with the shape before it because they don't overlap: this one ends
        // at -0.212, the other begins at -0.22.
        Paint(Pigment.White, 2, Bowl(mouth + new Vector2(0, -0.005f), 0.064f, 0.022f));
    }

    Vector2[] Oval(Vector2 middle, float halfWidth, float halfHeight)
    {
        int corners = clay.Far ? 8 : 16;
        return [.. Enumerable.Range(0, corners)
            .Select(i => middle + new Vector2(halfWidth * Wave.Cos(i / (float)corners), halfHeight * Wave.Sin(i / (float)corners)))];
    }

    /// <summary>The lower half of an oval.</summary>
    Vector2[] Bowl(Vector2 top, float halfWidth, float depth) => [.. Oval(top, halfWidth, depth).Where(corner => corner.Y < top.Y + 0.001f)];

    void Paint(Pigment colour, int coat, Vector2[] outline)
    {
        var middle = outline.Aggregate(Vector2.Add) / outline.Length;
        var facets = new Facets();
        // A fan of triangles around the average corner, so each corner must be in plain view from
        // there. The outlines run anticlockwise as seen from the front; keep that order, as it
        // decides which way the triangles face.
        for (int i = 0; i < outline.Length; i++) facets.Add((int)colour, Lifted(middle), Lifted(outline[i]), Lifted(outline[(i + 1) % outline.Length]));
        clay.Add(facets, closed: false);

        Vector3 Lifted(Vector2 seen) => Skull.Front(seen) + new Vector3(0, 0, (coat + 0.5f) * CoatThickness);
    }
}
