using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// A texture on the graphics card, its lowest row first, as cameras draw them. What a camera draws keeps its target.
/// </summary>
sealed unsafe class GpuTexture : IDisposable
{
    uint id;

    /// <summary>None if the texture came out of a file.</summary>
    public RenderTarget? Target { get; }

    /// <summary>To be bound to a unit.</summary>
    public uint Id => Target?.Texture ?? id;

    GpuTexture(Texture texture)
    {
        if (texture.Picture is { } picture)
        {
            var turned = picture with { Pixels = [.. picture.Pixels] };
            turned.TurnUpsideDown();
            fixed (byte* pixels = turned.Pixels) Send(pixels, picture.Width, picture.Height);
        }
        else if (texture.File is { } file) Unpack(file);
        else Target = new(texture.Width, texture.Height, samples: 1);
    }

    ~GpuTexture() => Dispose();

    public static GpuTexture Of(Texture texture)
    {
        if (texture.Uploaded is GpuTexture known) return known;
        var fresh = new GpuTexture(texture);
        texture.Uploaded = fresh;
        return fresh;
    }

    void Unpack(byte[] file)
    {
        var image = Raylib.LoadImageFromMemory(file[0] == 0x89 ? ".png" : ".jpg", file);
        if (Raylib.IsImageValid(image))
        {
            Raylib.ImageFormat(ref image, PixelFormat.UncompressedR8G8B8A8);
            Raylib.ImageFlipVertical(ref image);
            Send((byte*)image.Data, image.Width, image.Height);
        }
        else
        {
            Log.Error("A picture could not be unpacked");
            uint clear = 0;
            Send((byte*)&clear, 1, 1);
        }
        Raylib.UnloadImage(image);
    }

    void Send(byte* pixels, int width, int height)
    {
        uint fresh;
        Gl.GenTextures(1, &fresh);
        id = fresh;
        Gl.ActiveTexture(Gl.Texture0 + TextureUnits.Picture);
        Gl.BindTexture(Gl.Texture2D, id);
        Gl.PixelStorei(Gl.UnpackAlignment, 4);
        Gl.TexImage2D(Gl.Texture2D, 0, (int)Gl.Rgba8, width, height, 0, Gl.Rgba, Gl.Byte, pixels);
        Gl.GenerateMipmap(Gl.Texture2D);
        Gl.TexParameteri(Gl.Texture2D, Gl.MinFilter, (int)Gl.LinearMipmapLinear);
        Gl.TexParameteri(Gl.Texture2D, Gl.MagFilter, (int)Gl.Linear);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapS, (int)Gl.ClampToEdge);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapT, (int)Gl.ClampToEdge);
    }

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        Target?.Dispose();
        GpuWaste.Add(GpuWaste.Thing.Texture, id);
    }
}
