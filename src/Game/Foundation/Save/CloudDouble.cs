/*
 * Binds a saved double to the DataManager methods for its type.
 */
namespace Trovano;

public sealed class CloudDouble(string key, double value, double defaultValue, PersistenceType type) : PersistentValue<double>(
    key, value, defaultValue, type, DataManager.InitializeDouble, DataManager.GetDouble, DataManager.SetDouble)
{
    /// <summary>
    /// The starting value doubles as the default; use the primary constructor if they must differ.
    /// </summary>
    public CloudDouble(string key, double value, PersistenceType type) : this(key, value, value, type) { }
    public CloudDouble(string key, PersistenceType type) : this(key, 0, type) { }

    protected override double Rank(double value) => value;
}
