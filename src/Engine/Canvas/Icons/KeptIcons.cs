using System.IO.Compression;
using System.Security.Cryptography;

namespace Engine;

/// <summary>Painting all icons takes a second of a processor, so the result is kept in the player's folder.</summary>
static class KeptIcons
{
    const string File = "icons.kept";

    /// <summary>None if there is none yet, or if the icons or their painter have changed since.</summary>
    public static byte[]? Read(int size)
    {
        if (!Files.OnDisk || Files.Read(File) is not { } file || !file.AsSpan().StartsWith(Seal())) return null;
        var pixels = new byte[size];
        try
        {
            using var unpacked = new ZLibStream(new MemoryStream(file, Seal().Length, file.Length - Seal().Length), CompressionMode.Decompress);
            unpacked.ReadExactly(pixels);
            return pixels;
        }
        catch (Exception damaged) when (damaged is InvalidDataException or EndOfStreamException)
        {
            return null;
        }
    }

    public static byte[] Write(byte[] pixels)
    {
        if (!Files.OnDisk) return pixels;
        using var file = new MemoryStream();
        file.Write(Seal());
        using (var packed = new ZLibStream(file, CompressionLevel.Fastest, leaveOpen: true)) packed.Write(pixels);
        Files.Write(File, file.ToArray());
        return pixels;
    }

    static byte[] Seal()
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(typeof(IconPainter).Module.ModuleVersionId.ToByteArray());
        foreach (string name in Content.Names("Icons")) hash.AppendData(System.IO.File.ReadAllBytes(Content.File("Icons/" + name)!));
        return hash.GetHashAndReset();
    }
}
