namespace Engine.Desktop;

/// <summary>
/// One picture of numbers that holds every pose and every skin on the screen: 32 joints of three texels in the left
/// part of a row, 16 colours in the right part. Poses and skins are numbered apart.
/// </summary>
sealed unsafe class PoseTable
{
    const int JointTexels = Skeleton.Joints * 3;
    const int Width = JointTexels + Engine.Skin.Slots;

    readonly Dictionary<Skin, int> skins = [];
    readonly Dictionary<Component, int> poses = [];
    readonly uint texture = GlTexture.Make(TextureUnits.Table, Gl.Nearest);
    Vector4[] texels = new Vector4[Width * 64];
    int height;

    public PoseTable() => Write(Row(0), Enumerable.Repeat(Matrix4x4.Identity, Skeleton.Joints).ToArray());

    /// <summary>Row 0 is at rest, for meshes without joints.</summary>
    public int Pose(Rig? rig) => rig is null ? 0 : poses.TryGetValue(rig, out int row) ? row : Pose(rig, rig.Joints);

    public int Pose(Component of, ReadOnlySpan<Matrix4x4> joints)
    {
        int row = poses.Count + 1;
        poses.Add(of, row);
        Write(Row(row), joints);
        return row;
    }

    static void Write(Span<Vector4> to, ReadOnlySpan<Matrix4x4> joints)
    {
        for (int i = 0; i < joints.Length; i++)
        {
            ref readonly var joint = ref joints[i];
            to[i * 3] = new(joint.M11, joint.M21, joint.M31, joint.M41);
            to[i * 3 + 1] = new(joint.M12, joint.M22, joint.M32, joint.M42);
            to[i * 3 + 2] = new(joint.M13, joint.M23, joint.M33, joint.M43);
        }
    }

    public int Skin(Skin skin)
    {
        if (skins.TryGetValue(skin, out int row)) return row;
        row = skins.Count;
        skins.Add(skin, row);
        var to = Row(row)[JointTexels..];
        for (int i = 0; i < skin.Colours.Length; i++) to[i] = new(Linear.Of(skin.Colours[i]), skin.Colours[i].A);
        return row;
    }

    Span<Vector4> Row(int row)
    {
        while (texels.Length < (row + 1) * Width) Array.Resize(ref texels, texels.Length * 2);
        return texels.AsSpan(row * Width, Width);
    }

    /// <summary>Hands everything over; until the next call to <see cref="Clear"/> it can be drawn from.</summary>
    public void Send()
    {
        GlTexture.Bind(TextureUnits.Table, texture);
        fixed (Vector4* start = texels)
        {
            if (height * Width < texels.Length)
            {
                height = texels.Length / Width;
                Gl.TexImage2D(Gl.Texture2D, 0, (int)Gl.Rgba32F, Width, height, 0, Gl.Rgba, Gl.Float, start);
            }
            else
            {
                int used = Math.Max(poses.Count + 1, skins.Count);
                Gl.TexSubImage2D(Gl.Texture2D, 0, 0, 0, Width, used, Gl.Rgba, Gl.Float, start);
            }
        }
    }

    public void Clear()
    {
        skins.Clear();
        poses.Clear();
    }
}
