using System.Text;
using Engine;

namespace Publisher;

/// <summary>The publisher's own folder, written as carefully as the player's saved game. Without a folder everything stays in memory.</summary>
public sealed class Disk(string? folder, Action<string> complain)
{
    readonly Dictionary<string, StringBuilder> memory = [];
    readonly FileWriter writer = new(complain);

    /// <summary>The full path of a file. Some names come from outside, and none of them may lead out of the folder.</summary>
    public string Path(string name)
    {
        string home = System.IO.Path.GetFullPath(folder ?? "."), path = System.IO.Path.GetFullPath(System.IO.Path.Combine(home, name));
        return path.StartsWith(home + System.IO.Path.DirectorySeparatorChar, StringComparison.Ordinal) ? path
            : throw new UnauthorizedAccessException($"\"{name}\" is not in the publisher's folder");
    }

    /// <summary>The text of this name, or null if there is none. A text that is still being written can be read already.</summary>
    public string? Read(string name)
    {
        if (folder is null) return memory.GetValueOrDefault(name)?.ToString();
        if (writer.IsUnderWay(Path(name), out var bytes)) return bytes is null ? null : Encoding.UTF8.GetString(bytes);
        try { return File.Exists(Path(name)) ? File.ReadAllText(Path(name)) : null; }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            complain($"{name} cannot be read: {error.Message}");
            PutAside(name);
            return null;
        }
    }

    /// <summary>
    /// Identifies the current version of a text, so that it is read again only if it has changed. Null if it was written just now, because the
    /// next version could have the same time and length.
    /// </summary>
    public (DateTime Written, long Length)? StampOf(string name)
    {
        const int seconds = 2;
        var file = new FileInfo(Path(name));
        return file.Exists && (DateTime.UtcNow - file.LastWriteTimeUtc).TotalSeconds > seconds ? (file.LastWriteTimeUtc, file.Length) : null;
    }

    /// <summary>The names of all texts in a folder, including those that are still being written.</summary>
    public IEnumerable<string> Names(string inside)
    {
        string beginning = inside + "/";
        return folder is null ? memory.Keys.Where(name => name.StartsWith(beginning, StringComparison.Ordinal))
            : writer.FilesIn(Path(inside)).Select(file => beginning + System.IO.Path.GetFileName(file));
    }

    // A file that cannot be read is renamed. Otherwise the next text would replace it, and it may contain something that was paid for.
    void PutAside(string name)
    {
        try { File.Move(Path(name), Path(name + ".broken"), overwrite: true); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { complain($"{name} cannot be put aside: {error.Message}"); }
    }

    /// <summary>Writes a text. An empty one deletes the file.</summary>
    public void Write(string name, string text)
    {
        bool isGone = text.Length == 0;
        if (folder is null && isGone) memory.Remove(name);
        else if (folder is null) memory[name] = new(text);
        else if (isGone) writer.Delete(Path(name));
        else writer.Write(Path(name), new(() => Encoding.UTF8.GetBytes(text)));
    }

    /// <summary>Adds a line to a log.</summary>
    public void AddLine(string name, string line)
    {
        if (folder is not null) writer.AddLine(Path(name), line);
        else if (memory.TryGetValue(name, out var lines)) lines.Append(line).Append('\n');
        else memory[name] = new(line + "\n");
    }

    /// <summary>Waits until everything is written. What cannot be written now is tried again later.</summary>
    public void Flush() => writer.Flush();

    /// <summary>Waits until everything is written. What cannot be written is given up, because another game may change it next.</summary>
    public void HandOver() => writer.Finish();

    /// <summary>Waits until the text is written, and returns whether that worked.</summary>
    public bool IsSafe(string name) => folder is null || writer.IsSafe(Path(name));
}
