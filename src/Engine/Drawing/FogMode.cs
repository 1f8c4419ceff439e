namespace Engine;

/// <summary>How the fog gets thicker with the distance from where it begins.</summary>
public enum FogMode
{
    /// <summary>Clear for a long way, then quickly thicker: the horizon disappears while the herd stays sharp.</summary>
    Squared,

    /// <summary>Thick already close by, as under water.</summary>
    Exponential,

    /// <summary>Evenly. At a distance of 1 / density nothing can be seen.</summary>
    Linear,
}
