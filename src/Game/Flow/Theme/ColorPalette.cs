namespace Trovano;

public sealed class ColorPalette : Singleton<ColorPalette>
{
    /// <summary>White for a name that the palette does not have.</summary>
    public Colour GetColor(string name) => Colour.White;
}
