namespace Engine.Desktop;

/// <summary>Says what lies outside of a picture and need not be drawn.</summary>
readonly struct Frustum(Matrix4x4 clip)
{
    public bool MaySee(in Bounds box)
    {
        Vector4 centre = Vector4.Transform(new Vector4(box.Centre, 1), clip);
        var half = box.Size / 2;
        return Reaches(centre, half, 1, 0) && Reaches(centre, half, -1, 0) && Reaches(centre, half, 1, 1)
            && Reaches(centre, half, -1, 1) && Reaches(centre, half, 1, 2) && Reaches(centre, half, -1, 2);
    }

    public bool MaySee(Vector3 place, float radius) => MaySee(new Bounds(place - new Vector3(radius), place + new Vector3(radius)));

    // Whether the box's nearest corner is inside of one of the six planes, w + side * axis >= 0.
    bool Reaches(Vector4 centre, Vector3 half, float side, int axis)
    {
        float reach = MathF.Abs(clip.M14 + side * clip[0, axis]) * half.X
            + MathF.Abs(clip.M24 + side * clip[1, axis]) * half.Y
            + MathF.Abs(clip.M34 + side * clip[2, axis]) * half.Z;
        return centre.W + side * centre[axis] + reach >= 0;
    }
}
