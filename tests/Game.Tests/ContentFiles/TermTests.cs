/*
 * Searches the source code for calls that ask for a text, an effect or an icon by a literal name,
 * and checks that the content has that name. Each test gives AreThere a pattern, whose first group
 * is the name, and the names that NamesIn collects from the files. The sources are read as plain
 * text, so nothing has to run.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace Game.Tests.ContentFiles;

/// <summary>What the code asks for by a name of the content has to be there. A missing text is an empty label, which is easily overlooked.</summary>
public class TermTests
{
    static readonly string sources = Path.GetFullPath(Path.Combine(Engine.Content.Folder, "../src"));

    static readonly JsonDocumentOptions withComments = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    /// <summary>
    /// The closing quote must be followed by a comma or a bracket. Get("shopCoins") is checked, but
    /// a name put together as in Get("shop" + kind) is passed over.
    /// </summary>
    [Fact]
    public void Every_text_is_written() => AreThere("text", """(?:Texts\.(?:Get|Format)|\.Term)\("([^"]+)"[,)]""", NamesIn("Texts/en/*.json"));

    [Fact]
    public void Every_effect_is_there() => AreThere("effect", """EffectTemplates\.Of\("([^"]+)"\)""", NamesIn("Effects/*.json"));

    /// <summary>
    /// The name is the second argument here, and the first may be any literal.
    /// </summary>
    [Fact]
    public void Every_icon_is_drawn() => AreThere("icon", """Kit\.Icon\("[^"]*", "([^"]+)"[,)]""", NamesIn("Icons/*.json"));

    /// <summary>
    /// Only the outermost keys of a file count as names.
    /// </summary>
    static string[] NamesIn(string files) => [.. Engine.Content.Matching(files)
        .SelectMany(static file => JsonNode.Parse(Engine.Content.Text(file)!, documentOptions: withComments)!.AsObject().Select(static line => line.Key))];

    /// <summary>
    /// Matches line by line, so a call is found only if it stands on one line up to the name's end.
    /// Upper and lower case are treated alike. Index counts from 0, hence the 1 added for the
    /// message.
    /// </summary>
    static void AreThere(string kind, string asked, string[] names)
    {
        string[] missing =
        [..
            from file in Directory.EnumerateFiles(sources, "*.cs", SearchOption.AllDirectories)
            from line in File.ReadLines(file).Index()
            from Match match in Regex.Matches(line.Item, asked)
            let name = match.Groups[1].Value
            where !names.Contains(name, StringComparer.OrdinalIgnoreCase)
            select $"{Path.GetRelativePath(sources, file)}:{line.Index + 1}: no {kind} \"{name}\"{Nearest.Question(name, names)}"
        ];
        Assert.True(missing.Length == 0, "\n" + string.Join("\n", missing));
    }
}
