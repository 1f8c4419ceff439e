namespace Engine.Sound;

/// <summary>All sounds and pieces of music, read from the files in content/Sound.</summary>
sealed class SoundBank
{
    const string Folder = "Sound", Music = Folder + "/Music";

    /// <summary>
    /// How many pieces of music are kept ready: those of the zoo, the ride and its results. The notes of others are made again when they
    /// return.
    /// </summary>
    const int PiecesKept = 3;

    readonly List<SoundEvent> played = [];
    readonly Dictionary<string, SoundEvent?> events = [];
    readonly HashSet<string> pieces = [.. Content.Names(Music)];
    readonly Repertoire repertoire;
    readonly Lazy<Cooks> cooks = new(() => new Cooks());

    public SoundBank()
    {
        Desk = Desk.Read($"{Folder}/Mixer.txt", Content.Text($"{Folder}/Mixer") ?? "");
        foreach (string file in Content.Matching($"{Folder}/Recipes/*.txt")) Book.Add(file, Content.Text(file)!);
        repertoire = new Repertoire(Book, Desk);
    }

    public Desk Desk { get; }
    public RecipeBook Book { get; } = new();
    public IEnumerable<string> Names => Book.Names.Where(IsEvent).Concat(pieces);

    /// <summary>
    /// The sound or piece of music of this name. It is prepared when it is first asked for, so that the first sound need not wait for all
    /// others.
    /// </summary>
    public SoundEvent? Find(string name)
    {
        lock (events)
        {
            if (events.TryGetValue(name, out var known)) return known;
            return events[name] = pieces.Contains(name) ? new SoundEvent(name, Desk.Find("music"), Arrangements(name))
                : IsEvent(name) ? new SoundEvent(Book, name, Desk)
                : null;
        }
    }

    /// <summary>The other arrangements of a piece. "MusicZoo-rain" is played instead of "MusicZoo" while its state is "rain".</summary>
    Dictionary<string, SoundEvent> Arrangements(string name) =>
        pieces.Where(piece => piece.StartsWith(name + '-')).ToDictionary(piece => piece[(name.Length + 1)..], piece => Find(piece)!);

    bool IsEvent(string name) => Book.Has(name) && Book.Get(name) is { IsPart: false, IsInstrument: false };

    /// <summary>Has a take made at once, and then the other takes of the same sound.</summary>
    public void Want(SoundEvent known, Serving serving)
    {
        if (serving.Asked) return;
        foreach (var take in known.Takes.Prepend(serving))
        {
            if (take.Asked) continue;
            take.Asked = true;
            cooks.Value.Make(() => Cook(take), soon: take == serving);
        }
    }

    /// <summary>Has the sounds of buttons and steps made ahead. They must play without delay: a button that is heard late feels broken.</summary>
    public void WantInterface()
    {
        foreach (string name in Names)
            if (Find(name) is { Takes.Count: > 0 } known && Book.Get(name).Bus is "ui" or "footstep") Want(known, known.Takes[0]);
    }

    /// <summary>Has a piece of music made. It begins once all its notes are ready.</summary>
    public void Want(SoundEvent music)
    {
        var ordered = music.Piece!;
        Remember(music);
        if (ordered.Asked) return;
        ordered.Asked = true;
        cooks.Value.Make(soon: true, dish: () =>
        {
            var piece = repertoire.Prepare(Repertoire.Read(music.Name));
            Serving[] missing = [.. piece.Sounds.Distinct().Where(sound => sound.Value is null)];
            int left = missing.Length;
            if (left == 0) ordered.Value = piece;
            foreach (var sound in missing)
                cooks.Value.Make(soon: false, dish: () =>
                {
                    Cook(sound);
                    if (Interlocked.Decrement(ref left) == 0) ordered.Value = piece;
                });
        });
    }

    void Remember(SoundEvent music)
    {
        played.Remove(music);
        played.Add(music);
        if (played.Count <= PiecesKept) return;
        (played[0].Piece!.Value, played[0].Piece!.Asked) = (null, false);
        played.RemoveAt(0);
        repertoire.Keep(played.Select(kept => kept.Piece!.Value).OfType<Piece>());
    }

    /// <summary>Makes a piece of music and waits until it is done.</summary>
    public Piece Perform(SoundEvent music)
    {
        if (music.Piece!.Value is { } ready) return ready;
        var piece = repertoire.Prepare(Repertoire.Read(music.Name));
        Parallel.ForEach(piece.Sounds.Distinct(), Cook);
        return music.Piece.Value = piece;
    }

    /// <summary>Makes one sound. Two threads may make the same one at once, but the result is the same.</summary>
    public void Cook(Serving serving) => serving.Value ??= Kitchen.Cook(Book, serving.Recipe, serving.Take, serving.Note, serving.Held);
}
