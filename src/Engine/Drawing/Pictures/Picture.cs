namespace Engine;

/// <summary>Pixels in memory: four bytes each, red first, the upper row first.</summary>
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

    public byte[] ToPng() => PngFile.Write(this);
}
