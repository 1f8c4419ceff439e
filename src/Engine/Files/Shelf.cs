using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>
/// A disk cache: keeps things that take long to make in files beside the program. They are made anew when their sources or the program change.
/// </summary>
public static class Shelf
{
    const int SealLength = 16;

    /// <summary>The number at the end of every complete file. After a power cut a file can have the right length but contain only zeros.</summary>
    const int Whole = 0x656e6f64;

    static readonly string folder = Path.Combine(AppContext.BaseDirectory, "kept");

    /// <summary>A short hash of a long text.</summary>
    public static string Seal(string recipe) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(recipe)))[..SealLength];

    /// <summary>Reads a thing from its file. If there is no complete file with this seal, it is made and written.</summary>
    internal static T Fetch<T>(string name, string seal, Func<T> make, Func<BinaryReader, T> read, Action<T, BinaryWriter> write) where T : class =>
        Find(name, seal, read) ?? Keep(name, seal, make(), write);

    /// <summary>Reads a thing from its file. Null if there is no complete file with this seal.</summary>
    internal static T? Find<T>(string name, string seal, Func<BinaryReader, T> read) where T : class
    {
        string path = PathOf(name, seal);
        try
        {
            if (!File.Exists(path)) return null;
            using var file = new BinaryReader(File.OpenRead(path));
            var found = read(file);
            return file.ReadInt32() == Whole ? found : null;
        }
        // Whatever is wrong with the file, the thing can be made anew.
        catch (Exception) { return null; }
    }

    /// <summary>Writes a thing to its file, in place of an older one.</summary>
    internal static T Keep<T>(string name, string seal, T made, Action<T, BinaryWriter> write)
    {
        try { Put(name, PathOf(name, seal), file => write(made, file)); }
        // If the program may not write in its own folder, it makes everything anew each time.
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { }
        return made;
    }

    /// <summary>For something that is too large for memory: the stream reads it piece by piece.</summary>
    internal static Stream Open(string name, string seal, long length, Action<Stream> make)
    {
        string path = PathOf(name, seal);
        try
        {
            if (!IsWhole(path, length)) Put(name, path, file => make(file.BaseStream));
            return File.OpenRead(path);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            var made = new MemoryStream();
            make(made);
            made.Position = 0;
            return made;
        }
    }

    static bool IsWhole(string path, long length)
    {
        if (!File.Exists(path)) return false;
        using var file = new BinaryReader(File.OpenRead(path));
        file.BaseStream.Position = length;
        return file.BaseStream.Length == length + sizeof(int) && file.ReadInt32() == Whole;
    }

    static string PathOf(string name, string seal) => Path.Combine(folder, $"{name}-{seal}.kept");

    static void Put(string name, string path, Action<BinaryWriter> write)
    {
        string place = Directory.CreateDirectory(Path.GetDirectoryName(path)!).FullName;
        foreach (string old in Directory.GetFiles(place, $"{Path.GetFileName(name)}-{new string('?', SealLength)}.kept"))
            if (Path.GetFileName(old).Length == Path.GetFileName(path).Length) File.Delete(old);
        // Several games or tests may run at once. Each writes a file of its own and renames it, and the last one stays.
        string fresh = $"{path}.{Guid.NewGuid()}";
        using (var file = new BinaryWriter(File.Create(fresh)))
        {
            write(file);
            file.Write(Whole);
        }
        File.Move(fresh, path, overwrite: true);
    }
}
