namespace Engine;

/// <summary>Pixels in memory. Each has four bytes (red, green, blue, opacity), and the top row comes first.</summary>
public sealed record Picture(int Width, int Height, byte[] Pixels)
{
    public Picture(int width, int height) : this(width, height, new byte[width * height * 4]) { }

    public void TurnUpsideDown()
    {
        int row = Width * 4;
        var kept = new byte[row];
        for (int y = 0; y < Height / 2; y++)
        {
            var upper = Pixels.AsSpan(y * row, row);
            var lower = Pixels.AsSpan((Height - 1 - y) * row, row);
            upper.CopyTo(kept);
            lower.CopyTo(upper);
            kept.CopyTo(lower);
        }
    }

    /// <summary>A copy of a part of the picture.</summary>
    public Picture Cut(int left, int top, int width, int height)
    {
        var part = new Picture(width, height);
        for (int y = 0; y < height; y++)
            Pixels.AsSpan(((top + y) * Width + left) * 4, width * 4).CopyTo(part.Pixels.AsSpan(y * width * 4));
        return part;
    }

    /// <summary>Copies another picture into this one, in which it has to fit.</summary>
    public void Lay(Picture other, int left, int top)
    {
        for (int y = 0; y < other.Height; y++)
            other.Pixels.AsSpan(y * other.Width * 4, other.Width * 4).CopyTo(Pixels.AsSpan(((top + y) * Width + left) * 4));
    }

    internal void Write(BinaryWriter file)
    {
        file.Write(Width);
        file.Write(Height);
        file.Write(Pixels);
    }

    internal static Picture Read(BinaryReader file)
    {
        var picture = new Picture(file.ReadInt32(), file.ReadInt32());
        file.BaseStream.ReadExactly(picture.Pixels);
        return picture;
    }

    /// <param name="quality">From 1 to 100.</param>
    public byte[] ToJpeg(int quality) => JpegFile.Write(this, quality);

    public byte[] ToPng() => PngFile.Write(this);
}
