using System.Text.RegularExpressions;

namespace Engine;

/// <summary>Finds the icon for a path. The game names many pictures by a path, and most of them are icons.</summary>
static class SpritePaths
{
    /// <summary>The name of an icon in a content file. If there is no such icon, the file is refused with its line.</summary>
    sealed record IconName(string Name)
    {
        [Example("coin")]
        public static IconName Parse(string name) => Exists(name)
            ? new(name)
            : throw new FormatException($"no icon \"{name}\"{Nearest.Question(name, IconAtlas.Names.Concat(SignDrawing.Names))}");
    }

    static readonly Lazy<(Regex Path, string Icon)[]> paths =
        new(static () => [.. Content.Names("Icons/Paths").SelectMany(file => Read("Icons/Paths/" + file))]);

    static (Regex, string)[] Read(string file) =>
        [.. Content.Read<Dictionary<string, IconName>>(file).Select(line => (Pattern(line.Key), line.Value.Name))];

    static Regex Pattern(string path) => new("^" + Regex.Escape(path).Replace("\\*", "[^/]*") + "$", RegexOptions.IgnoreCase);

    static bool Exists(string name) => IconAtlas.Has(name) || SignDrawing.Exists(name);

    public static Sprite? Find(string path)
    {
        foreach (var (pattern, icon) in paths.Value)
            if (pattern.IsMatch(path)) return new(icon);
        string name = path[(path.LastIndexOf('/') + 1)..];
        return Exists(name) ? new(name) : null;
    }

    [ContentCheck("Icons/Paths/*.json")]
    static void Check(string path) => Read(path);
}
