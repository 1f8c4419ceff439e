namespace Trovano;

/// <summary>What dust, splinters or leaves of a zone are coloured like.</summary>
public readonly record struct PfxColorDef(string key, Colour color)
{
    /// <summary>The key of what feet whirl up.</summary>
    public const string Dust = "dust";
}
