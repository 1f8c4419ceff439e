namespace Trovano;

/// <summary>The look of the page when its first goal is of this kind.</summary>
sealed record MediumEventsSkin(MediumEventsType Type, string Title, [Filled] string Icon, string Front, string Shadow, string Ground)
{
    public const string Table = "Ostrix/Config/MediumEventsSkinConfig";

    /// <summary>A colour like "4fb1f0", with two more digits for its opacity.</summary>
    public static Colour? ColourOf(string digits) => Colour.TryHex(digits, out var colour) ? colour : null;

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<MediumEventsSkin>(path);
        Content.RequireOnce(rows, static row => $"{row.Type}");
        foreach (var row in rows)
        {
            Content.Require("text", row.Title, Texts.Terms, row);
            foreach (string colour in (string[])[row.Front, row.Shadow, row.Ground])
                if (ColourOf(colour) is null) throw Content.WrongText(row, colour, $"\"{colour}\" is no colour; write it like 4fb1f0");
        }
    }
}
