using System.Text;

namespace Engine;

/// <summary>
/// Writes files on another thread, because it can take longer than a frame. They are written in the order of their last change, and if a file
/// changes again before its turn only the new content is written. What cannot be written is tried again until it can.
/// </summary>
sealed class FileWriter(Action<string> complain)
{
    /// <summary>A change that is waiting to be written.</summary>
    abstract record Draft
    {
        /// <summary>The content that the file will have. Null means that it is deleted. The bytes are packed when they are first needed.</summary>
        public sealed record Whole(Lazy<ReadOnlyMemory<byte>>? Bytes) : Draft;

        /// <summary>Lines for the end of the file.</summary>
        public sealed record Lines(StringBuilder Text) : Draft;
    }

    const int MillisecondsToRetry = 1000;

    readonly OrderedDictionary<string, Draft> waiting = [];
    readonly Lock gate = new(), disk = new();
    string? currentPath;
    Draft? current;
    readonly HashSet<string> failing = [];
    readonly Queue<string> complaints = [];
    bool working;
    volatile bool lastFailed;

    public void Write(string path, Lazy<ReadOnlyMemory<byte>> bytes) => Enter(path, new Draft.Whole(bytes));
    public void Delete(string path) => Enter(path, new Draft.Whole(Bytes: null));

    /// <summary>Adds a line to the end of a log. After a power cut its last lines may be missing.</summary>
    public void AddLine(string path, string line)
    {
        lock (gate)
        {
            var lines = waiting.GetValueOrDefault(path) as Draft.Lines ?? new(new());
            lines.Text.Append(line).Append('\n');
            Enter(path, lines);
        }
    }

    void Enter(string path, Draft draft)
    {
        lock (gate)
        {
            waiting.Remove(path);
            waiting.Add(path, draft);
            if (!working) Task.Run(Work);
            working = true;
        }
        Report();
    }

    public bool IsFailing
    {
        get
        {
            lock (gate) return failing.Count > 0;
        }
    }

    /// <summary>Waits until the file is written, and returns whether that worked.</summary>
    public bool IsSafe(string path)
    {
        Flush();
        lock (gate) return !failing.Contains(path);
    }

    /// <summary>Whether the file will exist once everything is written. Null if no change of it is waiting, so the disk can tell.</summary>
    public bool? WillExist(string path)
    {
        lock (gate) return Find(path) is Draft.Whole draft ? draft.Bytes is not null : null;
    }

    /// <summary>Whether a change of the file is still waiting to be written. "bytes" is its new content, or null if it will be deleted.</summary>
    public bool IsUnderWay(string path, out byte[]? bytes)
    {
        Draft.Whole? draft;
        lock (gate) draft = Find(path) as Draft.Whole;
        bytes = draft?.Bytes?.Value.ToArray();
        return draft is not null;
    }

    /// <summary>The files that a folder will have once everything is written.</summary>
    public IReadOnlyCollection<string> FilesIn(string folder)
    {
        lock (gate)
        {
            var files = Directory.Exists(folder) ? Directory.EnumerateFiles(folder).Where(static file => !AtomicFile.IsUnfinished(file)).ToHashSet() : [];
            files.UnionWith(waiting.Keys.Append(currentPath).OfType<string>().Where(path => Path.GetDirectoryName(path) == folder));
            files.RemoveWhere(path => WillExist(path) == false);
            return files;
        }
    }

    Draft? Find(string path) => waiting.TryGetValue(path, out var draft) ? draft : path == currentPath ? current : null;

    async Task Work()
    {
        do
            while (WriteNext())
                if (lastFailed) await Task.Delay(MillisecondsToRetry);
        while (HasMore());
    }

    bool HasMore()
    {
        lock (gate) return working = waiting.Count > 0;
    }

    /// <summary>Writes all waiting files and returns when that is done. Files that cannot be written are tried once.</summary>
    public void Flush()
    {
        int left;
        lock (disk)
            lock (gate) left = waiting.Count;
        // A file that fails is put at the end of the queue, so the count makes sure that each is tried only once.
        while (left-- > 0 && WriteNext()) { }
        Report();
    }

    bool WriteNext()
    {
        lock (disk)
        {
            string path;
            Draft draft;
            lock (gate)
            {
                if (waiting.Count == 0) return false;
                (path, draft) = waiting.GetAt(0);
                waiting.RemoveAt(0);
                (currentPath, current) = (path, draft);
            }
            string? wrong = Carry(path, draft);
            lock (gate)
            {
                if (wrong is not null) PutBack(path, draft);
                (currentPath, current, lastFailed) = (null, null, wrong is not null);
                if (wrong is null) failing.Remove(path);
                else if (failing.Add(path)) complaints.Enqueue(wrong);
            }
            return true;
        }
    }

    void PutBack(string path, Draft draft)
    {
        if (!waiting.TryAdd(path, draft) && (draft, waiting[path]) is (Draft.Lines earlier, Draft.Lines later)) later.Text.Insert(0, earlier.Text);
    }

    static string? Carry(string path, Draft draft)
    {
        try
        {
            switch (draft)
            {
                case Draft.Lines lines: AtomicFile.Append(path, lines.Text.ToString()); break;
                case Draft.Whole { Bytes: { } bytes }: AtomicFile.Write(path, bytes.Value.Span); break;
                default: AtomicFile.Delete(path); break;
            }
            return null;
        }
        // Catches any error, also one while packing, because all other files still have to be written.
        catch (Exception error)
        {
            return $"{path} cannot be written: {error.Message}";
        }
    }

    /// <summary>Tells errors on the thread of the caller. A file that keeps failing is reported only once.</summary>
    void Report()
    {
        lock (gate)
            while (complaints.TryDequeue(out string? complaint)) complain(complaint);
    }

    /// <summary>Writes all waiting files. Those that cannot be written are given up.</summary>
    public void Finish()
    {
        Flush();
        lock (disk)
            lock (gate) waiting.Clear();
    }
}
