namespace Trovano;

/// <summary>
/// A saved value, as <see cref="DataManager"/> sees it. There is one object for each key, which the copies of a manager's template share: a copied
/// value would never be saved.
/// </summary>
public interface IPersistent : IShared
{
    /// <summary>Writes the value into the save document.</summary>
    void Flush();

    /// <summary>Reads the value from the document. After a merge with another device the better value stays.</summary>
    void Load(bool isNeedMerge);

    void Reset();
}
