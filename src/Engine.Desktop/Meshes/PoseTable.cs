namespace Engine.Desktop;

/// <summary>
/// A texture whose numbers are all the poses and skins of a picture. In each row the left part has a pose, which is 32 joints of three pixels
/// each, and the right part has a skin of 16 colours. A pose and a skin in the same row have nothing to do with each other.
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

    /// <summary>The row of a rig's pose. Row 0 is the resting pose, for meshes without joints.</summary>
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

    /// <summary>Sends everything to the graphics card. It can be drawn from until <see cref="Clear"/> is called.</summary>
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
