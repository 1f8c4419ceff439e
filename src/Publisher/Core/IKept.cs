namespace Publisher;

/// <summary>A record of a server that several games share.</summary>
interface IKept
{
    /// <summary>Reads what others have written in the meantime.</summary>
    void Refresh();

    /// <summary>Back to what was saved last: nobody knows how far a broken action came.</summary>
    void Forget();
}
