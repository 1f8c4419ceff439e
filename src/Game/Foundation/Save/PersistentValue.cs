namespace Trovano;

/// <summary>
/// A value of the player that survives a restart and travels between devices. Create it once, then read and set it like a field;
/// <c>Cloud.Provider.Storage.Save()</c> writes it to the disk. All objects with the same key share one value, also across scenes.
/// </summary>
public abstract class PersistentValue<T> : IPersistent
{
    readonly Action<string, T, T, PersistenceType> declare;
    readonly Func<string, T> valueLoader;
    readonly Action<string, T> valueSetter;
    readonly T first;
    Shared shared = null!;
    GameData? document;

    sealed class Shared(T value)
    {
        public T Value = value;
    }

    protected PersistentValue(string key, T value, T defaultValue, PersistenceType type,
        Action<string, T, T, PersistenceType> declare, Func<string, T> loader, Action<string, T> setter)
    {
        (Key, first, DefaultValue, PersistenceType) = (key, value, defaultValue, type);
        (this.declare, valueLoader, valueSetter) = (declare, loader, setter);
        Join();
    }

    /// <summary>Turns to the current document: another player may have logged in while managers and templates still hold this object.</summary>
    void Join()
    {
        if (document == DataManager.Document) return;
        DataManager.InitDataManager();
        document = DataManager.Document;
        var living = DataManager.CloudPrefs.GetValueOrDefault(Key) as PersistentValue<T>;
        DataManager.CloudPrefs[Key] = this;
        shared = living?.shared ?? new(first);
        if (living != null) return;
        declare(Key, first, DefaultValue, PersistenceType);
        Load(false);
    }

    public string Key { get; }
    public PersistenceType PersistenceType { get; }
    public T DefaultValue { get; }

    /// <summary>Setting a value that the <see cref="PersistenceType"/> does not accept changes nothing.</summary>
    public T Value
    {
        get
        {
            Join();
            return shared.Value;
        }
        set
        {
            Join();
            if (IsValidSet(value)) shared.Value = value;
        }
    }

    public void SetMergeValue(T merged)
    {
        if (IsValidMergeSet(merged)) shared.Value = merged;
    }

    public virtual void Flush() => valueSetter(Key, shared.Value);

    public virtual void Load(bool isNeedMerge)
    {
        if (isNeedMerge) SetMergeValue(Stored());
        else Value = Stored();
    }

    public virtual void Reset()
    {
        Join();
        DataManager.ResetSyncableItem(Key);
        shared.Value = Stored();
    }

    /// <summary>The saved value. An unreadable one returns to its default, because it must not keep the player from everything else.</summary>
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

    /// <summary>How great a value is: a number itself, the length of a text, 1 for a flag that is set.</summary>
    protected abstract double Rank(T value);

    bool IsValidSet(T next) => PersistenceType switch
    {
        PersistenceType.Highest => Rank(next) > Rank(shared.Value),
        PersistenceType.Lowest => Rank(next) < Rank(shared.Value),
        _ => true,
    };

    bool IsValidMergeSet(T merged) =>
        PersistenceType == PersistenceType.HighestAndLatest ? Rank(merged) > Rank(shared.Value) : IsValidSet(merged);
}
