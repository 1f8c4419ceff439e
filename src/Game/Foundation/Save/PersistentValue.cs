namespace Trovano;

/// <summary>
/// A value of the player that survives a restart and travels between devices. Create it once, then read and assign it
/// like a field; <c>Cloud.Provider.Storage.Save()</c> keeps it. One key names one value in the whole game.
/// </summary>
public abstract class PersistentValue<T> : IPersistent
{
    readonly Action<string, T, T, PersistenceType> declare;
    readonly Func<string, T> valueLoader;
    readonly Action<string, T> valueSetter;
    readonly T first;
    T value;
    GameData? document;

    protected PersistentValue(string key, T value, T defaultValue, PersistenceType type,
        Action<string, T, T, PersistenceType> declare, Func<string, T> loader, Action<string, T> setter)
    {
        (Key, first, this.value, DefaultValue, PersistenceType) = (key, value, value, defaultValue, type);
        (this.declare, valueLoader, valueSetter) = (declare, loader, setter);
        Join();
    }

    /// <summary>Another player's document may have taken the place of the one before, while managers and templates still hold this value.</summary>
    void Join()
    {
        if (document == DataManager.Document) return;
        DataManager.InitDataManager();
        document = DataManager.Document;
        DataManager.CloudPrefs[Key] = this;
        value = first;
        declare(Key, first, DefaultValue, PersistenceType);
        Load(false);
    }

    public string Key { get; }
    public PersistenceType PersistenceType { get; }
    public T DefaultValue { get; }

    /// <summary>An assignment that the policy does not accept changes nothing.</summary>
    public T Value
    {
        get
        {
            Join();
            return value;
        }
        set
        {
            Join();
            if (IsValidSet(value)) this.value = value;
        }
    }

    public void SetMergeValue(T merged)
    {
        if (IsValidMergeSet(merged)) value = merged;
    }

    public virtual void Flush() => valueSetter(Key, value);

    public virtual void Load(bool isNeedMerge)
    {
        if (isNeedMerge) SetMergeValue(Stored());
        else Value = Stored();
    }

    public virtual void Reset()
    {
        Join();
        DataManager.ResetSyncableItem(Key);
        value = Stored();
    }

    /// <summary>What nobody can read any more begins anew: it must not lock the player out of everything else.</summary>
    T Stored()
    {
        try { return valueLoader(Key); }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            Log.Warning($"The saved \"{Key}\" cannot be read and begins anew: {error.Message}");
            valueSetter(Key, DefaultValue);
            return DefaultValue;
        }
    }

    public override string ToString() => Value?.ToString() ?? "";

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
