using System.Text.Json;

namespace Publisher;

/// <summary>A record that outlives the process, as a file that people can read.</summary>
public sealed class Kept<T> : IKept where T : class, new()
{
    readonly Disk disk;
    readonly string name;
    readonly Action<string> complain;
    string? known;

    /// <summary>Another game may have written it since the last request, so nobody holds on to a part of it.</summary>
    public T Value { get; private set; }

    public Kept(Disk disk, string name, Action<string> complain)
    {
        (this.disk, this.name, this.complain) = (disk, name, complain);
        Value = Load(disk.Read(name)) ?? new T();
    }

    public void Save() => disk.Write(name, known = Json.WriteForPeople(Value));

    void IKept.Refresh()
    {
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
