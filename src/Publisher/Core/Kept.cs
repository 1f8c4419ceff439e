using System.Text.Json;

namespace Publisher;

/// <summary>A record that is kept on the disk, in a file that people can read.</summary>
public sealed class Kept<T> : IKept where T : class, new()
{
    readonly Disk disk;
    readonly string name;
    readonly Action<string> complain;
    string? known;
    (DateTime, long)? stamp;

    /// <summary>
    /// The record. Don't keep a reference to any part of it: after the next request it may have been read anew, because another game has
    /// changed it.
    /// </summary>
    public T Value { get; private set; }

    public Kept(Disk disk, string name, Action<string> complain)
    {
        (this.disk, this.name, this.complain) = (disk, name, complain);
        Value = Load(disk.Read(name)) ?? new T();
    }

    /// <summary>Whether the record has been saved, or is being saved.</summary>
    internal bool Exists => known is not null;

    internal void Replace(T value)
    {
        Value = value;
        Save();
    }

    public void Save() => disk.Write(name, known = Json.WriteForPeople(Value));

    /// <summary>
    /// Saves and waits until it is written. For records of payments: the player keeps what he gets, so if the note were lost he would get it a
    /// second time.
    /// </summary>
    public void SaveAtOnce()
    {
        Save();
        disk.Flush();
    }

    void IKept.Refresh()
    {
        var now = disk.StampOf(name);
        if (now is not null && now == stamp) return;
        stamp = now;
        if (disk.Read(name) is var text && text != known) Value = Load(text) ?? new T();
    }

    void IKept.Forget() => Value = Load(known) ?? new T();

    T? Load(string? text)
    {
        known = text;
        if (text is null) return null;
        try { return Json.Read<T>(text); }
        catch (JsonException error)
        {
            // Somebody has made a mistake while editing the file. It is kept, so that nothing he wrote is lost.
            complain($"{disk.Path(name)}: {error.Message} It was put aside as {name}.broken");
            disk.Write(name + ".broken", text);
            return null;
        }
    }
}
