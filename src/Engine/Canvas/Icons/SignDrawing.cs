namespace Engine;

/// <summary>Draws signs as distance fields, as letters are. So they can have any colour and outline and stay sharp in any size.</summary>
static class SignDrawing
{
    static readonly Lazy<Dictionary<string, IconPart[]>> signs = new(() => Content.Read<Dictionary<string, IconPart[]>>("Icons/Signs"));

    public static IEnumerable<string> Names => signs.Value.Keys;
    public static bool Exists(string name) => signs.Value.ContainsKey(name);

    /// <summary>The drawing of a sign. Its whole grid is one em wide, with the pen in the middle.</summary>
    public static LetterDrawing Of(string name)
    {
        const int border = LetterDrawing.Border, size = (int)LetterDrawing.Em + 2 * border;
        const float unit = 100 / LetterDrawing.Em;
        var distance = new float[size * size];
        for (int y = 0; y < size; y++)
            for (int x = 0; x < size; x++)
                distance[y * size + x] = Distance(signs.Value[name], new Vector2(x + 0.5f - border, y + 0.5f - border) * unit) / unit;
        return new(size, size, LetterDrawing.Pack(distance), new Rectangle(-size / 2f, -size / 2f, size, size) / LetterDrawing.Em);
    }

    static float Distance(IconPart[] parts, Vector2 point)
    {
        float distance = float.MaxValue;
        foreach (var part in parts) distance = part.Cut ? MathF.Max(distance, -part.Distance(point)) : MathF.Min(distance, part.Distance(point));
        return distance;
    }
}
