/*
 * Turns a few measures into the flat facets of closed solids (a blade, a ball, a bevelled box) and
 * of an open leaf. Each method collects its facets in a local list and hands them to Add, which
 * applies Placement, Mirrored, Softness and Binding, so these must be set before the call. The
 * facets of a closed solid must agree on which side is outside, because Add turns over the whole
 * solid or nothing. Far gives blades and balls coarser shapes.
 */
namespace Engine;

public sealed partial class MeshBuilder
{
    /// <summary>A flat outline in the x-y plane that is thicker towards its middle, for ears, fins, feathers and flags.</summary>
    public Surface Blade(ReadOnlySpan<Vector2> outline, float thickness, int front, int back = -1, float edge = 0.25f)
    {
        if (back < 0) back = front;
        var facets = new Facets();
        var middle = Vector2.Zero;
        foreach (var point in outline) middle += point / outline.Length;
        // Thickness counts from the x-y plane to each side: with 0.04 and an edge of 0.25 the rim
        // lies at 0.01 and the middle at 0.04, so the blade is 0.08 thick there. A far blade has
        // no raised middle and takes half the thickness all over.
        float rim = thickness * (Far ? 0.5f : edge);
        var face = new Vector3[outline.Length];
        var behind = new Vector3[outline.Length];
        for (int i = 0; i < outline.Length; i++)
        {
            var a = outline[i];
            var b = outline[(i + 1) % outline.Length];
            face[i] = new(a, rim);
            // Filled from the end, so that the back runs the other way round and faces away from
            // the front: of 4 points, point 0 lands at index 3.
            behind[^(i + 1)] = new(a, -rim);
            if (Far) continue;
            Vector2 innerA = Vector2.Lerp(a, middle, 0.45f), innerB = Vector2.Lerp(b, middle, 0.45f);
            facets.Add(front, new(a, rim), new(b, rim), new(innerB, thickness), new(innerA, thickness));
            facets.Add(front, new(innerA, thickness), new(innerB, thickness), new(middle, thickness));
            facets.Add(back, new(b, -rim), new(a, -rim), new(innerA, -thickness), new(innerB, -thickness));
            facets.Add(back, new(innerB, -thickness), new(innerA, -thickness), new(middle, -thickness));
            facets.Add(front, new(b, rim), new(a, rim), new(a, -rim), new(b, -rim));
        }
        // The two far sheets have no sides between them but still count as closed. Their signed
        // volume tells Add whether the outline ran clockwise, and then both are turned over.
        if (!Far) return Add(facets);
        facets.Add(front, face);
        facets.Add(back, behind);
        return Add(facets);
    }

    /// <summary>A ball with flat facets, for eyes, noses, leaves, clouds and dust. A wobble above 0 makes it irregular.</summary>
    public Surface Gem(Vector3 centre, Vector3 radii, int slot, int around = 8, int rows = 4, int topSlot = -1, float wobble = 0, int seed = 1)
    {
        // The radii are compared before Placement scales them. A gem that is left out yields a
        // surface without triangles, on which marks paint nothing.
        if (Far)
        {
            // In the distance, where far meshes are drawn, it would be smaller than a pixel.
            if (MathF.Max(radii.X, MathF.Max(radii.Y, radii.Z)) < 0.085f) return new();
            (around, rows) = (Math.Min(around, 6), Math.Min(rows, 2));
        }
        if (topSlot < 0) topSlot = slot;
        var points = BallPoints(around, rows, wobble, seed);
        foreach (var row in points)
            foreach (ref var point in row.AsSpan()) point = centre + point * radii;
        var facets = new Facets();
        for (int row = 0; row < rows; row++)
        {
            Vector3[] upper = points[row], lower = points[row + 1];
            // Whole-number division: of 4 rows the upper 2 take topSlot, of 3 only the first.
            int colour = row < rows / 2 ? topSlot : slot;
            for (int k = 0; k < around; k++)
            {
                int next = (k + 1) % around;
                // Under an even row, lower[k] lies midway between upper[k] and upper[next]; under
                // an odd row, lower[next] does. The diagonal must change with it, or the triangles
                // become long and skewed.
                if ((row & 1) == 0)
                {
                    facets.Add(colour, upper[k], upper[next], lower[k]);
                    facets.Add(colour, upper[next], lower[next], lower[k]);
                }
                else
                {
                    facets.Add(colour, upper[k], lower[next], lower[k]);
                    facets.Add(colour, upper[k], upper[next], lower[next]);
                }
            }
        }
        // The end rows are small rings, not points, so each needs a lid. Rows run from x towards
        // z, which faces down, so the top one is reversed.
        facets.Add(topSlot, [.. points[0].Reverse()]);
        facets.Add(slot, points[rows]);
        return Add(facets);
    }

