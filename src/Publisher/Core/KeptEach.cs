namespace Publisher;

/// <summary>A record for each player, by his id. Each is a file of its own, so that a change never writes the records of others.</summary>
public sealed class KeptEach<T>(Disk disk, string folder, Action<string> complain) : IKept where T : class, new()
{
    readonly Dictionary<string, Kept<T>> known = [];

    /// <summary>The records that were checked since another game last had its turn.</summary>
    readonly HashSet<string> fresh = [];

    /// <summary>Whether all existing records were checked since then.</summary>
    bool isWhole;

    /// <summary>The record of a player. Null if he has none, or if the id is not valid: some ids come from outside.</summary>
    public T? Find(string id) => Open(id, begins: false)?.Value;

    /// <summary>The record of a player. If he has none, a new one begins.</summary>
    public T Of(string id) => Open(id, begins: true)!.Value;

    public IEnumerable<(string Id, T Value)> All
    {
        get
        {
            if (!isWhole)
                foreach (string file in disk.Names(folder)) Find(Path.GetFileNameWithoutExtension(file));
            isWhole = true;
            return known.Where(static one => one.Value.Exists).Select(static one => (one.Key, one.Value.Value));
        }
    }

    public void Save(string id) => Open(id, begins: true)!.Save();
    public void SaveAtOnce(string id) => Open(id, begins: true)!.SaveAtOnce();

    /// <summary>Replaces the record of a player.</summary>
    public T Replace(string id, T value)
    {
        Open(id, begins: true)!.Replace(value);
        return value;
    }

    /// <summary>Takes over records from the time when all were in one file. That file may be deleted only after this method has returned.</summary>
    public void TakeOver(IEnumerable<(string Id, T Value)> all)
    {
        foreach (var (id, value) in all) Replace(id, value);
        disk.Flush();
    }

    /// <summary>Deletes the record of a player and returns it. Null if there was none.</summary>
    public T? Remove(string id)
    {
        if (Find(id) is not { } value) return null;
        known.Remove(id);
        disk.Write(FileOf(id), "");
        return value;
    }

    string FileOf(string id) => $"{folder}/{id}.json";

    Kept<T>? Open(string id, bool begins)
    {
        if (id.Length == 0 || !id.All(char.IsAsciiDigit)) return null;
        if (!known.TryGetValue(id, out var kept)) kept = new(disk, FileOf(id), complain);
        else if (!fresh.Contains(id)) ((IKept)kept).Refresh();
        if (!kept.Exists && !begins) return null;
        fresh.Add(id);
        return known[id] = kept;
    }

    void IKept.Refresh()
    {
        fresh.Clear();
        isWhole = false;
    }

    void IKept.Forget()
    {
        known.Clear();
        fresh.Clear();
        isWhole = false;
    }
}
