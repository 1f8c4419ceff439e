namespace Engine;

/// <summary>
/// Brings files to the disk on a thread of its own, since a flush can take longer than a frame. They get there in the
/// order in which they were last written; a text that was replaced before its turn never does.
/// </summary>
sealed class FileWriter : IDisposable
{
    /// <summary>Without bytes the file is to be deleted. Whoever asks first has them packed.</summary>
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

    /// <summary>Whether the file will exist once everything is written; none if the disk knows already.</summary>
    public bool? WillExist(string path)
    {
        lock (gate) return Find(path) is { } draft ? draft.Bytes is not null : null;
    }

    /// <summary>True while the file is on its way to the disk, with what it will hold; none if it is about to be deleted.</summary>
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

    /// <summary>Returns when everything is on the disk, or cannot be brought there.</summary>
    public void Flush()
    {
        int left;
        lock (disk)
            lock (gate) left = waiting.Count;
        // One that fails comes back to the end of the line, behind those that have not been tried yet.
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
        // Also what goes wrong while it is packed: this thread has all other files to bring.
        catch (Exception error)
        {
            return $"{path} cannot be written: {error.Message}";
        }
    }

    /// <summary>On the game's own thread, and once for as long as a file keeps failing.</summary>
    void Report()
    {
        lock (gate)
            while (complaints.TryDequeue(out string? complaint)) Log.Error(complaint);
    }

    public void Dispose()
    {
        Flush();
        // What cannot be written would be tried for ever.
        lock (disk)
            lock (gate) waiting.Clear();
        closed = true;
        wake.Set();
    }
}
