namespace Trovano;

/// <summary>
/// A living value that the save store drives. There is one for each key, so the copies of a manager's template share it:
/// a copy of the value would never be saved.
/// </summary>
public interface IPersistent : IShared
{
    /// <summary>Writes the value into the save document.</summary>
    void Flush();

    /// <summary>Reads it from there; after a merge with another device the better value stays.</summary>
    void Load(bool isNeedMerge);

    void Reset();
}
