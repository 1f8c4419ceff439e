namespace Engine;

/// <summary>
/// One texture with every icon that has been shown, only as large as it was needed. An icon is added when it is first asked for.
/// Painting all icons takes a second of processor time, so it is done behind the splash screen on all cores, and kept on the disk.
/// </summary>
static class IconAtlas
{
    /// <summary>An icon in the texture: its number, the largest of its copies that is in there, and its corner in pixels.</summary>
    public readonly record struct Entry(int Icon, int FirstCopy, int X, int Y);

    /// <summary>Pixels of an icon in full size. It can be halved several times, which keeps neighbours apart in the smaller copies.</summary>
    public const int Cell = 192;

    /// <summary>How many mipmaps there are of each icon. Each is half as large as the one before.</summary>
    public const int Levels = 5;

    const int Columns = 10;

    /// <summary>By how many rows the texture grows when it is full. The first row alone is enough for the title screen.</summary>
    const int Step = 2;

    static readonly Lazy<(string[] Names, IconPlan[] Plans)> book = new(ReadBook);
    static readonly Lazy<Dictionary<string, int>> places = new(() => Enumerable.Range(0, book.Value.Names.Length).ToDictionary(i => book.Value.Names[i]));
    static readonly Dictionary<(string Name, int FirstCopy), Rectangle> known = [];
    static readonly HashSet<string> missed = [];
    static Rectangle shared;
    static int cells, quarters;

    public static IEnumerable<string> Names => book.Value.Names;
    public static int Width => Columns * Cell;
    public static int Height => cells <= Columns ? Cell : (cells / (Columns * Step) + 1) * Step * Cell;

    public static List<Entry> Shown { get; } = [];

    public static bool Has(string name) => places.Value.ContainsKey(name);

    /// <summary>
    /// Where an icon lies, in pixels (which stay valid when the texture grows), and which of its copies, counted from there, is sharp at
    /// this size. Null if there is no such icon; that is logged once.
    /// </summary>
    public static (Rectangle Part, float Copy)? Find(string name, float size)
    {
        float copy = Math.Clamp(MathF.Log2(Cell / MathF.Max(1, size)) - 0.25f, 0, Levels - 1);
        int first = copy >= 1 ? 1 : 0;
        if (!known.TryGetValue((name, first), out var part))
        {
            if (!places.Value.TryGetValue(name, out int icon))
            {
                if (missed.Add(name)) Log.Error($"there is no icon \"{name}\"{Nearest.Question(name, Names)}");
                return null;
            }
            known[(name, first)] = part = first == 0 ? TakeCell() : TakeQuarter();
            Shown.Add(new(icon, first, (int)part.X, (int)part.Y));
        }
        return (part, copy - first);
    }

    static Rectangle TakeCell() => new(cells % Columns * Cell, cells++ / Columns * Cell, Cell, Cell);

    /// <summary>Room for an icon of half the size, of which four share a cell. Most icons are shown small.</summary>
    static Rectangle TakeQuarter()
    {
        if (quarters % 4 == 0) shared = TakeCell();
        const int half = Cell / 2;
        var part = new Rectangle(shared.X + quarters % 2 * half, shared.Y + quarters / 2 % 2 * half, half, half);
        quarters++;
        return part;
    }

    static (string[], IconPlan[]) ReadBook()
    {
        var all = Content.Names("Icons").Where(file => file != "Signs").SelectMany(file => Content.Read<Dictionary<string, IconPlan>>("Icons/" + file));
        var sorted = all.OrderBy(icon => icon.Key, StringComparer.Ordinal).ToArray();
        return ([.. sorted.Select(icon => icon.Key)], [.. sorted.Select(icon => icon.Value)]);
    }

    /// <summary>All icons one after another, each in full size and then in its smaller copies. Painted only if the disk does not have them yet.</summary>
    public static Stream Open()
    {
        string recipe = string.Concat(Content.Names("Icons").Select(name => Content.Text("Icons/" + name))) + typeof(IconPainter).Module.ModuleVersionId;
        return Shelf.Open("icons", Shelf.Seal(recipe), (long)BytesOfIcon * book.Value.Plans.Length, Paint);
    }

    public static int BytesOfIcon { get; } = Enumerable.Range(0, Levels).Sum(BytesOf);

    public static int BytesOf(int level) => (Cell >> level) * (Cell >> level) * 4;

    static void Paint(Stream to)
    {
        foreach (var some in book.Value.Plans.Chunk(Columns * 4))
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
