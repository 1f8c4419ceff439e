/*
 * Keeps a whole ZIP file in memory, together with the names of its entries. Open checks that the
 * file can be read as a package, and Load unpacks one entry and turns it into the type asked for.
 * The fields do not change after that, and each read opens its own archive over the bytes, so
 * threads share no stream position.
 */
using System.IO.Compression;
using System.Text;

namespace Trovano;

/// <summary>A package of files with texts and pictures, but never code. It may be read from several threads.</summary>
public sealed class AssetBundle
{
    const int LargestAsset = 64 << 20;

    readonly byte[] file;
    readonly HashSet<string> names;

    AssetBundle(byte[] file, HashSet<string> names) => (this.file, this.names) = (file, names);

    /// <summary>Null for a file that is no package or only a part of one.</summary>
    public static AssetBundle? Open(byte[]? file)
    {
        if (file is null) return null;
        try
        {
            // Lists the entries without unpacking them. Damage inside an entry shows only later,
            // in Read.
            using var package = new ZipArchive(new MemoryStream(file));
            return new(file, [.. package.Entries.Select(static entry => entry.FullName)]);
        }
        catch (InvalidDataException) { return null; }
    }

    public T? Load<T>(string name) where T : class
    {
        if (Read(name) is not { } bytes) return null;
        // A type other than Texture or string gets the raw bytes, and the cast below gives null if
        // they do not fit it.
        object? asset = typeof(T) == typeof(Texture) ? Texture.FromBytes(bytes) : typeof(T) == typeof(string) ? Encoding.UTF8.GetString(bytes) : bytes;
        return asset as T;
    }

    byte[]? Read(string name)
    {
        // Upper and lower case count here, so callers have to pass the name just as it is in the
        // package.
        if (!names.Contains(name)) return null;
        try
        {
            using var package = new ZipArchive(new MemoryStream(file));
            var entry = package.GetEntry(name)!;
            // Checks the unpacked size before memory is taken for it. The limit is 64 * 1,048,576
            // = 67,108,864 bytes.
            if (entry.Length > LargestAsset) return null;
            byte[] bytes = new byte[entry.Length];
            using var stream = entry.Open();
            stream.ReadExactly(bytes);
            return bytes;
        }
        catch (Exception error) when (error is InvalidDataException or EndOfStreamException)
        {
            Log.Error($"{name} cannot be unpacked", error);
            return null;
        }
    }
}
