using System.Text.RegularExpressions;

namespace Game.Tests.ContentFiles;

/// <summary>Whoever is new here goes by the README and docs/. What they name has to be there.</summary>
public partial class GuideTests
{
    /// <summary>What the recipes make, and what only a published folder has.</summary>
    static readonly string[] notHere = ["licences/", "okapi", "jampot", "lasso1015", "Kites", "Picnic", "LANGUAGE", "WORLD", "PLACE", "ZONE"];

    static readonly string top = Path.GetFullPath(Path.Combine(Engine.Content.Folder, ".."));

    public static readonly TheoryData<string> Pages = [.. Directory.GetFiles(Path.Combine(top, "docs"), "*.md").Append(Path.Combine(top, "README.md")).Select(page => Path.GetRelativePath(top, page))];

    [GeneratedRegex(@"\]\((?!https?:)([^)#]*)#?([^)]*)\)")] private static partial Regex Link();
    [GeneratedRegex(@"`((?:[\w.-]+/)+[\w.-]*)`")] private static partial Regex Named();
    [GeneratedRegex("^#+ (.+)$", RegexOptions.Multiline)] private static partial Regex Heading();

    [Theory, MemberData(nameof(Pages))]
    public void Every_link_leads_somewhere_and_every_file_is_there(string page)
    {
        string text = File.ReadAllText(Path.Combine(top, page)), folder = Path.Combine(top, Path.GetDirectoryName(page)!);
        var wrong = Link().Matches(text).Where(link => !Leads(link.Groups[1].Value, link.Groups[2].Value)).Select(static link => link.Value)
            .Concat(Named().Matches(text).Select(static file => file.Groups[1].Value).Where(static file => !notHere.Any(file.Contains) && !IsThere(file)));
        Assert.Equal([], wrong);

        bool Leads(string file, string heading)
        {
            string target = file == "" ? Path.Combine(top, page) : Path.Combine(folder, file);
            return File.Exists(target) && (heading == "" || Heading().Matches(File.ReadAllText(target)).Any(one => Anchor(one.Groups[1].Value) == heading));
        }
    }

    /// <summary>As the pages of a repository make them of their headings.</summary>
    static string Anchor(string heading) => Regex.Replace(heading.ToLowerInvariant(), @"[^\w -]", "").Replace(' ', '-');

    /// <summary>The two walks name files of the game as its own folder does.</summary>
    static bool IsThere(string file) => ((string[])["", "src/Game", "src/Game/Economy/Rewards", "content/Animals"]).Any(folder => Path.Exists(Path.Combine(top, folder, file)));
}
