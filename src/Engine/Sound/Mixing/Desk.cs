namespace Engine.Sound;

/// <summary>The mixing desk as it is written: the balance of the game, the names of its faders, and the scenes that change it.</summary>
sealed class Desk
{
    static readonly string[] kinds = ["master", "bus", "scene"];
    static readonly string[] words = ["in", "level", "volume", "rest", "cutoff", "wide", "room"];

    readonly List<Fader> faders = [];
    readonly Dictionary<string, Heard[]> scenes = [];

    public float Master { get; private set; }
    public IReadOnlyList<Fader> Faders => faders;

    public static Desk Read(string file, string text)
    {
        var desk = new Desk();
        foreach (var (line, said, _) in Entry.Lines(text))
        {
            var entry = new Entry(file, line, said);
            switch (entry.Name)
            {
                case "master": desk.Master = entry.Number("level", 0); break;
                case "bus": desk.Add(new Entry(file, line, entry.Rest)); break;
                case "scene": desk.AddScene(new Entry(file, line, entry.Rest)); break;
                default: throw Unknown(entry, "part of a desk", entry.Name, kinds);
            }
        }
        return desk;
    }

    public int Find(string bus) => faders.FindIndex(fader => fader.Name == bus);

    /// <summary>What a scene does to each bus; none if there is no such scene.</summary>
    public Heard[]? Scene(string name) => scenes.GetValueOrDefault(name);

    void Add(Entry entry)
    {
        foreach (string word in entry.Words)
            if (!words.Contains(word)) throw Unknown(entry, "word", word, words);
        int parent = entry["in"] is { } name ? Bus(entry, name) : -1;
        faders.Add(new Fader(entry.Name, parent, entry.Number("level", 0), entry["volume"], entry.Number("rest", 0),
            entry["cutoff"], entry.Number("wide", 1), entry.Number("room", 0)));
    }

    /// <summary>"music=-5:700" turns the music down by 5 dB and takes what lies above 700 Hz.</summary>
    void AddScene(Entry entry)
    {
        var heard = Enumerable.Repeat(Heard.Everywhere, faders.Count).ToArray();
        foreach (string bus in entry.Words)
        {
            float[] values = entry.Numbers(bus);
            heard[Bus(entry, bus)] = Heard.Everywhere with { Gain = Signal.Gain(values[0]), CutOff = values.Length > 1 ? values[1] : Heard.Clear };
        }
        scenes[entry.Name] = heard;
    }

    int Bus(Entry entry, string name) => Find(name) is >= 0 and int found ? found : throw Unknown(entry, "bus", name, faders.Select(f => f.Name));

    static ContentError Unknown(Entry entry, string kind, string wrong, IEnumerable<string> right) =>
        entry.Wrong($"no {kind} \"{wrong}\"{Nearest.Question(wrong, right)}");
}
