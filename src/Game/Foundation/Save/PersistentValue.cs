namespace Trovano;

/// <summary>
/// A value of the player that survives a restart and travels between devices. Create it once, then read and assign it
/// like a field; <c>Cloud.Provider.Storage.Save()</c> keeps it. One key names one value in the whole game: who makes it
/// anew, perhaps in the next scene, shares it with whoever has it still.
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

    /// <summary>Another player's document may have taken the place of the one before, while managers and templates still hold this value.</summary>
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

    /// <summary>An assignment that the policy does not accept changes nothing.</summary>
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
        PersistenceType.Highest => Rank(next) > Rank(shared.Value),
        PersistenceType.Lowest => Rank(next) < Rank(shared.Value),
        _ => true,
    };

    bool IsValidMergeSet(T merged) =>
        PersistenceType == PersistenceType.HighestAndLatest ? Rank(merged) > Rank(shared.Value) : IsValidSet(merged);
}
