/*
 * Presents a PersistantCurrency as float by casting on each read.
 */
namespace Trovano;

public sealed class CloudCurrencyFloat(string key, bool allowNegative, float defaultValue)
    : PersistantCurrency(key, allowNegative, defaultValue)
{
    public CloudCurrencyFloat(string key, float defaultValue = 0) : this(key, false, defaultValue) { }

    /// <summary>
    /// The cast rounds large amounts: 16,777,217 is read as 16,777,216.
    /// </summary>
    public float Value { get => (float)Amount; set => Amount = value; }
    public float Additions => (float)Added;
    public float Subtractions => (float)Subtracted;
    public float DefaultValue => (float)DefaultAmount;
}
