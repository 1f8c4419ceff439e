namespace Publisher;

/// <summary>A record for each player, by his id, in a file of its own: however many there are, who changes something writes no other.</summary>
public sealed class KeptEach<T>(Disk disk, string folder, Action<string> complain) : IKept where T : class, new()
{
    readonly Dictionary<string, Kept<T>> known = [];

    /// <summary>Those that were looked at since another game had its turn.</summary>
    readonly HashSet<string> fresh = [];

    /// <summary>All that there are have been looked at since then.</summary>
    bool isWhole;

    /// <summary>None for who has left nothing here, and for what is no id: some come from outside.</summary>
    public T? Find(string id) => Open(id, begins: false)?.Value;

    /// <summary>It begins empty.</summary>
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

    /// <summary>Takes the place of what was there.</summary>
    public T Replace(string id, T value)
    {
        Open(id, begins: true)!.Replace(value);
        return value;
    }

    /// <summary>Once there was one file for all. Only when this has ended may it be given up.</summary>
    public void TakeOver(IEnumerable<(string Id, T Value)> all)
    {
        foreach (var (id, value) in all) Replace(id, value);
        disk.Flush();
    }

    /// <summary>What there was, if anything.</summary>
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