    /// <summary>Rows of points on a ball of radius 1, from the top down. Each row is turned by half a facet against the one above it.</summary>
    static Vector3[][] BallPoints(int around, int rows, float wobble, int seed)
    {
        var dice = new Dice((ulong)seed);
        var points = new Vector3[rows + 1][];
        for (int row = 0; row <= rows; row++)
        {
            // The end rows stop half a step short of the poles: 4 rows give 22.5, 45, 90, 135 and
            // 157.5 degrees. There must be at least one row, or the clamp throws.
            float down = MathF.PI * Math.Clamp(row, 0.5f, rows - 0.5f) / rows;
            points[row] = new Vector3[around];
            for (int k = 0; k < around; k++)
            {
                float turn = (k + (row & 1) * 0.5f) * MathF.Tau / around;
                // Wobble moves a point only towards or away from the upright axis. Its height
                // stays, so the lids remain flat.
                float size = 1 + wobble * dice.Range(-1f, 1f);
                points[row][k] = new(MathF.Sin(down) * MathF.Cos(turn) * size, MathF.Cos(down), MathF.Sin(down) * MathF.Sin(turn) * size);
            }
        }
        return points;
    }

    /// <summary>A box with bevelled edges. Its top can have a colour of its own and be narrower.</summary>
    public Surface Box(Vector3 centre, Vector3 halfSize, int slot, float cut = 0.06f, int topSlot = -1, float taper = 1)
    {
        if (topSlot < 0) topSlot = slot;
        // Each corner of the box is cut off and becomes three points, one on each of its faces.
        Vector3 Point(Vector3 corner, int face)
        {
            // Signs of 1 and -1 pick the corner. The point reaches the full half size along its
            // face's axis and stops short by the cut on the others: half sizes of 1 and a cut of
            // 0.06 give (1, 0.94, 0.94) on face 0.
            var point = corner * (halfSize - new Vector3(cut)) + corner * cut * (face == 0 ? Vector3.UnitX : face == 1 ? Vector3.UnitY : Vector3.UnitZ);
            return centre + (corner.Y > 0 ? point * new Vector3(taper, 1, taper) : point);
        }
        static Vector3 Corner(int axis, float onAxis, float onNext, float onLast)
        {
            // The axes follow each other in a circle (x, y, z, x), so one order of corners faces
            // outwards on all three positive sides.
            var corner = new Vector3();
            corner[axis] = onAxis;
            corner[(axis + 1) % 3] = onNext;
            corner[(axis + 2) % 3] = onLast;
            return corner;
        }
        var facets = new Facets();
        for (int axis = 0; axis < 3; axis++)
            foreach (int s in (ReadOnlySpan<int>)[-1, 1])
            {
                int next = (axis + 1) % 3;
                Span<Vector3> face =
                [
                    Point(Corner(axis, s, -1, -1), axis),
                    Point(Corner(axis, s, 1, -1), axis),
                    Point(Corner(axis, s, 1, 1), axis),
                    Point(Corner(axis, s, -1, 1), axis)
                ];
                AddFace(facets, axis == 1 && s > 0 ? topSlot : slot, face, s > 0);
                foreach (int t in (ReadOnlySpan<int>)[-1, 1])
                {
                    // The strip between this face and that of the next axis. Three axes with four
                    // sign pairs give each of the 12 edges once.
                    Vector3 low = Corner(axis, s, t, -1), high = Corner(axis, s, t, 1);
                    bool top = low.Y > 0 && high.Y > 0;
                    AddFace(facets, top ? topSlot : slot, [Point(low, axis), Point(low, next), Point(high, next), Point(high, axis)], s * t > 0);
                }
                // The loops over s, t and r already reach all 8 corners on the first axis; going
                // on would add them again.
                if (axis > 0) continue;
                foreach (int t in (ReadOnlySpan<int>)[-1, 1])
                    foreach (int r in (ReadOnlySpan<int>)[-1, 1])
                    {
                        var corner = new Vector3(s, t, r);
                        // Each negative sign mirrors the triangle and so reverses its turn; two
                        // cancel out.
                        AddFace(facets, slot, [Point(corner, 0), Point(corner, 1), Point(corner, 2)], s * t * r > 0);
                    }
            }
        return Add(facets);
    }

    static void AddFace(Facets facets, int slot, Span<Vector3> corners, bool asTold)
    {
        if (!asTold) corners.Reverse();
        facets.Add(slot, corners);
    }

    /// <summary>A folded blade of grass, visible from both sides, that grows up from the origin.</summary>
    public void Leaf(float halfWidth, float length, float fold, int slot)
    {
        Vector3 left = new(-halfWidth, 0, 0), right = new(halfWidth, 0, 0), ridge = new(0, length * 0.45f, fold), tip = new(0, length, 0);
        Vector3 leftSide = new(-halfWidth * 0.95f, length * 0.5f, 0), rightSide = leftSide with { X = -leftSide.X };
        var facets = new Facets();
        Both(left, ridge, leftSide, 1.06f);
        Both(left, right, ridge, 1);
        Both(right, rightSide, ridge, 0.95f);
        Both(leftSide, ridge, tip, 1.1f);
        Both(ridge, rightSide, tip, 1);
        // Each triangle is there in both directions, so the volume is about zero and its sign
        // could not tell inside from outside. The opposite normals also cancel in AddCorners,
        // which then falls back to each triangle's own normal.
        Add(facets, closed: false);

        void Both(Vector3 a, Vector3 b, Vector3 c, float shade)
        {
            facets.AddShaded(slot, shade, a, b, c);
            facets.AddShaded(slot, shade * 0.92f, a, c, b);
        }
    }
}
