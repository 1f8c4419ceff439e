using System.Globalization;

namespace Engine;

/// <summary>The formatting that the tags give to a letter: `&lt;color=#ff8800&gt;`, `&lt;size=40&gt;`, `&lt;b&gt;`.</summary>
struct TextTags
{
    Colour? colour, colourBefore;
    float size, sizeBefore;

    public readonly Colour? Colour => colour;

    /// <summary>The size in canvas units, or 0 for that of the whole text.</summary>
    public readonly float Size => size;
    public bool Bold { get; private set; }

    /// <summary>Applies the tag that the text begins with, and returns its length. Returns 0 if the text does not begin with a known tag.</summary>
    public int Read(ReadOnlySpan<char> text)
    {
        int end = text.IndexOf('>');
        if (end < 2) return 0;
        var tag = text[1..end];
        if (tag is "b" or "/b") Bold = tag.Length == 1;
        else if (tag is "/color") (colour, colourBefore) = (colourBefore, null);
        else if (tag is "/size") (size, sizeBefore) = (sizeBefore, 0);
        else if (tag.StartsWith("color=") && Engine.Colour.TryHex(tag[6..].Trim('"'), out var newColour)) (colour, colourBefore) = (newColour, colour);
        else if (tag.StartsWith("size=") && float.TryParse(tag[5..], CultureInfo.InvariantCulture, out float newSize)) (size, sizeBefore) = (newSize, size);
        else return 0;
        return end + 1;
    }
}
