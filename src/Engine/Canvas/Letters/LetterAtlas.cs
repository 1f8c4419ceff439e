namespace Engine;

/// <summary>A letter in the atlas: its part of the texture, from 0 to 1, and its box round the pen, in ems.</summary>
readonly record struct Letter(Rectangle Part, Rectangle Box)
{
    public bool IsSeen => Part.Width > 0;
}

/// <summary>
/// One texture with every letter and sign that has been shown. A letter is added when it is first needed. When the texture is full it
/// begins anew with more room, and the letters on the screen are added again at once.
/// </summary>
static class LetterAtlas
{
    public const int Width = 2048;

    /// <summary>The greatest height in pixels. It is enough for about 3000 Chinese letters, more than a player meets in an evening.</summary>
    const int Highest = 8192;

    /// <summary>A letter that still has to be copied to the graphics card.</summary>
    public readonly record struct Fresh(int X, int Y, int Width, int Height, byte[] Distances);

    static readonly Dictionary<(object Source, int Code), Letter> letters = [];
    static int x = 1, y = 1, rowHeight;

    public static List<Fresh> Waiting { get; } = [];

    public static int Height { get; private set; } = 2048;

    /// <summary>Grows when the atlas begins anew. All places in it that were looked up before are invalid then.</summary>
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

    /// <summary>Draws many letters at once, on all cores. Drawn one by one, a page of Chinese would stop the game for a moment.</summary>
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
