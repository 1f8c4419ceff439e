namespace Publisher;

/// <summary>A record on the disk that several games share.</summary>
interface IKept
{
    /// <summary>Reads what other games have written in the meantime.</summary>
    void Refresh();

    /// <summary>Goes back to the last saved state, because an action that failed may have changed only half of the record.</summary>
    void Forget();
}
