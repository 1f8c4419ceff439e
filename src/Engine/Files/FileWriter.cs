namespace Engine;

/// <summary>
/// Brings files to the disk on a thread of its own, since a flush can take longer than a frame. They get there in the
/// order in which they were last written; a text that was replaced before its turn never does.
/// </summary>
sealed class FileWriter : IDisposable
{
    sealed class Draft
    {
        public byte[] Bytes = [];
        public int Length;
        public bool Deletes;
    }

    const int MillisecondsToRetry = 1000;

    readonly OrderedDictionary<string, Draft> waiting = [];
    readonly Stack<Draft> spare = [];
    readonly Lock gate = new(), disk = new();
    readonly AutoResetEvent wake = new(false);
    string? currentPath;
    Draft? current;
    readonly HashSet<string> failing = [];
    readonly Queue<string> complaints = [];
    volatile bool closed, lastFailed;

    public FileWriter() => new Thread(Work) { IsBackground = true, Name = "files" }.Start();

    public void Write(string path, ReadOnlySpan<byte> bytes) => Enter(path, bytes, deletes: false);
    public void Delete(string path) => Enter(path, [], deletes: true);

    void Enter(string path, ReadOnlySpan<byte> bytes, bool deletes)
    {
        lock (gate)
        {
            if (!waiting.Remove(path, out var draft) && !spare.TryPop(out draft)) draft = new();
            if (draft.Bytes.Length < bytes.Length) draft.Bytes = new byte[bytes.Length + bytes.Length / 4];
            bytes.CopyTo(draft.Bytes);
            (draft.Length, draft.Deletes) = (bytes.Length, deletes);
            waiting.Add(path, draft);
        }
        Report();
        wake.Set();
    }

    /// <summary>Whether the file will exist once everything is written; none if the disk knows already.</summary>
    public bool? WillExist(string path)
    {
        lock (gate) return Find(path) is { } draft ? !draft.Deletes : null;
    }

    /// <summary>True while the file is on its way to the disk, with what it will hold; none if it is about to be deleted.</summary>
    public bool IsUnderWay(string path, out byte[]? bytes)
    {
        lock (gate)
        {
            var draft = Find(path);
            bytes = draft is { Deletes: false } ? draft.Bytes.AsSpan(0, draft.Length).ToArray() : null;
            return draft is not null;
        }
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
                if (wrong is null || !waiting.TryAdd(path, draft)) spare.Push(draft);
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
            if (draft.Deletes) AtomicFile.Delete(path);
            else AtomicFile.Write(path, draft.Bytes.AsSpan(0, draft.Length));
            return null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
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
        closed = true;
        wake.Set();
    }
}
