/*
 * Adds the chords and notes of one passage to the score. The constructor enters the harmony, which
 * must be there before Write, since both the signs and the second voices ask for the chord at a
 * beat. Write then makes a list of notes for each staff and keeps it in "written", where staves
 * that follow another find their source.
 */
namespace Engine.Sound;

/// <summary>Writes out all notes of one passage, staff by staff.</summary>
sealed class PassageWriter
{
    readonly Score score;
    readonly Passage passage;
    readonly double start;
    readonly Dictionary<int, int[]> hands;
    readonly Dictionary<string, List<Note>> written = [];

    public PassageWriter(Score score, Passage passage, double start, Dictionary<int, int[]> hands)
    {
        (this.score, this.passage, this.start, this.hands) = (score, passage, start, hands);
        Scale = score.Scale.Up((int)passage.Heading.Number("up", 0));
        string[] bars = passage.Harmony.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        for (int bar = 0; bar < passage.Bars; bar++)
        {
            string[] chords = bars[bar % bars.Length].Split(',');
            for (int i = 0; i < chords.Length; i++)
                score.Harmony.Add((start + (bar + i / (double)chords.Length) * score.BeatsInBar, Chord.Parse(chords[i], Scale)));
        }
    }

    public Scale Scale { get; }

    public Chord ChordAt(double beat) => score.ChordAt(beat);

    /// <summary>Writes all staves. Those that follow another one come after it.</summary>
    public void Write()
    {
        // Copies come last, so they may also follow a second voice. The sort is stable, so staves
        // of the same kind keep their order.
        foreach (var (staff, line) in passage.Lines.OrderBy(l => l.Value.Rest.StartsWith("copy") ? 2 : l.Value.Rest.StartsWith("under") ? 1 : 0))
        {
            int index = score.Staves.FindIndex(s => s.Name == staff);
            written[staff] = line.Rest switch
            {
                "" or "off" => [],
                var text when text.StartsWith("under ") => Under(Followed(line), index),
                var text when text.StartsWith("copy ") => Copied(line, index),
                _ => Bars(line, index),
            };
            score.Notes.AddRange(written[staff]);
        }
    }

    List<Note> Followed(Entry line)
    {
        string staff = line.Rest[(line.Rest.IndexOf(' ') + 1)..];
        // A staff that is "off" has an empty list and is accepted. The error is for names that are
        // unknown or whose turn comes later.
        return written.GetValueOrDefault(staff) ?? throw line.Wrong($"nothing is written yet for \"{staff}\"{Nearest.Question(staff, written.Keys)}");
    }

    List<Note> Bars(Entry line, int staff)
    {
        string[] bars = [.. line.Rest.Split('|').Select(bar => bar.Replace(" ", ""))];
        // Going forwards lets several "%" in a row repeat the same bar.
        for (int i = 1; i < bars.Length; i++)
            if (bars[i] == "%") bars[i] = bars[i - 1];
        // One writer serves all bars, so a "-" at the start of a bar can lengthen a note from the
        // bar before.
        var writer = new LineWriter(this, line, score, staff, hands);
        for (int bar = 0; bar < passage.Bars; bar++)
            if (bars[bar % bars.Length] is { Length: > 0 } text) writer.Write(text, start + bar * score.BeatsInBar, score.BeatsInBar);
        return writer.Notes;
    }

    /// <summary>A second voice below a melody: the nearest tone of the chord below strong notes, and a third below the others.</summary>
    List<Note> Under(List<Note> tune, int staff)
    {
        var notes = new List<Note>();
        foreach (var note in tune)
        {
            var chord = ChordAt(note.Beat);
            // A note also counts as strong if a chord tone lies 3 to 5 semitones below it. Over C
            // major, a D on the beat gets the G 7 below, but a short D off the beat gets the B 3
            // below.
            bool strong = note.Length >= 1 || note.Beat % 1 < .01 || Enumerable.Range(3, 3).Any(d => chord.Holds(note.Key - d));
            int below = strong
                ? Enumerable.Range(3, 7).FirstOrDefault(d => chord.Holds(note.Key - d))
                : Enumerable.Range(3, 2).FirstOrDefault(d => Scale.Holds(note.Key - d));
            // Zero means that no fitting key was found, and the second voice then leaves this note
            // out.
            if (below > 0) notes.Add(note with { Key = note.Key - below, Staff = staff, Force = note.Force * .85f });
        }
        return notes;
    }

    List<Note> Copied(Entry line, int staff)
    {
        var source = Followed(line);
        if (source.Count == 0) return [];
        // The source's keys already contain the octave of its own staff, so only the difference is
        // added. From octave 1 to octave 0, key 72 becomes 60.
        int octaves = score.Staves[staff].Octave - score.Staves[source[0].Staff].Octave;
        return [.. source.Select(note => note with { Key = note.Key + 12 * octaves, Staff = staff })];
    }
}
