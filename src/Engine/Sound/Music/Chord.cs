/*
 * Turns the written name of a chord into keys. Parse splits the name into an optional sign, a
 * Roman numeral, an ending and a bass after the slash, and looks up the numeral in the given
 * scale. Holds then tells whether a key belongs to the result.
 */
namespace Engine.Sound;

/// <summary>A chord as it is written in a score: "IV", "ii7", "V/3", "bVII".</summary>
sealed record Chord(string Name, int Root, int[] Tones, int Bass)
{
    // Longer names stand first, because "vi" also begins with "v".
    static readonly (string Name, int Step)[] roman = [("vii", 7), ("iii", 3), ("vi", 6), ("iv", 4), ("ii", 2), ("v", 5), ("i", 1)];

    /// <summary>
    /// Semitones above the root that come on top of the three basic tones. Endings with an empty
    /// list only alter the third or the fifth, which Parse does itself.
    /// </summary>
    static readonly Dictionary<string, int[]> additions = new()
    {
        [""] = [], ["7"] = [10], ["maj7"] = [11], ["6"] = [9], ["9"] = [10, 14], ["add9"] = [14], ["sus4"] = [], ["sus2"] = [], ["o"] = [], ["o7"] = [9],
    };

    public static Chord Parse(string name, Scale scale)
    {
        int shift = name[0] switch { 'b' => -1, '#' => 1, _ => 0 };
        string numeral = shift == 0 ? name : name[1..];
        var (found, step) = roman.FirstOrDefault(r => numeral.StartsWith(r.Name, StringComparison.OrdinalIgnoreCase));
        // If nothing matches, FirstOrDefault gives an empty tuple, whose name is null.
        if (found is null) throw new FormatException($"\"{name}\" is no chord; write one like \"IV\" or \"ii7\"");
        string kind = numeral[found.Length..], over = "";
        if (kind.IndexOf('/') is >= 0 and int slash) (kind, over) = (kind[..slash], kind[(slash + 1)..]);
        if (!additions.TryGetValue(kind, out int[]? added))
            throw new FormatException($"\"{name}\": no chord ends in \"{kind}\"{Nearest.Question(kind, additions.Keys)}");

        int root = shift == 0 ? scale[step] : scale.Major(step) + shift;
        int third = kind switch { "sus4" => 5, "sus2" => 2, _ => char.IsLower(numeral[0]) ? 3 : 4 };
        int fifth = kind.StartsWith('o') ? 6 : 7;
        // "ii7" has a small numeral and the addition 10, so its tones lie 0, 3, 7 and 10 above the
        // root. The bass is kept apart and does not count in Holds.
        int[] tones = [root, root + third, root + fifth, .. added.Select(tone => root + tone)];
        return new Chord(name, root, tones, over == "" ? root : scale[(int)Signal.Number(over)]);
    }

    /// <summary>Whether the chord contains this key, in any octave.</summary>
    public bool Holds(int key)
    {
        foreach (int tone in Tones)
            if ((key - tone) % 12 == 0) return true;
        return false;
    }
}
