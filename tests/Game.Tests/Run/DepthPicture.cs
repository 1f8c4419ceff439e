/*
 * Draws solid meshes into a small depth buffer in memory and tells which object hides a given
 * point from the camera. Take has to come first: it clears the buffer, remembers the camera and
 * sends the triangles of each suitable renderer through Draw, Seen and Fill. Fill keeps the
 * greatest nearness for each pixel and the renderer it belongs to, and Hiding looks both up. The
 * camera is held by reference, so it must not move between Take and Hiding.
 */
namespace Game.Tests.Run;

/// <summary>How far away everything is that the camera sees, in a small picture: enough to tell what hides what.</summary>
sealed class DepthPicture
{
    const int Width = 180, Height = 320;

    /// <summary>
    /// One value for each pixel, at y * Width + x. It is 1 / distance, so greater means nearer, and
    /// 0 means that nothing was drawn there.
    /// </summary>
    readonly float[] nearness = new float[Width * Height];
    /// <summary>
    /// Take does not clear this. An old entry does no harm, because Hiding reads it only where
    /// nearness is above 0, and Fill writes both together.
    /// </summary>
    readonly MeshRenderer?[] shown = new MeshRenderer?[Width * Height];
    readonly List<MeshRenderer> renderers = [];
    /// <summary>
    /// Grows to the largest mesh so far and is used again, so only as many entries as the mesh has
    /// vertices are valid.
    /// </summary>
    Vector3[] corners = [];
    Camera eye = null!;
    /// <summary>
    /// Set by Take before each mesh, so that Fill can note whose triangle it draws.
    /// </summary>
    MeshRenderer? drawn;

    /// <summary>Only the land, without animals and people.</summary>
    public void Take(Camera camera)
    {
        Scene.GetAll(renderers);
        renderers.RemoveAll(static renderer => renderer.Rig is not null);
        Take(camera, renderers);
    }

    public void Take(Camera camera, List<MeshRenderer> of)
    {
        eye = camera;
        Array.Clear(nearness);
        // System.Numerics multiplies row vectors from the left, so the view has to stand before
        // the lens.
        var lens = camera.View * camera.Lens(camera.Aspect);
        foreach (var renderer in of)
            if ((drawn = renderer) is { Visible: true, Matter: Matter.Solid, Alpha: 1, Mesh: { } mesh }
                && (renderer.Object.Layer & camera.Sees) != 0 && IsInReach(renderer, mesh))
                Draw(mesh, renderer, lens);
    }

    /// <summary>The name of what hides a point, if anything does. What is just before the point belongs to it: a tree does not hide its own trunk.</summary>
    public string? Hiding(Vector3 point, GameObject thing)
    {
        const float own = 6;
        var at = eye.ToViewport(point);
        // A point outside the picture counts as hidden. The strict bounds also keep the index
        // below within the arrays.
        if (at is not { X: > 0 and < 1, Y: > 0 and < 1, Z: > 0 }) return "rim of the picture";
        int pixel = (int)(at.Y * Height) * Width + (int)(at.X * Width);
        // Asks whether the hider is more than 6 nearer than the point. A hider at 10 has a
        // nearness of 0.1: for a point at 20 that gives 0.1 * 14 = 1.4, hidden; for one at 15 it
        // gives 0.9, not hidden.
        if (nearness[pixel] * (at.Z - own) <= 1 || shown[pixel] is not { } hider || hider.Object == thing) return null;
        return hider.Object.Name;
    }

    /// <summary>
    /// Looks along the world's Z only, with half the diagonal of the bounds as reach. A mesh whose
    /// middle is 210 ahead is still drawn if half its diagonal is 15, since it begins at 195.
    /// </summary>
    bool IsInReach(MeshRenderer renderer, Mesh mesh)
    {
        const float behind = 30, farthest = 200;
        float middle = Vector3.Transform(mesh.Bounds.Centre, renderer.Object.World).Z - eye.Object.Position.Z, half = mesh.Bounds.Size.Length() / 2;
        return middle + half > -behind && middle - half < farthest;
    }

