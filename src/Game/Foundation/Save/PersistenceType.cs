namespace Trovano;

/// <summary>Which new values a saved value accepts, and which of two copies wins in a merge.</summary>
public enum PersistenceType : short
{
    /// <summary>Accepts every value; the copy that was saved last wins.</summary>
    Latest,

    /// <summary>Accepts only greater values.</summary>
    Highest,

    /// <summary>Accepts only smaller values.</summary>
    Lowest,

    /// <summary>Accepts every value; the greater copy wins, but of two texts the one that was saved last.</summary>
    HighestAndLatest,
}
