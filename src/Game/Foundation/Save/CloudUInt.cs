/*
 * Binds a saved uint to the DataManager methods for its type.
 */
namespace Trovano;

public sealed class CloudUInt(string key, uint value, uint defaultValue, PersistenceType type) : PersistentValue<uint>(
    key, value, defaultValue, type, DataManager.InitializeUInt, DataManager.GetUInt, DataManager.SetUInt)
{
    public CloudUInt(string key, uint value, PersistenceType type) : this(key, value, value, type) { }
    public CloudUInt(string key, PersistenceType type) : this(key, 0, type) { }

    /// <summary>
    /// Even 4,294,967,295 fits a double exactly, so no two values share a rank.
    /// </summary>
    protected override double Rank(uint value) => value;
}
