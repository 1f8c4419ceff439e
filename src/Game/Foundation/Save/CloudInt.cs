/*
 * Binds a saved int to the DataManager methods for its type.
 */
namespace Trovano;

public sealed class CloudInt(string key, int value, int defaultValue, PersistenceType type) : PersistentValue<int>(
    key, value, defaultValue, type, DataManager.InitializeInt, DataManager.GetInt, DataManager.SetInt)
{
    public CloudInt(string key, int value, PersistenceType type) : this(key, value, value, type) { }
    public CloudInt(string key, PersistenceType type) : this(key, 0, type) { }

    /// <summary>
    /// A double holds every int exactly, so neighbouring values still rank differently.
    /// </summary>
    protected override double Rank(int value) => value;
}
