using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>
/// What takes a while to make is kept beside the program, until what it is made from or the program itself changes.
/// </summary>
public static class Shelf
{
    const int SealLength = 16;

    /// <summary>The end of every file. A power cut may leave one of the right length with nothing but zeros in it.</summary>
    const int Whole = 0x656e6f64;

    static readonly string folder = Path.Combine(AppContext.BaseDirectory, "kept");

    /// <summary>A short text that changes whenever the long one does.</summary>
    public static string Seal(string recipe) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(recipe)))[..SealLength];

    /// <summary>From the shelf if it lies there whole and under this seal; otherwise it is made and put there.</summary>
    internal static T Fetch<T>(string name, string seal, Func<T> make, Func<BinaryReader, T> read, Action<T, BinaryWriter> write) where T : class =>
        Find(name, seal, read) ?? Keep(name, seal, make(), write);

    /// <summary>None if it does not lie there whole and under this seal.</summary>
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
        // Damaged, or not ours to read: whatever is wrong with it, it can be made anew.
        catch (Exception) { return null; }
    }

    /// <summary>Puts it there in place of an older one.</summary>
    internal static T Keep<T>(string name, string seal, T made, Action<T, BinaryWriter> write)
    {
        try { Put(name, PathOf(name, seal), file => write(made, file)); }
        // A program that may not write beside itself makes everything anew each time.
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { }
        return made;
    }

    /// <summary>The same for what is too large to lie in memory: it is read piece by piece.</summary>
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
        // Several tests or games may run side by side: each writes its own and the last one stays.
        string fresh = $"{path}.{Guid.NewGuid()}";
        using (var file = new BinaryWriter(File.Create(fresh)))
        {
            write(file);
            file.Write(Whole);
        }
        File.Move(fresh, path, overwrite: true);
    }
}
