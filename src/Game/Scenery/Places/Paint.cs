namespace Trovano;

/// <summary>Which sixteen colours of a place something is painted with. Everything of one paint can be merged and drawn at once.</summary>
public enum Paint
{
    /// <summary>Ground, stone and plants.</summary>
    Land,

    /// <summary>What people made, and what lies in the way.</summary>
    Things,

    /// <summary>Hills and clouds that never come near.</summary>
    Far,

    /// <summary>Hull, deck and balloon.</summary>
    Ship,
}
