namespace Engine.Sound;

/// <summary>
/// The mixing desk as its file describes it: the levels of all buses, the names by which the game controls them, and scenes that change many at
/// once.
/// </summary>
sealed class Desk
{
    static readonly string[] kinds = ["master", "bus", "scene"];
    static readonly string[] words = ["in", "level", "volume", "rest", "cutoff", "wide", "room"];

    readonly string file;
    readonly List<Fader> faders = [];
    readonly List<(string Name, Entry Entry)> namedFaders = [], namedScenes = [];
    readonly Dictionary<string, Heard[]> scenes = [];

    Desk(string file) => this.file = file;

    public float Master { get; private set; }
    public IReadOnlyList<Fader> Faders => faders;

    public static Desk Read(string file, string text)
    {
        var desk = new Desk(file);
        foreach (var (line, said, _) in Entry.Lines(text))
        {
            var entry = new Entry(file, line, said);
            switch (entry.Name)
            {
                case "master": desk.SetMaster(entry); break;
                case "bus": desk.Add(new Entry(file, line, entry.Rest)); break;
                case "scene": desk.AddScene(new Entry(file, line, entry.Rest)); break;
                default: throw entry.Unknown("part of a desk", entry.Name, kinds);
            }
        }
        return desk;
    }

    public int Find(string bus) => faders.FindIndex(fader => fader.Name == bus);

    /// <summary>What a scene does to each bus. Null if there is no such scene.</summary>
    public Heard[]? Scene(string name) => scenes.GetValueOrDefault(name);

    public void Require(string[] faderNames, string[] sceneNames)
    {
        Require("fader", faderNames, namedFaders);
        Require("scene", sceneNames, namedScenes);
    }

    void Require(string kind, string[] needed, List<(string Name, Entry Entry)> written)
    {
        foreach (var (name, entry) in written)
            if (!needed.Contains(name)) throw entry.Unknown(kind, name, needed);
        if (needed.Except(written.Select(static one => one.Name)).FirstOrDefault() is { } missing)
            throw new ContentError(file, 1, $"the {kind} \"{missing}\" is missing");
    }

    void SetMaster(Entry entry)
    {
        Values.Check(entry, ["level"]);
        Master = entry.Number("level", 0);
    }

    void Add(Entry entry)
    {
        Values.Check(entry, words);
        foreach (string word in (string[])["volume", "cutoff"])
            if (entry[word] is { } fader) namedFaders.Add((fader, entry));
        int parent = entry["in"] is { } name ? Bus(entry, name) : -1;
        faders.Add(new Fader(entry.Name, parent, entry.Number("level", 0), entry["volume"], entry.Number("rest", 0),
            entry["cutoff"], entry.Number("wide", 1), entry.Number("room", 0)));
    }

    /// <summary>Reads a scene. "music=-5:700" makes the music 5 dB quieter and removes what lies above 700 Hz.</summary>
    void AddScene(Entry entry)
    {
        var heard = Enumerable.Repeat(Heard.Everywhere, faders.Count).ToArray();
        foreach (string bus in entry.Words)
        {
            float[] values = entry.Numbers(bus);
            Values.Require(entry, bus, "level", values[0]);
            if (values.Length > 1) Values.Require(entry, bus, "lp", values[1]);
            heard[Bus(entry, bus)] = Heard.Everywhere with { Gain = Signal.Gain(values[0]), CutOff = values.Length > 1 ? values[1] : Heard.Clear };
        }
        scenes[entry.Name] = heard;
        namedScenes.Add((entry.Name, entry));
    }

    /// <summary>The bus that an entry names. A name that the desk does not have is refused.</summary>
    public int Bus(Entry entry, string name) => Find(name) is >= 0 and int found ? found : throw entry.Unknown("bus", name, faders.Select(f => f.Name));
}
