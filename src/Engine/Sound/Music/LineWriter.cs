/*
 * Turns the text of a staff into notes, which gather in Notes. Write cuts the text into places of
 * equal length and calls itself for a group in round brackets, while Play turns one sign with its
 * marks into keys. The passage supplies the scale and the chord at each beat. The dictionary of
 * hands comes from outside and remembers the last grip of each staff, so that chords stay close
 * together.
 */
namespace Engine.Sound;

/// <summary>
/// Reads the signs of one staff. The signs of a bar share its time equally. 1-7 are steps of the key, changed by ' , # b. x X o are strokes of
/// a drum. r f t 8 and A-D are notes of the chord, and * / \ the whole chord. "-" holds, "." is a rest, (..) squeezes signs into one place, and
/// [..] sounds together.
/// </summary>
sealed class LineWriter(PassageWriter passage, Entry line, Score score, int staffIndex, Dictionary<int, int[]> hands)
{
    /// <summary>
    /// All strokes share this key, and x, X and o differ only in force.
    /// </summary>
    const int Struck = 60;
    readonly Staff staff = score.Staves[staffIndex];
    /// <summary>
    /// The last sign played, or '.' after a rest. Hold needs it to know whether a whole chord is
    /// sounding.
    /// </summary>
    char held;
    Chord? heldOn;

    public List<Note> Notes { get; } = [];

    public void Write(string signs, double beat, double length)
    {
        var places = Places(signs);
        // In a bar of 4 beats, "1(23)-." has four places of one beat. 2 and 3 get half a beat
        // each, and "-" lengthens the 3 to one and a half.
        double share = length / places.Count;
        foreach (string place in places)
        {
            switch (place[0])
            {
                case '(': Write(place[1..^1], beat, share); break;
                case '[': foreach (string together in Places(place[1..^1])) Play(together, beat, share); break;
                case '.': held = '.'; break;
                case '-': Hold(beat, share); break;
                default: Play(place, beat, share); break;
            }
            beat += share;
        }
    }

    List<string> Places(string signs)
    {
        var places = new List<string>();
        for (int from = 0, to; from < signs.Length; from = to)
        {
            // Marks belong to the sign before them, so "1'#[135]-" gives the places "1'#", "[135]"
            // and "-".
            to = signs[from] switch { '(' => After(signs, from, ')'), '[' => After(signs, from, ']'), _ => from + 1 };
            while (to < signs.Length && "',#b!?".Contains(signs[to])) to++;
            places.Add(signs[from..to]);
        }
        return places;
    }

    int After(string signs, int from, char closing)
    {
        // Counts nested brackets of the same kind, so that "((12)3)4" ends its group at the second
        // ')', not the first.
        int depth = 0;
        for (int i = from; i < signs.Length; i++)
        {
            if (signs[i] == signs[from]) depth++;
            if (signs[i] == closing && --depth == 0) return i + 1;
        }
        throw line.Wrong($"\"{signs}\" lacks a '{closing}'");
    }

    /// <summary>Makes a held note longer. A held chord is played anew when the harmony changes.</summary>
    void Hold(double beat, double length)
    {
        // Compares the objects, not their contents, so two chords parsed separately count as
        // different even under one name. Playing "*?" also updates heldOn, and the next "-" only
        // lengthens.
        if (held == '*' && !ReferenceEquals(heldOn, passage.ChordAt(beat)))
        {
            Play("*?", beat, length);
            return;
        }
        // Looks only at the last six notes, enough for a full grip. The tolerance absorbs the
        // rounding of shares such as thirds.
        for (int i = Notes.Count - 1; i >= Math.Max(0, Notes.Count - 6); i--)
            if (Math.Abs(Notes[i].End - beat) < .02) Notes[i] = Notes[i] with { Length = Notes[i].Length + length };
    }

    void Play(string place, double beat, double length)
    {
        char sign = place[0];
        int shift = 12 * staff.Octave;
        float force = 1;
        // Marks add up: "5'!!" is an octave higher and has a force of 1.25 * 1.25. Places lets
        // only six marks through, so the last branch sees '!' or '?'.
        foreach (char mark in place.AsSpan(1))
        {
            if (mark is '\'' or ',') shift += mark == '\'' ? 12 : -12;
            else if (mark is '#' or 'b') shift += mark == '#' ? 1 : -1;
            else force *= mark == '!' ? 1.25f : .65f;
        }
        var chord = passage.ChordAt(beat);
        (held, heldOn) = (sign, chord);
        switch (sign)
        {
            case >= '1' and <= '7': Add(passage.Scale[sign - '0'] + shift, force); break;
            case 'x': Add(Struck, force); break;
            case 'X': Add(Struck, force * 1.3f); break;
            case 'o': Add(Struck, force * .45f); break;
            case 'r': Add(InRange(chord.Bass + shift), force); break;
            case 'f': Add(InRange(chord.Root + 7 + shift), force); break;
            case 't': Add(InRange(chord.Tones[1] + shift), force); break;
            case '8': Add(InRange(chord.Bass + 12 + shift), force); break;
            case >= 'A' and <= 'D': Add(Held(chord)[sign - 'A'] + shift, force); break;
            case '*' or '/' or '\\': Strum(); break;
            default: throw line.Wrong($"no note is written '{sign}'");
        }

        void Add(int key, float with, double late = 0) => Notes.Add(new Note(beat + late, length, key, with, staffIndex));

        // '/' and '\' strum over the strings. The upward stroke is a little softer.
        void Strum()
        {
            int[] keys = Held(chord);
            // The delay between strings is 12 milliseconds, converted to beats: .024 beats if a
            // beat lasts half a second.
            double apart = sign == '*' ? 0 : .012 / score.SecondsPerBeat;
            for (int i = 0; i < keys.Length; i++)
                Add(keys[sign == '\\' ? keys.Length - 1 - i : i] + shift, force * (sign == '\\' ? .8f : .95f), apart * i);
        }
    }

    /// <summary>
    /// Moves by whole octaves, so the note keeps its name but may lose the octave that a mark asked
    /// for. With a range of 36 to 55, key 60 becomes 48.
    /// </summary>
    int InRange(int key)
    {
        while (key > staff.Highest) key -= 12;
        while (key < staff.Lowest) key += 12;
        return key;
    }

    int[] Held(Chord chord)
    {
        // The old grip stays while it fits the chord. Otherwise Hand looks for one near it, or
        // near the middle of the range if there is none yet. The stored array itself is returned,
        // so callers must not change it.
        if (!hands.TryGetValue(staffIndex, out int[]? last) || !Hand.Fits(last, chord))
            hands[staffIndex] = last = Hand.Hold(chord, last, staff.Lowest, staff.Highest);
        return last;
    }
}
