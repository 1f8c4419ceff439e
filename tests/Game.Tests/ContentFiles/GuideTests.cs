using System.Text.RegularExpressions;

namespace Game.Tests.ContentFiles;

/// <summary>New developers read the README and docs/, so everything that these name has to exist.</summary>
public partial class GuideTests
{
    /// <summary>Files that readers create with the recipes, or that exist only in a published folder.</summary>
    static readonly string[] notHere = ["licences/", "okapi", "jampot", "lasso1015", "Kites", "Picnic", "LANGUAGE", "WORLD", "PLACE", "ZONE"];

    static readonly string top = Path.GetFullPath(Path.Combine(Engine.Content.Folder, ".."));

    public static readonly TheoryData<string> Pages =
        [.. Directory.GetFiles(Path.Combine(top, "docs"), "*.md").Append(Path.Combine(top, "README.md")).Select(page => Path.GetRelativePath(top, page))];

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

    /// <summary>The link to a heading, as websites for repositories create it.</summary>
    static string Anchor(string heading) => Regex.Replace(heading.ToLowerInvariant(), @"[^\w -]", "").Replace(' ', '-');

    /// <summary>The two walks through the code name files relative to these folders.</summary>
    static bool IsThere(string file) =>
        ((string[])["", "src/Game", "src/Game/Economy/Rewards", "content/Animals"]).Any(folder => Path.Exists(Path.Combine(top, folder, file)));
}