    void Draw(Mesh mesh, MeshRenderer renderer, in Matrix4x4 lens)
    {
        var vertices = mesh.Vertices;
        if (corners.Length < vertices.Length) corners = new Vector3[vertices.Length];
        var world = renderer.Object.World;
        var joints = renderer.Rig is { } rig ? rig.Joints : default;
        for (int i = 0; i < vertices.Length; i++) corners[i] = Seen(Vector3.Transform(Posed(vertices[i], joints), world), lens);
        int[] indices = mesh.Indices;
        for (int i = 0; i < indices.Length; i += 3) Fill(corners[indices[i]], corners[indices[i + 1]], corners[indices[i + 2]]);
    }

    /// <summary>
    /// Without joints the vertex stays where the mesh has it. With them it lies between the places
    /// that its two joints give it: Weight 0 means the first, 1 the second.
    /// </summary>
    static Vector3 Posed(in Vertex corner, ReadOnlySpan<Matrix4x4> joints) => joints.IsEmpty ? corner.Position
        : Vector3.Lerp(Vector3.Transform(corner.Position, joints[corner.JointA]), Vector3.Transform(corner.Position, joints[corner.JointB]), corner.Weight);

    /// <summary>In pixels; z grows with nearness, and is 0 for what lies behind the camera.</summary>
    Vector3 Seen(Vector3 point, in Matrix4x4 lens)
    {
        var away = point - eye.Object.Position;
        // The bend of the road depends on the point's Z, and the ground drops with the square of
        // the level distance: with a GroundDrop of 0.001, a point 100 away sinks by 10.
        var shift = eye.Winding?.At(point.Z) ?? default;
        var clip = Vector4.Transform(
            new Vector4(point.X + shift.X, point.Y + shift.Y - eye.GroundDrop * (away.X * away.X + away.Z * away.Z), point.Z, 1), lens);
        // Clip coordinates from -1 to 1 become pixels, so 0 lands at 90 of 180. Anything nearer
        // than the near plane becomes all zero, which avoids a division by 0 and is the mark that
        // Fill looks for.
        return clip.W < eye.Near ? default : new((clip.X / clip.W + 1) / 2 * Width, (clip.Y / clip.W + 1) / 2 * Height, 1 / clip.W);
    }

    void Fill(Vector3 a, Vector3 b, Vector3 c)
    {
        // Twice the area, with a sign. Dividing by it below makes the weights positive inside the
        // triangle whichever way round its corners go.
        float area = (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
        if (a.Z == 0 || b.Z == 0 || c.Z == 0 || area == 0) return;
        int left = Math.Max(0, (int)MathF.Min(a.X, MathF.Min(b.X, c.X))), right = Math.Min(Width - 1, (int)MathF.Max(a.X, MathF.Max(b.X, c.X)));
        int low = Math.Max(0, (int)MathF.Min(a.Y, MathF.Min(b.Y, c.Y))), high = Math.Min(Height - 1, (int)MathF.Max(a.Y, MathF.Max(b.Y, c.Y)));
        for (int y = low; y <= high; y++)
            for (int x = left; x <= right; x++)
            {
                var (px, py) = (x + 0.5f, y + 0.5f);
                float ofA = ((b.X - px) * (c.Y - py) - (b.Y - py) * (c.X - px)) / area,
                    ofB = ((c.X - px) * (a.Y - py) - (c.Y - py) * (a.X - px)) / area, ofC = 1 - ofA - ofB;
                if (ofA < 0 || ofB < 0 || ofC < 0) continue;
                int pixel = y * Width + x;
                // Unlike distance, 1 / distance changes evenly across the picture, so the weights
                // may blend it directly.
                float near = ofA * a.Z + ofB * b.Z + ofC * c.Z;
                if (near > nearness[pixel]) (nearness[pixel], shown[pixel]) = (near, drawn);
            }
    }
}
