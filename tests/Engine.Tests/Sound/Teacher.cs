/*
 * Examines a score for mistakes and yields one sentence for each, so an empty result means that
 * the piece passes. Remarks leads the way: it finds the tune of each passage and has AboutTune
 * judge it, then compares the voices in Clashes, and finally looks at the last chord and at the
 * choice of notes. All of this works on the notes in pitched, which leaves out staves whose
 * instrument is marked "fixed". Clashes needs these notes in the order of their beats.
 */
using Engine.Sound;

namespace Engine.Tests.Sound;

/// <summary>Reads a score like a music teacher, and reports mistakes that can be heard.</summary>
sealed class Teacher(SoundBank bank, Score score)
{
    /// <summary>
    /// In semitones: a major sixth, and an octave and a fifth.
    /// </summary>
    const int WidestLeap = 9, WidestRange = 19;

    /// <summary>In beats: shorter clashes are not noticed.</summary>
    const double Heard = .45;

    readonly List<Note> pitched = [.. score.Notes.Where(note => !bank.Book.Get(score.Staves[note.Staff].Instrument).Heading.Has("fixed"))];

    public IEnumerable<string> Remarks()
    {
        var seen = new HashSet<string>();
        for (int i = 0; i < score.Passages.Count; i++)
        {
            var (start, name) = score.Passages[i];
            // A passage lasts until the next one begins, and the last one until the end of the
            // score.
            double end = i + 1 < score.Passages.Count ? score.Passages[i + 1].Beat : score.End;
            // A passage that returns under the same name is judged only the first time. One
            // without a tune is passed over: a leading voice needs .6 notes per beat, so 10 notes
            // in 16 beats.
            if (seen.Add(name) && Tune(start, end) is { } tune)
                foreach (string remark in AboutTune(tune, start, end)) yield return $"{name}: {remark}";
        }
        foreach (string remark in Clashes().Distinct()) yield return remark;
        // The trailing 6 is cut off, so the home chord with an added sixth, "I6", is also an end
        // at home.
        if (score.Harmony[^1].Chord.Name.TrimEnd('6') is not ("I" or "i")) yield return "does not end at home";
        // These keys are C#, D#, F, G# and A#, which lie a half-step below D, E, F#, A and B.
        // Notes are weighed by length: 12 such beats among 100 give a remark, 10 do not.
        double all = pitched.Sum(note => note.Length), rubbing = pitched.Where(note => note.Key % 12 is 1 or 3 or 5 or 8 or 10).Sum(note => note.Length);
        if (rubbing > .1 * all) yield return $"{100 * rubbing / all:F0}% of its notes lie a half-step below one of the interface";
    }

    /// <summary>The melody: the highest of the leading voices that plays most of the time.</summary>
    List<Note>? Tune(double start, double end) => pitched
        .Where(note => note.Beat >= start - 1e-6 && note.Beat < end - 1e-6 && score.Staves[note.Staff].Name.StartsWith("lead"))
        .GroupBy(note => note.Staff).Where(line => line.Count() >= (end - start) * .6)
        .OrderByDescending(line => line.Average(note => note.Key)).FirstOrDefault()?
        .GroupBy(note => note.Beat).Select(together => together.MaxBy(note => note.Key)).OrderBy(note => note.Beat).ToList();

    IEnumerable<string> AboutTune(List<Note> tune, double start, double end)
    {
        for (int i = 0; i < tune.Count; i++)
        {
            var note = tune[i];
            var chord = score.ChordAt(note.Beat);
            string where = $"{NameOf(note.Key)} at beat {note.Beat - start:0.##} over {chord.Name}";
            // In a bar of four, beats 0 and 2 are strong. A note elsewhere counts as strong if it
            // lasts a whole beat.
            bool strong = note.Beat % 2 % score.BeatsInBar < .01 || note.Length >= 1;
            // A repeated note also counts as a resolution, and the last note of the tune has none.
            bool resolves = i + 1 < tune.Count && Math.Abs(tune[i + 1].Key - note.Key) <= 2;
            // A foreign note of 1.5 beats or more is reported even if it resolves.
            if (strong && !chord.Holds(note.Key) && (note.Length >= 1.5 || !resolves)) yield return $"{where} is foreign and does not resolve";
            if (i == 0) continue;
            int leap = Math.Abs(note.Key - tune[i - 1].Key);
            // The tritone and the two sevenths are reported however long the rest before them is.
            // Other wide leaps are allowed after a rest of .4 beats.
            if (leap is 6 or 10 or 11) yield return $"{where} is hard to sing";
            if (leap > WidestLeap && note.Beat - tune[i - 1].End < .4) yield return $"{where} leaps by {leap}";
        }
        if (tune.Max(note => note.Key) - tune.Min(note => note.Key) > WidestRange) yield return "nobody could sing that range";
        int bars = (int)((end - start) / score.BeatsInBar);
        // Each bar becomes a text of its onsets in quarter beats, "0 4 8 12" for four even beats,
        // and different texts are counted. In 8 bars, 7 different rhythms are too many and 6 are
        // not.
        int kinds = Enumerable.Range(0, bars).Select(bar => string.Join(' ', tune
            .Where(note => note.Beat >= start + bar * score.BeatsInBar - 1e-6 && note.Beat < start + (bar + 1) * score.BeatsInBar - 1e-6)
            .Select(note => Math.Round((note.Beat - start) % score.BeatsInBar * 4)))).Distinct().Count();
        if (bars >= 8 && kinds > .8 * bars) yield return "no rhythm comes back, so there is nothing to remember";
    }

    /// <summary>Two notes a semitone apart, if one of them does not belong to the chord and is not only a passing note.</summary>
    IEnumerable<string> Clashes()
    {
        // The inner loop stops at the first note that begins after this one has ended, which is
        // right only because the notes are sorted by beat.
        for (int i = 0; i < pitched.Count; i++)
            for (int j = i + 1; j < pitched.Count && pitched[j].Beat < pitched[i].End; j++)
            {
                Note a = pitched[i], b = pitched[j];
                // Octaves are ignored, so 13 semitones clash like 1, and a major seventh counts
                // too.
                if (a.Staff == b.Staff || Math.Abs(a.Key - b.Key) % 12 is not (1 or 11)) continue;
                double from = Math.Max(a.Beat, b.Beat), to = Math.Min(a.End, b.End);
                var chord = score.ChordAt(from);
                if (to - from < Heard || (chord.Holds(a.Key) && chord.Holds(b.Key))) continue;
                // If neither note belongs to the chord, the earlier one in the list is blamed.
                var wrong = chord.Holds(a.Key) ? b : a;
                var next = pitched.Find(note => note.Staff == wrong.Staff && note.Beat > wrong.Beat + .01);
                // A short note that moves on by a step in its own staff is a passing note. At the
                // end of a staff there is no next note, and it is reported.
                if (wrong.Length <= .6 && next != default && Math.Abs(next.Key - wrong.Key) <= 2) continue;
                var (start, name) = score.Passages.Last(passage => passage.Beat <= from + 1e-6);
                yield return $"{name} bar {(int)((from - start) / score.BeatsInBar) + 1}: {score.Staves[wrong.Staff].Name} rubs with {NameOf(wrong.Key)} over {chord.Name}";
            }
    }

    /// <summary>
    /// Key 60 gives "C4".
    /// </summary>
    static string NameOf(int key) => new[] { "C", "C#", "D", "D#", "E", "F", "F#", "G", "G#", "A", "A#", "B" }[key % 12] + (key / 12 - 1);
}
