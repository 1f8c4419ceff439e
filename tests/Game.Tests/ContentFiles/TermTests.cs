using System.Text.RegularExpressions;

namespace Game.Tests.ContentFiles;

public partial class TermTests
{
    [GeneratedRegex("""(?:Texts\.(?:Get|Format)|\.Term)\("([^"]+)"[,)]""")]
    private static partial Regex Asked();

    /// <summary>A missing text is an empty label, which is easily overlooked.</summary>
    [Fact]
    public void Every_text_that_the_code_asks_for_is_written()
    {
        string sources = Path.GetFullPath(Path.Combine(Engine.Content.Folder, "../src"));
        string[] terms = [.. Engine.Content.Matching("Texts/en/*.json").SelectMany(f => Engine.Content.Read<Dictionary<string, string>>(f).Keys)];
        string[] missing =
        [..
            from file in Directory.EnumerateFiles(sources, "*.cs", SearchOption.AllDirectories)
            from line in File.ReadLines(file).Index()
            from Match asked in Asked().Matches(line.Item)
            let term = asked.Groups[1].Value
            where !terms.Contains(term, StringComparer.OrdinalIgnoreCase)
            select $"{Path.GetRelativePath(sources, file)}:{line.Index + 1}: no text \"{term}\"{Nearest.Question(term, terms)}"
        ];
        Assert.True(missing.Length == 0, "\n" + string.Join("\n", missing));
    }
}
