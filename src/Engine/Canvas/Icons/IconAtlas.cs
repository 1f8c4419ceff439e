namespace Engine;

/// <summary>
/// One picture with every icon that has been shown. They come into it when they are first asked for. Painting all of them takes
/// a second of a processor, so that is done behind the splash, on all cores, and kept.
/// </summary>
static class IconAtlas
{
    /// <summary>Pixels of an icon; a number that can be halved often keeps the smaller copies apart from each other.</summary>
    public const int Cell = 192;

    public const int Columns = 10, Levels = 5;

    /// <summary>When the picture is full it gets this many more rows. The first one alone is enough for the title.</summary>
    const int Step = 4;

    static readonly Lazy<(string[] Names, IconPlan[] Plans)> book = new(ReadBook);
    static readonly Lazy<Dictionary<string, int>> places = new(() => Enumerable.Range(0, book.Value.Names.Length).ToDictionary(i => book.Value.Names[i]));
    static readonly Dictionary<string, int> cells = [];
    static readonly HashSet<string> missed = [];

    public static IEnumerable<string> Names => book.Value.Names;
    public static int Width => Columns * Cell;
    public static int Height => Shown.Count <= Columns ? Cell : (Shown.Count / (Columns * Step) + 1) * Step * Cell;

    /// <summary>The icons in the picture by their places among all, in the order of its cells.</summary>
    public static List<int> Shown { get; } = [];

    public static bool Has(string name) => places.Value.ContainsKey(name);

    /// <summary>Where an icon lies, in pixels, which hold when the picture grows; nothing if there is none of that name, which is told once.</summary>
    public static Rectangle? Part(string name)
    {
        if (!cells.TryGetValue(name, out int cell))
        {
            if (!places.Value.TryGetValue(name, out int place))
            {
                if (missed.Add(name)) Log.Error($"there is no icon \"{name}\"{Nearest.Question(name, Names)}");
                return null;
            }
            cells[name] = cell = Shown.Count;
            Shown.Add(place);
        }
        return new(cell % Columns * Cell, cell / Columns * Cell, Cell, Cell);
    }

    static (string[], IconPlan[]) ReadBook()
    {
        var all = Content.Names("Icons").Where(file => file != "Signs").SelectMany(file => Content.Read<Dictionary<string, IconPlan>>("Icons/" + file));
        var sorted = all.OrderBy(icon => icon.Key, StringComparer.Ordinal).ToArray();
        return ([.. sorted.Select(icon => icon.Key)], [.. sorted.Select(icon => icon.Value)]);
    }

    /// <summary>All icons one after another, each in full size and then in halves of it.</summary>
    public static Stream Open()
    {
        string recipe = string.Concat(Content.Names("Icons").Select(name => Content.Text("Icons/" + name))) + typeof(IconPainter).Module.ModuleVersionId;
        return Shelf.Open("icons", Shelf.Seal(recipe), (long)BytesOfIcon * book.Value.Plans.Length, Paint);
    }

    public static int BytesOfIcon { get; } = Enumerable.Range(0, Levels).Sum(BytesOf);

    public static int BytesOf(int level) => (Cell >> level) * (Cell >> level) * 4;

    static void Paint(Stream to)
    {
        foreach (var some in book.Value.Plans.Chunk(Columns * Step))
        {
            var painted = new byte[some.Length][];
            Parallel.For(0, some.Length, i => painted[i] = PaintInAllSizes(some[i]));
            foreach (byte[] icon in painted) to.Write(icon);
        }
    }

    static byte[] PaintInAllSizes(IconPlan plan)
    {
        byte[] pixels = IconPainter.Paint(plan, Cell);
        var all = new List<byte>(BytesOfIcon);
        all.AddRange(pixels);
        for (int i = 1; i < Levels; i++) all.AddRange(pixels = Halve(pixels, Cell >> i));
        return [.. all];
    }

    static byte[] Halve(byte[] from, int size)
    {
        var to = new byte[size * size * 4];
        int row = size * 8;
        for (int i = 0; i < to.Length; i++)
        {
            int at = i / (size * 4) * 2 * row + i / 4 % size * 8 + i % 4;
            to[i] = (byte)((from[at] + from[at + 4] + from[at + row] + from[at + row + 4] + 2) / 4);
        }
        return to;
    }
}
