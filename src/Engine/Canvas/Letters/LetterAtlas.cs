namespace Engine;

/// <summary>Where a letter lies in the atlas (0 to 1) and round its pen (in ems).</summary>
readonly record struct Letter(Rectangle Part, Rectangle Box)
{
    public bool IsSeen => Part.Width > 0;
}

/// <summary>
/// One picture with every letter and sign that has been shown. They come into it when they are first asked for; when it
/// is full it begins anew with more room, and what is on the screen comes back at once.
/// </summary>
static class LetterAtlas
{
    public const int Width = 2048;

    /// <summary>Enough for some 3000 letters of Chinese; more than any player meets in an evening.</summary>
    const int Highest = 8192;

    /// <summary>A letter that the graphics card has not got yet.</summary>
    public readonly record struct Fresh(int X, int Y, int Width, int Height, byte[] Distances);

    static readonly Dictionary<(object Source, int Code), Letter> letters = [];
    static int x = 1, y = 1, rowHeight;

    public static List<Fresh> Waiting { get; } = [];

    public static int Height { get; private set; } = 2048;

    /// <summary>Rises when the atlas begins anew: then every place in it is void.</summary>
    public static int Version { get; private set; }

    public static Letter Find(FontFamily.Script script, int code)
    {
        if (letters.TryGetValue((script, code), out var letter)) return letter;
        return Add(script, code, LetterDrawing.Of(script.Font, code, script.Roundness));
    }

    public static Letter Sign(string name)
    {
        if (letters.TryGetValue((name, 0), out var letter)) return letter;
        return Add(name, 0, SignDrawing.Of(name));
    }

    public static bool Has(FontFamily.Script script, int code) => letters.ContainsKey((script, code));

    /// <summary>Draws many letters at once, on all cores: a page of Chinese would stop the game for a moment otherwise.</summary>
    public static void Prepare(List<(FontFamily.Script Script, int Code)> missing)
    {
        var drawings = new LetterDrawing?[missing.Count];
        foreach (var (script, _) in missing) _ = script.Font;
        Parallel.For(0, missing.Count, i => drawings[i] = LetterDrawing.Of(missing[i].Script.Font, missing[i].Code, missing[i].Script.Roundness));
        for (int i = 0; i < drawings.Length; i++)
            if (!Has(missing[i].Script, missing[i].Code)) Add(missing[i].Script, missing[i].Code, drawings[i]);
    }

    static Letter Add(object source, int code, LetterDrawing? drawing)
    {
        if (drawing is null) return letters[(source, code)] = default;
        if (x + drawing.Width + 1 > Width) (x, y, rowHeight) = (1, y + rowHeight + 1, 0);
        if (y + drawing.Height + 1 > Height) Clear();
        Waiting.Add(new(x, y, drawing.Width, drawing.Height, drawing.Distances));
        var letter = new Letter(new((float)x / Width, (float)y / Height, (float)drawing.Width / Width, (float)drawing.Height / Height), drawing.Box);
        x += drawing.Width + 1;
        rowHeight = Math.Max(rowHeight, drawing.Height);
        return letters[(source, code)] = letter;
    }

    static void Clear()
    {
        letters.Clear();
        Waiting.Clear();
        Height = Math.Min(Height * 2, Highest);
        (x, y, rowHeight) = (1, 1, 0);
        Version++;
    }
}
