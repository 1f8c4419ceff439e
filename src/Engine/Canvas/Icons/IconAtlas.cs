namespace Engine;

/// <summary>One picture with all icons. It is made behind the splash, on all cores.</summary>
static class IconAtlas
{
    /// <summary>Pixels of an icon; a number that can be halved often keeps the smaller copies apart from each other.</summary>
    public const int Cell = 192;

    public const int Columns = 10, Levels = 5;

    static readonly Lazy<(string[] Names, IconPlan[] Plans)> book = new(ReadBook);
    static readonly Lazy<Dictionary<string, int>> places = new(() => Enumerable.Range(0, book.Value.Names.Length).ToDictionary(i => book.Value.Names[i]));
    static readonly HashSet<string> missed = [];

    public static IEnumerable<string> Names => book.Value.Names;
    public static int Width => Columns * Cell;
    public static int Height => (book.Value.Names.Length + Columns - 1) / Columns * Cell;

    public static bool Has(string name) => places.Value.ContainsKey(name);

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

    /// <summary>The atlas in full size and in halves of it. Painting it takes a second of a processor, so it is kept.</summary>
    public static byte[][] Make()
    {
        string recipe = string.Concat(Content.Names("Icons").Select(name => Content.Text("Icons/" + name))) + typeof(IconPainter).Module.ModuleVersionId;
        var levels = new byte[Levels][];
        levels[0] = Shelf.Fetch("icons", Shelf.Seal(recipe), Paint, Read, static (pixels, file) => file.Write(pixels));
        for (int i = 1; i < Levels; i++) levels[i] = Halve(levels[i - 1], Width >> i, Height >> i);
        return levels;
    }

    static byte[] Read(BinaryReader file)
    {
        var pixels = new byte[Width * Height * 4];
        file.BaseStream.ReadExactly(pixels);
        return pixels;
    }

    static byte[] Paint()
    {
        var atlas = new byte[Width * Height * 4];
        Parallel.For(0, book.Value.Plans.Length, place =>
        {
            var icon = IconPainter.Paint(book.Value.Plans[place], Cell);
            int corner = (place / Columns * Cell * Width + place % Columns * Cell) * 4;
            for (int y = 0; y < Cell; y++) Buffer.BlockCopy(icon, y * Cell * 4, atlas, corner + y * Width * 4, Cell * 4);
        });
        return atlas;
    }

    static byte[] Halve(byte[] from, int width, int height)
    {
        var to = new byte[width * height * 4];
        Parallel.For(0, height, y =>
        {
            int row = width * 8;
            for (int i = 0; i < width * 4; i++)
            {
                int at = y * 2 * row + i / 4 * 8 + i % 4;
                to[y * width * 4 + i] = (byte)((from[at] + from[at + 4] + from[at + row] + from[at + row + 4] + 2) / 4);
            }
        });
        return to;
    }
}
