using System.Collections.Concurrent;
using System.Text;

namespace Engine;

/// <summary>
/// The player's files: saved games, settings and pictures. A read sees the last write at once, while the disk follows on
/// another thread. Until a folder is opened everything stays in memory, which is how tests play.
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

    /// <summary>Ends without a separator. While files stay in memory no such folder exists.</summary>
    public static string Folder { get; private set; } = nowhere;

    /// <summary>False while everything stays in memory.</summary>
    public static bool OnDisk => writer is not null;

    /// <summary>Something that was written does not reach the disk, which is full or may not be written to. It is tried again and again.</summary>
    public static bool AreFailing => writer?.IsFailing == true;

    /// <summary>Where this computer's system wants a program to keep such things.</summary>
    public static string DefaultFolder(string game) =>
        Path.Combine(System.Environment.GetFolderPath(System.Environment.SpecialFolder.LocalApplicationData, System.Environment.SpecialFolderOption.DoNotVerify), game);

    /// <summary>From here on everything is kept in this folder; none means in memory.</summary>
    public static void Open(string? folder)
    {
        writer?.Dispose();
        writer = folder is null ? null : new();
        Folder = folder is null ? nowhere : Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder));
    }

    public static byte[]? Read(string name)
    {
        string path = PathOf(name);
        if (writer is null) return memory.Value.GetValueOrDefault(path);
        return writer.IsUnderWay(path, out var bytes) ? bytes : ReadFromDisk(name, path);
    }

    /// <summary>
    /// Some programs look into every file and keep it for a moment. One that stays closed must not keep the game from starting, nor
    /// be replaced by the next save.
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
                    // Still there, it would be replaced after all.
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

    /// <summary>Without a copy, for what is long. Nobody may change these bytes afterwards.</summary>
    public static void Write(string name, ReadOnlyMemory<byte> bytes)
    {
        if (writer is null) memory.Value[PathOf(name)] = bytes.ToArray();
        else writer.Write(PathOf(name), new(bytes));
    }

    /// <summary>For pictures and whatever else takes long to pack: that is done on the way to the disk.</summary>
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

    /// <summary>Waits until everything has reached the disk.</summary>
    public static void Flush() => writer?.Flush();

    /// <summary>Keeps a file that cannot be read under another name, so that the game starts and nothing is lost for good.</summary>
    public static void PutAside(string name, string reason)
    {
        string kept = $"{name}.damaged-{Time.Calendar:yyyyMMdd-HHmmss}";
        try
        {
            if (writer is null) Rename(memory.Value, PathOf(name), PathOf(kept));
            // A full disk has no room for a copy.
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

    // Some names come from a server: none may lead out of the player's folder.
    static string PathOf(string name)
    {
        string path = Path.GetFullPath(Path.Combine(Folder, name));
        return path.StartsWith(Folder + Path.DirectorySeparatorChar) ? path : throw new ArgumentException($"\"{name}\" is not in the player's folder");
    }
}
