/*
 * Binds a saved bool to the DataManager methods for its type.
 */
namespace Trovano;

public sealed class CloudBool(string key, bool value, bool defaultValue, PersistenceType type) : PersistentValue<bool>(
    key, value, defaultValue, type, DataManager.InitializeBool, DataManager.GetBool, DataManager.SetBool)
{
    public CloudBool(string key, bool value, PersistenceType type) : this(key, value, value, type) { }
    public CloudBool(string key, PersistenceType type) : this(key, false, type) { }

    /// <summary>
    /// True outranks false, matching ConflictResolver, where Highest keeps true if either copy has
    /// it.
    /// </summary>
    protected override double Rank(bool value) => value ? 1 : 0;
}
