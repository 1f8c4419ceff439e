namespace Engine.Sound;

/// <summary>Plays a piece: it reads the notes in time and gives them to the mixer.</summary>
sealed class Conductor(int sound, Later<Piece> ordered)
{
    /// <summary>How many seconds the last notes may ring.</summary>
    const double Tail = 3;

    /// <summary>How much notes vary, as if played by people: at most this late, and by this many decibels louder or quieter.</summary>
    const float LatestSeconds = .005f, Unevenness = .8f;

    readonly Chance chance = new(5);
    Piece? piece;
    Section section;
    double beat;
    int next, passage, played;

    public int Sound => sound;

    /// <summary>Goes to another section. The intro is played only if the piece has not begun yet, and the outro begins with the next bar.</summary>
    public void GoTo(Section wanted)
    {
        if (wanted == Section.Intro && piece is not null) return;
        section = wanted;
    }

    /// <summary>Plays this many samples. Returns whether the piece goes on.</summary>
    public bool Play(Mixer mixer, int frames)
    {
        if (piece is null && !Begin()) return true;
        var score = piece!.Score;
        double beatsPerFrame = 1 / (score.SecondsPerBeat * Signal.Rate);
        foreach (var musician in piece.Musicians) musician.Advance(played, frames);
        for (int done = 0; done < frames;)
        {
            double turn = Turn(score), until = Math.Min(beat + (frames - done) * beatsPerFrame, turn);
            while (next < score.Notes.Count && score.Notes[next].Beat < until - 1e-9) Play(mixer, next++, done, beatsPerFrame);
            done += Math.Max(1, (int)Math.Round((until - beat) / beatsPerFrame));
            beat = until;
            Count(score);
            if (until >= turn) JumpTo(section == Section.Outro ? score.LoopEnd : score.LoopStart);
        }
        return beat < score.End + Tail / score.SecondsPerBeat;
    }

    bool Begin()
    {
        if ((piece = ordered.Value) is null) return false;
        JumpTo(section == Section.Intro ? 0 : piece.Score.LoopStart);
        if (section == Section.Intro) section = Section.Loop;
        played = 0;
        foreach (var musician in piece.Musicians) musician.Begin(played);
        return true;
    }

    /// <summary>The beat at which the piece jumps to another place: the end of its loop or, if the outro is wanted, the next bar line.</summary>
    double Turn(Score score)
    {
        if (beat >= score.LoopEnd) return double.PositiveInfinity;
        return section == Section.Outro ? Math.Ceiling(beat / score.BeatsInBar - 1e-6) * score.BeatsInBar : score.LoopEnd;
    }

    void JumpTo(double to)
    {
        beat = to;
        next = piece!.Score.FirstNoteFrom(to);
        passage = piece.Score.Passages.FindLastIndex(p => p.Beat <= to + 1e-6);
        played++;
    }

    void Count(Score score)
    {
        while (passage + 1 < score.Passages.Count && score.Passages[passage + 1].Beat <= beat && beat < score.LoopEnd)
            if (score.Passages[++passage].Beat > score.LoopStart) played++;
    }

    void Play(Mixer mixer, int index, int done, double beatsPerFrame)
    {
        var note = piece!.Score.Notes[index];
        var musician = piece.Musicians[note.Staff];
        if (!musician.Plays || piece.Sounds[index].Value is not { } take) return;
        var staff = musician.Staff;
        float level = staff.Level + piece.Score.Level + 22 * MathF.Log10(note.Force) + Accent(note.Beat) + Unevenness * chance.Around();
        // Low notes and drums stay in the middle. The others are spread from left to right, as on a keyboard.
        float pan = staff.Pan * 1.5f + (musician.Drums || note.Key < 54 ? 0 : .01f * (note.Key - 66));
        float cutOff = note.Force >= .95f ? Heard.Clear : 12500 * MathF.Max(.3f, note.Force);
        var heard = new Heard(Signal.Gain(level), Math.Clamp(pan, -.9f, .9f), Signal.Ratio(piece.Bends[index]), cutOff, staff.Send);
        int late = (int)((piece.Score.Played(note.Beat) - beat) / beatsPerFrame + chance.Next() * LatestSeconds * Signal.Rate);
        int length = musician.Rings ? 0 : (int)(note.Length / beatsPerFrame * .97);
        mixer.Note(sound, take, heard, musician, done + Math.Max(0, late), length);
    }

    /// <summary>The accent of a beat in decibels. The first beat of a bar is strongest, and notes between beats are quieter.</summary>
    float Accent(double at)
    {
        double inBar = at % piece!.Score.BeatsInBar;
        return inBar < .01 ? 1.2f : Whole(inBar) ? .6f : Whole(inBar * 2) ? 0 : -1.2f;

        static bool Whole(double x) => Math.Abs(x - Math.Round(x)) < .01;
    }
}
