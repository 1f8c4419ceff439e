using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>
/// What takes a while to make is kept beside the program, until what it is made from or the program itself changes.
/// </summary>
public static class Shelf
{
    const int SealLength = 16;

    static readonly string folder = Path.Combine(AppContext.BaseDirectory, "kept");

    /// <summary>A short text that changes whenever the long one does.</summary>
    public static string Seal(string recipe) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(recipe)))[..SealLength];

    /// <summary>From the shelf if it lies there whole and under this seal; otherwise it is made and put there.</summary>
    internal static T Fetch<T>(string name, string seal, Func<T> make, Func<BinaryReader, T> read, Action<T, BinaryWriter> write)
    {
        string path = Path.Combine(folder, $"{name}-{seal}.kept");
        try
        {
            if (File.Exists(path))
            {
                using var file = new BinaryReader(File.OpenRead(path));
                return read(file);
            }
        }
        catch (Exception damaged) when (damaged is IOException or InvalidDataException or OverflowException) { }
        var made = make();
        try { Put(name, path, file => write(made, file)); }
        // A program that may not write beside itself makes everything anew each time.
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { }
        return made;
    }

    static void Put(string name, string path, Action<BinaryWriter> write)
    {
        string place = Directory.CreateDirectory(Path.GetDirectoryName(path)!).FullName;
        foreach (string old in Directory.GetFiles(place, $"{Path.GetFileName(name)}-{new string('?', SealLength)}.kept"))
            if (Path.GetFileName(old).Length == Path.GetFileName(path).Length) File.Delete(old);
        // Several tests or games may run side by side: each writes its own and the last one stays.
        string fresh = $"{path}.{Guid.NewGuid()}";
        using (var file = new BinaryWriter(File.Create(fresh))) write(file);
        File.Move(fresh, path, overwrite: true);
    }
}
