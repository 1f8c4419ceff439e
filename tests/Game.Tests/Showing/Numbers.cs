using System.Text.RegularExpressions;

namespace Game.Tests.Showing;

/// <summary>Whether a page writes all its numbers as the language parts them: 3,480, and not 3480.</summary>
static partial class Numbers
{
    /// <summary>A year is no number of things, and nor is a month of it or what stands beside a letter or a sign.</summary>
    [GeneratedRegex(@"(?<![\w#.,:/-])(?!20\d\d(0[1-9]|1[0-2])?\b)\d{4,}(?!\w)")]
    private static partial Regex Unparted { get; }

    /// <summary>None when all is well.</summary>
    public static string? Trouble() => Scene.Root.All<Text>().Where(static text => text.Object.Shown && Unparted.IsMatch(text.Value))
        .Select(static text => $"\"{text.Value}\" has no comma").FirstOrDefault();
}
