/*
 * Maps paths to the static methods that build templates for them. OfProgram collects the marked
 * methods and sorts their paths into two groups: plain ones, found by a dictionary lookup, and
 * families with names in braces, compared part by part. Build asks the plain group first and then
 * each matching family until one returns an object.
 */
using System.Reflection;

namespace Engine;

/// <summary>All methods that build templates, by their paths.</summary>
sealed class TemplateBook
{
    readonly Dictionary<string, MethodInfo> plain = new(StringComparer.OrdinalIgnoreCase);
    readonly List<(string[] Parts, MethodInfo Builder)> families = [];

    public static TemplateBook OfProgram()
    {
        var book = new TemplateBook();
        foreach (var builder in Assemblies.OfProgram().SelectMany(Assemblies.Marked<TemplateAttribute>))
            foreach (var template in builder.GetCustomAttributes<TemplateAttribute>())
                book.Add(template.Path, builder);
        return book;
    }

    void Add(string path, MethodInfo builder)
    {
        if (!path.Contains('{'))
        {
            // The builder that was added first keeps the path; the second is only logged.
            if (!plain.TryAdd(path, builder)) Log.Error($"two builders answer to \"{path}\"");
            return;
        }
        families.Add((path.Split('/'), builder));
        // The path with fewer names in braces is more specific, so it is tried first.
        families.Sort((a, b) => a.Parts.Count(IsName).CompareTo(b.Parts.Count(IsName)));
    }

    public GameObject? Build(string path)
    {
        // A plain path decides alone: if its builder returns null, no family is asked.
        if (plain.TryGetValue(path, out var builder)) return Call(builder, []);
        string[] parts = path.Split('/');
        // A family that matches but builds nothing does not end the search.
        foreach (var (family, method) in families)
            if (Match(family, parts) is { } names && Call(method, names) is { } built) return built;
        return null;
    }

    /// <summary>
    /// Values are passed by position, in the order of the braces; the names inside them are not
    /// compared with the parameters. An exception from the builder arrives wrapped in a
    /// TargetInvocationException, which Resources.Find unwraps.
    /// </summary>
    static GameObject? Call(MethodInfo builder, string[] names) => (GameObject?)builder.Invoke(null, [.. names]);

    static bool IsName(string part) => part.Contains('{');

    /// <summary>
    /// Returns the values for the braces, or null if the path does not fit.
    /// </summary>
    static string[]? Match(string[] family, string[] parts)
    {
        if (family.Length != parts.Length) return null;
        var names = new List<string>();
        for (int i = 0; i < parts.Length; i++)
        {
            int open = family[i].IndexOf('{'), close = family[i].IndexOf('}');
            if (open < 0)
            {
                if (!family[i].Equals(parts[i], StringComparison.OrdinalIgnoreCase)) return null;
                continue;
            }
            string before = family[i][..open], after = family[i][(close + 1)..];
            // A value needs at least one character, and the text before and after it may not
            // overlap. For "Car{n}B", "Car12B" gives "12", while "CarB" is refused.
            if (parts[i].Length <= before.Length + after.Length
                || !parts[i].StartsWith(before, StringComparison.OrdinalIgnoreCase)
                || !parts[i].EndsWith(after, StringComparison.OrdinalIgnoreCase)) return null;
            names.Add(parts[i][before.Length..^after.Length]);
        }
        return [.. names];
    }
}
