namespace Engine;

/// <summary>One picture with all icons. They are painted behind the splash, on all cores.</summary>
static class IconAtlas
{
    /// <summary>Pixels of an icon; a number that can be halved often keeps the smaller copies apart from each other.</summary>
    public const int Cell = 192;

    public const int Columns = 10, Levels = 5;

    static readonly Lazy<(string[] Names, IconPlan[] Plans)> book = new(ReadBook);
    static readonly Lazy<Dictionary<string, int>> places = new(() => Enumerable.Range(0, book.Value.Names.Length).ToDictionary(i => book.Value.Names[i]));
    static readonly Lazy<Task<byte[][]>> painting = new(() => Task.Run(Paint));
    static readonly HashSet<string> missed = [];

    public static IEnumerable<string> Names => book.Value.Names;
    public static int Width => Columns * Cell;
    public static int Height => (book.Value.Names.Length + Columns - 1) / Columns * Cell;

    /// <summary>The atlas in full size and in halves of it. Asking for the first time starts the painting.</summary>
    public static Task<byte[][]> Pixels => painting.Value;

    /// <summary>Where an icon lies, from 0 to 1; nothing if there is none of that name, which is told once.</summary>
    public static Rectangle? Part(string name)
    {
        if (places.Value.TryGetValue(name, out int place))
            return new((float)(place % Columns) / Columns, place / Columns * Cell / (float)Height, 1f / Columns, Cell / (float)Height);
        if (missed.Add(name)) Log.Error($"there is no icon \"{name}\"{Nearest.Question(name, Names)}");
        return null;
    }

    static (string[], IconPlan[]) ReadBook()
    {
        var all = Content.Names("Icons").Where(file => file != "Signs").SelectMany(file => Content.Read<Dictionary<string, IconPlan>>("Icons/" + file));
        var sorted = all.OrderBy(icon => icon.Key, StringComparer.Ordinal).ToArray();
        return ([.. sorted.Select(icon => icon.Key)], [.. sorted.Select(icon => icon.Value)]);
    }

    static byte[][] Paint()
    {
        var levels = new byte[Levels][];
        for (int i = 0; i < Levels; i++) levels[i] = new byte[(Width >> i) * (Height >> i) * 4];
        Parallel.For(0, book.Value.Plans.Length, place =>
        {
            var pixels = IconPainter.Paint(book.Value.Plans[place], Cell);
            for (int i = 0, size = Cell; i < Levels; i++, size /= 2)
            {
                Put(pixels, size, levels[i], Width >> i, place % Columns * size, place / Columns * size);
                pixels = Halve(pixels, size);
            }
        });
        return levels;
    }

    static void Put(byte[] icon, int size, byte[] atlas, int width, int left, int top)
    {
        for (int y = 0; y < size; y++) Buffer.BlockCopy(icon, y * size * 4, atlas, ((top + y) * width + left) * 4, size * 4);
    }

    static byte[] Halve(byte[] from, int size)
    {
        int half = size / 2;
        var to = new byte[half * half * 4];
        for (int y = 0; y < half; y++)
            for (int i = 0; i < half * 4; i++)
            {
                int at = y * 2 * size * 4 + i / 4 * 8 + i % 4;
                to[y * half * 4 + i] = (byte)((from[at] + from[at + 4] + from[at + size * 4] + from[at + size * 4 + 4] + 2) / 4);
            }
        return to;
    }
}
