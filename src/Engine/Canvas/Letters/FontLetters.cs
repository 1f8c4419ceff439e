/*
 * Builds the map from letters to glyph numbers that FontFile uses for widths, kerning and
 * outlines. Read picks one subtable of the font's cmap table, and ReadGroups or ReadSegments
 * unpacks it. A font with neither format gets an empty map, so it has no letters.
 */
namespace Engine;

/// <summary>Reads which glyph of a font stands for which letter.</summary>
static class FontLetters
{
    const int Pairs = 4, Groups = 12;

    public static Dictionary<int, int> Read(FontFile font, int table)
    {
        int best = 0, format = 0;
        for (int i = 0; i < font.UShort(table + 2); i++)
        {
            int at = table + font.Int(table + 4 + i * 8 + 4), found = font.UShort(at);
            // Format 12 beats 4 because it also reaches letters above 0xffff. Among equal formats
            // the first stays.
            if (found is Pairs or Groups && found > format) (best, format) = (at, found);
        }
        var glyphs = new Dictionary<int, int>();
        if (format == Groups) ReadGroups(font, best, glyphs);
        else if (format == Pairs) ReadSegments(font, best, glyphs);
        return glyphs;
    }

    static void ReadGroups(FontFile font, int table, Dictionary<int, int> glyphs)
    {
        int count = font.Int(table + 12);
        for (int i = 0; i < count; i++)
        {
            int group = table + 16 + i * 12;
            int first = font.Int(group), last = font.Int(group + 4), glyph = font.Int(group + 8);
            for (int letter = first; letter <= last; letter++) glyphs[letter] = glyph + letter - first;
        }
    }

    static void ReadSegments(FontFile font, int table, Dictionary<int, int> glyphs)
    {
        int count = font.UShort(table + 6) / 2;
        for (int i = 0; i < count; i++)
        {
            int last = font.UShort(table + 14 + i * 2);
            int first = font.UShort(table + 16 + count * 2 + i * 2);
            int delta = font.UShort(table + 16 + count * 4 + i * 2);
            int rangeAt = table + 16 + count * 6 + i * 2, range = font.UShort(rangeAt);
            for (int letter = first; letter <= last && letter != 0xffff; letter++)
            {
                // The offset counts from the place where it is itself stored, hence rangeAt.
                int glyph = range == 0 ? letter : font.UShort(rangeAt + range + (letter - first) * 2);
                // The sum wraps at 16 bits, which makes negative deltas work: 65 + 65500 becomes
                // 29. A listed 0 means no glyph and must not be shifted.
                if (range == 0 || glyph != 0) glyph = glyph + delta & 0xffff;
                if (glyph != 0) glyphs[letter] = glyph;
            }
        }
    }
}
