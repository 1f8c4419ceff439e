/*
 * Builds a whole JPEG file in memory: first the blocks that describe it, then the coded pixels,
 * then the end mark. The step and code tables written into the header are the same ones that the
 * three planes use, so a reader can undo the coding. Change both together.
 */
using System.Buffers.Binary;

namespace Engine;

/// <summary>Writes pictures as JPEG files. Colours keep their full resolution, so small letters on red stay sharp.</summary>
static class JpegFile
{
    /// <param name="quality">From 1 to 100.</param>
    public static byte[] Write(Picture picture, int quality)
    {
        using var file = new MemoryStream();
        byte[] light = JpegTables.Steps(JpegTables.LightSteps, quality), colour = JpegTables.Steps(JpegTables.ColourSteps, quality);
        file.Write([0xFF, 0xD8]);
        WriteBlock(file, 0xE0, [.. "JFIF\0"u8, 1, 1, 0, 0, 1, 0, 1, 0, 0]);
        WriteBlock(file, 0xDB, [0, .. light, 1, .. colour]);
        var size = new byte[4];
        BinaryPrimitives.WriteUInt16BigEndian(size, (ushort)picture.Height);
        BinaryPrimitives.WriteUInt16BigEndian(size.AsSpan(2), (ushort)picture.Width);
        // Each 0x11 gives a plane full resolution. The number after it picks its step table: 0 for
        // light, 1 for both colours.
        WriteBlock(file, 0xC0, [8, .. size, 3, 1, 0x11, 0, 2, 0x11, 1, 3, 0x11, 1]);
        WriteBlock(file, 0xC4, [0x00, .. JpegTables.LightLevels.Text, 0x10, .. JpegTables.LightWaves.Text,
            0x01, .. JpegTables.ColourLevels.Text, 0x11, .. JpegTables.ColourWaves.Text]);
        WriteBlock(file, 0xDA, [3, 1, 0x00, 2, 0x11, 3, 0x11, 0, 63, 0]);
        WritePixels(file, picture, light, colour);
        file.Write([0xFF, 0xD9]);
        return file.ToArray();
    }

    static void WriteBlock(Stream file, byte kind, ReadOnlySpan<byte> data)
    {
        Span<byte> head = [0xFF, kind, 0, 0];
        // The length counts its own two bytes but not the mark: 14 bytes of data give 16.
        BinaryPrimitives.WriteUInt16BigEndian(head[2..], (ushort)(data.Length + 2));
        file.Write(head);
        file.Write(data);
    }

    static void WritePixels(Stream file, Picture picture, byte[] light, byte[] colour)
    {
        var bits = new JpegBits(file);
        JpegPlane y = new(light, JpegTables.LightLevels, JpegTables.LightWaves);
        // Blue and red share tables but need a plane each, because a plane codes each block's
        // level as the difference from its last one.
        JpegPlane blue = new(colour, JpegTables.ColourLevels, JpegTables.ColourWaves), red = new(colour, JpegTables.ColourLevels, JpegTables.ColourWaves);
        for (int top = 0; top < picture.Height; top += 8)
            for (int left = 0; left < picture.Width; left += 8)
            {
                for (int i = 0; i < 64; i++)
                {
                    // Blocks that reach beyond the edge repeat its last pixel, which takes the least room in the file.
                    int at = (Math.Min(top + i / 8, picture.Height - 1) * picture.Width + Math.Min(left + i % 8, picture.Width - 1)) * 4;
                    float r = picture.Pixels[at], g = picture.Pixels[at + 1], b = picture.Pixels[at + 2];
                    // Centres brightness round zero: white gives 127, black -128. The colour
                    // factors below add up to zero, so greys give about 0.
                    y.Block[i] = 0.299f * r + 0.587f * g + 0.114f * b - 128;
                    blue.Block[i] = -0.168736f * r - 0.331264f * g + 0.5f * b;
                    red.Block[i] = 0.5f * r - 0.418688f * g - 0.081312f * b;
                }
                // The order must match the planes listed in the 0xDA block.
                y.Write(bits);
                blue.Write(bits);
                red.Write(bits);
            }
        // Fills the last byte with ones, so it must come before the end mark.
        bits.Finish();
    }
}
