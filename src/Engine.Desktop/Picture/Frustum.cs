using System.Runtime.CompilerServices;

namespace Engine.Desktop;

/// <summary>Says what lies outside of a picture and need not be drawn.</summary>
readonly struct Frustum
{
    /// <summary>The planes that enclose the view. Their normals point inwards.</summary>
    readonly InlineArray6<Vector4> planes;

    readonly Vector3 eye;
    readonly float groundDrop;
    readonly Winding? winding;
    readonly Horizon horizon;

    public Frustum(in Matrix4x4 clip)
    {
        var to = Matrix4x4.Transpose(clip);
        ReadOnlySpan<Vector4> six = [to.W + to.X, to.W - to.X, to.W + to.Y, to.W - to.Y, to.W + to.Z, to.W - to.Z];
        six.CopyTo(planes);
    }

    public Frustum(Camera camera, float aspect) : this(camera.View * camera.Lens(aspect)) =>
        (eye, groundDrop, winding, horizon) = (camera.Object.Position, camera.GroundDrop, camera.Winding, new(camera, aspect));

    public bool MaySee(in Bounds box)
    {
        if (horizon.Hides(box)) return false;
        var sunk = Sunk(box);
        Vector4 centre = new(sunk.Centre, 1), half = new(sunk.Size / 2, 0);
        foreach (var plane in planes)
            if (Vector4.Dot(plane, centre) + Vector4.Dot(Vector4.Abs(plane), half) < 0) return false;
        return true;
    }

    public bool MaySee(Vector3 place, float radius) => MaySee(new Bounds(place - new Vector3(radius), place + new Vector3(radius)));

    // Where the box can be seen, because the camera shows the ground bent and the road winding.
    Bounds Sunk(in Bounds box)
    {
        var away = Vector3.Max(Vector3.Abs(box.Min - eye), Vector3.Abs(box.Max - eye));
        float sunk = groundDrop * (away.X * away.X + away.Z * away.Z);
        var (least, most) = winding?.Between(box.Min.Z, box.Max.Z) ?? default;
        return new(box.Min + new Vector3(least.X, least.Y - sunk, 0), box.Max + new Vector3(most, 0));
    }
}
