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
    public static int Rows => (book.Value.Names.Length + Columns - 1) / Columns;
    public static int Height => Rows * Cell;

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

    /// <summary>
    /// Row by row of icons, each in full size and then in halves of it. Painting them takes a second of a processor, so they
    /// are kept; and they lie in memory only once, on the graphics card.
    /// </summary>
    public static Stream Open()
    {
        string recipe = string.Concat(Content.Names("Icons").Select(name => Content.Text("Icons/" + name))) + typeof(IconPainter).Module.ModuleVersionId;
        long length = Enumerable.Range(0, Levels).Sum(static level => (long)BytesOfRow(level)) * Rows;
        return Shelf.Open("icons", Shelf.Seal(recipe), length, Paint);
    }

    public static int BytesOfRow(int level) => (Width >> level) * (Cell >> level) * 4;

    static void Paint(Stream to)
    {
        for (int row = 0; row < Rows; row++)
        {
            byte[] pixels = PaintRow(row * Columns);
            to.Write(pixels);
            for (int i = 1; i < Levels; i++) to.Write(pixels = Halve(pixels, Width >> i, Cell >> i));
        }
    }

    static byte[] PaintRow(int first)
    {
        var row = new byte[BytesOfRow(0)];
        Parallel.For(first, Math.Min(first + Columns, book.Value.Plans.Length), place =>
        {
            var icon = IconPainter.Paint(book.Value.Plans[place], Cell);
            int corner = (place - first) * Cell * 4;
            for (int y = 0; y < Cell; y++) Buffer.BlockCopy(icon, y * Cell * 4, row, corner + y * Width * 4, Cell * 4);
        });
        return row;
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
