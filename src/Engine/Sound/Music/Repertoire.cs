namespace Engine.Sound;

/// <summary>Prepares pieces for playing: reads the score and finds the sound that each note needs.</summary>
sealed class Repertoire(RecipeBook book, Desk desk)
{
    const int DrumTakes = 4;

    readonly Dictionary<(string Instrument, int Key, float Held), Serving> notes = [];

    public static Score Read(string name)
    {
        string path = $"Sound/Music/{name}";
        return ScoreReader.Read(path + ".txt", Content.Text(path) ?? throw Content.Missing(path));
    }

    public Piece Prepare(Score score)
    {
        var musicians = score.Staves.Select(Hire).ToArray();
        var keys = KeysOf(score, musicians);
        var sounds = new Serving[keys.Length];
        var bends = new float[keys.Length];
        lock (notes)
        {
            var held = Longest(score, musicians, keys);
            for (int i = 0; i < keys.Length; i++)
            {
                var note = score.Notes[i];
                string instrument = score.Staves[note.Staff].Instrument;
                bool drum = musicians[note.Staff].Drums;
                var wanted = (instrument, keys[i], held[(instrument, keys[i])]);
                if (!notes.TryGetValue(wanted, out var sound))
                    notes[wanted] = sound = new Serving(instrument, keys[i], drum ? 440 : Signal.Hertz(keys[i]), wanted.Item3);
                (sounds[i], bends[i]) = (sound, drum ? 0 : note.Key - keys[i]);
            }
        }
        return new Piece(score, musicians, sounds, bends);
    }

    /// <summary>Forgets the notes that none of these pieces needs.</summary>
    public void Keep(IEnumerable<Piece> pieces)
    {
        var needed = pieces.SelectMany(piece => piece.Sounds).ToHashSet();
        lock (notes)
            foreach (var (key, sound) in notes)
                if (!needed.Contains(sound)) notes.Remove(key);
    }

    /// <summary>
    /// Which sound each note uses. A drum has four that alternate, because a roll with a single one would sound like a machine. Other
    /// instruments have a sound for every second key, which is bent for the key beside it.
    /// </summary>
    static int[] KeysOf(Score score, Musician[] musicians)
    {
        var struck = new int[musicians.Length];
        return [.. score.Notes.Select(note => musicians[note.Staff].Drums ? struck[note.Staff]++ % DrumTakes : note.Key / 2 * 2)];
    }

    /// <summary>The longest time for which each key is held, in seconds. It is rounded up, so that pieces can share their notes.</summary>
    static Dictionary<(string, int), float> Longest(Score score, Musician[] musicians, int[] keys)
    {
        var longest = new Dictionary<(string, int), float>();
        for (int i = 0; i < keys.Length; i++)
        {
            var note = score.Notes[i];
            float seconds = (float)(note.Length * score.SecondsPerBeat) + musicians[note.Staff].Release + .1f;
            var key = (score.Staves[note.Staff].Instrument, keys[i]);
            longest[key] = MathF.Max(longest.GetValueOrDefault(key), MathF.Pow(2, MathF.Ceiling(MathF.Log2(seconds))));
        }
        return longest;
    }

    Musician Hire(Staff staff)
    {
        if (!book.Has(staff.Instrument))
            throw staff.Written.Unknown("instrument", staff.Instrument, book.Names.Where(n => book.Get(n).IsInstrument));
        int bus = desk.Bus(staff.Written, staff.Bus);
        var heading = book.Get(staff.Instrument).Heading;
        return new Musician(staff, bus, heading.Number("release", .12f), heading.Has("ring"), heading.Has("fixed"));
    }
}
