namespace Trovano;

/// <summary>A stretch of a world with a look of its own.</summary>
public sealed class ZoneDef
{
    /// <summary>The zone's own colours for dust, splashes and splinters, by what they are of.</summary>
    public Dictionary<string, Colour>? pfxPaletteDict;
}
