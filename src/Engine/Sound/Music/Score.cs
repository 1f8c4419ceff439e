namespace Engine.Sound;

/// <summary>A piece of music with all its notes written out.</summary>
sealed class Score
{
    public float Tempo { get; set; } = 120;
    public int BeatsInBar { get; set; } = 4;

    /// <summary>How late the second half of each beat is played, and the second half of each half beat.</summary>
    public float Swing { get; set; }
    public float SwingOfSixteenths { get; set; }

    /// <summary>The volume in decibels, chosen so that all pieces are equally loud.</summary>
    public float Level { get; set; }

    public Scale Scale { get; set; } = new(62, false);
    public List<Staff> Staves { get; } = [];
    public List<Note> Notes { get; } = [];
    public List<(double Beat, Chord Chord)> Harmony { get; } = [];

    /// <summary>The beat at which each passage begins.</summary>
    public List<(double Beat, string Name)> Passages { get; } = [];

    public double LoopStart { get; set; }
    public double LoopEnd { get; set; }
    public double End { get; set; }

    public double SecondsPerBeat => 60 / Tempo;

    public Chord ChordAt(double beat)
    {
        var chord = Harmony[0].Chord;
        foreach (var (from, next) in Harmony)
            if (from <= beat + 1e-6) chord = next;
            else break;
        return chord;
    }

    public int FirstNoteFrom(double beat)
    {
        int first = Notes.FindIndex(note => note.Beat >= beat - 1e-6);
        return first < 0 ? Notes.Count : first;
    }

    /// <summary>When a beat is really played, because of the swing.</summary>
    public double Played(double beat)
    {
        if (Swing > 0) beat = Late(beat, Swing);
        return SwingOfSixteenths > 0 ? Late(beat * 2, SwingOfSixteenths) / 2 : beat;
    }

    static double Late(double beat, double swing)
    {
        double whole = Math.Floor(beat), half = beat - whole;
        return whole + (half < .5 ? half * (1 + 2 * swing) : .5 + swing + (half - .5) * (1 - 2 * swing));
    }
}
