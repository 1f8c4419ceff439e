namespace Engine;

/// <summary>
/// Writes files on a thread of its own, because it can take longer than a frame. They are written in the order of their last change, and if
/// a file changes again before its turn only the new content is written.
/// </summary>
sealed class FileWriter : IDisposable
{
    /// <summary>A change that is waiting to be written. Null means that the file is deleted. The bytes are packed when they are first needed.</summary>
    sealed record Draft(Lazy<ReadOnlyMemory<byte>>? Bytes);

    const int MillisecondsToRetry = 1000;

    readonly OrderedDictionary<string, Draft> waiting = [];
    readonly Lock gate = new(), disk = new();
    readonly AutoResetEvent wake = new(false);
    string? currentPath;
    Draft? current;
    readonly HashSet<string> failing = [];
    readonly Queue<string> complaints = [];
    volatile bool closed, lastFailed;

    public FileWriter() => new Thread(Work) { IsBackground = true, Name = "files" }.Start();

    public void Write(string path, Lazy<ReadOnlyMemory<byte>> bytes) => Enter(path, new(bytes));
    public void Delete(string path) => Enter(path, new(Bytes: null));

    void Enter(string path, Draft draft)
    {
        lock (gate)
        {
            waiting.Remove(path);
            waiting.Add(path, draft);
        }
        Report();
        wake.Set();
    }

    public bool IsFailing
    {
        get
        {
            lock (gate) return failing.Count > 0;
        }
    }

    /// <summary>Whether the file will exist once everything is written. Null if no change of it is waiting, so the disk can tell.</summary>
    public bool? WillExist(string path)
    {
        lock (gate) return Find(path) is { } draft ? draft.Bytes is not null : null;
    }

    /// <summary>Whether a change of the file is still waiting to be written. "bytes" is its new content, or null if it will be deleted.</summary>
    public bool IsUnderWay(string path, out byte[]? bytes)
    {
        Draft? draft;
        lock (gate) draft = Find(path);
        bytes = draft?.Bytes?.Value.ToArray();
        return draft is not null;
    }

    Draft? Find(string path) => waiting.TryGetValue(path, out var draft) ? draft : path == currentPath ? current : null;

    void Work()
    {
        while (wake.WaitOne() && !closed)
            while (WriteNext())
                if (lastFailed) Thread.Sleep(MillisecondsToRetry);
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
                if (wrong is not null) waiting.TryAdd(path, draft);
                (currentPath, current, lastFailed) = (null, null, wrong is not null);
                if (wrong is null) failing.Remove(path);
                else if (failing.Add(path)) complaints.Enqueue(wrong);
            }
            return true;
        }
    }

    static string? Carry(string path, Draft draft)
    {
        try
        {
            if (draft.Bytes is { } bytes) AtomicFile.Write(path, bytes.Value.Span);
            else AtomicFile.Delete(path);
            return null;
        }
        // Catches any error, also one while packing, because this thread still has to write all other files.
        catch (Exception error)
        {
            return $"{path} cannot be written: {error.Message}";
        }
    }

    /// <summary>Logs errors on the game's own thread. A file that keeps failing is reported only once.</summary>
    void Report()
    {
        lock (gate)
            while (complaints.TryDequeue(out string? complaint)) Log.Error(complaint);
    }

    public void Dispose()
    {
        Flush();
        // Files that could not be written are dropped, or the thread would try them for ever.
        lock (disk)
            lock (gate) waiting.Clear();
        closed = true;
        wake.Set();
    }
}
