namespace Engine;

/// <summary>How fog thickens with the distance from where it begins.</summary>
public enum FogMode
{
    /// <summary>Clear for long, then quickly: the horizon melts while the herd stays sharp.</summary>
    Squared,

    /// <summary>Most of it near by, as under water.</summary>
    Exponential,

    /// <summary>Evenly; nothing is left at 1 / density.</summary>
    Linear,
}
