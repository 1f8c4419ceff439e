using System.Text;

namespace Publisher;

/// <summary>
/// The publisher's own folder. Texts are written on another thread, each to a new file that then replaces the old one. So even after a power
/// cut a file has the old text or the new one, never half of it. Without a folder everything stays in memory.
/// </summary>
public sealed class Disk(string? folder, Action<string> complain)
{
    readonly Dictionary<string, StringBuilder> memory = [];
    readonly Lock gate = new();
    readonly Dictionary<string, string> waiting = [];
    readonly Dictionary<string, StringBuilder> waitingLines = [];
    readonly HashSet<string> failed = [];
    Task work = Task.CompletedTask;
    bool working;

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
        if (folder is null) return memory.TryGetValue(name, out var kept) && kept.Length > 0 ? kept.ToString() : null;
        lock (gate)
            if (waiting.TryGetValue(name, out var text)) return text.Length == 0 ? null : text;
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
    public IReadOnlyCollection<string> Names(string inside)
    {
        string beginning = inside + "/", place = Path(inside);
        if (folder is null) return [.. memory.Where(text => text.Value.Length > 0 && IsThere(text.Key)).Select(static text => text.Key)];
        var names = new HashSet<string>();
        if (Directory.Exists(place))
            foreach (string file in Directory.EnumerateFiles(place)) names.Add(beginning + System.IO.Path.GetFileName(file));
        lock (gate)
        {
            foreach (var (name, text) in waiting)
                if (text.Length == 0) names.Remove(name);
                else if (IsThere(name)) names.Add(name);
        }
        return names;

        bool IsThere(string name) => name.StartsWith(beginning, StringComparison.Ordinal);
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
        if (folder is null) { memory[name] = new StringBuilder(text); return; }
        lock (gate)
        {
            waiting[name] = text;
            Begin();
        }
    }

    public void AddLine(string name, string line)
    {
        if (folder is null) { Add(memory, name, line); return; }
        lock (gate)
        {
            Add(waitingLines, name, line);
            Begin();
        }
    }

    static void Add(Dictionary<string, StringBuilder> texts, string name, string line)
    {
        if (!texts.TryGetValue(name, out var lines)) texts[name] = lines = new StringBuilder();
        lines.Append(line).Append('\n');
    }

    /// <summary>Waits until everything is written.</summary>
    public void Flush()
    {
        Task last;
        lock (gate) last = work;
        last.Wait();
    }

    /// <summary>Waits until the text is written, and returns whether that worked.</summary>
    public bool IsSafe(string name)
    {
        Flush();
        lock (gate) return !failed.Contains(name);
    }

    void Begin()
    {
        if (working) return;
        working = true;
        work = Task.Run(Work);
    }

    void Work()
    {
        while (true)
        {
            string name, text;
            bool add;
            lock (gate)
            {
                add = waitingLines.Count > 0;
                if (add)
                {
                    (name, var lines) = waitingLines.First();
                    text = lines.ToString();
                    waitingLines.Remove(name);
                }
                else if (waiting.Count > 0) (name, text) = waiting.First();
                else { working = false; return; }
            }
            bool arrived = Try(name, add ? () => Append(name, text) : () => Replace(name, text));
            lock (gate)
            {
                if (!add && ReferenceEquals(waiting[name], text)) waiting.Remove(name);
                if (arrived) failed.Remove(name); else failed.Add(name);
            }
        }
    }

    bool Try(string name, Action write)
    {
        try
        {
            Directory.CreateDirectory(System.IO.Path.GetDirectoryName(Path(name))!);
            write();
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            complain($"{name} cannot be written: {error.Message}");
            return false;
        }
    }

    void Append(string name, string lines) => File.AppendAllText(Path(name), lines);

    void Replace(string name, string text)
    {
        if (text.Length == 0) { File.Delete(Path(name)); return; }
        string fresh = Path(name) + ".new";
        try
        {
            using (var file = new FileStream(fresh, FileMode.Create, FileAccess.Write))
            {
                file.Write(Encoding.UTF8.GetBytes(text));
                file.Flush(flushToDisk: true);
            }
            File.Move(fresh, Path(name), overwrite: true);
        }
        catch (IOException)
        {
            // The disk may be full. The unfinished file is removed, because it would take the room of shorter ones.
            File.Delete(fresh);
            throw;
        }
    }
}
