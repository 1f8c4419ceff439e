namespace Engine.Desktop;

/// <summary>
/// A texture on the graphics card. Its lowest row comes first, as in pictures that cameras draw. If a camera draws into the texture, it keeps
/// its target.
/// </summary>
sealed unsafe class GpuTexture : IDisposable
{
    /// <summary>
    /// When more textures from files than this are on the graphics card, those that are out of sight are removed. An album shows one photo after
    /// another, and each takes a megabyte.
    /// </summary>
    const int MostOutOfSight = 8;

    static readonly List<WeakReference<Texture>> outOfFiles = [];

    uint id;

    /// <summary>The target of a texture into which a camera draws. Null if its content comes from a file or from pixels.</summary>
    public RenderTarget? Target { get; }

    /// <summary>The texture's id, for binding it.</summary>
    public uint Id => Target?.Texture ?? id;

    static GpuTexture() => Resources.CleaningUp += LeaveUnseen;

    GpuTexture(Texture texture)
    {
        var picture = texture.Picture ?? texture.Fetch?.Invoke() ?? (texture.File is { } file ? PictureFile.Unpack(file) : null);
        if (picture is null) Target = new(texture.Width, texture.Height, samples: 1, hasDepth: !texture.IsFlat);
        else Send(picture with { Pixels = [.. picture.Pixels] });
    }

    ~GpuTexture() => Dispose();

    public static GpuTexture Of(Texture texture)
    {
        texture.SeenIn = Time.Frame;
        if (texture.Uploaded is GpuTexture known) return known;
        var fresh = new GpuTexture(texture);
        texture.Uploaded = fresh;
        texture.Redraw?.Invoke();
        if (fresh.Target is null) Remember(texture);
        return fresh;
    }

    static void Remember(Texture texture)
    {
        outOfFiles.Add(new(texture));
        if (outOfFiles.Count > MostOutOfSight) LeaveUnseen();
    }

    // Textures from files can be read again at any time, so those that are out of sight are removed.
    static void LeaveUnseen() => outOfFiles.RemoveAll(static one =>
    {
        if (!one.TryGetTarget(out var texture)) return true;
        if (Math.Abs(Time.Frame - texture.SeenIn) <= 1) return false;
        texture.Release();
        return true;
    });

    void Send(Picture picture)
    {
        picture.TurnUpsideDown();
        id = GlTexture.Make(TextureUnits.Picture, Gl.Linear);
        fixed (byte* pixels = picture.Pixels)
            Gl.TexImage2D(Gl.Texture2D, 0, (int)Gl.Rgba8, picture.Width, picture.Height, 0, Gl.Rgba, Gl.Byte, pixels);
    }

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        Target?.Dispose();
        GpuWaste.Add(GpuWaste.Thing.Texture, id);
    }
}
