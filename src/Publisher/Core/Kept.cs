using System.Text.Json;

namespace Publisher;

/// <summary>A record that outlives the process, as a file that people can read.</summary>
public sealed class Kept<T> where T : class, new()
{
    readonly Disk disk;
    readonly string name;

    public T Value { get; }

    public Kept(Disk disk, string name, Action<string> complain)
    {
        (this.disk, this.name) = (disk, name);
        Value = Load(complain) ?? new T();
    }

    public void Save() => disk.Write(name, Json.WriteForPeople(Value));

    T? Load(Action<string> complain)
    {
        if (disk.Read(name) is not { } text) return null;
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
