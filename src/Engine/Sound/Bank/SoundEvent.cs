namespace Engine.Sound;

/// <summary>What the bank knows about one sound or piece of music.</summary>
sealed class SoundEvent
{
    readonly Serving[] takes = [];
    readonly Dictionary<string, SoundEvent> states = [];
    int next;

    /// <summary>A piece of music. Its states are other arrangements of it.</summary>
    public SoundEvent(string name, int bus, Dictionary<string, SoundEvent> arrangements) =>
        (Name, Bus, Loops, Piece, states) = (name, bus, true, new Later<Piece>(), arrangements);

    public SoundEvent(RecipeBook book, string name, Desk desk)
    {
        var recipe = book.Get(name);
        var heading = recipe.Heading;
        (Name, Bus, Loops) = (name, desk.Find(recipe.Bus), recipe.Loops);
        Usual = heading.Number("usual", 1);
        (Near, Far) = (heading.Number("near", 10), heading.Number("far", 90));
        if (recipe.Turn is { } turn) Turn = new Turn(turn);
        foreach (string state in heading.Text("switch", "").Split(',', StringSplitOptions.RemoveEmptyEntries))
        {
            // For example "switch=Small:CrowdSmall,Medium:CrowdMedium".
            string[] pair = state.Split(':');
            states[pair[0]] = new SoundEvent(book, pair[1], desk);
        }
        Loops |= states.Values.Any(state => state.Loops);
        if (recipe.Layers.Count == 0) return;
        Seconds = Kitchen.Seconds(book, name);
        float duck = heading.Number("duck", 0);
        takes = [.. Enumerable.Range(0, recipe.Takes).Select(take => new Serving(name, take, 440, loops: Loops, duck: duck))];
    }

    public string Name { get; }
    public int Bus { get; }
    public Later<Piece>? Piece { get; }

    /// <summary>Whether it plays until it is stopped.</summary>
    public bool Loops { get; }

    /// <summary>How many seconds pass from its start until nothing can be heard any more.</summary>
    public float Seconds { get; }

    /// <summary>The pitch that the game sets when the sound should play as it is written.</summary>
    public float Usual { get; } = 1;

    /// <summary>Up to Near metres it has its full volume, and from Far metres on it cannot be heard.</summary>
    public float Near { get; }
    public float Far { get; }

    public Turn? Turn { get; }
    public IReadOnlyList<Serving> Takes => takes;
    public IReadOnlyDictionary<string, SoundEvent> States => states;

    /// <summary>The next take. They alternate, because hearing the same one twice in a row would be noticed.</summary>
    public Serving? Next() => takes.Length == 0 ? null : takes[next++ % takes.Length];

    /// <summary>The sound to play in this state. If there is none for it, a sound plays its first state, and music plays as usual.</summary>
    public SoundEvent In(string? state) =>
        state is not null && states.TryGetValue(state, out var found) ? found : Piece is null && states.Count > 0 ? states.Values.First() : this;
}
