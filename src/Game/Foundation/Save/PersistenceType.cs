namespace Trovano;

/// <summary>Which assignments a saved value accepts, and which of two copies of it wins.</summary>
public enum PersistenceType : short
{
    /// <summary>Takes every assignment; the copy saved last wins.</summary>
    Latest,

    /// <summary>Only ever rises.</summary>
    Highest,

    /// <summary>Only ever falls.</summary>
    Lowest,

    /// <summary>Takes every assignment; the greater copy wins.</summary>
    HighestAndLatest,
}
