/*
 * Keeps typed player values as text items in the current save document and reads them back. The
 * Initialize methods go through Declare, which drops an item of another type and creates one only
 * if the key is then free. After that the getters find the item by key and type and parse its
 * text, while the setters format the new value and pass it to Set, which writes it and marks the
 * document dirty. Getting or setting a key that has no item throws, so declaring comes first.
 */
using System.Globalization;

namespace Trovano;

public static partial class DataManager
{
    /// <summary>
    /// Numbers must be written and parsed in the same culture on every device. A German device
    /// would otherwise save 1.5 as "1,5", which the invariant parser reads as 15, taking the comma
    /// for a group separator.
    /// </summary>
    static CultureInfo Plain => CultureInfo.InvariantCulture;

    public static void InitializeInt(string key, int value, int defaultValue, PersistenceType type) =>
        Declare(key, DataType.Int, value.ToString(Plain), defaultValue.ToString(Plain), type);

    /// <summary>
    /// Longs share DataType.Int with ints, so one key can be read by both GetInt and GetLong. The
    /// text 5000000000 suits GetLong, but makes GetInt throw an OverflowException.
    /// </summary>
    public static void InitializeLong(string key, long value, long defaultValue, PersistenceType type) =>
        Declare(key, DataType.Int, value.ToString(Plain), defaultValue.ToString(Plain), type);

    public static void InitializeUInt(string key, uint value, uint defaultValue, PersistenceType type) =>
        Declare(key, DataType.UInt, value.ToString(Plain), defaultValue.ToString(Plain), type);

    public static void InitializeBool(string key, bool value, bool defaultValue, PersistenceType type) =>
        Declare(key, DataType.Bool, value.ToString(), defaultValue.ToString(), type);

    public static void InitializeFloat(string key, float value, float defaultValue, PersistenceType type) =>
        Declare(key, DataType.Float, value.ToString(Plain), defaultValue.ToString(Plain), type);

    public static void InitializeDouble(string key, double value, double defaultValue, PersistenceType type) =>
        Declare(key, DataType.Double, value.ToString(Plain), defaultValue.ToString(Plain), type);

    public static void InitializeString(string key, string value, string defaultValue, PersistenceType type) =>
        Declare(key, DataType.String, value, defaultValue, type);

    public static int GetInt(string key) => int.Parse(Item(key, DataType.Int).ValueString, Plain);
    public static long GetLong(string key) => long.Parse(Item(key, DataType.Int).ValueString, Plain);
    public static uint GetUInt(string key) => uint.Parse(Item(key, DataType.UInt).ValueString, Plain);
    public static bool GetBool(string key) => bool.Parse(Item(key, DataType.Bool).ValueString);
    public static float GetFloat(string key) => float.Parse(Item(key, DataType.Float).ValueString, Plain);
    public static double GetDouble(string key) => double.Parse(Item(key, DataType.Double).ValueString, Plain);
    public static string GetString(string key) => Item(key, DataType.String).ValueString;

    public static void SetInt(string key, int value) => SetNumber(key, DataType.Int, value);
    public static void SetLong(string key, long value) => SetNumber(key, DataType.Int, value);
    public static void SetUInt(string key, uint value) => SetNumber(key, DataType.UInt, value);
    /// <summary>
    /// Gives the same "True" and "False" that InitializeBool stores, so that Write recognises a
    /// flag that has not changed.
    /// </summary>
    public static void SetBool(string key, bool value) => Set(key, DataType.Bool, value ? bool.TrueString : bool.FalseString);
    public static void SetFloat(string key, float value) => SetNumber(key, DataType.Float, value);
    public static void SetDouble(string key, double value) => SetNumber(key, DataType.Double, value);
    public static void SetString(string key, string value) => Set(key, DataType.String, value);

    /// <summary>Returns an item to the default that it remembers.</summary>
    public static void ResetSyncableItem(string key) => Item(key).Reset();

    /// <summary>Makes an item if there is none yet. One that holds another type of value is replaced.</summary>
    static void Declare(string key, DataType dataType, string value, string defaultValue, PersistenceType type)
    {
        CheckAndFixDataType(key, dataType);
        // An item that is already in the document keeps its text, so the value given here counts
        // only for a new key.
        if (!HasKey(key)) CreateItem(key, new(value, new(dataType, type, defaultValue)));
    }

    public static void CheckAndFixDataType(string key, DataType type)
    {
        // A missing key or a matching type needs nothing. Otherwise the old text is lost: an Int
        // item that is now declared as Float is removed, and Declare then starts it from its first
        // value.
        if (!local.Value.SyncableItems.TryGetValue(key, out var item) || item.Metadata.DataType == type) return;
        Log.Warning($"Error key type for {key}:{item.Metadata.DataType}->{type}");
        local.Value.SyncableItems.Remove(key);
    }

    public static void CreateItem(string key, SyncableItem item)
    {
        var items = local.Value.SyncableItems;
        if (items.TryGetValue(key, out var existing))
        {
            // Items with different persistence types have no common rule for a winner, so the
            // existing one stays. An equal item also ends here and does not make the document
            // dirty.
            if (existing.Metadata.PersistenceType != item.Metadata.PersistenceType || existing.Equals(item)) return;
            item = ConflictResolver.ResolveConflict(existing, item);
        }
        items[key] = item;
        IsLocalDataDirty = true;
    }

    static SyncableItem Item(string key) => local.Value.SyncableItems.TryGetValue(key, out var item)
        ? item
        : throw new KeyNotFoundException($"No saved value is called \"{key}\"");

    /// <summary>
    /// A missing key and a wrong type fail with different exceptions. Checking the type first keeps
    /// a getter from parsing text that was written for another type.
    /// </summary>
    static SyncableItem Item(string key, DataType type)
    {
        var item = Item(key);
        return item.Metadata.DataType == type ? item : throw new UnexpectedCollectionElementTypeException(key, type);
    }

    // Most values have not changed since the last save. Comparing them before a string is made keeps saving free of allocations.
    static void SetNumber<T>(string key, DataType type, T value) where T : ISpanFormattable
    {
        // The longest texts fit: long.MinValue takes 20 characters and a double at most 24.
        Span<char> text = stackalloc char[32];
        value.TryFormat(text, out int length, default, Plain);
        Set(key, type, text[..length]);
    }

    static void Set(string key, DataType type, ReadOnlySpan<char> text)
    {
        Item(key, type).Write(text);
        IsLocalDataDirty = true;
    }
}
