namespace Trovano;

/// <summary>
/// How a guest's abilities are shown: a picture and a text for each. The ids of the texts are "guest_" and the name; a trick has its own text for
/// each species.
/// </summary>
static class GuestSkills
{
    /// <param name="Times">The value is multiplied by this: 100 to show it in percent.</param>
    sealed record Kind(string Name, string Icon, int Times = 1) : IShared;

    static readonly Kind[] kinds =
    [
        new("stay", "stopwatch"), new("smash", "hammer"), new("trick", "star"), new("zoom", "rocket"), new("jump", "balloon"), new("coins", "coin"),
        new("lasso", "lasso", 100), new("run", "finish"), new("energy", "energy", 100), new("eat", "meat"), new("crates", "chest"), new("steer", "compass"),
    ];

    static string TermOf(AnimalPropertyData sheet, string skill) => $"guest_{skill}{(skill == "trick" ? "_" + sheet.Species.Name : "")}";

    public static IEnumerable<(string Icon, string Words)> Of(AnimalPropertyData sheet) => (sheet.Descriptions ?? []).Zip(sheet.Values, (name, value) =>
    {
        var kind = Array.Find(kinds, kind => kind.Name == name)!;
        string number = string.Create(Texts.Numbers, $"{(value.Value ?? 0) * kind.Times:0.##}");
        return (kind.Icon, Texts.Format(TermOf(sheet, name), number, Texts.Get("area" + sheet.Area)));
    });

    /// <summary>Checks that every ability has its text, and every text its ability.</summary>
    internal static void Check(AnimalPropertyData sheet)
    {
        string[] told = sheet.Descriptions ?? [];
        if (told.Length != sheet.Values.Length)
            throw Content.Wrong(sheet, "descriptions", $"{told.Length} descriptions for {sheet.Values.Length} values; each line needs one");
        foreach (string name in told)
        {
            Content.Require("skill", name, kinds.Select(static kind => kind.Name), sheet);
            Texts.Require(TermOf(sheet, name), sheet);
        }
    }
}
