/*
 * Binds a saved float to the DataManager methods for its type.
 */
namespace Trovano;

public sealed class CloudFloat(string key, float value, float defaultValue, PersistenceType type) : PersistentValue<float>(
    key, value, defaultValue, type, DataManager.InitializeFloat, DataManager.GetFloat, DataManager.SetFloat)
{
    public CloudFloat(string key, float value, PersistenceType type) : this(key, value, value, type) { }
    public CloudFloat(string key, PersistenceType type) : this(key, 0, type) { }

    /// <summary>
    /// Widening to double is exact, so ranking adds no rounding of its own.
    /// </summary>
    protected override double Rank(float value) => value;
}
