namespace Trovano;

/// <summary>The colour that an effect has in a zone: its dust, splinters or leaves.</summary>
public readonly record struct PfxColorDef(string key, Colour color)
{
    /// <summary>The key for the dust that feet whirl up.</summary>
    public const string Dust = "dust";
}
