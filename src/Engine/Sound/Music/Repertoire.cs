namespace Engine.Sound;

/// <summary>Makes pieces ready to be played: reads the score and has every note of it made.</summary>
sealed class Repertoire(RecipeBook book, Desk desk)
{
    const int DrumTakes = 4;

    readonly Dictionary<(string Instrument, int Key), Serving> notes = [];

    public static Score Read(string name)
    {
        string path = $"Sound/Music/{name}";
        return ScoreReader.Read(path + ".txt", Content.Text(path) ?? throw new FileNotFoundException($"there is no score {path}"));
    }

    public Piece Prepare(Score score)
    {
        var musicians = score.Staves.Select(Hire).ToArray();
        var sounds = new Serving[score.Notes.Count];
        var bends = new float[score.Notes.Count];
        var struck = new int[score.Staves.Count];
        lock (notes)
        {
            for (int i = 0; i < sounds.Length; i++)
            {
                var note = score.Notes[i];
                string instrument = score.Staves[note.Staff].Instrument;
                // Drums have four takes in turn, or a roll would sound like a machine. Of the others every second key is made and bent.
                bool drum = musicians[note.Staff].Drums;
                int key = drum ? struck[note.Staff]++ % DrumTakes : note.Key / 2 * 2;
                bends[i] = drum ? 0 : note.Key - key;
                if (!notes.TryGetValue((instrument, key), out var sound))
                    notes[(instrument, key)] = sound = new Serving(instrument, key, drum ? 440 : Signal.Hertz(key));
                sounds[i] = sound;
            }
        }
        return new Piece(score, musicians, sounds, bends);
    }

    Musician Hire(Staff staff)
    {
        if (!book.Has(staff.Instrument))
            throw new InvalidDataException($"{staff.Name}: no instrument \"{staff.Instrument}\"{Nearest.Question(staff.Instrument, book.Names.Where(n => book.Get(n).IsInstrument))}");
        var heading = book.Get(staff.Instrument).Heading;
        return new Musician(staff, desk.Find(staff.Bus), heading.Number("release", .12f), heading.Has("ring"), heading.Has("fixed"));
    }
}
