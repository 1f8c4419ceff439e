namespace Trovano;

/// <summary>Colours that have a meaning, by its name: content/Colours.json.</summary>
public sealed class ColorPalette : Singleton<ColorPalette>
{
    readonly Dictionary<string, Colour> colours = Content.Read<Dictionary<string, Colour>>("Colours");

    /// <summary>White for a name that the palette does not have.</summary>
    public Colour GetColor(string name) => colours.GetValueOrDefault(name, Colour.White);

    [ContentCheck("Colours.json")]
    static void Check(string path) => Content.Read<Dictionary<string, Colour>>(path);
}
