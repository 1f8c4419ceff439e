namespace Trovano;

/// <summary>
/// A value of the player that survives a restart and travels between devices. Create it once, then read and assign it
/// like a field; <c>Cloud.Provider.Storage.Save()</c> keeps it. One key names one value in the whole game.
/// </summary>
public abstract class PersistentValue<T> : IPersistent
{
    readonly Func<string, T> valueLoader;
    readonly Action<string, T> valueSetter;
    T value;

    protected PersistentValue(string key, T value, T defaultValue, PersistenceType type,
        Action<string, T, T, PersistenceType> declare, Func<string, T> loader, Action<string, T> setter)
    {
        (Key, this.value, DefaultValue, PersistenceType) = (key, value, defaultValue, type);
        (valueLoader, valueSetter) = (loader, setter);
        DataManager.InitDataManager();
        DataManager.CloudPrefs[key] = this;
        declare(key, value, defaultValue, type);
        Load(false);
    }

    public string Key { get; }
    public PersistenceType PersistenceType { get; }
    public T DefaultValue { get; }

    /// <summary>An assignment that the policy does not accept changes nothing.</summary>
    public T Value
    {
        get => value;
        set { if (IsValidSet(value)) this.value = value; }
    }

    public void SetMergeValue(T merged)
    {
        if (IsValidMergeSet(merged)) value = merged;
    }

    public virtual void Flush() => valueSetter(Key, value);

    public virtual void Load(bool isNeedMerge)
    {
        if (isNeedMerge) SetMergeValue(valueLoader(Key));
        else Value = valueLoader(Key);
    }

    public virtual void Reset()
    {
        DataManager.ResetSyncableItem(Key);
        value = valueLoader(Key);
    }

    public override string ToString() => value?.ToString() ?? "";

    /// <summary>What makes a value greater than another: a number itself, the length of a text, a flag that is set.</summary>
    protected abstract double Rank(T value);

    bool IsValidSet(T next) => PersistenceType switch
    {
        PersistenceType.Highest => Rank(next) > Rank(value),
        PersistenceType.Lowest => Rank(next) < Rank(value),
        _ => true,
    };

    bool IsValidMergeSet(T merged) =>
        PersistenceType == PersistenceType.HighestAndLatest ? Rank(merged) > Rank(value) : IsValidSet(merged);
}
