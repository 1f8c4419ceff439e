using System.Text;

namespace Publisher;

/// <summary>
/// The publisher's own folder. Texts are written behind the game, each to a new file that then takes the old one's place:
/// whoever pulls the plug finds the old text or the new one, never half of it. Without a folder all stays in memory.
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

    /// <summary>Some names come from outside: none may lead out of the folder.</summary>
    public string Path(string name)
    {
        string home = System.IO.Path.GetFullPath(folder ?? "."), path = System.IO.Path.GetFullPath(System.IO.Path.Combine(home, name));
        return path.StartsWith(home + System.IO.Path.DirectorySeparatorChar, StringComparison.Ordinal) ? path
            : throw new UnauthorizedAccessException($"\"{name}\" is not in the publisher's folder");
    }

    /// <summary>None if there is no such text. What was just written is read back at once.</summary>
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
    /// Tells a text from all that take its place later, so that it need not be read again. None for one that was written just now: the next
    /// one may be as long, and bear the same moment.
    /// </summary>
    public (DateTime Written, long Length)? StampOf(string name)
    {
        const int seconds = 2;
        var file = new FileInfo(Path(name));
        return file.Exists && (DateTime.UtcNow - file.LastWriteTimeUtc).TotalSeconds > seconds ? (file.LastWriteTimeUtc, file.Length) : null;
    }

    /// <summary>Of all texts in one of its folders, with those that are on their way there.</summary>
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

    // The next text takes its name, but must not take its place: it may hold what somebody has paid for.
    void PutAside(string name)
    {
        try { File.Move(Path(name), Path(name + ".broken"), overwrite: true); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { complain($"{name} cannot be put aside: {error.Message}"); }
    }

    /// <summary>An empty text deletes the file.</summary>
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

    /// <summary>Waits until all is written.</summary>
    public void Flush()
    {
        Task last;
        lock (gate) last = work;
        last.Wait();
    }

    /// <summary>Waits for the text and tells whether it arrived.</summary>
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
            // On a full disk its half would take the room of shorter ones.
            File.Delete(fresh);
            throw;
        }
    }
}
