namespace Trovano;

/// <summary>Which sixteen colours of a place a thing is painted with. All things with the same paint can be merged and drawn at once.</summary>
public enum Paint
{
    /// <summary>Ground, stone and plants.</summary>
    Land,

    /// <summary>Things that people made, and obstacles.</summary>
    Things,

    /// <summary>Hills and clouds on the horizon.</summary>
    Far,

    /// <summary>The hull, deck and balloon of an airship.</summary>
    Ship,
}
