/*
 * Binds a saved string to the DataManager methods for its type.
 */
namespace Trovano;

public sealed class CloudString(string key, string value, string defaultValue, PersistenceType type) : PersistentValue<string>(
    key, value, defaultValue, type, DataManager.InitializeString, DataManager.GetString, DataManager.SetString)
{
    public CloudString(string key, string value, PersistenceType type) : this(key, value, value, type) { }
    public CloudString(string key, PersistenceType type) : this(key, "", type) { }

    /// <summary>
    /// Ranks by length, not alphabetically, as ConflictResolver does: "b" is below "aa".
    /// </summary>
    protected override double Rank(string value) => value.Length;
}
