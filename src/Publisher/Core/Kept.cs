using System.Text.Json;

namespace Publisher;

/// <summary>A record that outlives the process, as a file that people can read.</summary>
public sealed class Kept<T> : IKept where T : class, new()
{
    readonly Disk disk;
    readonly string name;
    readonly Action<string> complain;
    string? known;
    (DateTime, long)? stamp;

    /// <summary>Another game may have written it since the last request, so nobody holds on to a part of it.</summary>
    public T Value { get; private set; }

    public Kept(Disk disk, string name, Action<string> complain)
    {
        (this.disk, this.name, this.complain) = (disk, name, complain);
        Value = Load(disk.Read(name)) ?? new T();
    }

    /// <summary>There is a text of it, on the disk or on its way there.</summary>
    internal bool Exists => known is not null;

    internal void Replace(T value)
    {
        Value = value;
        Save();
    }

    public void Save() => disk.Write(name, known = Json.WriteForPeople(Value));

    /// <summary>For what is paid out. Whoever hears of it has it for good, so the note must not be lost after that: it would be paid once more.</summary>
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
            // Someone edited it by hand: keep what they wrote, so that nothing of it is lost.
            complain($"{disk.Path(name)}: {error.Message} It was put aside as {name}.broken");
            disk.Write(name + ".broken", text);
            return null;
        }
    }
}
