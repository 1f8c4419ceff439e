using System.Collections.Concurrent;
using System.Text;

namespace Engine;

/// <summary>
/// The player's files: saved games, settings and pictures. Reading always gives what was written last, although another thread brings it to the
/// disk later. Until a folder is opened all files are only in memory, as in tests.
/// </summary>
public static class Files
{
    static readonly string nowhere = Path.Combine(Path.GetTempPath(), "in-memory");
    static readonly PerGame<ConcurrentDictionary<string, byte[]>> memory = new(() => []);
    static FileWriter? writer;

    static Files()
    {
        Loop.Quitting += Flush;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Flush();
    }

    /// <summary>The player's folder, without a separator at the end. It does not exist while files are only in memory.</summary>
    public static string Folder { get; private set; } = nowhere;

    /// <summary>Whether files are written to the disk. False while they are only in memory.</summary>
    public static bool OnDisk => writer is not null;

    /// <summary>Whether a file cannot be written, because the disk is full or protected. The game keeps trying.</summary>
    public static bool AreFailing => writer?.IsFailing == true;

    /// <summary>The folder in which this operating system wants games to keep their files.</summary>
    public static string DefaultFolder(string game) =>
        Path.Combine(
            System.Environment.GetFolderPath(System.Environment.SpecialFolder.LocalApplicationData, System.Environment.SpecialFolderOption.DoNotVerify), game);

    /// <summary>Keeps all files in this folder from now on. Null keeps them in memory.</summary>
    public static void Open(string? folder)
    {
        writer?.Finish();
        writer = folder is null ? null : new(static wrong => Log.Error(wrong));
        Folder = folder is null ? nowhere : Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder));
    }

    public static byte[]? Read(string name)
    {
        string path = PathOf(name);
        if (writer is null) return memory.Value.GetValueOrDefault(path);
        return writer.IsUnderWay(path, out var bytes) ? bytes : ReadFromDisk(name, path);
    }

    /// <summary>
    /// Reads a file, and tries again if another program has locked it, as virus scanners do for a moment. If it stays locked it is renamed, so that
    /// the game can start and the next save does not replace it.
    /// </summary>
    static byte[]? ReadFromDisk(string name, string path)
    {
        const int attempts = 5, millisecondsToRetry = 100;
        for (int attempt = 1; ; attempt++)
        {
            try { return File.Exists(path) ? File.ReadAllBytes(path) : null; }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                if (attempt < attempts) Thread.Sleep(millisecondsToRetry);
                else
                {
                    PutAside(name, error.Message);
                    // The file could not be renamed, and the next save would replace it. Then the game had better not start.
                    if (File.Exists(path)) throw;
                    return null;
                }
            }
        }
    }

    public static string? ReadText(string name) => Read(name) is { } bytes ? Encoding.UTF8.GetString(bytes) : null;

    public static bool Exists(string name)
    {
        string path = PathOf(name);
        return writer is null ? memory.Value.ContainsKey(path) : writer.WillExist(path) ?? File.Exists(path);
    }

    public static void Write(string name, string text) => Write(name, (ReadOnlyMemory<byte>)Encoding.UTF8.GetBytes(text));

    public static void Write(string name, ReadOnlySpan<byte> bytes) => Write(name, (ReadOnlyMemory<byte>)bytes.ToArray());

    /// <summary>Writes without copying the bytes, for long files. The caller must not change them afterwards.</summary>
    public static void Write(string name, ReadOnlyMemory<byte> bytes)
    {
        if (writer is null) memory.Value[PathOf(name)] = bytes.ToArray();
        else writer.Write(PathOf(name), new(bytes));
    }

    /// <summary>Writes what takes long to pack, such as a picture. "pack" is called on the writing thread.</summary>
    public static void Write(string name, Func<ReadOnlyMemory<byte>> pack)
    {
        if (writer is null) memory.Value[PathOf(name)] = pack().ToArray();
        else writer.Write(PathOf(name), new(pack));
    }

    public static void Delete(string name)
    {
        if (writer is null) memory.Value.TryRemove(PathOf(name), out _);
        else writer.Delete(PathOf(name));
    }

    /// <summary>Waits until everything is on the disk.</summary>
    public static void Flush() => writer?.Flush();

    /// <summary>Renames a file that cannot be read, so that the game can start and nothing is lost.</summary>
    public static void PutAside(string name, string reason)
    {
        string kept = $"{name}.damaged-{Time.Calendar:yyyyMMdd-HHmmss}";
        try
        {
            if (writer is null) Rename(memory.Value, PathOf(name), PathOf(kept));
            // The file is moved, because a full disk has no room for a copy.
            else File.Move(PathOf(name), PathOf(kept), overwrite: true);
            Log.Error($"{name} is damaged ({reason}); it is kept as {kept}");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{name} is damaged ({reason}) and cannot be put aside: {error.Message}");
        }
    }

    static void Rename(ConcurrentDictionary<string, byte[]> files, string name, string next)
    {
        if (files.TryRemove(name, out var bytes)) files[next] = bytes;
    }

    // Some names come from a server. None of them may lead out of the player's folder.
    static string PathOf(string name)
    {
        string path = Path.GetFullPath(Path.Combine(Folder, name));
        return path.StartsWith(Folder + Path.DirectorySeparatorChar) ? path : throw new ArgumentException($"\"{name}\" is not in the player's folder");
    }
}
