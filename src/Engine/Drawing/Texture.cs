namespace Engine;

/// <summary>A picture for the graphics card. It comes from a file, from code, or from a camera that draws into it.</summary>
public sealed class Texture : IShared
{
    /// <summary>The graphics card's copy of the picture. The renderer sets it.</summary>
    internal object? Uploaded;

    /// <summary>The last frame in which it was shown.</summary>
    internal int SeenIn;

    /// <summary>The real time since which its content is being waited for. Null once it is there.</summary>
    internal double? AwaitedSince;

    /// <summary>Draws the content once more. Needed when the graphics card has forgotten what a camera drew.</summary>
    internal Action? Redraw { get; init; }

    /// <summary>The bytes of a picture file, unpacked when it is first drawn. Null if it does not come from a file.</summary>
    internal byte[]? File { get; private init; }

    internal Picture? Picture { get; private init; }

    internal Func<Picture?>? Fetch { get; private init; }

    public int Width { get; private init; }
    public int Height { get; private init; }

    /// <summary>Whether alpha is premultiplied, as in everything that cameras draw.</summary>
    public bool Premultiplied { get; private init; }

    /// <summary>Whether only canvases are drawn into it. It needs no depth then, which halves its memory.</summary>
    internal bool IsFlat { get; init; }

    Texture() { }

    /// <summary>An empty texture for a camera to draw into.</summary>
    public Texture(int width, int height) => (Width, Height, Premultiplied) = (width, height, true);

    public static Texture FromPicture(Picture picture) => new() { Width = picture.Width, Height = picture.Height, Picture = picture };

    /// <summary>A picture that a camera drew earlier. "fetch" is called whenever the graphics card needs it, because it is not kept in memory.</summary>
    internal static Texture FromPhoto(int width, int height, Func<Picture?> fetch) =>
        new() { Width = width, Height = height, Fetch = fetch, Premultiplied = true };

    /// <summary>
    /// Makes a texture from the bytes of a PNG or JPEG file, whatever its name says. Anything else is logged and becomes one transparent pixel: a
    /// broken picture from the web must not stop the game.
    /// </summary>
    public static Texture FromBytes(byte[] file)
    {
        if (PictureSize.Of(file) is var (width, height)) return new() { Width = width, Height = height, File = file };
        Log.Error($"These {file.Length} bytes are no picture");
        return FromPicture(new(1, 1));
    }

    internal static Texture? FromContent(string path) => Content.File(path) is { } file ? FromBytes(System.IO.File.ReadAllBytes(file)) : null;

    /// <summary>Call it when the texture is no longer needed. The graphics card's copy is removed with the next frame.</summary>
    public void Release()
    {
        (Uploaded as IDisposable)?.Dispose();
        Uploaded = null;
    }
}
