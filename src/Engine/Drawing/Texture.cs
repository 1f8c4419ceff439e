namespace Engine;

/// <summary>A picture for the graphics card: out of a file, made by code, or drawn by a camera.</summary>
public sealed class Texture : IShared
{
    /// <summary>The graphics card's copy, kept by whoever draws.</summary>
    internal object? Uploaded;

    /// <summary>The last frame that showed it.</summary>
    internal int SeenIn;

    /// <summary>Since when what it will show is waited for; none once it is there.</summary>
    internal double? AwaitedSince;

    /// <summary>Has what a camera drew into it drawn once more: the graphics card may have forgotten it.</summary>
    internal Action? Redraw { get; init; }

    /// <summary>The file's bytes, unpacked when they are first drawn; none for what a camera draws.</summary>
    internal byte[]? File { get; private init; }

    internal Picture? Picture { get; private init; }

    internal Func<Picture?>? Fetch { get; private init; }

    public int Width { get; private init; }
    public int Height { get; private init; }

    /// <summary>True if the colours are already multiplied by their opacity, as in what cameras draw.</summary>
    public bool Premultiplied { get; private init; }

    /// <summary>Only canvases are drawn into it, so it does without depth: half the memory.</summary>
    internal bool IsFlat { get; init; }

    Texture() { }

    /// <summary>For a camera to draw into.</summary>
    public Texture(int width, int height) => (Width, Height, Premultiplied) = (width, height, true);

    public static Texture FromPicture(Picture picture) => new() { Width = picture.Width, Height = picture.Height, Picture = picture };

    /// <summary>From what a camera drew earlier. It is fetched whenever the graphics card has to have it, and not kept here.</summary>
    internal static Texture FromPhoto(int width, int height, Func<Picture?> fetch) => new() { Width = width, Height = height, Fetch = fetch, Premultiplied = true };

    /// <summary>
    /// From the bytes of a PNG or JPEG file, whichever its name says. Anything else is logged and becomes one clear pixel:
    /// a broken picture from the web must not stop the game.
    /// </summary>
    public static Texture FromBytes(byte[] file)
    {
        if (PictureSize.Of(file) is var (width, height)) return new() { Width = width, Height = height, File = file };
        Log.Error($"These {file.Length} bytes are no picture");
        return FromPicture(new(1, 1));
    }

    internal static Texture? FromContent(string path) => Content.File(path) is { } file ? FromBytes(System.IO.File.ReadAllBytes(file)) : null;

    /// <summary>No longer needed; the graphics card's copy goes with the next frame.</summary>
    public void Release()
    {
        (Uploaded as IDisposable)?.Dispose();
        Uploaded = null;
    }
}
