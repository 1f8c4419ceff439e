namespace Trovano;

/// <summary>Colours that have a meaning, by its name: content/Colours.json.</summary>
public sealed class ColorPalette : Singleton<ColorPalette>
{
    const string File = "Colours.json";

    readonly Dictionary<string, Colour> colours = Read(File);

    internal static IEnumerable<string> Names => Read(File).Keys;

    /// <summary>White for a name that the palette does not have.</summary>
    public Colour GetColor(string name) => colours.GetValueOrDefault(name, Colour.White);

    static Dictionary<string, Colour> Read(string path) => Content.Read<Dictionary<string, Colour>>(path);

    /// <summary>What asks for a misspelt colour would turn white without a word.</summary>
    [ContentCheck(File)]
    static void Check(string path)
    {
        var palette = Read(path);
        string[] asked = [.. CodeWords.Of(typeof(ColorPalette).Assembly), .. WorldBook.Colours];
        foreach (string name in palette.Keys) Content.Require("use for a colour", name, asked, palette);
    }
}
