using System.Buffers.Binary;

namespace Engine;

/// <summary>Reads the size of a picture from the beginning of its file.</summary>
static class PictureSize
{
    const int Largest = 16384;

    static ReadOnlySpan<byte> PngStart => [0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10];
    static ReadOnlySpan<byte> JpegStart => [0xFF, 0xD8, 0xFF];

    /// <summary>The size in pixels. Null if the bytes are no PNG or JPEG file, or if it is too large to be drawn.</summary>
    public static (int Width, int Height)? Of(ReadOnlySpan<byte> file)
    {
        var size = file.StartsWith(PngStart) ? OfPng(file) : file.StartsWith(JpegStart) ? OfJpeg(file) : default;
        return size is ( > 0 and <= Largest, > 0 and <= Largest) ? size : null;
    }

    static (int, int) OfPng(ReadOnlySpan<byte> file) => file.Length < 24
        ? default
        : (BinaryPrimitives.ReadInt32BigEndian(file[16..]), BinaryPrimitives.ReadInt32BigEndian(file[20..]));

    // The size stands in the frame header. Other blocks come before it and are skipped.
    static (int, int) OfJpeg(ReadOnlySpan<byte> file)
    {
        for (int i = 2; i + 9 <= file.Length && file[i] == 0xFF;)
        {
            int kind = file[i + 1];
            bool isFrame = kind is >= 0xC0 and <= 0xCF and not (0xC4 or 0xC8 or 0xCC);
            if (isFrame) return (BinaryPrimitives.ReadUInt16BigEndian(file[(i + 7)..]), BinaryPrimitives.ReadUInt16BigEndian(file[(i + 5)..]));
            i += 2 + BinaryPrimitives.ReadUInt16BigEndian(file[(i + 2)..]);
        }
        return default;
    }
}
