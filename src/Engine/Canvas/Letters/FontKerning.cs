/*
 * Turns a font's GPOS table into a dictionary of pair distances while a FontFile is constructed,
 * which must already have read its glyphs. Read takes the lookups that kerning features name, and
 * ReadLookup pulls the pairs of their subtables from Pairs, which chooses between two layouts.
 * Positions are byte offsets from the start of the file. Values stay in font units, and
 * FontFile.Kerning divides them and builds the same key.
 */
namespace Engine;

/// <summary>
/// Reads how much closer or farther apart certain pairs of letters stand. Only Latin and Cyrillic pairs are kept, because only there is
/// the difference visible.
/// </summary>
static class FontKerning
{
    const int PairAdjustment = 2, Extension = 9, AdvanceGiven = 4;

    public static Dictionary<uint, short> Read(FontFile font, int table, Dictionary<int, int> glyphs)
    {
        // The table knows only glyph numbers, so the letters are translated first. The space, 32,
        // is left out.
        var kept = glyphs.Where(g => g.Key is > 32 and < 127 or >= 0x410 and < 0x450).Select(g => g.Value).ToHashSet();
        var pairs = new Dictionary<uint, short>();
        int lookups = table + font.UShort(table + 8);
        foreach (int lookup in KerningLookups(font, table))
        {
            int at = lookups + font.UShort(lookups + 2 + lookup * 2);
            ReadLookup(font, at, kept, pairs);
        }
        return pairs;
    }

    /// <summary>
    /// Several features may name the same lookup. The sorted set drops repeats and yields ascending
    /// numbers, and that order matters: of two lookups with a value for a pair, the earlier one
    /// wins.
    /// </summary>
    static IEnumerable<int> KerningLookups(FontFile font, int table)
    {
        int features = table + font.UShort(table + 6);
        var found = new SortedSet<int>();
        for (int i = 0; i < font.UShort(features); i++)
        {
            int record = features + 2 + i * 6;
            if (font.Tag(record) != "kern") continue;
            int feature = features + font.UShort(record + 4);
            for (int k = 0; k < font.UShort(feature + 2); k++) found.Add(font.UShort(feature + 4 + k * 2));
        }
        return found;
    }

    static void ReadLookup(FontFile font, int lookup, HashSet<int> kept, Dictionary<uint, short> pairs)
    {
        // Within one lookup the first subtable that has a pair decides, even if its value is 0.
        var known = new HashSet<uint>();
        for (int i = 0; i < font.UShort(lookup + 4); i++)
        {
            int table = lookup + font.UShort(lookup + 6 + i * 2), kind = font.UShort(lookup);
            // An extension only points to the real subtable, by a 32-bit offset counted from the
            // extension itself. Both values are read before table changes.
            if (kind == Extension) (kind, table) = (font.UShort(table + 2), table + font.Int(table + 4));
            if (kind != PairAdjustment || (font.UShort(table + 4) & AdvanceGiven) == 0) continue;
            foreach (var (first, second, by) in Pairs(font, table, kept))
            {
                uint pair = (uint)first << 16 | (uint)second;
                // A 0 enters known, which shuts out later subtables of this lookup, but not pairs,
                // so a later lookup can still give the pair a value.
                if (known.Add(pair) && by != 0) pairs.TryAdd(pair, by);
            }
        }
    }

    static IEnumerable<(int First, int Second, short By)> Pairs(FontFile font, int table, HashSet<int> kept)
    {
        uint firstValues = (uint)font.UShort(table + 4), secondValues = (uint)font.UShort(table + 6);
        // Each bit set in a format stands for a 2-byte value. With formats 5 and 0 a pair has two
        // values, so size is 4, and one value precedes the advance, which lies at byte 2.
        int size = (BitOperations.PopCount(firstValues) + BitOperations.PopCount(secondValues)) * 2;
        int advance = BitOperations.PopCount(firstValues & (AdvanceGiven - 1)) * 2;
        var covered = Covered(font, table + font.UShort(table + 2));
        return font.UShort(table) == 1
            ? ListedPairs(font, table, covered, kept, size, advance)
            : ClassPairs(font, table, covered, kept, size, advance);
    }

    static IEnumerable<(int, int, short)> ListedPairs(FontFile font, int table, List<int> covered, HashSet<int> kept, int size, int advance)
    {
        for (int i = 0; i < covered.Count; i++)
        {
            // The index in covered also selects the glyph's set, so other glyphs are skipped here
            // and not filtered out beforehand.
            if (!kept.Contains(covered[i])) continue;
            int set = table + font.UShort(table + 10 + i * 2);
            for (int k = 0; k < font.UShort(set); k++)
            {
                int pair = set + 2 + k * (2 + size);
                yield return (covered[i], font.UShort(pair), font.Short(pair + 2 + advance));
            }
        }
    }

    static IEnumerable<(int, int, short)> ClassPairs(FontFile font, int table, List<int> covered, HashSet<int> kept, int size, int advance)
    {
        var firstClasses = Classes(font, table + font.UShort(table + 8));
        var secondClasses = Classes(font, table + font.UShort(table + 10));
        int columns = font.UShort(table + 14);
        foreach (int first in covered)
        {
            if (!kept.Contains(first)) continue;
            foreach (int second in kept)
            {
                // The cells form one row for each first class, and a glyph without a class counts
                // as class 0. With 5 columns, classes 2 and 3 meet in cell 2 * 5 + 3 = 13. Zeros
                // are returned too, because ReadLookup needs them.
                int cell = firstClasses.GetValueOrDefault(first) * columns + secondClasses.GetValueOrDefault(second);
                yield return (first, second, font.Short(table + 16 + cell * size + advance));
            }
        }
    }

    /// <summary>
    /// Lists the glyphs in the order of the table, because ListedPairs uses their positions as
    /// indices.
    /// </summary>
    static List<int> Covered(FontFile font, int table)
    {
        var glyphs = new List<int>();
        bool listed = font.UShort(table) == 1;
        for (int i = 0; i < font.UShort(table + 2); i++)
        {
            if (listed) { glyphs.Add(font.UShort(table + 4 + i * 2)); continue; }
            int range = table + 4 + i * 6;
            for (int glyph = font.UShort(range); glyph <= font.UShort(range + 2); glyph++) glyphs.Add(glyph);
        }
        return glyphs;
    }

    static Dictionary<int, int> Classes(FontFile font, int table)
    {
        var classes = new Dictionary<int, int>();
        if (font.UShort(table) == 1)
        {
            for (int i = 0; i < font.UShort(table + 4); i++) classes[font.UShort(table + 2) + i] = font.UShort(table + 6 + i * 2);
            return classes;
        }
        for (int i = 0; i < font.UShort(table + 2); i++)
        {
            int range = table + 4 + i * 6;
            for (int glyph = font.UShort(range); glyph <= font.UShort(range + 2); glyph++) classes[glyph] = font.UShort(range + 4);
        }
        return classes;
    }
}
