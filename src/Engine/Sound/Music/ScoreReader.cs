/*
 * Turns the text of a score into a Score in two stages. First each line goes through Take, which
 * fills in the settings and staves and stores progressions, grooves and parts by name. Then
 * WriteOut strings the parts together as intro, loop and outro and has a PassageWriter write out
 * each one. Names are looked up while a line is read, so tracks, progressions, grooves and models
 * must stand above the lines that use them; only intro, loop and outro may name parts that come
 * later.
 */
namespace Engine.Sound;

/// <summary>Reads a score from its file.</summary>
sealed class ScoreReader
{
    /// <summary>For each kind of line: an example of what has to follow its name, and the words that it may have.</summary>
    static readonly Dictionary<string, (string Example, string[] Words)> forms = new()
    {
        ["tempo"] = ("120", ["swing", "swing16", "vol", "beats"]),
        ["key"] = ("D4", []),
        ["track"] = ("lead clarinet", ["vol", "pan", "send", "oct", "lo", "hi", "joins", "bus"]),
        ["prog"] = ("verse I", []),
        ["groove"] = ("walk", []),
        ["part"] = ("A", ["like", "prog", "groove", "bars", "up"]),
        ["intro"] = ("A", []),
        ["loop"] = ("A", []),
        ["outro"] = ("A", []),
    };

    static readonly string[] modes = ["major", "minor"];

    readonly Score score = new();
    readonly Dictionary<string, string> harmonies = [];
    readonly Dictionary<string, Dictionary<string, Entry>> grooves = [];
    readonly Dictionary<string, Passage> passages = [];
    readonly Dictionary<string, Entry> order = [];
    /// <summary>
    /// The lines of the latest groove or part, to which indented lines are added. Null until the
    /// first one begins.
    /// </summary>
    Dictionary<string, Entry>? lines;

    ScoreReader() { }

    public static Score Read(string file, string text)
    {
        var reader = new ScoreReader();
        foreach (var (line, words, indented) in Entry.Lines(text))
        {
            var entry = new Entry(file, line, words);
            // A FormatException says nothing about the place, so it is rethrown with this entry's
            // file and line.
            try { reader.Take(entry, indented); }
            catch (FormatException error) { throw entry.Wrong(error.Message); }
        }
        reader.WriteOut();
        return reader.score;
    }

    void Take(Entry entry, bool indented)
    {
        if (indented)
        {
            // The track must already exist, so before the first track every indented line fails
            // here. A second line for the same track in one block replaces the first.
            if (score.Staves.All(staff => staff.Name != entry.Name)) throw entry.Unknown("track", entry.Name, score.Staves.Select(staff => staff.Name));
            (lines ?? throw entry.Wrong("a line stands under its groove or part"))[entry.Name] = entry;
            return;
        }
        string[] plain = entry.Plain;
        if (!forms.TryGetValue(entry.Name, out var form)) throw entry.Unknown("word", entry.Name, forms.Keys);
        // The example also sets the fewest plain words: "lead clarinet" makes a track need two.
        if (plain.Length < form.Example.Split(' ').Length) throw entry.Wrong($"something is missing; write it like \"{entry.Name} {form.Example}\"");
        Values.Check(entry, form.Words, entry.Words.Except(plain));
        switch (entry.Name)
        {
            case "tempo":
                score.Tempo = Signal.Number(plain[0]);
                Values.Require(entry, plain[0], "tempo", (float)score.Tempo);
                (score.Swing, score.SwingOfSixteenths) = (entry.Number("swing", 0), entry.Number("swing16", 0));
                (score.Level, score.BeatsInBar) = (entry.Number("vol", 0), (int)entry.Number("beats", 4));
                break;
            case "key":
                if (plain is [_, var mode, ..] && !modes.Contains(mode)) throw entry.Unknown("mode", mode, modes);
                // "D" is read as "D4", while "D5" keeps its own octave. Without a mode the scale
                // is major.
                score.Scale = new Scale(Signal.Key(char.IsDigit(plain[0][^1]) ? plain[0] : plain[0] + "4"), plain.Contains("minor"));
                break;
            case "track": score.Staves.Add(Staff.Read(entry, plain[0], plain[1])); break;
            case "prog": KeepHarmony(plain[0], entry.Rest[plain[0].Length..]); break;
            case "groove": lines = grooves[plain[0]] = []; break;
            case "part": lines = Begin(entry, plain[0]).Lines; break;
            // The whole entry is kept, because its parts are looked up only in WriteOut, and an
            // unknown one must still be reported at this line.
            case "intro" or "loop" or "outro": order[entry.Name] = entry; break;
        }
    }

    /// <summary>Stores the chords of a progression. They are parsed here to find mistakes in this line, and not only in the part that uses it.</summary>
    void KeepHarmony(string name, string chords)
    {
        foreach (string chord in chords.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries)) Chord.Parse(chord, score.Scale);
        harmonies[name] = chords;
    }

    /// <summary>Begins a part. With "like=" it takes over from another part everything that it does not write itself.</summary>
    Passage Begin(Entry entry, string name)
    {
        Passage? model = entry["like"] is { } like ? passages.GetValueOrDefault(like) ?? throw entry.Unknown("part", like, passages.Keys) : null;
        string harmony = entry["prog"] is { } prog
            ? harmonies.GetValueOrDefault(prog) ?? throw entry.Unknown("prog", prog, harmonies.Keys) : model?.Harmony ?? "I";
        var passage = new Passage(entry, (int)entry.Number("bars", model?.Bars ?? 8), harmony);
        // Later copies overwrite earlier ones, so the groove wins over the model, and the indented
        // lines that Take adds afterwards win over both.
        if (model is not null) Copy(model.Lines);
        if (entry["groove"] is { } groove) Copy(grooves.GetValueOrDefault(groove) ?? throw entry.Unknown("groove", groove, grooves.Keys));
        return passages[name] = passage;

        void Copy(Dictionary<string, Entry> from)
        {
            foreach (var (staff, line) in from) passage.Lines[staff] = line;
        }
    }

    void WriteOut()
    {
        var hands = new Dictionary<int, int[]>();
        double beat = 0;
        foreach (string section in new[] { "intro", "loop", "outro" })
        {
            // With an intro of 4 bars and a loop of 8, at 4 beats a bar, the loop runs from beat
            // 16 to beat 48. Without a loop line, start and end are equal.
            if (section == "loop") score.LoopStart = beat;
            if (order.GetValueOrDefault(section) is { } entry)
                foreach (string name in entry.Plain)
                {
                    var passage = passages.GetValueOrDefault(name) ?? throw entry.Unknown("part", name, passages.Keys);
                    score.Passages.Add((beat, name));
                    new PassageWriter(score, passage, beat, hands).Write();
                    beat += passage.Bars * score.BeatsInBar;
                }
            if (section == "loop") score.LoopEnd = beat;
        }
        score.End = beat;
        // Score.FirstNoteFrom needs ascending beats. Sounds and bends are matched to notes by
        // index, so the order must not change once a piece is prepared.
        score.Notes.Sort((a, b) => a.Beat.CompareTo(b.Beat));
    }
}
