using System.Text.Json;

namespace Publisher;

/// <summary>Reads files that ship with the game. A mistake in one is reported with its line, and the publisher goes on without it.</summary>
sealed class Shipped(string folder, Action<string> complain)
{
    /// <summary>All files of a folder, in alphabetical order.</summary>
    public IEnumerable<T> Folder<T>(string name) where T : class, new()
    {
        string path = Path.Combine(folder, name);
        return (Directory.Exists(path) ? Directory.GetFiles(path, "*.json") : []).Order(StringComparer.Ordinal)
            .Select(file => Read<T>(Path.Combine(name, Path.GetFileName(file))));
    }

    public T Read<T>(string name) where T : class, new()
    {
        string path = Path.Combine(folder, name);
        if (!File.Exists(path)) { complain($"{path} is missing"); return new T(); }
        try { return Json.Read<T>(File.ReadAllText(path)) ?? new T(); }
        catch (JsonException error)
        {
            complain($"{path}{(error.LineNumber is { } line ? $":{line + 1}" : "")}: {error.Message}");
            return new T();
        }
    }
}
