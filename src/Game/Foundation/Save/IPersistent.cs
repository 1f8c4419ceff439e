namespace Trovano;

/// <summary>A living value that the save store drives.</summary>
public interface IPersistent
{
    /// <summary>Writes the value into the save document.</summary>
    void Flush();

    /// <summary>Reads it from there; after a merge with another device the better value stays.</summary>
    void Load(bool isNeedMerge);

    void Reset();
}
