namespace Trovano;

/// <summary>The colours that have a name, from content/Colours.json.</summary>
public sealed class ColorPalette : Singleton<ColorPalette>
{
    const string File = "Colours.json";

    readonly Dictionary<string, Colour> colours = Read(File);

    internal static IEnumerable<string> Names => Read(File).Keys;

    /// <summary>White for an unknown name.</summary>
    public Colour GetColor(string name) => colours.GetValueOrDefault(name, Colour.White);

    static Dictionary<string, Colour> Read(string path) => Content.Read<Dictionary<string, Colour>>(path);

    /// <summary>Every colour in the file must be used by its name somewhere in the code. A misspelt name would silently become white.</summary>
    [ContentCheck(File)]
    static void Check(string path)
    {
        var palette = Read(path);
        string[] asked = [.. CodeWords.Of(typeof(ColorPalette).Assembly), .. WorldBook.Colours];
        foreach (string name in palette.Keys) Content.Require("use for a colour", name, asked, palette);
    }
}
