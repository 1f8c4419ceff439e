/*
 * Presents a PersistantCurrency in whole numbers by casting on each read.
 */
namespace Trovano;

public sealed class CloudCurrencyInt(string key, bool allowNegative, int defaultValue)
    : PersistantCurrency(key, allowNegative, defaultValue)
{
    public CloudCurrencyInt(string key, int defaultValue = 0) : this(key, false, defaultValue) { }

    /// <summary>
    /// The cast cuts off fractions towards zero: 2.9 reads as 2.
    /// </summary>
    public int Value { get => (int)Amount; set => Amount = value; }
    public int Additions => (int)Added;
    public int Subtractions => (int)Subtracted;
    public int DefaultValue => (int)DefaultAmount;
}
