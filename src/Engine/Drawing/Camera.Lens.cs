namespace Engine;

public sealed partial class Camera
{
    /// <summary>The view matrix, which turns points of the world into those that the camera sees: x right, y up, z ahead.</summary>
    public Matrix4x4 View
    {
        get
        {
            var back = Quaternion.Conjugate(Object.Rotation);
            var view = Matrix4x4.CreateFromQuaternion(back);
            view.Translation = -Vector3.Transform(Object.Position, back);
            return view;
        }
    }

    const float Portrait = 9 / 16f;

    /// <summary>
    /// The projection matrix, which turns points that the camera sees into those of the picture, from -1 to 1 on each axis. A window narrower than 9:16
    /// shows more above and below, so that nothing is lost at the sides.
    /// </summary>
    public Matrix4x4 Lens(float aspect)
    {
        float taller = MathF.Max(1, Portrait / aspect);
        var lens = new Matrix4x4();
        if (Orthographic)
        {
            lens.M11 = 1 / (OrthographicSize * taller * aspect);
            lens.M22 = 1 / (OrthographicSize * taller);
            lens.M33 = 2 / (Far - Near);
            (lens.M41, lens.M42, lens.M43, lens.M44) = (Shift.X, Shift.Y, -(Far + Near) / (Far - Near), 1);
        }
        else
        {
            float height = MathF.Tan(FieldOfViewDegrees * Angles.ToRadians / 2) * taller;
            lens.M11 = 1 / (height * aspect);
            lens.M22 = 1 / height;
            (lens.M31, lens.M32, lens.M33, lens.M34) = (Shift.X, Shift.Y, (Far + Near) / (Far - Near), 1);
            lens.M43 = -2 * Far * Near / (Far - Near);
        }
        return lens;
    }
}
