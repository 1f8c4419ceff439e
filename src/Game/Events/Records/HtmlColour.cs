/*
 * Turns a colour text into a Colour by bringing names and short forms to plain hex digits, which
 * Colour.TryHex then reads.
 */
using System.Collections.Frozen;

namespace Trovano;

/// <summary>A colour as web pages write it: "#fb0", "#5628AC", "#5555554f", "red".</summary>
static class HtmlColour
{
    static readonly FrozenDictionary<string, string> names = new Dictionary<string, string>
    {
        ["black"] = "#000000", ["white"] = "#ffffff", ["red"] = "#ff0000", ["green"] = "#008000", ["lime"] = "#00ff00", ["blue"] = "#0000ff",
        ["yellow"] = "#ffff00", ["orange"] = "#ffa500", ["purple"] = "#800080", ["magenta"] = "#ff00ff", ["cyan"] = "#00ffff", ["grey"] = "#808080",
    }.ToFrozenDictionary(StringComparer.OrdinalIgnoreCase);

    /// <summary>Null if the text is no colour.</summary>
    public static Colour? Parse(string? text)
    {
        if (text is null) return null;
        // A name goes on as its hex form, so "Red" is read like "#ff0000".
        if (names.TryGetValue(text, out string? known)) text = known;
        if (text is not ['#', .. var digits]) return null;
        // Each digit is doubled: "fb0" becomes "ffbb00", and a fourth digit is doubled in the same
        // way.
        if (digits.Length is 3 or 4) digits = string.Concat(digits.Select(static digit => $"{digit}{digit}"));
        return Colour.TryHex(digits, out var colour) ? colour : null;
    }
}
