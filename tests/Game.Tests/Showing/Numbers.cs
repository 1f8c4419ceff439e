using System.Text.RegularExpressions;

namespace Game.Tests.Showing;

/// <summary>Finds numbers without the separators of the player's language: "3480" in place of "3,480".</summary>
static partial class Numbers
{
    /// <summary>Leaves out years, months such as 202606, and digits beside a letter or a sign.</summary>
    [GeneratedRegex(@"(?<![\w#.,:/-])(?!20\d\d(0[1-9]|1[0-2])?\b)\d{4,}(?!\w)")]
    private static partial Regex Unparted { get; }

    public static string? Trouble() => Scene.Root.All<Text>().Where(static text => text.Object.Shown && Unparted.IsMatch(text.Value))
        .Select(static text => $"\"{text.Value}\" has no comma").FirstOrDefault();
}
