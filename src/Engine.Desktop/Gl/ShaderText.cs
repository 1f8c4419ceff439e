using System.Reflection;

namespace Engine.Desktop;

/// <summary>Reads a shader that is built into the program, and inserts the files that it includes.</summary>
static class ShaderText
{
    const string Include = "#include \"";

    /// <param name="defines">Lines such as "#define SHADOWS 2". They are inserted after the version.</param>
    public static string Read(string file, string defines = "")
    {
        var text = new System.Text.StringBuilder();
        foreach (var line in Lines(file))
        {
            if (line.StartsWith(Include, StringComparison.Ordinal)) text.Append(Read(line[Include.Length..^1]));
            else text.Append(line).Append('\n');
            if (line.StartsWith("#version", StringComparison.Ordinal)) text.Append(defines).Append('\n');
        }
        return text.ToString();
    }

    static IEnumerable<string> Lines(string file)
    {
        using var stream = Assembly.GetExecutingAssembly().GetManifestResourceStream(file)
            ?? throw new FileNotFoundException($"There is no shader {file}");
        using var reader = new StreamReader(stream);
        while (reader.ReadLine() is { } line) yield return line;
    }
}
