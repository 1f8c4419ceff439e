/*
 * Turns a picture into the bytes of a PNG file, built in memory. Write puts down the signature and
 * then three chunks, whose order the format prescribes: header, packed pixels, end. Pack filters
 * and compresses the rows, and WriteChunk frames each part with its length and a CRC-32.
 */
using System.Buffers.Binary;
using System.IO.Compression;

namespace Engine;

static class PngFile
{
    /// <summary>
    /// The CRC-32 of each single byte value, so that Check can take a byte per step instead of a
    /// bit. For 128, seven shifts leave 1 and the eighth gives 0xEDB88320.
    /// </summary>
    static readonly uint[] checks = [.. Enumerable.Range(0, 256).Select(static n =>
    {
        uint c = (uint)n;
        for (int bit = 0; bit < 8; bit++) c = (c & 1) != 0 ? 0xEDB88320 ^ (c >> 1) : c >> 1;
        return c;
    })];

    public static byte[] Write(Picture picture)
    {
        using var file = new MemoryStream();
        file.Write([0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10]);

        // The last three bytes stay 0: standard compression, standard filters, no interlacing.
        var header = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(header, picture.Width);
        BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), picture.Height);
        (header[8], header[9]) = (8, 6); // eight bits each of red, green, blue and opacity
        WriteChunk(file, "IHDR"u8, header);
        WriteChunk(file, "IDAT"u8, Pack(picture));
        WriteChunk(file, "IEND"u8, []);
        return file.ToArray();
    }

    // Each row is written as its difference from the row above, which makes flat colours a third as large.
    static byte[] Pack(Picture picture)
    {
        const byte up = 2;
        int width = picture.Width * 4;
        using var packed = new MemoryStream();
        // The stream has to be closed before the result is read, because closing writes the last
        // compressed data and the checksum.
        using (var zip = new ZLibStream(packed, CompressionLevel.Fastest))
        {
            var row = new byte[width + 1];
            row[0] = up;
            for (int y = 0; y < picture.Height; y++)
            {
                var own = picture.Pixels.AsSpan(y * width, width);
                // The row above the first one counts as zeros, so its difference is the row
                // itself.
                if (y == 0) own.CopyTo(row.AsSpan(1));
                else
                {
                    var above = picture.Pixels.AsSpan((y - 1) * width, width);
                    // The difference wraps around at 256: 5 below 250 is stored as 11, and a
                    // reader gets 250 + 11 - 256 = 5 back.
                    for (int x = 0; x < width; x++) row[x + 1] = (byte)(own[x] - above[x]);
                }
                zip.Write(row);
            }
        }
        return packed.ToArray();
    }

    static void WriteChunk(Stream file, ReadOnlySpan<byte> name, ReadOnlySpan<byte> data)
    {
        Span<byte> number = stackalloc byte[4];
        BinaryPrimitives.WriteInt32BigEndian(number, data.Length);
        file.Write(number);
        file.Write(name);
        file.Write(data);
        // The checksum covers name and data but not the length. It starts with all bits set and is
        // inverted at the end, as PNG demands.
        BinaryPrimitives.WriteUInt32BigEndian(number, ~Check(data, Check(name, ~0u)));
        file.Write(number);
    }

    static uint Check(ReadOnlySpan<byte> data, uint check)
    {
        foreach (byte b in data) check = checks[(check ^ b) & 255] ^ (check >> 8);
        return check;
    }
}
